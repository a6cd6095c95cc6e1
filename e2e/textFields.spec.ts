import { expect, type Locator } from '@playwright/test'
import { button, jsonBody, logIn, test } from './app'

async function paste(field: Locator, text: string) {
  await field.focus()
  await field.page().evaluate(copied => navigator.clipboard.writeText(copied), text)
  await field.press('ControlOrMeta+V')
}

test('Pasted text is cleaned and limited, and typing continues at the cursor', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await logIn(page, { address: '/CreateCalendar' })
  const note = page.getByPlaceholder('Nhập mô tả (tối đa 500 ký tự)')
  await note.fill('Hẹn lại.')
  await note.press('Home')
  await paste(note, 'a'.repeat(500))
  await expect(note).toHaveValue(`${'a'.repeat(492)}Hẹn lại.`)
  await expect(page.getByText("có độ dài tối đa '500' ký tự")).toBeVisible()

  await button(page, 'Đóng').click()
  await page.getByRole('tab', { name: 'Tiềm năng' }).click()
  await expect(page.getByRole('row').nth(3)).toBeVisible()
  const search = page.getByLabel('Tìm kiếm', { exact: true })
  await paste(search, '\u00a018\u200b20 ')
  const searched = page.waitForRequest('**/leads/search?*')
  await search.press('Enter')
  expect(jsonBody(await searched)).toMatchObject({ leadCode: '1820' })

  await button(page, 'Thêm mới KHTN').click()
  const staff = page.getByLabel('Số lao động')
  await staff.fill('1234')
  await staff.press('ArrowLeft')
  await staff.pressSequentially('a56')
  await expect(staff).toHaveValue('123564')
  const capital = page.getByLabel('Vốn điều lệ Việt Nam (VND)')
  await paste(capital, '166.000.000.000,00')
  await expect(capital).toHaveValue('166,000,000,000')
})
