import { expect, type Page } from '@playwright/test'
import { drawnAfter, fail, hold, logIn, queryOf, rsIdOf, test } from './app'

const RICH = { customerCode: '18203457', taxCode: '0107815926', identifiedNumber: '0108472615' }
const RICH_NAME = 'Công ty Cổ phần Thực phẩm Sông Xanh'
const OTHER = '18207112'
const OTHER_NAME = 'Công ty TNHH Cơ khí Chính xác Đại Lộc'
const FAILING = '18238915'

const RECORD = '**/customers/korvel'
const MANAGER = '**/customers/rmManagement-korvel'
const SAVED_ACTIVITY = '**/customer-activity-log/save'

const openRich = (page: Page) => logIn(page, { address: `/CustomerDetail?${new URLSearchParams(RICH)}` })
const heading = (page: Page, name: string) => page.getByRole('heading', { name })

/** Leaves a customer for another one of the list. */
async function goOnTo(page: Page, customerCode: string) {
  await expect(heading(page, 'Khách hàng 360/Chi tiết khách hàng')).toBeVisible()
  // The screen listens to keys a moment after it shows.
  await page.evaluate(() => new Promise(resolve => requestIdleCallback(resolve)))
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: customerCode }).click()
}

test('a customer is known by name, reached through its people, and its log tells of it', async ({ page }) => {
  const log = (query: Record<string, string>) =>
    page.waitForResponse(response => {
      const asked = queryOf(response.request())
      return Object.entries({ ...query, size: '10' }).every(([name, value]) => asked[name] === value)
    })
  const { customerCode } = RICH
  await openRich(page)
  await expect(heading(page, RICH_NAME)).toBeVisible()
  await expect(page.getByText('NNT đang hoạt động')).toBeVisible()
  // The turnover of last year; the answer holds that of the year before, too.
  await expect(page.getByText('2,746,016.31 USD')).toBeVisible()

  // No dialler here: what it would be handed becomes the page's title.
  await page.evaluate(() => {
    window.open = address => {
      document.title = String(address)
      return null
    }
  })
  const saved = page.waitForRequest(SAVED_ACTIVITY)
  const reloaded = log({ customerCode, page: '0' })
  // It unfolds once the contact persons are here; until then it calls the company itself.
  await page.getByRole('button', { name: 'Gọi điện', expanded: false }).click()
  await page.getByRole('menuitem', { name: 'Kế toán trưởng' }).click()
  expect((await saved).postDataJSON()).toEqual({
    type: 'CALL',
    isActive: true,
    customerCode,
    rsId: rsIdOf('Quản lý KH 360'),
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

  // A note is saved once, though the return key also ends its editing.
  const notes: Record<string, string>[] = []
  page.on('request', request => request.url().includes('save-note') && notes.push(queryOf(request)))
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
  const note = { customerCode, rsId: rsIdOf('Quản lý KH 360'), scope: 'VIEW' }
  expect(notes).toEqual([
    { ...note, content: 'Gọi lại sau Tết' },
    { ...note, content: 'Gọi lại sau Tết, buổi sáng', logId: expect.anything() },
  ])
})

test('every text typed into the log is saved under its entry, or comes back after its failure', async ({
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
    const { logId, content } = queryOf(route.request())
    sent.push(`${logId} ${content}`)
    return route.fulfill({ json: {} })
  })
  const fields = page.getByPlaceholder('Nhập ghi chú')
  // As a finger does it, which leaves the focus where it is.
  const change = async (text: string) => {
    await page.getByText(text, { exact: true }).dispatchEvent('click')
    await expect(fields.last()).toHaveValue(text)
    await fields.last().fill(`${text} mới`)
  }
  await openRich(page)
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await expect(page.getByText('không mã')).toBeVisible()

  const answer = await hold(page, SAVE, 1)
  for (const text of ['một', 'hai', 'ba']) await change(text)
  const second = page.waitForResponse(response => queryOf(response.request()).logId === '2')
  answer()
  await drawnAfter(page, second)
  await expect(fields.last()).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(fields).toHaveCount(0)
  expect(sent).toEqual(['1 một mới', '2 hai mới', '3 ba mới'])

  await fail(page, SAVE, 'Không lưu được', 1)
  await change('một')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Không lưu được')).toBeVisible()
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await expect(fields).toHaveValue('một mới')
  const late = await hold(page, SAVE, 1)
  // The button ends the editing, which sends the text again. The log loads anew once the next note is written.
  await page.getByRole('button', { name: 'Tạo mới ghi chú' }).click()
  const reloaded = await hold(page, LOG, 1)
  await fields.first().fill('bốn')
  const saved = page.waitForResponse(SAVE)
  late()
  await drawnAfter(page, saved)
  await expect(fields.first()).toBeFocused()
  await page.keyboard.press('Enter')
  reloaded()
  await expect(fields).toHaveCount(0)
  expect(sent.splice(3)).toEqual(['1 một mới', 'undefined bốn'])

  await fail(page, SAVE, 'Không lưu được', 1)
  const refuse = await hold(page, SAVE, 1)
  await change('hai')
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await expect(fields).toHaveCount(0)
  refuse()
  await expect(page.getByText('Không lưu được')).toBeVisible()

  // What was refused behind the closed log comes back, too. The back key leaves with the focus in the row.
  await page.getByRole('button', { name: 'Lịch sử hoạt động' }).click()
  await change('ba')
  await page.keyboard.press('Escape')
  await expect(fields).toHaveCount(0)
  await expect.poll(() => sent.slice(3)).toEqual(['2 hai mới', '3 ba mới'])
})

test('the name waits for nothing but the record', async ({ page }) => {
  await page.route(/-korvel$|find-all-mail2|get-status-customer/, () => {})
  await openRich(page)
  await expect(heading(page, RICH_NAME)).toBeVisible()
})

test('services that answer nothing, or no list, leave the rest as it is', async ({ page }) => {
  await page.route(/finance-report/, route => route.fulfill({ body: '' }))
  await page.route(/find-all-mail2|get-customer-relation/, route => route.fulfill({ json: {} }))
  await openRich(page)
  await expect(page.getByRole('button', { name: 'Gọi điện' })).toBeVisible()
  for (const tab of ['Báo cáo tài chính', 'Tình hình quan hệ tại Korvel']) {
    await page.getByRole('tab', { name: tab }).click()
    await expect(page.getByText('Không có dữ liệu').filter({ visible: true })).toBeVisible()
  }
})

test('nothing of a customer reaches the next one, not even one that does not load', async ({ page }) => {
  const answer = await hold(page, RECORD, 1)
  await openRich(page)
  await goOnTo(page, OTHER)
  await expect(heading(page, OTHER_NAME)).toBeVisible()
  const late = page.waitForResponse(RECORD)
  answer()
  await drawnAfter(page, late)
  await expect(heading(page, RICH_NAME)).toBeHidden()
  await expect(heading(page, OTHER_NAME)).toBeVisible()

  await goOnTo(page, FAILING)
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
