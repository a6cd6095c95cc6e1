import { expect, type Page } from '@playwright/test'
import { button, holdRequests, jsonBody, logIn, rows, rsIdOfPermission, test, waitUntilRendered } from './app'

const PRODUCTS = '**/warning-product/get-list-warning'
const SLA = '**/dashboard/tablet/get-pcs-cr-sme'
const COMMITMENTS = '**/dashboard/tablet/get-commt-tfr-rev-rm-dtl'

const rsId = rsIdOfPermission('Cảnh báo')

async function openWarnings(page: Page, user?: string) {
  await logIn(page, { user, address: '/Warning' })
  await expect(rows(page).nth(1)).toBeVisible()
}

async function selectOption(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: new RegExp(`^${field} `) }).click()
  await page.getByRole('option', { name: option, exact: true }).click()
}

async function tickOptions(page: Page, field: RegExp, ...options: string[]) {
  await button(page, field).click()
  for (const option of options) await page.getByRole('checkbox', { name: option, exact: true }).click()
  await button(page, 'Xác nhận').click()
}

test('A manager searches for products that are due', async ({ page }) => {
  await openWarnings(page, 'lan.pt')
  const ofType = page.waitForRequest(PRODUCTS)
  await selectOption(page, 'Loại cảnh báo', 'Tín dụng')
  expect(jsonBody(await ofType)).toMatchObject({ typeWarning: 'TD', status: '', listBranch: [] })

  await button(page, 'Mở rộng').click()
  await selectOption(page, 'Ngày đến hạn', '3-5 ngày')
  await selectOption(page, 'Trạng thái', 'Sắp đến hạn')
  // Once a status is selected, the due date filter only offers "Tất cả" (all).
  await button(page, 'Ngày đến hạn 3-5 ngày').click()
  await expect(page.getByRole('option')).toHaveText(['Tất cả'])
  await page.keyboard.press('Escape')

  await tickOptions(page, /^RM quản lý/, 'Tất Cả', 'RM00412 - Nguyễn Thu Hà')
  await expect(button(page, 'RM quản lý RM00412 - Nguyễn Thu Hà')).toBeVisible()
  await tickOptions(page, /^Chi nhánh quản lý/, 'VN0010214 - CN Đống Đa', 'VN0010215 - PGD Láng Hạ')
  // Selecting branches clears the selected RM, even if the RM works in one of them.
  await expect(button(page, /^RM quản lý *$/)).toBeVisible()
  await button(page, /^RM quản lý/).click()
  await expect(page.getByRole('checkbox', { name: 'RM00412 - Nguyễn Thu Hà' })).toBeVisible()
  await expect(page.getByRole('checkbox', { name: 'RM00956' })).toBeVisible()
  await page.keyboard.press('Escape')

  await page.getByLabel('Tìm kiếm nhanh').fill(' công ty ')
  const searched = page.waitForRequest(PRODUCTS)
  await button(page, 'Tìm kiếm').click()
  expect(jsonBody(await searched)).toEqual({
    page: 0,
    size: 10,
    rsId,
    scope: 'VIEW',
    searchAdvanced: 'công ty',
    typeWarning: 'TD',
    status: '3',
    dueDate: '2',
    listBranch: ['VN0010214', 'VN0010215'],
    listRm: [],
  })
})

test('Each kind of warning uses its own service, and the due date is kept', async ({ page }) => {
  await openWarnings(page)
  const sla = page.waitForRequest(SLA)
  await selectOption(page, 'Cảnh báo', 'Cảnh báo quản trị')
  const common = { page: 0, size: 10, rsId, scope: 'VIEW', branchCodecap2: '', rmCode: '' }
  const ofReport = { ...common, lobNm: 'SME', noti: 'ALL' }
  expect(jsonBody(await sla)).toEqual({
    ...ofReport,
    typeWarning: '',
    status: '',
    findCustomer: '',
    dueTime: '',
  })
  await expect(button(page, 'Loại cảnh báo SLA toàn trình')).toBeVisible()
  await expect(button(page, 'Trạng thái Sắp đến hạn')).toBeVisible()

  await button(page, 'Mở rộng').click()
  await selectOption(page, 'Ngày đến hạn', '1-3 ngày')
  const searched = page.waitForRequest(SLA)
  await button(page, 'Tìm kiếm').click()
  expect(jsonBody(await searched)).toMatchObject({ dueTime: '01' })

  const commitments = page.waitForRequest(COMMITMENTS)
  await selectOption(page, 'Loại cảnh báo', 'Cam kết chuyển DT')
  expect(jsonBody(await commitments)).toEqual({
    ...ofReport,
    typeWarning: '1',
    status: '02',
    customerInf: '',
  })
  await expect(button(page, 'Đánh giá Chưa đạt')).toBeVisible()
  await expect(button(page, /^Ngày đến hạn/)).toBeHidden()

  const products = page.waitForRequest(PRODUCTS)
  await selectOption(page, 'Cảnh báo', 'Cảnh báo SPDV')
  expect(jsonBody(await products)).toMatchObject({ typeWarning: '', status: null, dueDate: '1' })
  await expect(button(page, 'Ngày đến hạn 1-3 ngày')).toBeVisible()
})

