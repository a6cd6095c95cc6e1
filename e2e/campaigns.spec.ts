import { expect, type Page, type Route } from '@playwright/test'
import {
  button,
  checkbox,
  failRequests,
  holdRequests,
  jsonBody,
  logIn,
  mockPushMessages,
  rsIdOfPermission,
  tab,
  test,
  waitUntilRendered,
} from './app'

const TRACKING = '/CampaignDetails?id=301&tab=2'
const ROLE = '**/branches/branchesByUserPermission*'
const CUSTOMERS = '**/sme-campaign/301/customer-assignment'
const APPROACH_RESULTS = '**/sme-campaign/301/approaching-result'
const UPDATE = '**/sme-campaign/301/update-customer-assignment'
const TARGETS = '**/sme-campaign/view/item/allocation*'

const row = (page: Page, text: string) => page.getByRole('row').filter({ hasText: text })
const result = (page: Page, text: string) =>
  row(page, text).getByRole('button', { name: /^Kết quả tiếp cận/ })
const note = (page: Page) => page.getByPlaceholder('Nhập mô tả (tối đa 200 ký tự)')
const rsId = rsIdOfPermission('Khai báo chiến dịch (sorvan 2)')

test('An RM opens a campaign and records the result of contacting a customer', async ({ page }) => {
  await logIn(page, { address: '/saleCampaign' })
  const listed = page.waitForRequest('**/sme-campaign?*')
  await button(page, 'Quản lý chiến dịch').click()
  expect(new URL((await listed).url()).search).toBe(`?page=0&size=10&rsId=${rsId}&scope=VIEW`)
  const loaded = page.waitForRequest(CUSTOMERS)
  await row(page, 'Vốn lưu động mùa vụ 2026').first().click()
  await expect(page.frameLocator('iframe').getByText('Giảm 0,5%/năm')).toBeVisible()
  expect(jsonBody(await loaded)).toEqual({
    page: 0,
    size: 10,
    campaignId: 301,
    customerCode: '',
    customerType: null,
    taxCode: '',
    approachingResult: '',
    branchCodes: [],
    rmCodes: [],
    rsId,
    scope: 'VIEW',
  })

  await tab(page, 'Theo dõi khách hàng').click()
  await result(page, '18219855').click()
  await page.getByRole('option', { name: 'Tạm dừng' }).click()
  await note(page).fill('Chưa gặp được')
  await button(page, 'Chờ quyết toán năm').click()
  await expect(note(page)).toHaveValue('Chờ quyết toán năm')
  const saved = page.waitForRequest(UPDATE)
  await button(page, 'Lưu').click()
  expect(jsonBody(await saved)).toEqual({
    campaignId: 301,
    note: 'Chờ quyết toán năm',
    approachingResult: '3',
    id: expect.any(Number),
    type: 'CALL',
    rmCode: '',
    rmBranchCode: '',
  })
  await expect(page.getByText('Update thành công')).toBeVisible()
  await expect(result(page, '18219855')).toHaveText('Tạm dừng')
  await expect(row(page, '18219855')).toContainText('Chờ quyết toán năm')
  await page.getByRole('link', { name: '18219855' }).click()
  await expect(page).toHaveURL(/CustomerDetail\?customerCode=18219855&segment=/)
})

test('A notification about the campaign on screen shows the new customer', async ({ page }) => {
  const push = await mockPushMessages(page)
  const customers = [{ id: 1, customerName: 'Sông Xanh' }]
  await page.route(CUSTOMERS, route => route.fulfill({ json: { content: customers, totalPages: 1 } }))
  await logIn(page, { address: TRACKING })
  await expect(row(page, 'Sông Xanh')).toBeVisible()
  await tab(page, 'Phân bổ chỉ tiêu').click()
  customers.push({ id: 2, customerName: 'Đại Hòa' })
  const about = { notifyType: 'NOTIFICATION_CAMPAIGN_APPROACH_CUSTOMER', campaignId: '301' }
  await push('Bạn có khách hàng cần tiếp cận', about)
  await expect(row(page, 'Đại Hòa')).toBeVisible()
  const screens = page.getByRole('heading', { name: /Chi tiết chiến dịch/, includeHidden: true })
  await expect(screens).toHaveCount(1)
})

