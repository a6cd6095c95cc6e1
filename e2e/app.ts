import { expect, type Page } from '@playwright/test'

/** Opens the application at an address and logs in; the address is kept through the login. */
export async function logIn(page: Page, { user = 'ha.nt', address = '/' } = {}) {
  await page.goto(address)
  await page.getByLabel('Tên đăng nhập').fill(user)
  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await page.getByRole('button', { name: 'Đăng nhập' }).click()
  await expect(page.getByRole('button', { name: 'Đăng nhập' })).toBeHidden()
}
