/*
 * Checks the drawer that opens over the dashboard, with its notifications, birthdays and rates,
 * and the screens reached from it. Each test logs in and opens the drawer through openDrawer, then
 * follows the page by its texts and URL. Listeners collect request URLs to show what is loaded
 * again and what isn't. Some replies are faked so that data on the server stays unchanged, and
 * others are failed or held back to test retries and late responses.
 */
import { expect, type Page } from '@playwright/test'
import { button, failRequests, holdRequests, logIn, test, waitUntilRendered } from './app'

/**
 * A string matches any part of an item's text, so a distinctive fragment of a notification is
 * enough.
 */
const listItem = (page: Page, text: string | RegExp) => page.getByRole('listitem').filter({ hasText: text })
/** List items with a birthday. Excludes the headings between them. */
const birthdays = (page: Page) =>
  page.getByRole('listitem').filter({ has: page.getByRole('button', { name: /^Thao tác/ }) })
const rows = (page: Page) => page.getByRole('row')
const QUOTED = '**/quotedrates/exchange-rate'
const DELETE = '**/delete-customer-notification/*'
const EVENT = '**/events/findById/*'
const BUSY = 'Dịch vụ đang bận'

async function openDrawer(page: Page, name: RegExp, user?: string) {
  await logIn(page, { user })
  await button(page, name).click()
}

test('Notifications load page by page and can all be marked as read at once', async ({ page }) => {
  await openDrawer(page, /^Thông báo/, 'lan.pt')
  const unread = page.getByLabel('Chưa đọc', { exact: true })
  await expect(unread.first()).toBeVisible()
  const pages: string[] = []
  // Registered once the first notifications are visible, so the request for the first page isn't
  // recorded.
  page.on('request', request => /auto-loans/.test(request.url()) && pages.push(request.url()))
  const second = page.waitForResponse(/offset=20$/)
  // Scroll until the app requests the second page. A single scroll can stop too early, because the list
  // renders its rows in batches.
  await expect(async () => {
    await listItem(page, /./).last().scrollIntoViewIfNeeded()
    // Requires exactly one request. A repeated request for the same page would make this fail
    // until toPass gives up.
    expect(pages).toEqual([expect.stringMatching(/\?offset=20$/)])
  }).toPass()
  await waitUntilRendered(page, second)

  // Keeps the notifications unread on the server, so that the test can be repeated.
  await page.route('**/update-all-read-notification', route => route.fulfill({ json: {} }))
  await page.getByText('Đánh dấu đã đọc toàn bộ').click()
  await expect(page.getByText('0 Chưa đọc')).toBeVisible()
  await expect(unread).toHaveCount(0)
  await expect(button(page, 'Thông báo, ')).toHaveCount(0)
})

test('Tapping a notification marks it as read and opens its customer or event', async ({ page }) => {
  await openDrawer(page, /^Thông báo/)
  // The text of this notification is too long for its row, so it can be expanded.
  const lead = listItem(page, 'Gỗ Bình Lâm đang chờ')
  await lead.getByRole('button', { name: 'xem thêm' }).click()
  await expect(lead.getByRole('button', { name: 'thu lại' })).toBeVisible()

  const customer = listItem(page, 'Khách hàng Công ty Cổ phần Thực phẩm Sông Xanh đang chờ')
  // The remaining minutes depend on the current time, so only their format is checked.
  await expect(customer).toContainText(/còn lại: \d+ phút\./)
  const marked = page.waitForResponse(/update-read-notification/)
  await customer.click()
  // The update has to be answered before the test goes back, because the missing unread mark is
  // checked there.
  await marked
  await expect(page).toHaveURL(/CustomerDetail\?customerCode=18203457&segment=.+&taxCode=0107815926/)
  await page.goBack()
  await expect(customer.getByLabel('Chưa đọc')).toBeHidden()

  const job = listItem(page, 'Phạm Thị Lan giao cho bạn: Cùng thăm khách hàng')
  // Only the first request for the event fails, so the second tap on the same notification can
  // open it.
  await failRequests(page, EVENT, BUSY, 1)
  await job.click()
  await expect(page.getByText(BUSY)).toBeVisible()
  await button(page, 'Đóng').last().click()
  await job.click()
  await expect(page).toHaveURL(/CheckJob/)
})

