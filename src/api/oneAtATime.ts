/**
 * Returns a function that runs async tasks one after the other, in the order of the calls. If a task fails,
 * the next one still runs.
 */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve()
  return function run<Result>(task: () => Promise<Result>) {
    const result = last.then(task)
    last = result.catch(() => {})
    return result
  }
}
