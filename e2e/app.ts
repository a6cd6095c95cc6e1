import { test as base, expect, type Page, type Request, type Route } from '@playwright/test'
import { permissions } from '../sandbox/session'
import { clockOffset, shiftClock } from './clock'

/** Playwright's `test`. Sets the browser's clock, so that every test run starts on the same date. */
export const test = base.extend({
  page: async ({ page }, use) => {
    await page.addInitScript(shiftClock, clockOffset)
    await use(page)
    // Ignore errors in route handlers that are still running. Otherwise they could fail the next test.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
export const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
export const field = (page: Page, name: string) => page.getByRole('textbox', { name })
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
export const rows = (page: Page) => page.getByRole('table').getByRole('row')

export const jsonBody = (request: Request) => request.postDataJSON()
export const queryParams = (request: Request) => Object.fromEntries(new URL(request.url()).searchParams)
/** Returns the ID of the permission with the given name. Requests send this ID as `rsId`. */
export const rsIdOfPermission = (name: string) => permissions.find(({ rsname }) => rsname === name)?.rsid

export async function selectOption(page: Page, picker: string | RegExp, option: string | RegExp) {
  await page.getByRole('button', { name: picker }).click()
  await page.getByRole('option', { name: option }).click()
}

/** Opens a URL of the app and logs in. After the login, the app shows the screen for this URL. */
export async function logIn(page: Page, { user = 'ha.nt', address = '/' } = {}) {
  await page.goto(address)
  await page.getByLabel('Tên đăng nhập').fill(user)
  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await page.getByRole('button', { name: 'Đăng nhập' }).click()
  await expect(page.getByRole('button', { name: 'Đăng nhập' })).toBeHidden()
}

/** Checks whether the browser asks for confirmation before it closes the page. */
export const expectUnloadQuestion = (page: Page, isAsked = true) =>
  expect
    .poll(() => page.evaluate(() => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }))))
    .toBe(isAsked)

/** Makes requests to a URL fail with a server error. `times` limits how many fail. */
export function failRequests(
  page: Page,
  url: string | RegExp,
  message = 'Hệ thống đang bận',
  times?: number,
) {
  return page.route(url, route => route.fulfill({ status: 500, json: { description: message } }), {
    times,
  })
}

/** Route handler that loses the response: the server processes the request, but the app receives an error. */
export async function loseResponse(route: Route) {
  await route.fetch()
  await route.fulfill({ status: 500, json: { description: 'Hệ thống bận' } })
}

/** Delays requests to a URL until the returned function is called. `times` limits how many are delayed. */
export async function holdRequests(page: Page, url: string | RegExp, times?: number) {
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(
    url,
    async route => {
      await held
      await route.fallback()
    },
    { times },
  )
  return () => release()
}

/** Waits until a response has arrived and the page has had time to render it. */
export async function waitUntilRendered(page: Page, response: ReturnType<Page['waitForResponse']>) {
  await (await response).finished()
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

/**
 * Replaces the server's stream of push messages. The returned function sends a push message and taps its
 * notification.
 */
export async function mockPushMessages(page: Page) {
  // The app's open connections for push messages. `fulfill` closes a connection, and the app then opens a new
  // one.
  const streams: Route[] = []
  await page.route('**/push/stream?*', route => void streams.push(route))
  return async (text: string, about: object) => {
    const notification = { title: 'Velquin CRM', body: text }
    const message = { id: text, notification, data: { body: JSON.stringify(about) } }
    await expect.poll(() => streams.length).toBe(1)
    await streams.pop()?.fulfill({
      contentType: 'text/event-stream',
      body: `retry: 1\ndata: ${JSON.stringify(message)}\n\n`,
    })
    await page.getByText(text).click()
  }
}