test('A group notification lists its customers, and tapping a row opens the lead', async ({ page }) => {
  await openDrawer(page, /^Thông báo/)
  await listItem(page, 'phân giao 38 khách hàng').click()
  // One header row and the 15 customers of the first page make 16 rows. The other customers of the
  // 38 load on scrolling.
  await expect(rows(page)).toHaveCount(16)
  const second = page.waitForRequest(/notiType=NOTIFICATION_ASSIGN_CUSTOMER_GROUP&pageNumber=1&pageSize=15$/)
  await rows(page).last().scrollIntoViewIfNeeded()
  await second

  await listItem(page, 'thôi quản lý 3').click()
  // Three customers and the header make four rows.
  await expect(rows(page)).toHaveCount(4)
  await rows(page).last().click()
  await listItem(page, 'hết hạn SLA đã được thu hồi').click()
  await expect(page.getByText('Danh sách của thông báo này không còn.')).toBeVisible()

  await listItem(page, 'phân giao 9 khách hàng tiềm năng').click()
  // Row 0 is the header, so index 1 is the first lead.
  await rows(page).nth(1).click()
  await expect(page).toHaveURL(/PotentialCustomerDetail\?action=VIEW&leadCode=\d+/)
  await page.goBack()
  // Going back must show the notifications again, with the customer list closed.
  await expect(listItem(page, 'thôi quản lý 3')).toBeVisible()
  await expect(page.getByText('Danh sách khách hàng')).toBeHidden()
})

