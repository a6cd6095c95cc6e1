import type { AxiosError } from 'axios'
import { translate } from '#/i18n/translate'
import { AppConstants } from '#/utils/constants'
import { type AppError, invalidResponseError } from './appError'
import { ApiEndpoints } from './endpoints'
import { reportSessionExpired } from './sessionExpiry'

type Body = { code?: string; description?: unknown } | undefined

/** Translation keys of the error messages that only depend on the HTTP status. */
const messages: Record<number, string> = {
  400: 'error_call_api',
  403: 'forbidden_error',
  404: 'not_found_error',
  408: 'request_time_out',
  501: 'error_call_api',
  502: 'error_call_api',
  503: 'error_call_api',
  504: 'error_call_api',
}

/** Converts the error of a failed request to an `AppError`. */
export function createAppError(_kind: 'API_ERROR', error: unknown, _code?: number): AppError {
  const failure = error as Partial<AxiosError<Body>> & { message?: string }
  const message = failure.message ?? ''
  if (message === 'Network Error') {
    return { code: AppConstants.APP_CODE.COMMON_ERROR_CODE, message: translate('network_error') }
  }
  const answer = failure.response
  if (!answer) return { code: 500, message, detail: failure.stack }

  const { status, data } = answer
  const record = { code: status, message, detail: failure.stack }
  if (status === 401) {
    if (failure.config?.url?.endsWith(ApiEndpoints.MS_AUTH.LOGIN)) {
      return { ...record, message: translate('invalid_mail_or_password') }
    }
    reportSessionExpired()
    return { ...record, message: translate('local_timeout') }
  }
  if (status === 500) {
    const { description } = data ?? {}
    const text = (typeof description === 'string' && description) || translate('error_call_api_500')
    return { ...record, message: text, errorData: data, subCode: data?.code ?? '' }
  }
  const key = messages[status]
  if (key) record.message = translate(key)
  return status === 400 ? { ...record, errorData: data } : record
}

/**
 * Returns an error with a message that can be shown to the user. Messages of runtime errors, such as a
 * `TypeError`, are replaced with a general one.
 */
export function toAppError(failure: unknown): AppError {
  if (failure instanceof Error) return { ...invalidResponseError(), detail: failure.stack }
  return isAppError(failure) ? failure : invalidResponseError()
}

function isAppError(failure: unknown): failure is AppError {
  const { code, message }: Partial<AppError> = Object(failure)
  return typeof code === 'number' && typeof message === 'string'
}

/** Ignores an error that the user doesn't need to see. */
export function handleException(_error: unknown) {}
