import { expect, type Page } from '@playwright/test'
import { button, checkbox, jsonBody, logIn, rows, rsIdOfPermission, test } from './app'

const ONBOARDED = '**/leads/get-customer-onboarding'
const COUNT = '**/leads/count-customer-onboarding'
const LIMITS = '**/limit-customer/search-limit*'
const TENDERS = '**/bidding/get-bidding-list*'
const ADDRESS = '/SaleManager'

async function openList(page: Page, tile: string, user?: string) {
  await logIn(page, { user, address: ADDRESS })
  await button(page, tile).click()
  await expect(page.getByRole('heading', { name: `Quản lý bán/ ${tile}` })).toBeVisible()
  await expect(rows(page).nth(1)).toBeVisible()
}

test('A manager searches the onboarded customers of selected branches and their RMs', async ({ page }) => {
  await openList(page, 'Danh sách Onboarding', 'lan.pt')
  await button(page, 'Mở rộng').click()
  await page.getByRole('button', { name: /^Rm quản lý/ }).click()
  await checkbox(page, 'RM00412 - Nguyễn Thu Hà').click()
  await button(page, 'Xác nhận').click()
  await expect(page.getByRole('button', { name: 'Rm quản lý RM00412 - Nguyễn Thu Hà' })).toBeVisible()

  // Selecting another branch clears the selected RM.
  await page.getByRole('button', { name: /^Chi nhánh quản lý/ }).click()
  await page.getByPlaceholder('Tìm kiếm').fill('duy tân')
  await button(page, 'Tìm đơn vị').click()
  await expect(checkbox(page, 'CN Đống Đa')).toBeHidden()
  await checkbox(page, 'Toàn chi nhánh CN Cầu Giấy').click()
  await checkbox(page, 'CN Cầu Giấy').click()
  await button(page, 'Chọn').click()
  await expect(page.getByRole('button', { name: 'Chi nhánh quản lý VN0010321' })).toBeVisible()
  await page.getByRole('button', { name: /^Rm quản lý/ }).click()
  await expect(checkbox(page, 'RM00412 - Nguyễn Thu Hà')).toBeHidden()
  await page.keyboard.press('Escape')

  const end = page.getByLabel('Thời gian nhận phân giao: Ngày kết thúc')
  await end.pressSequentially('05112026')
  await expect(end).toHaveValue('05/11/2026')
  const start = page.getByLabel('Thời gian nhận phân giao: Ngày bắt đầu')
  await start.pressSequentially('06112026')
  await start.press('Enter')
  await expect(page.getByText('Ngày bắt đầu không được lớn hơn ngày kết thúc')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(start).toHaveValue('')

  await page.getByLabel('Tên khách hàng').fill(' công ty ')
  const counted = page.waitForRequest(COUNT)
  const loaded = page.waitForRequest(ONBOARDED)
  await button(page, 'Tìm kiếm').click()
  expect(jsonBody(await loaded)).toEqual({
    pageNumber: 0,
    pageSize: 10,
    rsId: rsIdOfPermission('Danh sách Onbroading'),
    scope: 'VIEW',
    customerCode: '',
    customerName: 'công ty',
    taxCode: '',
    startApproachDate: '',
    endApproachDate: '',
    startAllotmentDate: '',
    endAllotmentDate: '2026-11-04T17:00:00.000Z',
    miningStatus: null,
    sector: null,
    rmCodes: [],
    branches: ['VN0010321'],
    customerType: null,
  })
  expect(jsonBody(await counted)).toEqual(jsonBody(await loaded))
})

test('The list keeps loading without a total count, and a failed page can be reloaded', async ({ page }) => {
  await page.route(COUNT, route => route.fulfill({ status: 500, json: {} }))
  const requested: number[] = []
  await page.route(ONBOARDED, route => {
    const { pageNumber, customerName } = jsonBody(route.request())
    expect(customerName).toBe('')
    requested.push(pageNumber)
    return requested.filter(number => number === 1).length === 1 && pageNumber === 1
      ? route.fulfill({ status: 500, json: {} })
      : route.fallback()
  })
  await openList(page, 'Danh sách Onboarding')
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  await page.getByRole('table').hover()
  await page.mouse.wheel(0, 3000)
  await button(page, 'Thử lại').click()
  await page.getByRole('table').hover()
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    expect(requested).toContain(2)
  }).toPass()
  expect(requested.slice(0, 4)).toEqual([0, 1, 1, 2])
})

