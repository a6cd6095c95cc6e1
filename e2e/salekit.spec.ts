/*
 * Checks the sales kit, the fee and interest rate tools and the insurers' embedded pages, mainly
 * by comparing what is shown with the requests that were sent. `recordRequests` returns a list
 * that keeps growing while a test clicks on, so a repeated view that adds no entry shows that the
 * app reused loaded data. Several tests make one request fail first and then check that a retry
 * recovers.
 */
import { expect, type Page } from '@playwright/test'
import { button, failRequests, holdRequests, logIn, test, waitUntilRendered } from './app'

/**
 * Names match by substring unless `exact` is set, and some product names may be contained in
 * longer ones.
 */
const row = (page: Page, name: string) => page.getByRole('option', { name, exact: true })
/**
 * Matches part of the heading, so tests can pass just its beginning.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name })

/** Records the URLs of all further requests to a path. */
function recordRequests(page: Page, path: string) {
  // The caller gets this same array, and the listener fills it later. Requests sent before the
  // call are not included, so recording has to start before the action under test.
  const addresses: URL[] = []
  page.on('request', request => {
    const url = new URL(request.url())
    // Compares the path without the query, so requests with different parameters are collected
    // together.
    if (url.pathname.endsWith(path)) addresses.push(url)
  })
  return addresses
}

test('The sales kit shows only the selected product, and loads each product once', async ({ page }) => {
  const requested = recordRequests(page, 'product-detail')
  await logIn(page, { address: '/Saleskit' })
  await expect(heading(page, 'Vay vốn lưu động dành cho khách hàng SME')).toBeVisible()
  await expect(page.frameLocator('iframe').first().getByText('không có nợ nhóm 2')).toBeVisible()

  await row(page, 'Tiền gửi').click()
  await expect(heading(page, 'Tiền gửi có kỳ hạn dành cho')).toBeVisible()
  await row(page, 'Tín dụng').click()
  await expect(heading(page, 'Vay vốn lưu động dành cho')).toBeVisible()
  // Three views but two requests: the loan is shown a second time without being loaded again.
  expect(requested).toHaveLength(2)

  await row(page, 'Thấu chi doanh nghiệp').click()
  await expect(page.getByText('Sản phẩm đang được cập nhật')).toBeVisible()
  await page.getByRole('button', { name: 'Thử lại' }).click()
  // The new product adds the third request and its retry the fourth. Polling is needed because the
  // click can return before the request is sent.
  await expect.poll(() => requested.length).toBe(4)

  // Holds back the answer for "Vay đầu tư tài sản" while the user moves on to a product that is
  // already loaded. The late answer must not replace the product now selected.
  const release = await holdRequests(page, '**/product-detail?*')
  const late = page.waitForResponse('**/product-detail?*')
  await row(page, 'Vay đầu tư tài sản').click()
  await row(page, 'Vay vốn lưu động').click()
  release()
  // Without this wait, the checks below could pass before the late answer had any chance to change
  // the page.
  await waitUntilRendered(page, late)
  await expect(heading(page, 'Vay vốn lưu động dành cho')).toBeVisible()
  await expect(heading(page, 'Vay đầu tư tài sản dành cho')).toBeHidden()
})

test('Each tab and division loads its own products', async ({ page }) => {
  const requested = recordRequests(page, 'categories-products')
  await logIn(page, { user: 'lan.pt', address: '/Saleskit' })
  await page.getByRole('tab', { name: 'Thông báo' }).click()
  await expect(heading(page, 'Chương trình thi đua quý')).toBeVisible()
  await expect(page.getByRole('button', { name: 'So sánh' })).toBeHidden()

  await page.getByRole('button', { name: 'Khách hàng doanh nghiệp SME' }).click()
  await page.getByRole('menuitem', { name: 'Khách hàng doanh nghiệp CIB' }).click()
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
  await page.getByRole('tab', { name: 'Sản phẩm' }).click()
  await expect(heading(page, 'Cho vay hợp vốn')).toBeVisible()
  // One request for each combination, in the order visited. The last one shows that the division
  // chosen on the notification tab still applies after switching back to products.
  expect(requested.map(({ search }) => search)).toEqual([
    '?saleKitType=SALE_KIT_PRODUCT&bizLine=SME',
    '?saleKitType=SALE_KIT_NOTIFY&bizLine=SME',
    '?saleKitType=SALE_KIT_NOTIFY&bizLine=CIB',
    '?saleKitType=SALE_KIT_PRODUCT&bizLine=CIB',
  ])
})

