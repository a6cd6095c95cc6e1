import { expect, type Page } from '@playwright/test'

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