test('A row that is both a customer and a lead is contacted as a lead', async ({ page }) => {
  const both = { customerCode: '18203457', leadCode: '612345', customerName: 'Sông Xanh', phoneT24: '0912' }
  await page.route(ONBOARDED, route => route.fulfill({ json: { content: [both] } }))
  await page.route(COUNT, route => route.fulfill({ json: 1 }))
  const contacts = page.waitForRequest('**/leads/find-all-mail2')
  await page.route('**/leads/find-all-mail2', route => route.fulfill({ json: [{ phone: '' }] }))
  await openList(page, 'Danh sách Onboarding')
  expect(jsonBody(await contacts)).toMatchObject({ customerCode: '18203457', leadCode: '' })

  // Shows phone links in the page's title instead of opening them, so that the test can check them.
  await page.evaluate(() => {
    window.open = address => {
      document.title = String(address)
      return null
    }
  })
  await button(page, 'Liên hệ Sông Xanh').click()
  const saved = page.waitForRequest('**/customer-activity-log/save')
  await button(page, 'Gọi điện').click()
  expect(jsonBody(await saved)).toEqual({
    type: 'CALL',
    isActive: true,
    leadCode: '612345',
    rsId: rsIdOfPermission('Quản lý KH tiềm năng'),
    scope: 'VIEW',
  })
  await expect(page).toHaveTitle('tel:0912')
  await button(page, 'Tạo lịch').click()
  await expect(page.getByText(/^Đối tượng hoạt động: 612345 - /)).toBeVisible()
})

test("One tap switches from a customer's email addresses to their phone numbers", async ({ page }) => {
  const people = [
    { position: 'DIR', phone: '0912345678/0987654321' },
    { position: 'CHIEF', mail: 'kt@songxanh.vn' },
  ]
  await page.route('**/leads/find-all-mail2', route => route.fulfill({ json: people }))
  await openList(page, 'Danh sách Microlending')
  await page
    .getByRole('button', { name: /^Liên hệ/ })
    .first()
    .click()
  await button(page, 'Gửi email').click()
  await expect(page.getByRole('menuitem')).toHaveText([/kt@songxanh.vn/])
  await button(page, 'Nhắn tin').click()
  await expect(page.getByRole('menuitem')).toHaveText([/0912345678/])
  // Shows `sms:` links in the page's title instead of opening them, so that the test can check them.
  await page.evaluate(() => {
    window.open = address => {
      document.title = String(address)
      return null
    }
  })
  await page.getByRole('menuitem').click()
  await expect(page).toHaveTitle('sms:0912345678')
})

test('A list opened by a URL keeps its search while another tab is open', async ({ page }) => {
  await logIn(page, { address: `${ADDRESS}?tabIndex=6` })
  const field = page.getByRole('textbox').filter({ visible: true }).first()
  await field.fill('abc')
  await page.getByRole('tab', { name: 'Danh bạ' }).click()
  await expect(page).toHaveURL(/Phone_book/)
  await page.getByRole('tab', { name: 'Quản lý bán' }).click()
  await expect(page).toHaveURL(/SaleManager/)
  await expect(field).toHaveValue('abc')
})

