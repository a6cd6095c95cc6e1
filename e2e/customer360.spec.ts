import { expect, type Page } from '@playwright/test'
import {
  expectUnloadQuestion,
  failRequests,
  holdRequests,
  logIn,
  queryParams,
  rsIdOfPermission,
  test,
  waitUntilRendered,
} from './app'

const SONG_XANH = { customerCode: '18203457', taxCode: '0107815926', identifiedNumber: '0108472615' }
const SONG_XANH_NAME = 'Công ty Cổ phần Thực phẩm Sông Xanh'
const OTHER = '18207112'
const OTHER_NAME = 'Công ty TNHH Cơ khí Chính xác Đại Lộc'
const FAILING = '18238915'

const RECORD = '**/customers/korvel'
const MANAGER = '**/customers/rmManagement-korvel'
const SAVED_ACTIVITY = '**/customer-activity-log/save'

const openSongXanh = (page: Page) =>
  logIn(page, { address: `/CustomerDetail?${new URLSearchParams(SONG_XANH)}` })
const heading = (page: Page, name: string) => page.getByRole('heading', { name })

/** Leaves the open customer and opens another one from the list. */
async function switchToCustomer(page: Page, customerCode: string) {
  await expect(heading(page, 'Khách hàng 360/Chi tiết khách hàng')).toBeVisible()
  // Escape goes back to the customer list, but a new screen needs a moment before it reacts to this key.
  await page.evaluate(() => new Promise(resolve => requestIdleCallback(resolve)))
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: customerCode }).click()
}

test('The customer screen shows the name, contacts and activity log, and logs calls and notes', async ({
  page,
}) => {
  const log = (query: Record<string, string>) =>
    page.waitForResponse(response => {
      const requested = queryParams(response.request())
      return Object.entries({ ...query, size: '10' }).every(([name, value]) => requested[name] === value)
    })
  const { customerCode } = SONG_XANH
  await openSongXanh(page)
  await expect(heading(page, SONG_XANH_NAME)).toBeVisible()
  await expect(page.getByText('NNT đang hoạt động')).toBeVisible()
  // The server sends the imports and exports of two years. The screen must show last year's.
  await expect(page.getByText('2,746,016.31 USD')).toBeVisible()

  // Instead of opening a `tel:` link, put it into the page's title, where the test can read it.
  await page.evaluate(() => {
    window.open = address => {
      document.title = String(address)
      return null
    }
  })
  const saved = page.waitForRequest(SAVED_ACTIVITY)
  const reloaded = log({ customerCode, page: '0' })
  // Until the contacts are loaded, the button has no menu and calls the company. `expanded: false` waits for
  // the menu.
  await page.getByRole('button', { name: 'Gọi điện', expanded: false }).click()
  await page.getByRole('menuitem', { name: 'Kế toán trưởng' }).click()
  expect((await saved).postDataJSON()).toEqual({
    type: 'CALL',
    isActive: true,
    customerCode,
    rsId: rsIdOfPermission('Quản lý KH 360'),
    scope: 'VIEW',
  })
  await reloaded
  await expect(page).toHaveTitle('tel:0936159531')

  const call = page.getByText('Đồng ý gặp để bàn hạn mức vốn lưu động 2027.')
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await call.hover()
  const more = log({ customerCode, page: '1' })
  await page.mouse.wheel(0, 5000)
  await more
  const appointments = log({ customerCode, page: '0', type: 'CALENDAR' })
  await page.getByRole('tab', { name: 'Lịch hẹn' }).click()
  await appointments
  await expect(page.getByText('Thăm nhà máy, xem kho thành phẩm.')).toBeVisible()
  await expect(call).toBeHidden()

  // The app saves an edited note when the user presses Enter and when the text field loses the focus. Enter
  // also takes the focus away, but the note must be saved only once.
  const notes: Record<string, string>[] = []
  page.on('request', request => request.url().includes('save-note') && notes.push(queryParams(request)))
  await page.getByRole('tab', { name: 'Tất cả' }).click()
  await page.getByRole('button', { name: 'Tạo mới ghi chú' }).click()
  const field = page.getByPlaceholder('Nhập ghi chú')
  await field.fill('  Gọi lại sau Tết ')
  await field.press('Enter')
  await page.getByText('Gọi lại sau Tết').click()
  await expect(field).toBeFocused()
  await page.keyboard.type(', buổi sáng')
  await field.press('Enter')
  await expect(page.getByText('Gọi lại sau Tết, buổi sáng')).toBeVisible()
  await expect(field).toBeHidden()
  const note = { customerCode, rsId: rsIdOfPermission('Quản lý KH 360'), scope: 'VIEW' }
  expect(notes).toEqual([
    { ...note, content: 'Gọi lại sau Tết' },
    { ...note, content: 'Gọi lại sau Tết, buổi sáng', logId: expect.anything() },
  ])
})

