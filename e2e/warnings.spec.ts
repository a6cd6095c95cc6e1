import { expect, type Page } from '@playwright/test'
import { body, button, drawnAfter, hold, logIn, rows, rsIdOf, test } from './app'

const PRODUCTS = '**/warning-product/get-list-warning'
const SLA = '**/dashboard/tablet/get-pcs-cr-sme'
const COMMITMENTS = '**/dashboard/tablet/get-commt-tfr-rev-rm-dtl'

const rsId = rsIdOf('Cảnh báo')

async function openWarnings(page: Page, user?: string) {
  await logIn(page, { user, address: '/Warning' })
  await expect(rows(page).nth(1)).toBeVisible()
}

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('button', { name: new RegExp(`^${field} `) }).click()
  await page.getByRole('option', { name: option, exact: true }).click()
}

async function tick(page: Page, field: RegExp, ...options: string[]) {
  await button(page, field).click()
  for (const option of options) await page.getByRole('checkbox', { name: option, exact: true }).click()
  await button(page, 'Xác nhận').click()
}

test('a manager searches the products that are due', async ({ page }) => {
  await openWarnings(page, 'lan.pt')
  const ofType = page.waitForRequest(PRODUCTS)
  await choose(page, 'Loại cảnh báo', 'Tín dụng')
  expect(body(await ofType)).toMatchObject({ typeWarning: 'TD', status: '', listBranch: [] })

  await button(page, 'Mở rộng').click()
  await choose(page, 'Ngày đến hạn', '3-5 ngày')
  await choose(page, 'Trạng thái', 'Sắp đến hạn')
  // The status says already when they are due; the date chosen before stays in force.
  await button(page, 'Ngày đến hạn 3-5 ngày').click()
  await expect(page.getByRole('option')).toHaveText(['Tất cả'])
  await page.keyboard.press('Escape')

  await tick(page, /^RM quản lý/, 'Tất Cả', 'RM00412 - Nguyễn Thu Hà')
  await expect(button(page, 'RM quản lý RM00412 - Nguyễn Thu Hà')).toBeVisible()
  await tick(page, /^Chi nhánh quản lý/, 'VN0010214 - CN Đống Đa', 'VN0010215 - PGD Láng Hạ')
  // Other branches have other RMs.
  await expect(button(page, /^RM quản lý *$/)).toBeVisible()
  await button(page, /^RM quản lý/).click()
  await expect(page.getByRole('checkbox', { name: 'RM00412 - Nguyễn Thu Hà' })).toBeVisible()
  await expect(page.getByRole('checkbox', { name: 'RM00956' })).toBeVisible()
  await page.keyboard.press('Escape')

  await page.getByLabel('Tìm kiếm nhanh').fill(' công ty ')
  const searched = page.waitForRequest(PRODUCTS)
  await button(page, 'Tìm kiếm').click()
  expect(body(await searched)).toEqual({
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

test('each mode asks its own service; the due date goes along', async ({ page }) => {
  await openWarnings(page)
  const sla = page.waitForRequest(SLA)
  await choose(page, 'Cảnh báo', 'Cảnh báo quản trị')
  const common = { page: 0, size: 10, rsId, scope: 'VIEW', branchCodecap2: '', rmCode: '' }
  const ofReport = { ...common, lobNm: 'SME', noti: 'ALL' }
  expect(body(await sla)).toEqual({ ...ofReport, typeWarning: '', status: '', findCustomer: '', dueTime: '' })
  await expect(button(page, 'Loại cảnh báo SLA toàn trình')).toBeVisible()
  await expect(button(page, 'Trạng thái Sắp đến hạn')).toBeVisible()

  await button(page, 'Mở rộng').click()
  await choose(page, 'Ngày đến hạn', '1-3 ngày')
  const searched = page.waitForRequest(SLA)
  await button(page, 'Tìm kiếm').click()
  expect(body(await searched)).toMatchObject({ dueTime: '01' })

  const commitments = page.waitForRequest(COMMITMENTS)
  await choose(page, 'Loại cảnh báo', 'Cam kết chuyển DT')
  expect(body(await commitments)).toEqual({ ...ofReport, typeWarning: '1', status: '02', customerInf: '' })
  await expect(button(page, 'Đánh giá Chưa đạt')).toBeVisible()
  await expect(button(page, /^Ngày đến hạn/)).toBeHidden()

  const products = page.waitForRequest(PRODUCTS)
  await choose(page, 'Cảnh báo', 'Cảnh báo SPDV')
  expect(body(await products)).toMatchObject({ typeWarning: '', status: null, dueDate: '1' })
  await expect(button(page, 'Ngày đến hạn 1-3 ngày')).toBeVisible()
})

test('a late answer does not land in the table of another mode', async ({ page }) => {
  await page.route(SLA, route =>
    route.fulfill({ json: { content: [{ CUSTOMER_ID: '1', CUSTOMER_NM: 'Trễ' }] } }),
  )
  const release = await hold(page, SLA)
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
  const asked = page.waitForRequest(SLA)
  await choose(page, 'Cảnh báo', 'Cảnh báo quản trị')
  await asked
  await choose(page, 'Loại cảnh báo', 'Cam kết chuyển DT')
  await expect(rows(page).nth(1)).toContainText(/^1.*1 - Trước.*1,000,000\.25.*RM1 - /)
  const late = page.waitForResponse(SLA)
  release()
  await drawnAfter(page, late)
  await expect(rows(page)).toHaveCount(3)
  await expect(rows(page).nth(2)).toContainText('2 - Sau')
})

test('a row leads to its customer or its lead, and reaches them under their own code', async ({ page }) => {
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
  // The customer's contact person dates from when the customer was a lead.
  await page.route('**/leads/find-all-mail2', route => {
    const { customerCode } = body(route.request())
    return route.fulfill({ json: customerCode ? [{ leadCode: '600001', phone: '0912345678' }] : [] })
  })
  await openWarnings(page)
  await expect(rows(page).nth(2)).toContainText('05/03/2024')

  // No dialler here.
  await page.evaluate(() => {
    window.open = () => null
  })
  const log = '**/customer-activity-log/save'
  await button(page, 'Liên hệ Sông Xanh').click()
  await button(page, 'Gọi điện').click()
  const ofPerson = page.waitForRequest(log)
  await page.getByText('0912345678').click()
  expect(body(await ofPerson)).toEqual({
    type: 'CALL',
    isActive: true,
    leadCode: '600001',
    rsId: rsIdOf('Quản lý KH tiềm năng'),
    scope: 'VIEW',
  })
  await page.keyboard.press('Escape')

  await button(page, 'Liên hệ Đại Lộc').click()
  const ofLead = page.waitForRequest(log)
  await button(page, 'Gửi email').click()
  expect(body(await ofLead)).toEqual({ ...body(await ofPerson), type: 'EMAIL', leadCode: '612345' })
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

test('amounts that widen the table leave the list where it was scrolled to', async ({ page }) => {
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
  // A list that is built anew begins at its top, with other elements.
  expect(await first?.evaluate(row => row.isConnected)).toBe(true)
})
