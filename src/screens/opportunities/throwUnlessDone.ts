import { appError } from '#/api/appError'

/** `isDone` is false if the server responded, but changed nothing. */
export function throwUnlessDone(isDone: boolean, message: string) {
  if (!isDone) throw appError(message)
}