test("A birthday notification is shown again if the server can't delete it", async ({ page }) => {
  await openDrawer(page, /^Sinh nhật/)
  const text = await birthdays(page).first().textContent()
  // Identifies the birthday by its text. A locator for the first item would point to the next
  // birthday once this one disappears.
  const birthday = listItem(page, text ?? '')
  const remove = async () => {
    await birthday.getByRole('button', { name: /^Thao tác/ }).click()
    await page.getByText('Xóa thông báo').click()
    await button(page, 'Xoá').click()
  }
  // Keeps the notification on the server, so that the test can be repeated.
  await page.route(DELETE, route => route.fulfill({ json: {} }))
  // Playwright tries the route registered last first, so this one has to come after the successful
  // reply above. It fails one deletion and leaves later ones to that reply.
  await failRequests(page, DELETE, BUSY, 1)
  await remove()
  await expect(page.getByText(BUSY)).toBeVisible()
  await button(page, 'Đóng').last().click()

  await page.context().setOffline(true)
  // Repeating the steps proves that the notification is back, because remove can't open its menu
  // otherwise.
  await remove()
  await expect(page.getByText('Lỗi kết nối mạng!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await page.context().setOffline(false)

  await remove()
  await expect(page.getByText('Xóa thông báo thành công')).toBeVisible()
  await expect(birthday).toBeHidden()
})

test('Exchange rates are reloaded each time they are opened, interbank rates are not', async ({ page }) => {
  // The clock must be installed before the app loads, so that the app's timers and dates follow it
  // when the test skips ahead.
  await page.clock.install()
  await failRequests(page, QUOTED, BUSY, 1)
  await openDrawer(page, /^Công cụ/)
  const logged = page.waitForRequest(
    request => /save-user-tracing/.test(request.url()) && /"ExchangeRate"/.test(request.postData() ?? ''),
  )
  await button(page, 'Tỷ giá niêm yết').click()
  await logged
  await expect(page.getByText(BUSY)).toBeVisible()
  // Without rates, the heading ends after its fixed words. Once the retry succeeds, it continues
  // with an hour.
  await expect(page.getByText('Tỷ giá hối đoái ngày', { exact: true })).toBeVisible()
  await button(page, 'Thử lại').click()
  await expect(page.getByText(/^Tỷ giá hối đoái ngày - \d\d:00 /)).toBeVisible()
  // The server sends some exchange rates as strings and some as numbers.
  await expect(rows(page).filter({ hasText: 'JPY' })).toHaveText('JPY164.235165.735174.628')
  // The text of a row joins its cells without separators: dashes for a missing rate, then 3,682.4
  // and 3,801.9.
  await expect(rows(page).filter({ hasText: 'CNY' })).toHaveText('CNY---3,682.43,801.9')

  const requested: string[] = []
  page.on(
    'request',
    request => /interbank|template-configs/.test(request.url()) && requested.push(request.url()),
  )
  await button(page, /Interbank/).click()
  const arrival = page.getByText(/^Cập nhật lần cuối lúc: \d\d:\d\d - /)
  const time = await arrival.textContent()
  await button(page, 'VÍ DỤ MINH HỌA').click()
  // The index starts at 0, so nth=1 is the second iframe.
  await expect(page.frameLocator('iframe >> nth=1').getByText('Giá chào khách hàng')).toBeVisible()
  await expect(page.getByRole('cell', { name: 'Hà Nội' })).toBeVisible()
  // This is the total for the first visit and the baseline for the count after the second.
  expect(requested).toHaveLength(3)

  // Skips five minutes, so an unchanged interbank time afterwards shows that the earlier rates are
  // still displayed.
  await page.clock.fastForward('05:00')
  const quoted = page.waitForRequest(QUOTED)
  await button(page, 'Tỷ giá niêm yết').click()
  await quoted
  await button(page, /Interbank/).click()
  await expect(arrival).toHaveText(time ?? '')
  // The total grows by one on the second visit, and that request is for the template
  // configuration, not for the rates. Polling allows for a request that is sent slightly after the
  // tap.
  await expect.poll(() => requested).toHaveLength(4)
  expect(requested[3]).toContain('template-configs?type=COMMON&refType=INTERBANK')
})

test("An event that loads after the drawer was closed doesn't open", async ({ page }) => {
  await openDrawer(page, /^Thông báo/)
  const release = await holdRequests(page, EVENT)
  const late = page.waitForResponse(EVENT)
  await listItem(page, 'Phạm Thị Lan giao cho bạn').first().click()
  // Closes the drawer while the event is still held back, which sets up the late response.
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL(/Dashboard/)
  release()
  await waitUntilRendered(page, late)
  // Repeats the check from before the release, because only now could the late event have changed
  // the screen.
  await expect(page).toHaveURL(/Dashboard/)
})

test('The back key closes the drawer and the screen opened from it, but only the top one of several screens', async ({
  page,
}) => {
  await openDrawer(page, /^Sinh nhật/)
  await button(page, /^Thao tác/)
    .first()
    .click()
  await page.getByText('Tạo lịch').click()
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeVisible()
  // The activity screen was opened straight from the drawer, so a single press must close both and
  // return to the dashboard.
  await page.keyboard.press('Escape')
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeHidden()
  await expect(page).toHaveURL(/Dashboard/)

  // The drawer has to be opened again, because the back key closed it together with the screen.
  await button(page, /^Sinh nhật/).click()
  await birthdays(page).first().click()
  await button(page, 'Tạo lịch').click()
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Tạo danh sách hoạt động')).toBeHidden()
  // Here a customer screen lies between the drawer and the activity screen, so the same key may
  // close only the topmost one.
  await expect(page).toHaveURL(/CustomerDetail/)
  await page.goBack()

  // The area next to the drawer is a button that closes the drawer.
  await button(page, 'Đóng').click()
  await expect(page).toHaveURL(/Dashboard/)
})
