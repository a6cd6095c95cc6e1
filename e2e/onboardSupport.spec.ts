import { expect, type Page } from '@playwright/test'
import {
  expectUnloadQuestion,
  failRequests,
  holdRequests,
  jsonBody,
  logIn,
  mockPushMessages,
  rsIdOfPermission,
  test,
  waitUntilRendered,
} from './app'

const RM = '**/customer-org/v1.0/velquin-rm'
const LIST = `${RM}/search-data-qelto`
const DRAFT = /\/velquin-rm\/ca\/\d+$/
const LIST_ADDRESS = '/SaleManager?tabIndex=6'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
const permission = { rsId: rsIdOfPermission('Hỗ trợ khách hàng Onboarding Qelto'), scope: 'VIEW' }

/** Waits until the next search starts. Ignores requests for further pages of the current results. */
const nextSearch = (page: Page) =>
  page.waitForRequest(
    request => request.url().endsWith('/search-data-qelto') && jsonBody(request).pageNumber === 0,
  )

/** Waits for a dialog with the given message and closes it. */
async function closeMessage(page: Page, message: string) {
  await expect(page.getByText(message, { exact: true })).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(page.getByText(message, { exact: true })).toBeHidden()
}

test('An RM searches the support requests, corrects one and sends it for approval', async ({ page }) => {
  const first = nextSearch(page)
  await logIn(page, { address: LIST_ADDRESS })
  const day = 24 * 3600 * 1000
  const { startDate, endDate, ...criteria } = jsonBody(await first)
  expect(criteria).toEqual({
    ...permission,
    ...{ nameInfo: '', mstInfo: '', phone: '', emailInfo: '', cbtnRm: '', cbqlRm: '' },
    status: ['01', '02', '03', '04'],
    step: '',
    pageNumber: 0,
    pageSize: 10,
  })
  expect(endDate % day).toBe(17 * 3600 * 1000)
  expect((endDate - startDate) / day).toBeGreaterThanOrEqual(28)

  await button(page, 'Tìm theo Số ĐKKD').click()
  await page.getByRole('option', { name: 'Số điện thoại' }).click()
  await page.getByLabel('Tìm kiếm').first().fill(' 09 ')
  const byStep = nextSearch(page)
  await button(page, 'Dừng bước Tất cả').click()
  await page.getByRole('option', { name: 'OCR giấy ĐKKD' }).click()
  expect(jsonBody(await byStep)).toMatchObject({ phone: '09', mstInfo: '', step: '01', startDate })

  await button(page, 'Mở rộng').click()
  const start = page.getByLabel('Từ ngày - Đến ngày: Ngày bắt đầu')
  await start.fill('31022026')
  await start.press('Enter')
  await closeMessage(page, 'Ngày bắt đầu không hợp lệ')
  await expect(start).toHaveValue('')
  const bySearch = nextSearch(page)
  // The button is disabled until the date field loses the focus. `force` makes Playwright click the button
  // anyway, which takes the focus from the field.
  await button(page, 'Tìm kiếm').click({ force: true })
  expect(jsonBody(await bySearch)).toMatchObject({ phone: '09', step: '01', startDate: '', endDate })

  await page
    .getByRole('row', { name: /Đang chờ xử lý/ })
    .first()
    .click()
  await expect(page.getByRole('heading', { name: /Thông tin chi tiết \/ OCR giấy ĐKKD/ })).toBeVisible()
  await button(page, 'Chỉnh sửa').dblclick()
  const number = page.getByRole('textbox', { name: 'Số ĐKKD' })
  await number.fill('9999999999')
  await number.press('Tab')
  await closeMessage(page, 'Vui lòng liên hệ khách hàng để mở trên ZidudizOV')
  await expect(number).toHaveValue('')

  // The support request can't be sent for approval while the server checks the registration number.
  const releaseCheck = await holdRequests(page, `${RM}/check-dkkd*`)
  await page.getByRole('textbox', { name: 'Họ và tên NĐD' }).fill(' Nguyễn Thị Ánh ')
  await number.fill('0100000001')
  await number.press('Tab')
  await expect(button(page, 'Gửi duyệt')).toBeDisabled()
  releaseCheck()
  await expect(button(page, 'Gửi duyệt')).toBeEnabled()

  // The user can't leave the screen while the support request is being sent.
  const releaseSending = await holdRequests(page, /\/velquin-rm\/\d+$/)
  const sent = page.waitForRequest(request => request.method() === 'PUT')
  await button(page, 'Gửi duyệt').click()
  expect(jsonBody(await sent)).toEqual({
    ...permission,
    ...{ mst: '0100000001', name: 'Nguyễn Thị Ánh', gttt: '', date: '', step: '02', reason: '' },
  })
  await page.goBack()
  await expect(page).toHaveURL(/OnboardSupportDetail/)
  releaseSending()
  const again = nextSearch(page)
  await closeMessage(page, 'Đã gửi duyệt thành công!')
  expect(jsonBody(await again)).toMatchObject({ phone: '', step: '', startDate, endDate })
})

