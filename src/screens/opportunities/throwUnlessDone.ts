import { appError } from '#/api/appError'

/** A change that was not made may be answered as a success. */
export function expectDone(isDone: boolean, message: string) {
  if (!isDone) throw appError(message)
}
