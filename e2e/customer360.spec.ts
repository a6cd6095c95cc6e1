import { expect, type Page, type Request, test } from '@playwright/test'
import { logIn } from './app'

const RICH = { customerCode: '18203457', taxCode: '0107815926', identifiedNumber: '0108472615' }
const RICH_NAME = 'Công ty Cổ phần Thực phẩm Sông Xanh'
const OTHER = '18207112'
const FAILING = '18238915'

const RECORD = '**/customers/korvel'
const MANAGER = '**/customers/rmManagement-korvel'
const SAVED_ACTIVITY = '**/customer-activity-log/save'

const openRich = (page: Page) => logIn(page, { address: `/CustomerDetail?${new URLSearchParams(RICH)}` })
const heading = (page: Page, name: string) => page.getByRole('heading', { name })
const queryOf = (request: Request) => Object.fromEntries(new URL(request.url()).searchParams)

/** Back to the list of customers, and from there into another one. */
async function goTo(page: Page, customerCode: string) {
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: customerCode }).click()
}

test('a customer is known by name, reached through its people, and its log tells of it', async ({ page }) => {
  await openRich(page)
  await expect(heading(page, RICH_NAME)).toBeVisible()
  await expect(page.getByText('NNT đang hoạt động')).toBeVisible()

  const saved = page.waitForRequest(SAVED_ACTIVITY)
  await page.getByRole('button', { name: 'Gọi điện' }).click()
  await page.getByRole('menuitem', { name: 'Kế toán trưởng' }).click()
  expect((await saved).postDataJSON()).toEqual({
    type: 'CALL',
    isActive: true,
    customerCode: RICH.customerCode,
    rsId: expect.stringMatching(/./),
    scope: 'VIEW',
  })

  const log = (query: object) =>
    page.waitForRequest(request => {
      const asked = queryOf(request)
      return Object.entries(query).every(([name, value]) => asked[name] === value)
    })
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await page.getByText('Đồng ý gặp để bàn hạn mức vốn lưu động 2027.').hover()
  const next = log({ customerCode: RICH.customerCode, page: '1', size: '10' })
  await page.mouse.wheel(0, 5000)
  await next
  const appointments = log({ type: 'CALENDAR', page: '0' })
  await page.getByRole('tab', { name: 'Lịch hẹn' }).click()
  await appointments
  await expect(page.getByText('Thăm nhà máy, xem kho thành phẩm.')).toBeVisible()
  await expect(page.getByText('Đồng ý gặp để bàn hạn mức vốn lưu động 2027.')).toBeHidden()
})

test('a note is saved once, though the return key also ends its editing', async ({ page }) => {
  const notes: Record<string, string>[] = []
  page.on('request', request => request.url().includes('save-note') && notes.push(queryOf(request)))
  await openRich(page)
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await page.getByRole('button', { name: 'Tạo mới ghi chú' }).click()
  const field = page.getByPlaceholder('Nhập ghi chú')
  await field.fill('  Gọi lại sau Tết ')
  await field.press('Enter')
  await page.getByText('Gọi lại sau Tết').click()

  await field.fill('Gọi lại đầu tháng hai')
  await field.press('Enter')
  await expect(page.getByText('Gọi lại đầu tháng hai')).toBeVisible()
  await expect(field).toBeHidden()
  const { customerCode } = RICH
  expect(notes).toEqual([
    { customerCode, content: 'Gọi lại sau Tết', rsId: expect.anything(), scope: 'VIEW' },
    {
      customerCode,
      content: 'Gọi lại đầu tháng hai',
      logId: expect.anything(),
      rsId: expect.anything(),
      scope: 'VIEW',
    },
  ])
})

test('nothing of a customer reaches the next one, however late it comes', async ({ page }) => {
  let release = () => {}
  const held = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(
    RECORD,
    async route => {
      await held
      await route.continue()
    },
    { times: 1 },
  )
  await openRich(page)
  await goTo(page, OTHER)
  await expect(heading(page, 'Công ty TNHH Cơ khí Chính xác Đại Lộc')).toBeVisible()

  const late = page.waitForResponse(RECORD)
  release()
  await (await late).finished()
  await expect(heading(page, RICH_NAME)).toBeHidden()
  await expect(heading(page, 'Công ty TNHH Cơ khí Chính xác Đại Lộc')).toBeVisible()
})

test('a customer that does not load has no name and no number, until it is asked for again', async ({
  page,
}) => {
  await openRich(page)
  await expect(heading(page, RICH_NAME)).toBeVisible()
  await goTo(page, FAILING)
  await expect(page.getByText('Không lấy được dữ liệu của khách hàng.')).toHaveCount(3)
  await expect(heading(page, RICH_NAME)).toBeHidden()

  const saved = page.waitForRequest(SAVED_ACTIVITY)
  await page.getByRole('button', { name: 'Gọi điện' }).click()
  expect((await saved).postDataJSON()).toMatchObject({ type: 'CALL', customerCode: FAILING })
  await expect(page.getByText('Khách hàng không có số điện thoại!')).toBeVisible()
  await page.getByRole('button', { name: 'Đóng' }).last().click()

  await page.route(RECORD, route => route.fulfill({ json: { customerInfo: { fullName: 'Gió Mới' } } }))
  await page.route(MANAGER, route => route.fulfill({ json: 'RM00412' }))
  await page.getByRole('button', { name: 'Thử lại' }).first().click()
  await expect(heading(page, 'Gió Mới')).toBeVisible()
  await expect(page.getByText('RM00412')).toBeVisible()
})