test('Two products are compared, and a product that fails to load can be retried', async ({ page }) => {
  await logIn(page, { address: '/Saleskit' })
  await row(page, 'Tiền gửi').click()
  await page.getByRole('button', { name: 'So sánh' }).click()
  const panel = page.getByRole('dialog')
  await expect(panel.getByRole('button', { name: /^Tiền gửi trả lãi định kỳ/ })).toBeVisible()
  // An array checks the number and order of the headings too, so an extra or repeated section
  // fails.
  await expect(panel.getByRole('heading')).toHaveText([
    'So sánh',
    'Đối tượng khách hàng',
    'Hạn mức và thời hạn',
    'Lãi suất',
  ])

  // Set only after the panel has loaded its first products, so that just the newly chosen product
  // fails.
  await page.route('**/product-detail?*', route => route.abort())
  await panel.getByRole('button', { name: /^Tiền gửi trả lãi định kỳ/ }).click()
  await row(page, 'Đầu tư số dành cho khách hàng SME').click()
  await expect(panel.getByText('Lỗi kết nối mạng')).toBeVisible()
  // Has to come before the retry, which would otherwise be aborted as well.
  await page.unroute('**/product-detail?*')
  await panel.getByRole('button', { name: 'Thử lại' }).click()
  await expect(panel.getByRole('heading', { name: 'Hạn mức và thời hạn' })).toBeVisible()

  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()
  // Choosing another product in the panel must not change the product on the page behind it.
  await expect(heading(page, 'Tiền gửi có kỳ hạn')).toBeVisible()
})

