import { translate } from '#/i18n/translate'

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

/** A failure that the application finds by itself, with a text for its user. */
export const appError = (message: string): AppError => ({ code: 500, message })

/** The failure of an answer that is not what was asked for. */
export const unusableAnswer = () => appError(translate('error_call_api'))
