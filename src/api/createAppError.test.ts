/*
 * Pins down how failures of different origins become an `AppError`: responses with an error
 * status, lost connections and exceptions thrown by the code. It also checks when a 401 ends the
 * session, observed through the handler registered with `onSessionExpired`. The failures are plain
 * objects, so no request is made.
 */
import { expect, test, vi } from 'vitest'
import { translate } from '#/i18n/translate'
import { createAppError, toAppError } from './createAppError'
import { ApiEndpoints } from './endpoints'
import { onSessionExpired } from './sessionExpiry'

/**
 * Has the parts of an axios error that matter here. The `url` is needed to tell a login from other
 * requests.
 */
const failure = (status: number, data?: object, url = 'customers') => ({
  message: `Status ${status}`,
  config: { url },
  response: { status, data },
})

// The server's own description is shown only for status 500; 403 and 503 replace it with a
// translation. For 409, the message of the failure itself remains.
test.each([
  [400, { code: 'E1' }, { message: translate('error_call_api'), errorData: { code: 'E1' } }],
  [403, { description: 'Cấm' }, { message: translate('forbidden_error') }],
  [404, undefined, { message: translate('not_found_error') }],
  [408, undefined, { message: translate('request_time_out') }],
  [
    500,
    { code: 'E2', description: 'Hệ thống đang bận' },
    {
      message: 'Hệ thống đang bận',
      subCode: 'E2',
      errorData: { code: 'E2', description: 'Hệ thống đang bận' },
    },
  ],
  [500, undefined, { message: translate('error_call_api_500'), subCode: '' }],
  [503, { description: 'Bảo trì' }, { message: translate('error_call_api') }],
  [409, undefined, { message: 'Status 409' }],
])('converts an error with the status %i and the body %j', (status, data, record) => {
  expect(createAppError('API_ERROR', failure(status, data))).toEqual({ code: status, ...record })
})

test('a rejected token ends the session, a rejected password does not', () => {
  const expired = vi.fn()
  onSessionExpired(expired)
  const atLogin = createAppError('API_ERROR', failure(401, undefined, ApiEndpoints.MS_AUTH.LOGIN))
  expect(atLogin.message).toBe(translate('invalid_mail_or_password'))
  expect(expired).not.toHaveBeenCalled()
  expect(createAppError('API_ERROR', failure(401)).message).toBe(translate('local_timeout'))
  expect(expired).toHaveBeenCalledOnce()
})

test('network errors are translated, an AppError keeps its message, runtime messages are hidden', () => {
  const lost = createAppError('API_ERROR', new Error('Network Error'))
  // The code 9999 lies outside 400 to 499, so `ApiClient` doesn't count a lost connection as a
  // rejected token.
  expect(lost).toEqual({ code: 9999, message: translate('network_error') })
  expect(createAppError('API_ERROR', lost, 500).message).toBe(lost.message)
  expect(toAppError(new TypeError('n is not iterable')).message).toBe(translate('error_call_api'))
})
