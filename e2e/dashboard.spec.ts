/*
 * Checks the dashboard tabs mainly through the query parameters of the requests that each
 * selection sends, and through the accessible names of the charts, which contain the plotted
 * values. The tests follow one pattern: start waiting for a request, change a picker or tab, then
 * inspect what was sent. One-time failures and held responses show that the page recovers and that
 * a late answer doesn't replace a newer selection.
 */
import { expect, type Page } from '@playwright/test'
import { failRequests, logIn, selectOption, test, waitUntilRendered } from './app'

const UNITS = '**/branches/getBranchByDomain*'

test('The dashboard waits for the branches and logs which tab is open', async ({ page }) => {
  // Only the first request for the branches fails. The retry below reaches the server.
  await page.route(UNITS, route => route.fulfill({ status: 500, json: { description: 'Đang bảo trì' } }), {
    times: 1,
  })
  await logIn(page)
  await expect(page.getByText('Đang bảo trì')).toBeVisible()

  // The body is an array whose first entry describes the tab being opened. Matching on it tells
  // the tracing requests of different tabs apart.
  const logged = (functionCode: string) =>
    page.waitForRequest(
      request =>
        request.url().endsWith('save-user-tracing') &&
        request.postDataJSON()[0].functionCode === functionCode,
    )
  const calendar = logged('WorkingCalendar')
  await page.getByRole('button', { name: 'Thử lại' }).click()
  // Waits for the response too, so that the first tab is fully logged before the next one opens.
  await (await calendar).response()

  const business = logged('SaleDashboard')
  await page.getByRole('tab', { name: 'Dashboard kinh doanh' }).click()
  // Opening a second tab sends two entries: the new tab first, then the previous one with its end
  // time.
  expect((await business).postDataJSON()).toMatchObject([
    { functionName: 'Dashboard kinh doanh' },
    { functionCode: 'WorkingCalendar', endTime: expect.any(Number) },
  ])
})

/** Waits for the next request to a path and returns its query parameters. */
async function nextQuery(page: Page, path: string) {
  // Call this before the action that sends the request and await the result afterwards. The `?`
  // after the path means that a longer path with the same beginning doesn't match. If a parameter
  // is repeated, its last value wins.
  const request = await page.waitForRequest(sent => sent.url().includes(`${path}?`))
  return Object.fromEntries(new URL(request.url()).searchParams)
}

const PROFILE = 'get-cst-profile-info'
const MOVEMENT = 'get-digital-transform'

test('The customer dashboard shows the customers of branches or of one RM', async ({ page }) => {
  await logIn(page, { user: 'lan.pt' })
  const [profile, movement] = [nextQuery(page, PROFILE), nextQuery(page, MOVEMENT)]
  await page.getByRole('tab', { name: 'Dashboard khách hàng' }).click()
  expect(await profile).toMatchObject({
    blockCode: 'SME',
    area: 'Hà Nội',
    branchCodeCap1: '',
    branchCodeCap2: 'VN0010214',
    transactionDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/),
  })
  // The two charts use different date formats: the profile gets a full day such as 15/05/2026, the
  // movement only a month such as 05/2026.
  expect((await movement).transactionDate).toMatch(/^\d\d\/\d{4}$/)
  await expect(page.getByRole('img', { name: /^Trạng thái. Hoạt động \d+/ })).toBeVisible()

  // Waits for both charts although only the profile is checked. Otherwise a movement request left
  // over from this reload could be taken for the answer to a later selection.
  const ofAll = Promise.all([nextQuery(page, PROFILE), nextQuery(page, MOVEMENT)])
  await selectOption(page, /^CN cấp 1/, 'Tất cả')
  expect((await ofAll)[0].branchCodeCap2?.split(',')).toHaveLength(7)

  // The region "Hà Nội" is already selected. Selecting it again must reload the charts.
  const ofRegion = Promise.all([nextQuery(page, PROFILE), nextQuery(page, MOVEMENT)])
  await selectOption(page, /^Vùng/, 'Hà Nội')
  expect((await ofRegion)[0].branchCodeCap2?.split(',')).toHaveLength(7)

  const ofRm = Promise.all([nextQuery(page, PROFILE), nextQuery(page, MOVEMENT)])
  await page.getByRole('radio', { name: 'RM' }).click()
  expect((await ofRm)[0]).toMatchObject({ rmCode: 'RM00412', branchCodeCap2: 'VN0010214' })

  const byYear = nextQuery(page, MOVEMENT)
  await selectOption(page, /^Loại báo cáo/, 'Theo năm')
  // The yearly report shortens the date to four digits and keeps the selected RM.
  expect(await byYear).toMatchObject({ rmCode: 'RM00412', transactionDate: expect.stringMatching(/^\d{4}$/) })
})

