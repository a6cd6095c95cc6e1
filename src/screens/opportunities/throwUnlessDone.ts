import { appError } from '#/api/appError'

/** Throws an error if the server made no change. This can happen even if the request succeeds. */
export function throwUnlessDone(isDone: boolean, message: string) {
  if (!isDone) throw appError(message)
}
