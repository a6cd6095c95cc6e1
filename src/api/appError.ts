/** What every failed call rejects with; `message` is ready to be shown. */
export type AppError = {
  code: number
  message: string
  detail?: string
  /** The answer's body, for the statuses 400 and 500. */
  errorData?: unknown
  /** The body's own code, for the status 500. */
  subCode?: string
}
