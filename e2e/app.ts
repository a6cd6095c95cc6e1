import { test as base, expect, type Page, type Request, type Route } from '@playwright/test'
import { permissions } from '../sandbox/session'
import { clockAhead, moveClock } from './clock'

/** Every test takes it from here, for a page with the run's clock. */
export const test = base.extend({
  page: async ({ page }, use) => {
    await page.addInitScript(moveClock, clockAhead)
    await use(page)
    // What a test no longer waits for must not fail the next one.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
export const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
export const field = (page: Page, name: string) => page.getByRole('textbox', { name })
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
export const rows = (page: Page) => page.getByRole('table').getByRole('row')

export const body = (request: Request) => request.postDataJSON()
export const queryOf = (request: Request) => Object.fromEntries(new URL(request.url()).searchParams)
/** The `rsId` that requests send for the permission of this name. */
export const rsIdOf = (name: string) => permissions.find(({ rsname }) => rsname === name)?.rsid

export async function choose(page: Page, picker: string | RegExp, option: string | RegExp) {
  await page.getByRole('button', { name: picker }).click()
  await page.getByRole('option', { name: option }).click()
}

/** Opens the application at an address and logs in; the address is kept through the login. */
export async function logIn(page: Page, { user = 'ha.nt', address = '/' } = {}) {
  await page.goto(address)
  await page.getByLabel('Tên đăng nhập').fill(user)
  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await page.getByRole('button', { name: 'Đăng nhập' }).click()
  await expect(page.getByRole('button', { name: 'Đăng nhập' })).toBeHidden()
}

/** Lets requests to an address fail with a message of the server, `times` of them or until the route is taken off. */
export function fail(page: Page, address: string | RegExp, message = 'Hệ thống đang bận', times?: number) {
  return page.route(address, route => route.fulfill({ status: 500, json: { description: message } }), {
    times,
  })
}

/** A route's handler: the server does what it is asked, but its answer is lost behind a failure. */
export async function loseAnswer(route: Route) {
  await route.fetch()
  await route.fulfill({ status: 500, json: { description: 'Hệ thống bận' } })
}

/** Holds back the answers to an address, `times` of them or all, until they are let go. */
export async function hold(page: Page, address: string | RegExp, times?: number) {
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(
    address,
    async route => {
      await held
      await route.fallback()
    },
    { times },
  )
  return () => release()
}

/** After the late answer to a request has come in and everything that it changes is drawn. */
export async function drawnAfter(page: Page, answer: ReturnType<Page['waitForResponse']>) {
  await (await answer).finished()
  await page.evaluate(() => new Promise(requestAnimationFrame))
}

/** What it gives lets a push message come, and taps it. */
export async function pushTo(page: Page) {
  // After each message the page listens again.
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