test('A late response for one support request never appears under another', async ({ page }) => {
  await page.route(`${RM}/1002?*`, route =>
    route.fulfill({ json: { id: 1002, step: '01', status: '04', mstInfo: '0000001002' } }),
  )
  const release = await holdRequests(page, `${RM}/1002?*`)
  await page.route(LIST, route =>
    route.fulfill({ json: { content: [1002, 1003].map(id => ({ id, nameInfo: `Khách ${id}` })) } }),
  )
  await logIn(page, { address: LIST_ADDRESS })
  await page.getByText('Khách 1002').click()
  await expect(page.getByText('SỐ ĐKKD:')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByText('Khách 1003').click()
  await expect(page.getByText(/^SỐ ĐKKD: \d/)).toBeVisible()
  const late = page.waitForResponse(`${RM}/1002?*`)
  release()
  await waitUntilRendered(page, late)
  await expect(page.getByText('SỐ ĐKKD: 0000001002')).toBeHidden()
  await expect(page.getByText('https://qelto.example')).toBeVisible()
})

test('Tapping a notification about the open support request reloads it', async ({ page }) => {
  const push = await mockPushMessages(page)
  let status = '02'
  await page.route(`${RM}/1001?*`, route => route.fulfill({ json: { id: 1001, step: '01', status } }))
  await logIn(page, { address: '/OnboardSupportDetail?id=1001' })
  await expect(page.getByText('Đang chờ phê duyệt')).toBeVisible()
  status = '04'
  await push('Đã phê duyệt yêu cầu 1001', { notifyType: 'NOTIFY_APPROVE_QELTO' })
  await expect(page.getByText('Đã phê duyệt', { exact: true })).toBeVisible()
})

test('Unsaved corrections are kept while a notification opens another request on top', async ({ page }) => {
  const push = await mockPushMessages(page)
  await page.route(/\/velquin-rm\/100[12]\b/, route =>
    route.fulfill({ json: { id: 1001, step: '01', status: '03' } }),
  )
  const name = page.getByRole('textbox', { name: 'Họ và tên NĐD' })
  await logIn(page, { address: '/OnboardSupportDetail?id=1001' })
  await button(page, 'Chỉnh sửa').click()
  await name.fill('Nguyễn Thị Ánh')
  await push('Đã từ chối yêu cầu 1002', { notifyType: 'NOTIFY_REJECT_QELTO' })
  await button(page, 'Chỉnh sửa').click()
  await name.fill('Trần Văn Bình')
  await name.press('Tab')
  await page.keyboard.press('Escape')

  await expect(name).toHaveValue('Nguyễn Thị Ánh')
  await expectUnloadQuestion(page)
  const sent = page.waitForRequest(request => request.method() === 'PUT')
  await button(page, 'Gửi duyệt').click()
  expect(jsonBody(await sent)).toMatchObject({ name: 'Nguyễn Thị Ánh' })
})

test('A manager repeats the failed steps of an approval and then rejects the request', async ({ page }) => {
  await logIn(page, { user: 'lan.pt', address: '/OnboardSupportDetail?id=1006&isApprove=true' })
  await button(page, 'Phê duyệt').click()
  await closeMessage(page, 'Lỗi phê duyệt!')
  await button(page, 'Xem chi tiết').click()
  await expect(button(page, 'Thử lại')).toHaveCount(2)
  await button(page, 'Thử lại').first().click()
  await closeMessage(page, 'Vui lòng thử lại sau 5 phút!')
  await button(page, 'Thử lại').first().click()
  await closeMessage(page, 'Đã cập nhật thành công!')
  await expect(button(page, 'Thử lại')).toHaveCount(1)
  await page.keyboard.press('Escape')

  await button(page, 'Từ chối').click()
  await page.getByPlaceholder('Nhập ghi chú...').fill('  ')
  await button(page, 'Xác nhận').click()
  await expect(page.getByText('Lý do không được để trống!')).toBeVisible()
  await button(page, 'RM nhập sai thông tin').click()
  const rejected = page.waitForRequest(`${RM}/ca/reject/1006`)
  await button(page, 'Xác nhận').click()
  expect(jsonBody(await rejected)).toEqual({ ...permission, reason: 'RM nhập sai thông tin' })
  await closeMessage(page, 'Đã cập nhật thành công')
  await expect(page.getByRole('heading', { name: /^Quản lý bán\/ Phê duyệt hỗ trợ/ })).toBeVisible()
})

test('Drafts are saved in order, and a failed save is shown to a user who saves or leaves', async ({
  page,
}) => {
  await logIn(page, { address: '/OnboardSupportDetail?id=1007' })
  await button(page, 'Chỉnh sửa').click()
  const saved: string[] = []
  const release = await holdRequests(page, DRAFT, 1)
  await page.route(DRAFT, route => {
    saved.push(jsonBody(route.request()).emailChfAccountant)
    return route.fallback()
  })
  const mail = page.getByRole('textbox', { name: 'Email', exact: true })
  await mail.fill('mot@abc.vn')
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  await expect.poll(() => saved).toEqual(['mot@abc.vn'])
  await mail.fill('hai@abc.vn')
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  expect(saved).toHaveLength(1)
  release()
  await expect.poll(() => saved).toEqual(['mot@abc.vn', 'hai@abc.vn'])

  await failRequests(page, DRAFT, 'Hệ thống bận')
  await button(page, 'Lưu').click()
  await closeMessage(page, 'Hệ thống bận')
  await button(page, 'Chỉnh sửa').click()

  const releaseLast = await holdRequests(page, DRAFT)
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Xin vui lòng đợi...')).toBeVisible()
  releaseLast()
  await closeMessage(page, 'Hệ thống bận')
  await expect(button(page, 'Lưu')).toBeVisible()
  await page.keyboard.press('Escape')
  await button(page, 'Không lưu').click()
  await expect(button(page, 'Lưu')).toBeHidden()
})

test('A customer whom the bank has already identified needs no registration', async ({ page }) => {
  await logIn(page, { address: '/OnboardSupportDetail?id=1008' })
  await closeMessage(page, 'Khách hàng đã được định danh')
  await expect(page.getByText('Trạng thái:').filter({ visible: true })).toBeVisible()
  await expect(button(page, 'Hoàn thành')).toHaveCount(0)
})
