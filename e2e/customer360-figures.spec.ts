/*
 * Checks the financial figures on the customer detail screen by driving it in a browser. Each test
 * logs in straight at the customer in `address`, moves between tabs and compares the visible text
 * or the sent requests with what it expects. Waits, stubs and listeners are set up before `logIn`,
 * because the screen may request data as soon as it opens.
 */
import { expect, type Page } from '@playwright/test'
import { decryptCustomerCode } from '../sandbox/cipher'
import { failRequests, holdRequests, logIn, test } from './app'

const address =
  '/CustomerDetail?customerCode=18203457&branchCode=VN0010214&taxCode=0107815926&identifiedNumber=0108472615'
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()
/**
 * Finds the row by its label, so the result starts with the label cell and the values follow from
 * index 1.
 */
const cells = (page: Page, label: string) =>
  page
    .getByRole('row')
    .filter({ has: page.getByRole('cell', { name: label }) })
    .getByRole('cell')

test('In January, last December is shown both as the previous year and as the previous month', async ({
  page,
}) => {
  // The clock must be fixed before the screen opens: in January 2027 both last December and last
  // month are 12/2026, and the repeated entry in `listDate` must survive.
  await page.clock.setFixedTime('2027-01-15T09:00:00+07:00')
  const requested = page.waitForRequest('**/customers/get-customer-relation?*')
  await logIn(page, { address })
  const query = new URL((await requested).url()).searchParams
  expect(Object.fromEntries(query)).toEqual({
    listDate: '12/2026,11/2026,12/2026',
    customerCode: '18203457',
    branchCode: 'VN0010214',
  })

  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await expect(page.getByText('Năm 2026 (Tháng 12)')).toBeVisible()
  await page.getByRole('button', { name: 'B. DƯ NỢ' }).click()
  const [, year, , lastMonth] = await cells(page, 'Dư nợ ngắn hạn bình quân (VND)').allTextContents()
  // Without this check, two equal placeholders such as '---' would pass the comparison below.
  expect(year).toMatch(/\d/)
  expect(lastMonth).toBe(year)
})

test("Each group of figures loads and fails on its own, and missing months don't hide the rest", async ({
  page,
}) => {
  await failRequests(page, '**/customers/get-customer-relation?*', 'Hệ thống đang bận', 1)
  await failRequests(page, '**/customers/get-toi-bq-kdl?*', 'Chưa có số liệu')
  // The response is held back until `release()`, which gives the test time to see the spinner.
  const release = await holdRequests(page, '**/customers/get-journey-exploit-customer?*')
  await logIn(page, { address })
  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()

  await openTab(page, 'Tình hình khai thác KH')
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible()
  release()
  await expect(page.getByText('Thị phần ví tiền tại KRV')).toBeVisible()

  await openTab(page, 'Tình hình kinh doanh')
  await page.getByText('Thử lại').click()
  await expect(page.getByText('A. KHÁCH HÀNG')).toBeVisible()

  await openTab(page, 'Thu nhập chi phí')
  await expect(page.getByText('Chưa có số liệu')).toBeVisible()
  await page.getByText('Thử lại').click()
  // The list must match all five cells: the label, then four values of which only the second lacks
  // a figure.
  await expect(cells(page, 'TOI (%)')).toHaveText([/TOI/, /\d/, '---', /\d/, /\d/])
})

test('Debts at other banks are loaded once with an encrypted number, and reports show the years side by side', async ({
  page,
}) => {
  const bodies: Record<string, string>[] = []
  page.on('request', request => {
    if (request.url().endsWith('/customers/credit-information-korvel')) bodies.push(request.postDataJSON())
  })
  await logIn(page, { address })
  await openTab(page, 'Tình hình quan hệ TCTD')
  await page.getByRole('button', { name: 'Ngân hàng TMCP Hải Đăng' }).click()
  await expect(page.getByText('Dư nợ trung dài hạn').filter({ visible: true })).toHaveCount(1)
  await openTab(page, 'Thông tin nghĩa vụ khác')
  await expect(page.getByText('Cam kết ngoại bảng (tr.đồng)')).toBeVisible()
  await openTab(page, 'Thông tin dư nợ vay')
  await expect(page.getByText('Ngân hàng TMCP Hải Đăng')).toBeVisible()
  expect(bodies).toHaveLength(1)
  const [sent = {}] = bodies
  // Both fields arrive encrypted, so the test compares the decrypted texts instead of the cipher
  // output.
  expect(Object.entries(sent).map(([field, text]) => [field, decryptCustomerCode(text)])).toEqual([
    ['identifiedNumber', '0108472615'],
    ['division', 'SME'],
  ])

  await openTab(page, 'Báo cáo tài chính')
  // This test runs on the real date: in 2027 the columns would read 2026, 2025, 2024 and 2023,
  // newest first.
  const lastYear = new Date().getFullYear() - 1
  const years = page.getByRole('columnheader', { name: /^Năm \d+$/ }).filter({ visible: true })
  await expect(years).toHaveText([0, 1, 2, 3].map(ago => `Năm ${lastYear - ago}`))
  await openTab(page, 'Lưu chuyển tiền tệ')
  await expect(cells(page, 'Lưu chuyển tiền tệ từ hoạt động đầu tư')).toHaveText([
    /đầu tư/,
    ...Array(4).fill(/^-\d/),
  ])
})