test('A late response never appears in the table of another kind of warning', async ({ page }) => {
  await page.route(SLA, route =>
    route.fulfill({ json: { content: [{ CUSTOMER_ID: '1', CUSTOMER_NM: 'Trễ' }] } }),
  )
  const release = await holdRequests(page, SLA)
  await page.route(COMMITMENTS, route =>
    route.fulfill({
      json: {
        content: [
          { CST_CODE: '2', CST_NAME: 'Sau', RM_NAME: 'Hà' },
          { CST_CODE: '1', CST_NAME: 'Trước', DSBR_REV: '1000000.25', RM_CODE: 'RM1' },
        ],
      },
    }),
  )
  await openWarnings(page)
  const requested = page.waitForRequest(SLA)
  await selectOption(page, 'Cảnh báo', 'Cảnh báo quản trị')
  await requested
  await selectOption(page, 'Loại cảnh báo', 'Cam kết chuyển DT')
  await expect(rows(page).nth(1)).toContainText(/^1.*1 - Trước.*1,000,000\.25.*RM1 - /)
  const late = page.waitForResponse(SLA)
  release()
  await waitUntilRendered(page, late)
  await expect(rows(page)).toHaveCount(3)
  await expect(rows(page).nth(2)).toContainText('2 - Sau')
})

test('A row opens its customer or lead, and calls and emails are logged under the right code', async ({
  page,
}) => {
  await page.route(PRODUCTS, route =>
    route.fulfill({
      json: {
        content: [
          { customerCode: '18203457', customerName: 'Sông Xanh', typeName: 'TTTM', amount: 0, sla: -2 },
          { leadCode: '612345', customerName: 'Đại Lộc', dueDate: '2024-03-05' },
        ],
      },
    }),
  )
  // The customer used to be a lead. The contact person still has the lead's code.
  await page.route('**/leads/find-all-mail2', route => {
    const { customerCode } = jsonBody(route.request())
    return route.fulfill({ json: customerCode ? [{ leadCode: '600001', phone: '0912345678' }] : [] })
  })
  await openWarnings(page)
  await expect(rows(page).nth(2)).toContainText('05/03/2024')

  // Ignores phone links, because the browser can't make calls.
  await page.evaluate(() => {
    window.open = () => null
  })
  const log = '**/customer-activity-log/save'
  await button(page, 'Liên hệ Sông Xanh').click()
  await button(page, 'Gọi điện').click()
  const ofPerson = page.waitForRequest(log)
  await page.getByText('0912345678').click()
  expect(jsonBody(await ofPerson)).toEqual({
    type: 'CALL',
    isActive: true,
    leadCode: '600001',
    rsId: rsIdOfPermission('Quản lý KH tiềm năng'),
    scope: 'VIEW',
  })
  await page.keyboard.press('Escape')

  await button(page, 'Liên hệ Đại Lộc').click()
  const ofLead = page.waitForRequest(log)
  await button(page, 'Gửi email').click()
  expect(jsonBody(await ofLead)).toEqual({ ...jsonBody(await ofPerson), type: 'EMAIL', leadCode: '612345' })
  await expect(page.getByText('Khách hàng không có địa chỉ email!')).toBeVisible()
  await button(page, 'Đóng').click()
  await page.keyboard.press('Escape')

  await page.getByText('Đại Lộc').click()
  await expect(page).toHaveURL(/PotentialCustomerDetail\?action=VIEW&leadCode=612345/)
  await page.goBack()
  await page.getByText('Sông Xanh').click()
  await expect(page).toHaveURL(/CustomerDetail\?customerCode=18203457&.*tab=2/)
  await expect(page.getByRole('tab', { name: 'Sản phẩm dịch vụ', selected: true })).toBeVisible()
})

test("Wide amounts on a new page of results don't change the table's scroll position", async ({ page }) => {
  const huge = '987,654,321,012,345'
  let pages = 0
  await page.route(PRODUCTS, async route => {
    const json = await (await route.fetch()).json()
    pages += 1
    if (pages === 3) Object.assign(json.content[0], { amount: huge, chgAmt: huge, penalty: huge })
    await route.fulfill({ json })
  })
  await openWarnings(page, 'lan.pt')
  const first = await rows(page).nth(1).elementHandle()
  await rows(page).nth(1).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 300)
    await expect(page.getByText(huge).first()).toBeAttached({ timeout: 300 })
  }).toPass()
  // The table must keep its DOM elements, or it would lose its scroll position.
  expect(await first?.evaluate(row => row.isConnected)).toBe(true)
})
