/**
 * Returns a function that runs tasks one after the other, in the order they are passed. A task also runs if the
 * previous one has failed.
 */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve()
  return function run<Result>(task: () => Promise<Result>) {
    const result = last.then(task)
    last = result.catch(() => {})
    return result
  }
}
