import { setImmediate } from 'node:timers/promises'

type Task = { due: number; run: () => unknown }

/** What a request or the like takes. */
const WORK = 10

/**
 * The tablet's time, in milliseconds. It stands still unless a test lets it pass, so that everything happens in the
 * same order however busy the machine is, and a quarter of an hour takes no longer than what happens in it.
 */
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

  /** For all that really has to be waited for: the clock waits with it. */
  work<Result>(task: () => Promise<Result>) {
    return new Promise<Result>((resolve, reject) => this.after(WORK, () => task().then(resolve, reject)))
  }

  /** Lets time pass; by default enough for whatever a touch sets off, such as a search that waits a second. */
  async rest(span = 1500) {
    const end = this.now + span
    for (;;) {
      // The promises run first.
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
