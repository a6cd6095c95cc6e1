import { expect, type Page } from '@playwright/test'
import { body, drawnAfter, fail, hold, logIn, pushTo, rsIdOf, test } from './app'

const RM = '**/customer-org/v1.0/velquin-rm'
const LIST = `${RM}/search-data-qelto`
const DRAFT = /\/velquin-rm\/ca\/\d+$/
const ownList = '/SaleManager?tabIndex=6'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true })
const permission = { rsId: rsIdOf('Hỗ trợ khách hàng Onboarding Qelto'), scope: 'VIEW' }

/** The next search. Until then the rows that are there may ask for their second page. */
const nextSearch = (page: Page) =>
  page.waitForRequest(
    request => request.url().endsWith('/search-data-qelto') && body(request).pageNumber === 0,
  )

/** Closes the dialog that says this. */
async function accept(page: Page, message: string) {
  await expect(page.getByText(message, { exact: true })).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(page.getByText(message, { exact: true })).toBeHidden()
}

test('an RM searches the requests, corrects the papers of one and sends them to the manager', async ({
  page,
}) => {
  const first = nextSearch(page)
  await logIn(page, { address: ownList })
  const day = 24 * 3600 * 1000
  const { startDate, endDate, ...criteria } = body(await first)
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
  expect(body(await byStep)).toMatchObject({ phone: '09', mstInfo: '', step: '01', startDate })

  await button(page, 'Mở rộng').click()
  const start = page.getByLabel('Từ ngày - Đến ngày: Ngày bắt đầu')
  await start.fill('31022026')
  await start.press('Enter')
  await accept(page, 'Ngày bắt đầu không hợp lệ')
  await expect(start).toHaveValue('')
  const bySearch = nextSearch(page)
  // Disabled while a day is being typed, which the same click ends.
  await button(page, 'Tìm kiếm').click({ force: true })
  expect(body(await bySearch)).toMatchObject({ phone: '09', step: '01', startDate: '', endDate })

  await page
    .getByRole('row', { name: /Đang chờ xử lý/ })
    .first()
    .click()
  await expect(page.getByRole('heading', { name: /Thông tin chi tiết \/ OCR giấy ĐKKD/ })).toBeVisible()
  await button(page, 'Chỉnh sửa').dblclick()
  const number = page.getByRole('textbox', { name: 'Số ĐKKD' })
  await number.fill('9999999999')
  await number.press('Tab')
  await accept(page, 'Vui lòng liên hệ khách hàng để mở trên ZidudizOV')
  await expect(number).toHaveValue('')

  // While the server looks into a number, nothing can be sent.
  const answerCheck = await hold(page, `${RM}/check-dkkd*`)
  await page.getByRole('textbox', { name: 'Họ và tên NĐD' }).fill(' Nguyễn Thị Ánh ')
  await number.fill('0100000001')
  await number.press('Tab')
  await expect(button(page, 'Gửi duyệt')).toBeDisabled()
  answerCheck()
  await expect(button(page, 'Gửi duyệt')).toBeEnabled()

  // What comes of it is told where it was asked for.
  const answerSending = await hold(page, /\/velquin-rm\/\d+$/)
  const sent = page.waitForRequest(request => request.method() === 'PUT')
  await button(page, 'Gửi duyệt').click()
  expect(body(await sent)).toEqual({
    ...permission,
    ...{ mst: '0100000001', name: 'Nguyễn Thị Ánh', gttt: '', date: '', step: '02', reason: '' },
  })
  await page.goBack()
  await expect(page).toHaveURL(/OnboardSupportDetail/)
  answerSending()
  const again = nextSearch(page)
  await accept(page, 'Đã gửi duyệt thành công!')
  expect(body(await again)).toMatchObject({ phone: '', step: '', startDate, endDate })
})