test('The customer dashboard shows the latest selection and recovers from an error', async ({ page }) => {
  await logIn(page, { user: 'lan.pt' })
  await page.getByRole('tab', { name: 'Dashboard khách hàng' }).click()
  const pie = page.getByRole('img', { name: /^Trạng thái/ })
  await expect(pie).toBeVisible()

  let release = () => {}
  // The promise runs its callback at once, so `release` is already the real function when the
  // route below is registered.
  const later = new Promise<void>(resolve => {
    release = resolve
  })
  // Holds back only the answer for VN0010215, the branch selected first. The answer for VN0010216
  // overtakes it.
  await page.route(`**/${PROFILE}?*VN0010215&*`, async route => {
    await later
    await route.continue()
  })
  const late = page.waitForResponse(`**/${PROFILE}?*VN0010215&*`)
  await selectOption(page, /^CN cấp 2/, /Láng Hạ/)
  const newest = page.waitForResponse(`**/${PROFILE}?*VN0010216&*`)
  await selectOption(page, /^CN cấp 2/, /Thái Hà/)
  await newest
  await expect(pie).toBeVisible()
  // The label of the newest selection is the reference for the checks below. If a late or failed
  // response changed the chart, its label would differ.
  const shown = await pie.getAttribute('aria-label')
  release()
  await (await late).finished()
  await expect(pie).toHaveAttribute('aria-label', shown ?? '')

  // This single failure empties all five charts' places. Selecting the previous branch again must
  // then bring back exactly the label saved above.
  await page.route(`**/${PROFILE}?*`, route => route.fulfill({ status: 500 }), { times: 1 })
  await selectOption(page, /^CN cấp 2/, /Đống Đa/)
  await expect(page.getByText('Không có dữ liệu')).toHaveCount(5)
  await selectOption(page, /^CN cấp 2/, /Thái Hà/)
  await expect(pie).toHaveAttribute('aria-label', shown ?? '')

  // If the RMs of a branch can't be loaded, the charts still show the previous data.
  await failRequests(page, '**/findRMInBranches', 'Chưa tra được RM', 1)
  const failed = page.waitForResponse('**/findRMInBranches')
  await page.getByRole('radio', { name: 'RM' }).click()
  await waitUntilRendered(page, failed)
  await expect(pie).toHaveAttribute('aria-label', shown ?? '')
  await expect(page.getByText('Chưa tra được RM')).toBeHidden()
  // Clicking the same radio button again must repeat the request after the failure, this time with
  // an RM.
  const ofRm = nextQuery(page, PROFILE)
  await page.getByRole('radio', { name: 'RM' }).click()
  expect((await ofRm).rmCode).toBe('RM00412')
})

test('Another month can be selected when a chart has no data', async ({ page }) => {
  // An empty body with a successful status stands for a chart without data, as opposed to an
  // error.
  await page.route(`**/${MOVEMENT}?*`, route => route.fulfill({ body: '' }), { times: 1 })
  await logIn(page)
  const empty = page.waitForResponse(`**/${MOVEMENT}?*`)
  await page.getByRole('tab', { name: 'Dashboard khách hàng' }).click()
  await waitUntilRendered(page, empty)
  await page.getByRole('button', { name: /^Thời điểm báo cáo/ }).click()
  // Without `exact`, the name would also match longer ones such as T10.
  await page.getByRole('radio', { name: 'T1', exact: true }).click()
  await page.getByRole('button', { name: 'Xác nhận' }).click()
  await expect(page.getByRole('img', { name: /^Biểu đồ dịch chuyển Qelto/ })).toBeVisible()
})

test('The KPI dashboard follows the selected end date, RM and period', async ({ page }) => {
  const FOUR_MONTHS = 'summary/4month'
  await page.route(`**/${FOUR_MONTHS}?*`, route => route.fulfill({ status: 500 }), { times: 1 })
  await logIn(page, { user: 'lan.pt' })
  await page.getByRole('tab', { name: 'Dashboard KPI' }).click()
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await expect(page.getByText('Không có dữ liệu')).toHaveCount(4)

  // The retry above has to be finished first. From here on, each selection is checked by the
  // request it sends.
  const ofRm = nextQuery(page, 'dashboard/detail')
  await selectOption(page, /^RM/, /RM00412/)
  expect(await ofRm).toMatchObject({
    rmCode: 'RM00412',
    divisionCode: 'SME',
    scope: 'VIEW',
    toDate: expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/),
  })
  const tile = page.getByRole('img', { name: /^Dư nợ bình quân/ })
  await expect(tile).toHaveAccessibleName(/Kết quả/)
  await page.getByRole('tab', { name: 'Biểu đồ tỉ lệ' }).click()
  await expect(tile).toHaveAccessibleName(/%HTKH: \d+\/\d\d \d+ %/)

  // The monthly summary gets its end date as month and year, while the detail request above gets a
  // full day.
  const ofMonth = nextQuery(page, FOUR_MONTHS)
  await page.getByRole('button', { name: /^Đến tháng/ }).click()
  await page.getByRole('button', { name: 'Trước' }).click()
  await page.getByRole('button', { name: 'Đồng ý' }).click()
  expect((await ofMonth).toDate).toMatch(/^\d\d\/\d{4}$/)

  // The daily period uses another endpoint, and the RM selected earlier must carry over to it.
  const ofDays = nextQuery(page, 'summary/4days')
  await selectOption(page, /^Kỳ hạn/, 'Ngày')
  expect((await ofDays).rmCode).toBe('RM00412')
  await expect(page.getByText('Từ ngày')).toBeVisible()

  await selectOption(page, /^RM/, /Trần Đức Mạnh/)
  await expect(page.getByText('RM chưa được giao chỉ tiêu KPI')).toBeVisible()
})