test('No request is sent for a campaign id that would change the URL path', async ({ page }) => {
  const requested: string[] = []
  page.on(
    'request',
    request => /sme-campaign|branchesByUserPermission/.test(request.url()) && requested.push(request.url()),
  )
  for (const id of ['..', 'x%2F..%2F301', 'x%5C..%5C301']) {
    await logIn(page, { address: `/CampaignDetails?id=${id}` })
    await expect(page.getByRole('heading', { name: 'Chiến dịch/ Chi tiết chiến dịch' })).toBeVisible()
    await expect(page.getByText('Không có dữ liệu').last()).toBeVisible()
    expect(requested).toEqual([])
  }
})

test('A lead without a customer code or tax number can be opened', async ({ page }) => {
  const lead = { id: 1, leadCode: '681726', customerName: 'Công ty TNHH Vận tải Đại Hòa' }
  await page.route(CUSTOMERS, route => route.fulfill({ json: { content: [lead], totalPages: 1 } }))
  await logIn(page, { address: TRACKING })
  await page.getByRole('link', { name: lead.customerName }).first().click()
  await expect(page).toHaveURL(/PotentialCustomerDetail\?action=VIEW&leadCode=681726/)
})

test("A result that can't be saved keeps its note, and the list shows the server's data", async ({
  page,
}) => {
  await logIn(page, { address: TRACKING })
  await result(page, '18238915').click()
  await page.getByRole('option', { name: 'Từ chối' }).click()
  await note(page).fill('Đã có hạn mức nơi khác')

  const release = await holdRequests(page, UPDATE)
  const sent: string[] = []
  page.on('request', request => request.method() === 'PUT' && sent.push(jsonBody(request).note))
  const reloaded = page.waitForRequest(CUSTOMERS)
  await button(page, 'Lưu').click()
  await page.keyboard.press('Escape')
  release()
  const failure = page.getByRole('dialog', { name: 'Thông báo' })
  await expect(failure).toContainText('Không lưu được kết quả tiếp cận')
  await failure.getByRole('button', { name: 'Đóng' }).click()
  await reloaded
  await expect(note(page)).toHaveValue('Đã có hạn mức nơi khác')
  expect(sent).toEqual(['Đã có hạn mức nơi khác'])

  await page.keyboard.press('Escape')
  await expect(note(page)).toBeHidden()
  await expect(result(page, '18238915')).toHaveText('Chọn kết quả')
})

test("The user's role decides which results they can record and whose figures they see", async ({ page }) => {
  const release = await holdRequests(page, ROLE)
  await logIn(page, { user: 'lan.pt', address: TRACKING })
  const results = page.getByRole('button', { name: /^Kết quả tiếp cận/ })
  await expect(results.first()).toBeDisabled()
  await checkbox(page, 'Kết quả tiếp cận').click()
  await expect(page.getByRole('columnheader', { name: 'Mã RM' })).toBeVisible()

  const ofBranches = page.waitForRequest(
    request => request.url().endsWith('/approaching-result') && !jsonBody(request).isRm,
  )
  release()
  expect(jsonBody(await ofBranches)).toMatchObject({ branchCodes: [] })
  await expect(page.getByRole('columnheader', { name: 'Mã CN' })).toBeVisible()
  const ofRms = page.waitForRequest(APPROACH_RESULTS)
  await row(page, 'PGD Láng Hạ').click()
  expect(jsonBody(await ofRms)).toEqual({
    page: 0,
    size: 10,
    campaignId: '301',
    branchCodes: ['VN0010215'],
    rmCodes: [],
    rsId,
    scope: 'VIEW',
    percent: null,
    isRm: true,
    regions: [],
  })
  await button(page, 'Đóng').click()
  await checkbox(page, 'KH Danh sách KH chi tiết').click()
  await expect(results.first()).toBeDisabled()
})

