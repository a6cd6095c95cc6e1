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

test('A pasted figure replaces a similar one, and figures copied from a number field keep their decimals', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await logIn(page, { address: '/PotentialCustomerDetail?action=UPDATE&leadCode=615006' })
  const staff = page.getByLabel('Số lao động')
  const revenues = page.getByLabel(/^Doanh thu thuần/).first()
  const website = page.getByLabel('Website công ty')
  for (const { field, shown, pasted, expected } of [
    { field: staff, shown: '5600', pasted: '560,0', expected: '560' },
    { field: revenues, shown: '166,500', pasted: '166,5', expected: '166.5' },
    { field: revenues, shown: '27.17', pasted: '27.171', expected: '27,171' },
  ]) {
    await field.fill(shown)
    await field.selectText()
    await paste(field, pasted)
    await expect(field).toHaveValue(expected)
    await field.press('ControlOrMeta+Z')
    await expect(field).toHaveValue(shown)
  }
  // Number fields show decimals after a dot. In texts such as notes, users write "27.171" for 27171.
  const profit = page.getByLabel(/^Tổng lợi nhuận kế toán trước thuế/).first()
  for (const { source, copied, expected } of [
    { source: profit, copied: '27.171', expected: '27.171' },
    { source: website, copied: '27.171', expected: '27,171' },
    { source: website, copied: '27.171 triệu đồng', expected: '27,171' },
  ]) {
    await source.fill('')
    await source.pressSequentially(copied)
    await source.selectText()
    await source.press('ControlOrMeta+C')
    await revenues.selectText()
    await revenues.press('ControlOrMeta+V')
    await expect(revenues).toHaveValue(expected)
  }
})

test('An input method can compose digits', async ({ page }) => {
  await logIn(page, { address: '/PotentialCustomerDetail?action=UPDATE&leadCode=615006' })
  const client = await page.context().newCDPSession(page)
  for (const { label, typed, expected } of [
    { label: 'Vốn điều lệ Việt Nam (VND)', typed: '1500000', expected: '1,500,000' },
    { label: 'Số lao động', typed: '12a34', expected: '1234' },
  ]) {
    const field = page.getByLabel(label)
    await field.fill('')
    for (let end = 1; end <= typed.length; end++) {
      const text = typed.slice(0, end)
      await client.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end })
    }
    await client.send('Input.insertText', { text: typed })
    await field.press('Tab')
    await expect(field).toHaveValue(expected)
  }
})
