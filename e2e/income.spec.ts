/*
 * Checks the income and business dashboards for RMs and managers: which requests a picker sends,
 * what the lists show, and what happens when answers are late, failed or empty. Pickers are
 * operated through one helper that returns the resulting request, so a test can go straight on to
 * its parameters. Some tests also record or rewrite traffic, to prove that a change reloads only
 * the reports it affects.
 */
import { expect, type Page } from '@playwright/test'
import { logIn, queryParams, test } from './app'

const CHART = '**/dashboard/sme/revenue/chart*'
const NOTHING = 'Không có dữ liệu'

const option = (page: Page, name: string) => page.getByRole('option', { name, exact: true })

async function openDashboard(page: Page, tab: string, user: string) {
  // Opening the tab already sends requests. Routes and waits for them must be set up before this
  // call.
  await logIn(page, { user })
  await page.getByRole('tab', { name: tab }).click()
}

/** Selects an option of a picker, and returns the request that the app then sends. */
async function selectAndWaitForRequest(page: Page, field: string, name: string, path: string | RegExp) {
  await page.getByRole('button', { name: field }).first().click()
  // The wait and the click start together, so a request sent immediately after the click isn't
  // missed.
  const [request] = await Promise.all([page.waitForRequest(path), option(page, name).click()])
  return request
}

test('An RM sees their own income in every division and opens one of the customers behind it', async ({
  page,
}) => {
  const first = page.waitForRequest(CHART)
  await openDashboard(page, 'Dashboard doanh thu', 'viet.dq3')
  // The values that stay the same in every division. The RM code is only a pattern here, because
  // it isn't known until the first request.
  const own = {
    rmCode: expect.stringMatching(/^RM/),
    branchCode: 'VN0010215',
    lineCustomer: 'ALL',
    regionCode: '',
  }
  expect(queryParams(await first)).toMatchObject({ ...own, divisionCode: 'SME', type: 'DAY' })
  // Keeps the actual code, so that the check below demands the same RM after the division changes.
  // There, `rmCode` follows `...own` and replaces its pattern.
  const { rmCode } = queryParams(await first)
  await expect(page.getByRole('radio')).toHaveCount(0)

  const other = await selectAndWaitForRequest(page, 'Khối', 'Khách hàng doanh nghiệp CIB', CHART)
  expect(queryParams(other)).toMatchObject({ ...own, rmCode, divisionCode: 'CIB' })

  const table = page.getByRole('region').first()
  await expect(table.getByRole('columnheader')).toHaveCount(8)
  await selectAndWaitForRequest(page, 'Kỳ', 'Luỹ kế năm', CHART)
  // The period accumulated over the year adds four columns to the eight of the default period.
  await expect(table.getByRole('columnheader')).toHaveCount(12)
  const customer = table.getByRole('link').first()
  const code = await customer.textContent()
  await customer.click()
  await expect(page).toHaveURL(new RegExp(`CustomerDetail.*customerCode=${code}`))
})

test('Late or failed responses never appear under another period', async ({ page }) => {
  let answerDay = () => {}
  const isChosen = new Promise<void>(resolve => {
    answerDay = resolve
  })
  // Daily requests wait until `answerDay` is called, while those for other periods go straight to
  // the server. The page opens with the daily period, so its answer becomes the late one.
  await page.route(CHART, async route => {
    if (queryParams(route.request()).type === 'DAY') await isChosen
    await route.continue()
  })
  const first = page.waitForRequest(CHART)
  await openDashboard(page, 'Dashboard doanh thu', 'lan.pt')
  await first
  // While the answer is pending, the page must not claim that there is no data.
  await expect(page.getByText(NOTHING)).toHaveCount(0)
  const chart = page.getByRole('img', { name: /^DTT trước rủi ro\./ })
  await selectAndWaitForRequest(page, 'Kỳ', 'Tháng', CHART)
  // Matches a month such as 05/2026. A day such as 15/05/2026 fails, because four digits must
  // follow the first slash.
  await expect(chart).toHaveAccessibleName(/rủi ro\. \d\d\/\d{4} /)
  const late = page.waitForResponse(
    response => response.url().includes('type=DAY') && response.url().includes('chart'),
  )
  answerDay()
  await (await late).finished()
  await expect(chart).toHaveAccessibleName(/rủi ro\. \d\d\/\d{4} /)

  // Removes the handler that delays daily requests, so that only the one-time failure below is in
  // effect.
  await page.unroute(CHART)
  await page.route(
    CHART,
    route => route.fulfill({ status: 500, json: { description: 'Báo cáo đang chạy' } }),
    {
      times: 1,
    },
  )
  await selectAndWaitForRequest(page, 'Kỳ', 'Ngày', CHART)
  // One failed chart request puts the message in four places, and a single retry has to be enough
  // to load the chart again.
  await expect(page.getByText('Báo cáo đang chạy')).toHaveCount(4)
  await page.getByRole('button', { name: 'Thử lại' }).first().click()
  await expect(chart).toHaveAccessibleName(/rủi ro\. \d\d\/\d\d\/\d{4} /)
})

