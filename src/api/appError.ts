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

export const appError = (message: string): AppError => ({ code: 500, message })

/** Returns a general error, for example for a response with an unexpected format. */
export const invalidResponseError = () => appError(translate('error_call_api'))