test('Targets by branch and by RM are never mixed up, and a failed total can be reloaded', async ({
  page,
}) => {
  await failRequests(page, '**/sme-campaign/view/item/sum', '', 1)
  await logIn(page, { user: 'lan.pt', address: '/CampaignDetails?id=302&tab=1' })
  await button(page, 'Thử lại').click()
  await expect(row(page, 'SUM')).toHaveText(/^SUM[\d,]+$/)
  await expect(row(page, 'PGD Láng Hạ')).toContainText('CN Đống Đa')

  // The user goes back to the branches' targets while the RMs' targets are still loading.
  const release = await holdRequests(page, TARGETS, 1)
  const slow = page.waitForRequest(TARGETS)
  await checkbox(page, 'RM').click()
  const byRm = await slow
  expect(jsonBody(byRm)).toEqual({ campaignId: '302', rsId, scope: 'VIEW', type: 3 })
  await checkbox(page, 'Chi nhánh').click()
  await expect(row(page, 'PGD Láng Hạ')).toContainText('CN Đống Đa')
  const late = page.waitForResponse(response => response.request() === byRm)
  release()
  await waitUntilRendered(page, late)
  await expect(page.getByRole('columnheader', { name: 'Mã CN cấp 2' })).toBeVisible()
  await expect(row(page, 'RM0')).toHaveCount(0)
})

test("Retrying a failed request for the user's role doesn't reload the campaign", async ({ page }) => {
  await failRequests(page, ROLE, 'Không rõ vai trò', 1)
  let details = 0
  page.on('request', request => {
    if (request.url().includes('/findById/')) details += 1
  })
  await logIn(page, { address: '/CampaignDetails?id=302&tab=2' })
  await expect(page.getByText('Không rõ vai trò').last()).toBeVisible()
  await tab(page, 'Thông tin chiến dịch').click()
  await button(page, 'Thử lại').click()
  await expect(page.getByText('Đồng hành xuất khẩu', { exact: true })).toBeVisible()
  expect(details).toBe(1)

  // A missing attachment shows an error. The others can still be downloaded.
  await button(page, 'Đồng hành xuất khẩu.lost.pdf').click()
  await expect(page.getByText('Tải xuống thất bại')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await button(page, 'Đồng hành xuất khẩu.zip').click()
  await expect(page.getByText('của bạn đã tải về thành công.')).toBeVisible()
})

test('An app among the attachments can be downloaded, but not opened', async ({ page }) => {
  await page.route('**/findById/*', async route => {
    const campaignAttachments = [
      { fileId: 'x1', fileName: 'app.APK' },
      { fileId: 'x2', fileName: null },
    ]
    await route.fulfill({ json: { ...(await (await route.fetch()).json()), campaignAttachments } })
  })
  await page.route('**/files/download/*', route => route.fulfill({ body: 'PK' }))
  await logIn(page, { address: '/CampaignDetails?id=302' })
  await button(page, 'app.APK').click()
  await expect(page.getByText('File app.APK của bạn đã tải về thành công.')).toBeVisible()
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Đóng'])
})

test('after a long network outage, a download gets a new token first', async ({ page }) => {
  const TOKEN = '**/oauth/token'
  await page.clock.install()
  let token = ''
  await page.route(TOKEN, async route => {
    const answer = await (await route.fetch()).json()
    token = answer.access_token
    await route.fulfill({ json: { ...answer, expires_in: 300 } })
  })
  await logIn(page, { address: '/CampaignDetails?id=302' })
  const attachment = button(page, 'Đồng hành xuất khẩu.zip')
  await expect(attachment).toBeVisible()
  const expired = token

  const abort = (route: Route) => route.abort()
  await page.route(TOKEN, abort)
  const failed = page.waitForEvent('requestfailed', request => request.url().endsWith('/oauth/token'))
  await page.clock.fastForward(400_000)
  await failed
  await page.unroute(TOKEN, abort)
  const download = page.waitForRequest('**/files/download/*')
  await attachment.click()
  expect((await download).headers().authorization).not.toBe(`Bearer ${expired}`)
})
