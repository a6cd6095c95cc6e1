/*
 * Checks the rules for tokens and for paging by handing requests straight to one app object that
 * both tests share, so no port is opened. A test gets its tokens from `requestToken` and passes
 * the access token on to `get`. The first test replaces the clock to reach the moment of expiry,
 * and `afterEach` puts the real clock back even if the test fails.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { createApp } from './app'
import { build } from './build'

const app = createApp()

/**
 * `grant` is spread last, so a test can also override the client's id or secret.
 */
async function requestToken(grant: Record<string, string>, gatewayPassword = build.APIGEE_PASSWORD) {
  const response = await app.request('/auth/v1.0/oauth/token', {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(`${build.APIGEE_USERNAME}:${gatewayPassword}`)}` },
    body: new URLSearchParams({ client_id: build.CLIENT_ID, client_secret: build.CLIENT_SECRET, ...grant }),
  })
  return { status: response.status, ...(await response.json()) }
}

const login = { grant_type: 'password', username: 'ha.nt', password: 'velquin' }

function get(path: string, token?: string) {
  return app.request(path, token ? { headers: { Authorization: `Bearer ${token}` } } : {})
}

afterEach(() => vi.useRealTimers())

test('services accept only valid access tokens', async () => {
  expect((await requestToken({ ...login, password: 'wrong' })).status).toBe(401)
  expect((await requestToken(login, 'wrong')).status).toBe(401)

  // The clock must stand still before the login, or the time that passes in between would blur the
  // exact millisecond of expiry.
  vi.useFakeTimers()
  const statusOf = async (token?: string) => (await get('/rm-profile/v1.0/employees/current', token)).status
  const first = await requestToken(login)
  expect([await statusOf(), await statusOf('made-up'), await statusOf(first.access_token)]).toEqual([
    401, 401, 200,
  ])

  // Stops one millisecond before expiry. Refreshing here gives a second token that outlives the
  // first.
  vi.advanceTimersByTime(first.expires_in * 1000 - 1)
  const refresh = { grant_type: 'refresh_token', refresh_token: first.refresh_token }
  const second = await requestToken(refresh)
  expect([await statusOf(first.access_token), await statusOf(second.access_token)]).toEqual([200, 200])
  vi.advanceTimersByTime(1)
  expect([await statusOf(first.access_token), await statusOf(second.access_token)]).toEqual([401, 200])

  await app.request('/auth/v1.0/oauth/revoke', {
    method: 'POST',
    headers: { Authorization: `Bearer ${second.access_token}` },
    body: new URLSearchParams({ token: second.access_token }),
  })
  // Revoking the access token must also end the use of the refresh token that worked above.
  expect([await statusOf(second.access_token), (await requestToken(refresh)).status]).toEqual([401, 401])
})

test('the pages of results together contain the whole list', async () => {
  const { access_token } = await requestToken(login)
  const read = async (query: string) => (await get(`/category/v1.0/commons?${query}`, access_token)).json()

  const all = await read('size=2147483647')
  const first = await read('size=50')
  expect(first).toMatchObject({
    totalElements: all.content.length,
    pageable: { pageNumber: 0, pageSize: 50 },
  })
  const pages = [first]
  // Pages count from 0 and the first is already read, so the number of pages read is also the
  // number of the next one.
  while (pages.length < first.totalPages) pages.push(await read(`page=${pages.length}&size=50`))
  expect(pages.flatMap(({ content }) => content)).toEqual(all.content)
  // One page past the end is empty and not an error.
  expect((await read(`page=${first.totalPages}&size=50`)).content).toEqual([])
})
