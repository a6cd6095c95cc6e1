import axios from 'axios'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ApiClient, type Token } from './apiClient'

const token = (access_token: string): Token => ({
  access_token,
  token_type: 'Bearer',
  expires_in: 300,
  refresh_token: 'again',
})

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

test('what is asked at the return from a long rest waits for the next token', async () => {
  const request = vi.spyOn(axios, 'request').mockResolvedValue({ data: 'answer' })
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
  vi.setSystemTime(Date.now() + 400_000)
  client.appBecomeForeGround()

  const answers = Promise.all([client.get('customers'), client.get('leads')])
  await vi.advanceTimersByTimeAsync(500)
  expect(request).not.toHaveBeenCalled()

  renew(token('new'))
  expect(await answers).toEqual(['answer', 'answer'])
  const sent = request.mock.calls.map(([config]) => config.headers?.Authorization)
  expect(sent).toEqual(['Bearer new', 'Bearer new'])
  client.endSession()
})

test('the page of a proxy is no answer', async () => {
  const headers = { 'content-type': 'text/html; charset=utf-8' }
  vi.spyOn(axios, 'request').mockResolvedValue({ data: '<html>', headers })
  await expect(new ApiClient().get('customers')).rejects.toMatchObject({
    message: 'Có lỗi trong quá trình xử lý, vui lòng thử lại',
  })
})