test('the late answer for one request never shows under another', async ({ page }) => {
  await page.route(`${RM}/1002?*`, route =>
    route.fulfill({ json: { id: 1002, step: '01', status: '04', mstInfo: '0000001002' } }),
  )
  const answer = await hold(page, `${RM}/1002?*`)
  await page.route(LIST, route =>
    route.fulfill({ json: { content: [1002, 1003].map(id => ({ id, nameInfo: `Khách ${id}` })) } }),
  )
  await logIn(page, { address: ownList })
  await page.getByText('Khách 1002').click()
  await expect(page.getByText('SỐ ĐKKD:')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByText('Khách 1003').click()
  await expect(page.getByText(/^SỐ ĐKKD: \d/)).toBeVisible()
  const late = page.waitForResponse(`${RM}/1002?*`)
  answer()
  await drawnAfter(page, late)
  await expect(page.getByText('SỐ ĐKKD: 0000001002')).toBeHidden()
  await expect(page.getByText('https://qelto.example')).toBeVisible()
})

test('a notification about the open request shows it as it is by now', async ({ page }) => {
  const push = await pushTo(page)
  let status = '02'
  await page.route(`${RM}/1001?*`, route => route.fulfill({ json: { id: 1001, step: '01', status } }))
  await logIn(page, { address: '/OnboardSupportDetail?id=1001' })
  await expect(page.getByText('Đang chờ phê duyệt')).toBeVisible()
  status = '04'
  await push('Đã phê duyệt yêu cầu 1001', { notifyType: 'NOTIFY_APPROVE_QELTO' })
  await expect(page.getByText('Đã phê duyệt', { exact: true })).toBeVisible()
})

test('the corrections of a request outlive those of another, which a notification has opened above', async ({
  page,
}) => {
  const push = await pushTo(page)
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
  const sent = page.waitForRequest(request => request.method() === 'PUT')
  await button(page, 'Gửi duyệt').click()
  expect(body(await sent)).toMatchObject({ name: 'Nguyễn Thị Ánh' })
})

test('a manager runs the failed steps of an approval again, then refuses the request', async ({ page }) => {
  await logIn(page, { user: 'lan.pt', address: '/OnboardSupportDetail?id=1006&isApprove=true' })
  await button(page, 'Phê duyệt').click()
  await accept(page, 'Lỗi phê duyệt!')
  await button(page, 'Xem chi tiết').click()
  await expect(button(page, 'Thử lại')).toHaveCount(2)
  await button(page, 'Thử lại').first().click()
  await accept(page, 'Vui lòng thử lại sau 5 phút!')
  await button(page, 'Thử lại').first().click()
  await accept(page, 'Đã cập nhật thành công!')
  await expect(button(page, 'Thử lại')).toHaveCount(1)
  await page.keyboard.press('Escape')

  await button(page, 'Từ chối').click()
  await page.getByPlaceholder('Nhập ghi chú...').fill('  ')
  await button(page, 'Xác nhận').click()
  await expect(page.getByText('Lý do không được để trống!')).toBeVisible()
  await button(page, 'RM nhập sai thông tin').click()
  const refused = page.waitForRequest(`${RM}/ca/reject/1006`)
  await button(page, 'Xác nhận').click()
  expect(body(await refused)).toEqual({ ...permission, reason: 'RM nhập sai thông tin' })
  await accept(page, 'Đã cập nhật thành công')
  await expect(page.getByRole('heading', { name: /^Quản lý bán\/ Phê duyệt hỗ trợ/ })).toBeVisible()
})

test('a registration is saved step by step in order, and whoever asked or waits for a save hears of its failure', async ({
  page,
}) => {
  await logIn(page, { address: '/OnboardSupportDetail?id=1007' })
  await button(page, 'Chỉnh sửa').click()
  const saved: string[] = []
  const answer = await hold(page, DRAFT, 1)
  await page.route(DRAFT, route => {
    saved.push(body(route.request()).emailChfAccountant)
    return route.fallback()
  })
  const mail = page.getByRole('textbox', { name: 'Email', exact: true })
  await mail.fill('mot@abc.vn')
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  await expect.poll(() => saved).toEqual(['mot@abc.vn'])
  await mail.fill('hai@abc.vn')
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  expect(saved).toHaveLength(1)
  answer()
  await expect.poll(() => saved).toEqual(['mot@abc.vn', 'hai@abc.vn'])

  await fail(page, DRAFT, 'Hệ thống bận')
  // Too late for the second half of a double tap.
  await page.clock.setFixedTime(Date.now() + 1000)
  await button(page, 'Lưu').click()
  await accept(page, 'Hệ thống bận')
  await button(page, 'Chỉnh sửa').click()

  const answerLast = await hold(page, DRAFT)
  await page.getByRole('tab', { name: 'Thông tin khách hàng' }).click()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Xin vui lòng đợi...')).toBeVisible()
  answerLast()
  await accept(page, 'Hệ thống bận')
  await expect(button(page, 'Lưu')).toBeVisible()
  await page.keyboard.press('Escape')
  await button(page, 'Không lưu').click()
  await expect(button(page, 'Lưu')).toBeHidden()
})

test('whom the bank has identified needs no registration', async ({ page }) => {
  await logIn(page, { address: '/OnboardSupportDetail?id=1008' })
  await accept(page, 'Khách hàng đã được định danh')
  await expect(page.getByText('Trạng thái:').filter({ visible: true })).toBeVisible()
  await expect(button(page, 'Hoàn thành')).toHaveCount(0)
})