test('Fees are loaded once per session, and their file is downloaded once', async ({ page }) => {
  const requested = recordRequests(page, 'categories-products')
  await logIn(page)
  await page.getByRole('button', { name: 'Tiện ích' }).click()
  await page.getByRole('button', { name: 'Biểu phí' }).click()
  await expect(heading(page, 'Phí quản lý tài khoản')).toBeVisible()
  // Fails a single request, so the second click on the same row loads the fee. Selecting a failed
  // row again therefore acts as a retry.
  await failRequests(page, '**/product-detail?*', 'Biểu phí đang được sửa', 1)
  await row(page, 'Chuyển tiền quốc tế').click()
  await expect(page.getByText('Biểu phí đang được sửa')).toBeVisible()
  await row(page, 'Chuyển tiền quốc tế').click()
  await expect(heading(page, 'Chuyển tiền quốc tế')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Công cụ & Tiện ích')).toBeVisible()
  await page.getByRole('button', { name: 'Biểu phí' }).click()
  // Reopening the fees starts at the first row again, not at the transfer fee viewed last.
  await expect(row(page, 'Phí quản lý tài khoản')).toHaveAttribute('aria-selected', 'true')
  await expect(heading(page, 'Phí quản lý tài khoản')).toBeVisible()
  // The fees were opened twice, but their list was requested once.
  expect(requested.map(({ search }) => search)).toEqual(['?saleKitType=SERVICE_FEE&bizLine=SME'])

  const file = page.getByRole('button', { name: 'Phí quản lý tài khoản.zip' })
  const sent: (string | undefined)[] = []
  // Records the message id of each attempt, then aborts the first and lets later ones reach the
  // server.
  await page.route('**/files/download/*', async route => {
    sent.push(route.request().headers().clientmessageid)
    if (sent.length === 1) await route.abort()
    else await route.continue()
  })
  await file.click()
  await expect(page.getByText('Tải xuống thất bại')).toBeVisible()
  // The download event can fire right after the click, so the wait starts before it.
  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Thử lại' }).click()
  expect((await download).suggestedFilename()).toBe('Phí quản lý tài khoản.zip')
  await expect(page.getByText('File Phí quản lý tài khoản.zip của bạn đã tải về thành công.')).toBeVisible()
  await page.getByRole('button', { name: 'Đóng' }).last().click()

  await file.click()
  await expect(page.getByText('Bạn đã tải xuống thành công tệp: Phí quản lý tài khoản.zip')).toBeVisible()
  // The failed attempt and its retry must have different ids. The third click should only report
  // the finished download; a request with a new id would make the size 3.
  expect(new Set(sent).size).toBe(2)
  await page.getByRole('button', { name: 'Đóng' }).last().click()

  // After a download, Safari blocks the new tab. The user can then open the file with another click.
  await page.evaluate(() => {
    // `window.open` returns null when the browser blocks a new tab, so this reproduces the blocked
    // case in any browser.
    window.open = () => null
  })
  await page.getByRole('button', { name: 'Phí quản lý tài khoản.pdf' }).click()
  await expect(page.getByText(/Phí quản lý tài khoản\.pdf\s+Xác nhận mở tệp/)).toBeVisible()
})

test('Deposit rates follow the selected product and currency', async ({ page }) => {
  await logIn(page)
  // An empty list must be treated as an error with a retry button, not as a page without rates.
  await page.route('**/commons?*', route => route.fulfill({ json: [] }))
  await page.getByRole('button', { name: 'Tiện ích' }).click()
  await page.getByRole('button', { name: 'Lãi suất' }).click()
  await page.getByRole('tab', { name: 'Lãi suất huy động' }).click()
  await expect(page.getByText('Có lỗi trong quá trình xử lý')).toBeVisible()
  await page.unroute('**/commons?*')
  // Starts after the failed load, so the first recorded entry comes from the retry.
  const requested = recordRequests(page, 'interest-rate')
  await page.getByRole('button', { name: 'Thử lại' }).click()
  // The button's name also contains the current choice, as in "Chọn đơn vị VND", so the label
  // alone finds it whatever is selected.
  const choose = async (list: string, option: string) => {
    await page.getByRole('button', { name: list }).click()
    await row(page, option).click()
  }
  await expect(page.getByText('Cập nhật lần cuối: 01/12/2026')).toBeVisible()
  await expect(page.getByRole('columnheader')).toHaveText([
    'Kỳ hạn',
    'Lãi hạn ngày (%)',
    'Lãi trả sau (%)',
    'Lãi trả trước (%)',
  ])

  await choose('Chọn sản phẩm', 'Tiền gửi thanh toán')
  await expect(page.getByRole('columnheader')).toHaveText(['Kỳ hạn', 'Lãi suất (%)'])
  await choose('Chọn đơn vị', 'EUR')
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
  await choose('Chọn đơn vị', 'VND')
  await expect(button(page, 'Chọn đơn vị VND')).toBeVisible()
  await expect(page.getByText('Các kỳ hạn còn lại')).toBeAttached()
  // Four views need three requests, because returning from EUR to VND reuses the rates already
  // loaded. Decoding makes the comparison independent of whether the comma is escaped in the URL.
  expect(requested.map(({ search }) => decodeURIComponent(search))).toEqual([
    '?value=04,LTTSME.&currency=VND&code=TKDN',
    '?value=01&currency=VND&code=TGTT',
    '?value=01&currency=EUR&code=TGTT',
  ])
})

test("The insurer's pages receive the user's name and lead back to the app", async ({ page }) => {
  await logIn(page, { address: '/SaleTab' })
  // Looks up the frame at each use, so the same locator serves both insurers' pages.
  const insurer = page.frameLocator('iframe')
  const errorMessage = page.getByText('Chưa có mã đại lý')
  // Rejects only the first session check, so the retry gets the normal answer.
  await page.route(
    '**/merchant/session/verify',
    route => route.fulfill({ status: 403, json: { error_data: { messsage: 'Chưa có mã đại lý' } } }),
    { times: 1 },
  )
  await page.getByRole('button', { name: 'Bảo hiểm ung thư' }).click()
  await expect(errorMessage).toBeVisible()
  await page.getByRole('button', { name: 'Đóng' }).click()
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await expect(insurer.getByText('Người bán: Nguyễn Thu Hà')).toBeVisible()
  await page.getByRole('button', { name: 'Quay lại' }).click()

  await page.getByRole('button', { name: 'Minh hoạ bảo hiểm' }).click()
  await expect(insurer.getByText('Tư vấn viên: Nguyễn Thu Hà')).toBeVisible()
  // This button is inside the embedded page, yet it is the app around it that must return to the
  // sale tab.
  await insurer.getByRole('button', { name: 'Về trang chính' }).click()
  await expect(page).toHaveURL(/SaleTab/)
})
