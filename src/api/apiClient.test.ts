/*
 * Exercises token renewal, response decoding, path building and time-outs of `ApiClient` without a
 * network. Time is fake, so a test moves the clock and then lets the client's one-second timer and
 * its pending promises run. Requests are intercepted either at `axios.request`, when only the sent
 * config matters, or one level lower with `answerWith`, when axios must process the response
 * itself.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { translate } from '#/i18n/translate'
import { ApiClient, type Token } from './apiClient'
import { onSessionExpired } from './sessionExpiry'
import { withId } from './withId'

/**
 * With 300 seconds of validity, renewal is due after 270 seconds: the margin is the smaller of 60
 * and 300 / 10 = 30.
 */
const token = (access_token: string): Token => ({
  access_token,
  token_type: 'Bearer',
  expires_in: 300,
  refresh_token: 'again',
})

beforeEach(() => {
  // This also fakes `Date`, which the client compares with the expiry time of the token.
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('with an expired token, requests wait for a new one, but downloads only for five seconds', async () => {
  const request = vi.spyOn(axios, 'request').mockResolvedValue({ data: 'answer', status: 200, headers: {} })
  const client = new ApiClient()
  let renew = (_: Token) => {}
  client.setAuthorization(token('old'))
  client.startActionRefreshToken(
    () =>
      new Promise(resolve => {
        renew = resolve
      }),
  )
  client.appBecomeBackground()
  // The jump of 400 seconds passes the expiry at 300. The timer is stopped meanwhile, so the
  // renewal starts only with the return to the foreground.
  vi.setSystemTime(Date.now() + 400_000)
  client.appBecomeForeGround()

  const answers = Promise.all([client.get('customers'), client.get('leads')])
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it occurs.
  const download = expect(client.getDownloadHeaders()).rejects.toMatchObject({
    message: translate('request_timeout'),
  })
  // The two `get` calls outlast this, because their own time limit starts only once the headers
  // are ready.
  await vi.advanceTimersByTimeAsync(5000)
  await download
  expect(request).not.toHaveBeenCalled()

  renew(token('new'))
  expect(await answers).toEqual(['answer', 'answer'])
  const sent = request.mock.calls.map(([config]) => config.headers?.Authorization)
  expect(sent).toEqual(['Bearer new', 'Bearer new'])
  client.endSession()
})

test('an expired token is never sent, and the session ends after three rejected renewals', async () => {
  const request = vi.spyOn(axios, 'request').mockResolvedValue({ data: 'answer', status: 200, headers: {} })
  const client = new ApiClient()
  const failure = (code: number) => ({ code, message: '' })
  const refresh = vi.fn<() => Promise<Token>>().mockRejectedValue(failure(400))
  const end = vi.fn(() => client.endSession())
  onSessionExpired(end)
  client.setAuthorization(token('old'))
  client.startActionRefreshToken(refresh)
  client.appBecomeBackground()
  vi.setSystemTime(Date.now() + 400_000)
  client.appBecomeForeGround()

  // Each press tries to renew twice, but the clock stands still. The first refusal moves
  // `refreshAt` 10 seconds ahead (300 / 30), so the later ones aren't counted.
  for (let press = 0; press < 3; press += 1) {
    await expect(client.get('customers')).rejects.toMatchObject({ message: translate('network_error') })
  }
  refresh.mockResolvedValueOnce(token('new'))
  expect(await client.get('customers')).toBe('answer')
  expect(request.mock.calls.map(([config]) => config.headers?.Authorization)).toEqual(['Bearer new'])

  for (let round = 0; round < 3; round += 1) {
    // The two 400 errors below mean that the token was rejected. The session ends after three such errors, so
    // it survives these two.
    for (const code of [9999, 400, 408, 429, 500, 400]) refresh.mockRejectedValueOnce(failure(code))
    refresh.mockResolvedValueOnce(token('newer'))
    // The first attempt comes after 270 seconds and the other six follow 10 seconds apart, so the
    // seventh succeeds at 330. That success resets the count of rejections for the next round.
    await vi.advanceTimersByTimeAsync(330_000)
  }
  expect(end).not.toHaveBeenCalled()
  // Now every attempt gets the default 400 error. The attempts at 270, 280 and 290 seconds make
  // three rejections.
  await vi.advanceTimersByTimeAsync(290_000)
  expect(end).toHaveBeenCalledOnce()
})

test('the token is refreshed before it expires, even if the clock was set back', async () => {
  const client = new ApiClient()
  const refresh = vi.fn(async () => token('new'))
  client.setAuthorization(token('old'))
  client.startActionRefreshToken(refresh)
  vi.setSystemTime(Date.now() - 3_600_000)
  // The first tick sees a time before `checkedAt` and renews at once. By `refreshAt` alone,
  // renewal would be due only after an hour and 270 seconds.
  await vi.advanceTimersByTimeAsync(290_000)
  expect(refresh).toHaveBeenCalled()
  client.endSession()
})

/** Mocks the server. It responds to every request with the text `data` and the content type `type`. */
function answerWith(data: string, type: string) {
  // Replacing the adapter rather than `axios.request` keeps `transformResponse` running, which is
  // where the client decodes the body.
  const adapter = vi.fn(async (config: InternalAxiosRequestConfig) => {
    return { config, data, headers: { 'content-type': type }, status: 200, statusText: '' }
  })
  const { request } = axios.create({ adapter })
  vi.spyOn(axios, 'request').mockImplementation(request)
  return adapter
}

// A bare number becomes a number only if the type is JSON and it prints back to the same digits,
// which the 20-digit one doesn't. Objects are parsed whatever the type, and text that isn't JSON
// is returned unchanged.
test.each([
  ['', 'application/json', undefined],
  ['12', 'application/json', 12],
  ['10412', 'text/plain', '10412'],
  ['12345678901234567891', 'application/json', '12345678901234567891'],
  ['{"id":1}', 'text/plain', { id: 1 }],
  ['R1 - An', 'text/plain', 'R1 - An'],
])('reads a response with the body %j and the type %s', async (body, type, expected) => {
  answerWith(body, type)
  expect(await new ApiClient().get('customers')).toEqual(expected)
})

const unusable = { message: 'Có lỗi trong quá trình xử lý, vui lòng thử lại' }

test('an HTML page from a proxy is an error, also for uploads', async () => {
  answerWith('<html>', 'text/html; charset=utf-8')
  await expect(new ApiClient().get('customers')).rejects.toMatchObject(unusable)
  await expect(new ApiClient().postFormData('files', new FormData())).rejects.toMatchObject(unusable)
})

test('an id is sent as one path segment, and an invalid id sends no request', async () => {
  const server = answerWith('', 'application/json')
  for (const code of ['', '.', '..', null, undefined]) {
    await expect(new ApiClient().get(withId('leads', code))).rejects.toMatchObject(unusable)
  }
  await new ApiClient().get(withId('leads/', '../a?b', '/notes'))
  // The slash and the question mark are encoded; otherwise they would split the path and start a
  // query. The single entry also proves that the five invalid ids sent nothing.
  expect(server.mock.calls.map(([{ url }]) => url)).toEqual(['/leads/..%2Fa%3Fb/notes'])
})

test('a request fails after its time-out', async () => {
  vi.spyOn(axios, 'request').mockReturnValue(new Promise(() => {}))
  const failed = vi.fn()
  new ApiClient().get('customers').catch(failed)
  new ApiClient().get('customers', {}, { timeout: 10_000 }).catch(failed)
  // One millisecond before the default limit of 100,000, only the request with its own limit of
  // 10,000 has failed.
  await vi.advanceTimersByTimeAsync(99_999)
  expect(failed).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ code: 500, message: translate('request_timeout') }),
  )
  await vi.advanceTimersByTimeAsync(1)
  expect(failed).toHaveBeenCalledTimes(2)
})