test('A notification opens only the credit limits that it is about, and the tile opens all credit limits', async ({
  page,
}) => {
  const preset = page.waitForRequest(LIMITS)
  const notice = new URLSearchParams({ user: 'NOTI_LIMIT_RESIGN', startDate: '2026-03-01T02:00:00.000Z' })
  await logIn(page, { address: `${ADDRESS}?${notice}` })
  expect(jsonBody(await preset)).toMatchObject({
    thoiGianHetHanHanMucTu: '2026-03-01T02:00:00.000Z',
    thoiGianHetHanHanMucDen: '2026-04-30T02:00:00.000Z',
    rmCodes: ['RM00412'],
  })
  await button(page, 'Mở rộng').click()
  await expect(page.getByLabel('Thời gian hết hiệu lực hạn mức: Ngày kết thúc')).toHaveValue('30/04/2026')
  await expect(page.getByRole('button', { name: 'Rm quản lý RM00412 - Nguyễn Thu Hà' })).toBeVisible()

  await button(page, 'Quay lại').click()
  const all = page.waitForRequest(LIMITS)
  await button(page, 'Quản lý hạn mức khách hàng').click()
  expect(jsonBody(await all)).toMatchObject({ thoiGianHetHanHanMucTu: '', rmCodes: [] })
  expect(new URL((await all).url()).search).toBe('?page=0&size=3')
  // The search panel is still expanded, so its field "Tỷ lệ khai thác hạn mức" is visible.
  await expect(page.getByText('Tỷ lệ khai thác hạn mức')).toBeVisible()
  await expect(page.getByText('Bảo Lãnh').first()).toBeVisible()
  await button(page, 'Thu gọn Công ty Cổ phần Thực phẩm Sông Xanh').click()
  await expect(page.getByText('Bảo Lãnh').first()).toBeHidden()
})

test('Tenders are searched by date, and tapping one opens its customer or lead', async ({ page }) => {
  await page.route(TENDERS, route =>
    route.fulfill({
      json: {
        content: [
          { customerCode: '18203457', customerName: 'Sông Xanh', taxCode: '0107815926', soTBMT: 'IB1' },
          { leadCode: '612345', customerName: 'Đại Lộc', soTBMT: 'IB2', giaTrungThau: 1_250_000_000 },
        ],
        totalPages: 1,
      },
    }),
  )
  await openList(page, 'Dữ liệu đấu thầu')
  await expect(page.getByText('1,250,000,000')).toBeVisible()

  await button(page, 'Mở rộng').click()
  await page.getByLabel('Thời gian đăng tải: Ngày bắt đầu').fill('01112026')
  await page.getByLabel('Thời gian phân giao: Ngày kết thúc').fill('05112026')
  const searched = page.waitForRequest(TENDERS)
  await button(page, 'Tìm kiếm').click()
  expect(jsonBody(await searched)).toMatchObject({
    thoiGianDangTaiTu: '2026-10-31T17:00:00.000Z',
    thoiGianDangTaiDen: '',
    thoiGianNhanDuLieuTu: '',
    thoiGianNhanDuLieuDen: '2026-11-04T17:00:00.000Z',
  })
  await page.getByText('IB1').click()
  await expect(page).toHaveURL(/CustomerDetail\?customerCode=18203457&identifiedNumber=0107815926&.*tab=7/)
  await page.goBack()
  await page.getByText('IB2').click()
  await expect(page).toHaveURL(/PotentialCustomerDetail\?action=VIEW&leadCode=612345/)
})

test("The tiles follow the user's menu, and a URL can't open a list without permission", async ({ page }) => {
  await page.route('**/functions/menu', async route => {
    const menu = await (await route.fetch()).json()
    const granted = menu.map((entry: { code: string }) =>
      entry.code === 'OPPORTUNITY_MANAGEMENT'
        ? { ...entry, children: [{ code: 'MICROLENDING', name: 'Danh sách Microlending' }] }
        : entry,
    )
    await route.fulfill({ json: granted })
  })
  await page.route('**/oauth/permissions', route => route.fulfill({ json: [] }))
  await logIn(page, { address: `${ADDRESS}?tabIndex=6` })
  await expect(page.getByText('Bạn không có quyền truy cập nội dung này')).toBeVisible()
  await button(page, 'Quay lại').click()
  await expect(button(page, 'Danh sách Microlending')).toBeVisible()
  await expect(button(page, 'Danh sách Onboarding')).toBeHidden()

  const loaded = page.waitForRequest('**/customers/get-info-microlending')
  await button(page, 'Danh sách Microlending').click()
  await loaded
  await page.getByRole('button', { name: /^Trạng thái/ }).click()
  await page.getByRole('option', { name: 'Đã huỷ' }).click()
  const searched = page.waitForRequest('**/customers/get-info-microlending')
  await button(page, 'Tìm kiếm').click()
  expect(jsonBody(await searched)).toMatchObject({ statusId: '901', pageNumber: 0 })
  await expect(rows(page).nth(1)).toContainText('Đã huỷ')
})
