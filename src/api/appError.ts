import { translate } from '#/i18n/translate'

/** An error with a message for the user. */
export type AppError = {
  code: number
  message: string
  detail?: string
  /** Response body, for status 400 and 500. */
  errorData?: unknown
  /** Error code from the response body, for status 500. */
  subCode?: string
}

/** Creates an `AppError` with a message for the user. */
export const appError = (message: string): AppError => ({ code: 500, message })

/** Returns the error for a response with an unexpected format. */
export const invalidResponseError = () => appError(translate('error_call_api'))