test("Income lists show the server's row numbers and the date of the current page, business lists show neither", async ({
  page,
}) => {
  // Eleven rows put one row on the second page. It has the place 10, so its `STT` is 77 + 10 = 87
  // and its date is 14/05. The income list must show both. The business list numbers the same row
  // 11 and keeps 15/05/2026, the date of the first ten rows.
  const rows = Array.from({ length: 11 }, (_, place) => ({
    STT: 77 + place,
    CUSTOMER_ID: 100 + place,
    D_SNAPSHOT_DT: place < 10 ? '15/05/2026' : '14/05/2026',
  }))
  await page.route('**/revenue/table*', route => route.fulfill({ json: rows }))
  await page.route('**/business-dashboard-top-loan', route => route.fulfill({ json: { data: rows } }))
  await logIn(page)
  for (const [tab, number, title] of [
    ['Dashboard doanh thu', '87', 'Hôm nay(14/05)'],
    ['Dashboard kinh doanh', '11', 'Hôm nay(15/05/2026)'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click()
    const table = page.getByRole('region', { name: tab.endsWith('thu') ? /trước rủi ro/ : /dư nợ/ })
    await table.getByRole('button', { name: 'Trang 2' }).click()
    await expect(table.getByRole('cell').first()).toHaveText(number)
    await expect(table.getByText(title)).toBeVisible()
  }
})

test('A manager compares the balances of branches and of their RMs', async ({ page }) => {
  // Removes all RMs of one branch from the response.
  await page.route('**/findRMInBranches', async route => {
    const response = await route.fetch()
    const rms: { branchCode: string }[] = await response.json()
    // Keeps the status and headers of the real response and replaces only its body.
    await route.fulfill({ response, json: rms.filter(({ branchCode }) => branchCode !== 'VN0010216') })
  })
  const requested: string[] = []
  page.on('request', request => {
    // `\w+` stops at a hyphen, so `sme-business-loan-dashboard` is recorded as
    // `sme-business-loan`, while `business-dashboard-top-depo` is recorded in full.
    const [, report] = request.url().match(/(sme-business-\w+|business-dashboard-top-\w+)/) ?? []
    if (report) requested.push(report)
  })
  const LOANS = '**/sme-business-loan-dashboard'
  const first = page.waitForRequest(LOANS)
  await openDashboard(page, 'Dashboard kinh doanh', 'lan.pt')
  const everything = { pdType: 'ALL', pdTerm: 'ALL', debtGroup: 'ALL', lineCustomer: 'ALL', rmCode: 'ALL' }
  expect((await first).postDataJSON()).toMatchObject({
    ...everything,
    branchCodecap2: 'VN0010214',
    reportType: 'BRANCH',
    timeType: 'DAY',
    lobNM: 'SME',
  })
  await expect(page.getByRole('table')).toHaveCount(3)
  await expect(page.getByRole('link').first()).toBeVisible()

  // Empties the array in place, because the listener above keeps adding to this same array. The
  // page must have settled first, or requests of the initial load would be counted as well.
  requested.length = 0
  const group = await selectAndWaitForRequest(page, 'Nhóm nợ', 'Nhóm 2', LOANS)
  expect(group.postDataJSON()).toMatchObject({ ...everything, debtGroup: '2' })
  await expect(page.getByRole('img', { name: /^Dư nợ thời điểm/ })).toBeVisible()
  expect(requested).toEqual(['sme-business-loan'])

  // The dashboard sends several requests. `business-dashboard-top-md` is the last one.
  const all = await selectAndWaitForRequest(page, 'CN cấp 1', 'Tất cả', '**/business-dashboard-top-md')
  expect(all.postDataJSON().branchCodecap2).toMatch(/^VN0010214,VN0010215,/)

  requested.length = 0
  const deposits = page.getByRole('region', { name: 'Top 100 KH HĐV lớn nhất' })
  await deposits.getByRole('button', { name: '(+/-)/Tháng' }).click()
  const ranked = page.waitForRequest('**/business-dashboard-top-depo')
  await option(page, 'TOP giảm nhiều nhất').click()
  // The largest decrease is the lowest net change, so this ranking sorts in ascending order.
  expect((await ranked).postDataJSON()).toMatchObject({ orderBy: 'NET_MON', sortBy: 'ASC' })
  await expect(deposits.getByRole('link')).toHaveCount(10)
  expect(requested).toEqual(['business-dashboard-top-depo'])

  await page.getByRole('radio', { name: 'RM' }).click()
  await expect(page.getByRole('button', { name: 'RM RM00412 - Nguyễn Thu Hà' })).toBeVisible()
  await expect(page.getByRole('link').first()).toBeVisible()
  requested.length = 0
  await page.getByRole('button', { name: 'Chi nhánh VN0010214' }).click()
  await option(page, 'VN0010216 - PGD Thái Hà').click()
  // No RM is left in this branch after the filter above. The page must show six empty reports
  // without asking the server for any of them.
  await expect(page.getByText(NOTHING)).toHaveCount(6)
  expect(requested).toEqual([])
})
