import type { AppError } from '#/api/appError'

/** Changes are answered with something; nothing, though sent as a success, means that they were not made. */
export function expectDone(answer: unknown, message: string) {
  if (answer) return
  const error: AppError = { code: 200, message }
  throw error
}
