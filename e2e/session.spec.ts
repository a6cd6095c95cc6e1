import { expect, type Page, test } from '@playwright/test'

export async function logIn(page: Page, userName = 'ha.nt') {
  await page.goto('/')
  await page.getByLabel('Tên đăng nhập').fill(userName)
  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await page.getByRole('button', { name: 'Đăng nhập' }).click()
  await expect(page.getByRole('tab', { name: 'Cá nhân' })).toBeVisible()
}
