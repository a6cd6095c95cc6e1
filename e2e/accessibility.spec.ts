import { AxeBuilder } from '@axe-core/playwright'
import { expect, type Page } from '@playwright/test'
import { logIn, tab, test } from './app'

/** Waits until a screen shows `loadedText`, then checks its accessibility. */
async function expectAccessible(page: Page, loadedText: string) {
  await expect(page.getByText(loadedText).filter({ visible: true }).first()).toBeVisible()
  await expect(page.getByRole('progressbar')).toHaveCount(0)
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    // The frames with the bank's HTML don't allow scripts, so axe can't check them.
    .exclude('iframe')
    // The bank has chosen the colours, so their contrast isn't checked.
    .disableRules(['color-contrast'])
    .analyze()
  const elements = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))
  expect.soft(elements, loadedText).toEqual([])
}

test('screen readers and keyboards reach everything on the tabs', async ({ page }) => {
  test.slow()
  await logIn(page)
  const loadedTexts = {
    Dashboard: 'Họp đầu ngày',
    'Danh bạ': 'Công ty Cổ phần Chế biến Gỗ Bình Lâm',
    'Khách hàng': 'Công ty Cổ phần Thực phẩm Sông Xanh',
    'Quản lý bán': 'Cơ hội bán',
    'Chiến dịch': 'Quản lý chiến dịch',
    'Tiềm năng': '615006',
    Saleskit: 'Vay vốn lưu động.pdf',
    'Bán hàng': 'Mở tài khoản doanh nghiệp',
    'Cảnh báo': 'Công ty Cổ phần Sắt thép Nam Vinh',
    'KYC TTQT': 'Không có dữ liệu',
    Coaching: 'Kỹ năng thẩm định nhu cầu vốn',
    'Cá nhân': 'ha.nt@velquin.example',
  }
  for (const [name, text] of Object.entries(loadedTexts)) {
    await tab(page, name).click()
    await expectAccessible(page, text)
  }
})

for (const [place, address, text] of [
  ['a customer', '/CustomerDetail?customerCode=18203457', 'Công ty Cổ phần Thực phẩm Sông Xanh'],
  ['a form', '/CreateCalendar', 'Họp nội bộ'],
] as const) {
  test(`screen readers and keyboards reach everything on ${place}`, async ({ page }) => {
    await logIn(page, { address })
    await expectAccessible(page, text)
  })
}
