import { setImmediate } from 'node:timers/promises'

type Task = { due: number; run: () => unknown }

/** Simulated duration of an asynchronous task, such as a request, in milliseconds. */
const TASK_DURATION = 10

/** Simulated clock of the tablet, in milliseconds. Tests move it forward with `rest`. */
export class Clock {
  now = Date.now()
  private readonly tasks = new Map<number, Task>()
  private lastId = 0

  constructor(private readonly onError: (error: unknown) => void) {}

  after(delay: number, run: () => unknown, id = ++this.lastId) {
    this.tasks.set(id, { due: this.now + delay, run })
    return id
  }

  every(period: number, run: () => unknown) {
    const id = this.after(period, () => repeat())
    const repeat = () => {
      this.after(period, repeat, id)
      run()
    }
    return id
  }

  cancel(id: number) {
    this.tasks.delete(id)
  }

  /** Runs a task such as a request. On the simulated clock, every task takes `TASK_DURATION`. */
  work<Result>(task: () => Promise<Result>) {
    return new Promise<Result>((resolve, reject) =>
      this.after(TASK_DURATION, () => task().then(resolve, reject)),
    )
  }

  /**
   * Moves the clock forward. The default `span` is enough for most effects of a tap, such as a delayed
   * search.
   */
  async rest(span = 1500) {
    const end = this.now + span
    for (;;) {
      // Let pending promises run first.
      await setImmediate()
      const task = this.takeNext(end)
      if (!task) break
      this.now = task.due
      try {
        await task.run()
      } catch (error) {
        this.onError(error)
      }
    }
    this.now = end
  }

  private takeNext(end: number) {
    const [id, task] = [...this.tasks].sort(([, a], [, b]) => a.due - b.due)[0] ?? []
    if (!id || !task || task.due > end) return undefined
    this.tasks.delete(id)
    return task
  }
}