test('Each edited note is saved to its own entry, and its text is restored if saving fails', async ({
  page,
}) => {
  const SAVE = '**/customers/save-note?*'
  const LOG = '**/customer-activity-log/find-all?*'
  const content = ['một', 'hai', 'ba'].map((text, place) => ({ id: place + 1, type: 'NOTE', content: text }))
  await page.route(LOG, route =>
    route.fulfill({
      json: { content: [...content, { type: 'CALENDAR', content: 'không mã' }], totalPages: 1 },
    }),
  )
  const sent: string[] = []
  await page.route(SAVE, route => {
    const { logId, content } = queryParams(route.request())
    sent.push(`${logId} ${content}`)
    return route.fulfill({ json: {} })
  })
  const fields = page.getByPlaceholder('Nhập ghi chú')
  // Like a tap on a tablet, `dispatchEvent` doesn't move the focus.
  const change = async (text: string) => {
    await page.getByText(text, { exact: true }).dispatchEvent('click')
    await expect(fields.last()).toHaveValue(text)
    await fields.last().fill(`${text} mới`)
  }
  await openSongXanh(page)
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await expect(page.getByText('không mã')).toBeVisible()

  const release = await holdRequests(page, SAVE, 1)
  for (const text of ['một', 'hai', 'ba']) await change(text)
  const second = page.waitForResponse(response => queryParams(response.request()).logId === '2')
  release()
  await waitUntilRendered(page, second)
  await expect(fields.last()).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(fields).toHaveCount(0)
  expect(sent).toEqual(['1 một mới', '2 hai mới', '3 ba mới'])

  await failRequests(page, SAVE, 'Không lưu được', 1)
  await change('một')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Không lưu được')).toBeVisible()
  await expectUnloadQuestion(page)
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await expect(fields).toHaveValue('một mới')
  const releaseNote = await holdRequests(page, SAVE, 1)
  // This click also saves the note "một", because its text field loses the focus.
  await page.getByRole('button', { name: 'Tạo mới ghi chú' }).click()
  // Delay the next reload of the activity log, so that the test notices if a spinner replaces the text field.
  const releaseLog = await holdRequests(page, LOG, 1)
  await fields.first().fill('bốn')
  const saved = page.waitForResponse(SAVE)
  releaseNote()
  await waitUntilRendered(page, saved)
  await expect(fields.first()).toBeFocused()
  await page.keyboard.press('Enter')
  releaseLog()
  await expect(fields).toHaveCount(0)
  expect(sent.splice(3)).toEqual(['1 một mới', 'undefined bốn'])

  await failRequests(page, SAVE, 'Không lưu được', 1)
  const releaseFailedNote = await holdRequests(page, SAVE, 1)
  await change('hai')
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await expect(fields).toHaveCount(0)
  releaseFailedNote()
  await expect(page.getByText('Không lưu được')).toBeVisible()

  // Saving the note "hai" failed. The app tries to save it again when the user edits another note.
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await change('ba')
  // Escape closes the screen, which saves the note "ba".
  await page.keyboard.press('Escape')
  await expect(fields).toHaveCount(0)
  await expect.poll(() => sent.slice(3)).toEqual(['2 hai mới', '3 ba mới'])
})

test("The customer's name appears as soon as the record is loaded", async ({ page }) => {
  await page.route(/-korvel$|find-all-mail2|get-status-customer/, () => {})
  await openSongXanh(page)
  await expect(heading(page, SONG_XANH_NAME)).toBeVisible()
})

test("Empty or unexpected responses don't affect the customer's other data", async ({ page }) => {
  await page.route(/finance-report/, route => route.fulfill({ body: '' }))
  await page.route(/find-all-mail2|get-customer-relation/, route => route.fulfill({ json: {} }))
  await openSongXanh(page)
  await expect(page.getByRole('button', { name: 'Gọi điện' })).toBeVisible()
  for (const tab of ['Báo cáo tài chính', 'Tình hình quan hệ tại Korvel']) {
    await page.getByRole('tab', { name: tab }).click()
    await expect(page.getByText('Không có dữ liệu').filter({ visible: true })).toBeVisible()
  }
})

test('Data of one customer never appears for the next, even if the next one fails to load', async ({
  page,
}) => {
  const release = await holdRequests(page, RECORD, 1)
  await openSongXanh(page)
  await switchToCustomer(page, OTHER)
  await expect(heading(page, OTHER_NAME)).toBeVisible()
  const late = page.waitForResponse(RECORD)
  release()
  await waitUntilRendered(page, late)
  await expect(heading(page, SONG_XANH_NAME)).toBeHidden()
  await expect(heading(page, OTHER_NAME)).toBeVisible()

  await switchToCustomer(page, FAILING)
  const retry = page.getByRole('button', { name: 'Thử lại' })
  await expect(retry).toHaveCount(3)
  await expect(heading(page, OTHER_NAME)).toBeHidden()

  const saved = page.waitForRequest(SAVED_ACTIVITY)
  await page.getByRole('button', { name: 'Gọi điện' }).click()
  expect((await saved).postDataJSON()).toMatchObject({ type: 'CALL', customerCode: FAILING })
  await expect(page.getByText('Khách hàng không có số điện thoại!')).toBeVisible()
  await page.getByRole('button', { name: 'Đóng' }).last().click()

  await page.route(RECORD, route => route.fulfill({ json: { customerInfo: { fullName: 'Gió Mới' } } }))
  await page.route(MANAGER, route => route.fulfill({ json: 'RM00412' }))
  await retry.first().click()
  await expect(heading(page, 'Gió Mới')).toBeVisible()
  await expect(retry).toHaveCount(0)
})
