/*
 * Drives the sales opportunity screens in a browser: searching the list, creating, editing and
 * accepting an opportunity, and opening its details. Most tests begin with openList, tap controls
 * by their Vietnamese labels and compare the JSON bodies that the app sends with expected ones. A
 * wait for a request or response is registered before the step that triggers it, because
 * Playwright reports only what happens after the wait starts. To provoke failures or odd data,
 * tests answer requests themselves through routes; a route that calls fallback passes the request
 * on to the next handler or the server.
 */
import { expect, type Page, type Request } from '@playwright/test'
import {
  button,
  failRequests,
  holdRequests,
  jsonBody,
  logIn,
  rsIdOfPermission,
  selectOption,
  test,
  waitUntilRendered,
} from './app'

const SEARCH = '**/sale-opportunity/searchSme'
/**
 * This code finds nothing when checked as "Mã KHTN" but finds a customer as "Mã KHHH", so one test
 * covers both results.
 */
const SONG_XANH = '18203457'

const table = (page: Page) => page.getByRole('table')

/**
 * Returns only once an opportunity code is visible, so callers can read or tap rows straight away.
 */
async function openList(page: Page, user?: string) {
  await logIn(page, { user })
  await page.getByRole('tab', { name: 'Quản lý bán' }).click()
  await page.getByText('Cơ hội bán', { exact: true }).click()
  await expect(
    table(page)
      .getByText(/^CH\d+$/)
      .first(),
  ).toBeVisible()
}

/** Taps the search button and waits for the response. Ignores responses to earlier searches. */
async function search(page: Page) {
  // The wait must start before the click. Started afterwards, it could miss a request that was
  // sent at once.
  const requested = page.waitForRequest(SEARCH)
  await button(page, 'Tìm kiếm').click()
  await (await requested).response()
  // The promise is already settled here, so callers receive the request itself and can inspect its
  // body.
  return requested
}

/**
 * Acts on the first matching menu button, so callers that need a particular opportunity must first
 * narrow the list to it.
 */
async function openMenu(page: Page, item: string) {
  await page
    .getByRole('button', { name: /^Thao tác/ })
    .first()
    .click()
  await page.getByRole('menuitem', { name: item }).click()
}

/**
 * The kind of code is chosen before the code is entered. The fill relies on a single text box on
 * the screen, because Playwright rejects a locator that matches several elements.
 */
async function checkCustomer(page: Page, kind: string, code: string) {
  await page.getByRole('button', { name: /^Tìm theo/ }).click()
  await page.getByRole('menuitem', { name: kind }).click()
  await page.getByRole('textbox').fill(code)
  await button(page, 'Kiểm tra thông tin').click()
}

test('A search uses exactly the criteria that the panel shows', async ({ page }) => {
  await openList(page)
  // The surrounding spaces must not reach the server: the expected customerName is "công ty".
  await page.getByLabel('Tên khách hàng').fill('  công ty ')
  await button(page, 'Mở rộng').click()
  await selectOption(page, /^Nguồn/, 'Phê duyệt trước')
  // Choosing this source brings up a questionnaire filter that is already set. The test doesn't
  // select it, yet the request must contain it as UNRECEIVED.
  await expect(page.getByRole('button', { name: /bảng hỏi Chưa tiếp nhận/ })).toBeVisible()
  await selectOption(page, /^Sản phẩm con/, '2001 - Bảo lãnh dự thầu')
  await selectOption(page, /^Trạng thái Tất cả/, 'Đang xử lý hồ sơ')
  await selectOption(page, /^Chế độ xem/, 'Cơ hội tôi tạo')
  // Serves as the basis for both searches. The second expectation overrides only the fields that
  // change, so it also proves that the name and the view are kept.
  const criteria = {
    pageNumber: 0,
    pageSize: 10,
    rsId: rsIdOfPermission('Quản lý KH 360'),
    scope: 'VIEW',
    customerCode: '',
    customerName: 'công ty',
    code: '',
    businessRegistration: '',
    status: 'HANDLING_RECORDS',
    source: 'PRE_APPROVE',
    view: '2',
    productCode: '2001',
    productCodeLvl2: '',
    customerTypeMerge: 'SME',
    opportunityQuestionsStatus: 'UNRECEIVED',
  }
  // toEqual fails on an additional field as well as on a missing one, so a criterion that the
  // panel doesn't show can't slip into the request.
  expect(jsonBody(await search(page))).toEqual(criteria)

  // Selecting a parent product clears the child product. Without a child product, the status filter is
  // disabled.
  await selectOption(page, /^Sản phẩm cha/, '1000 - Tín dụng')
  // Resetting the source also drops the questionnaire filter. The next request therefore has
  // source null and an empty opportunityQuestionsStatus.
  await selectOption(page, /^Nguồn/, 'Tất cả')
  await expect(page.getByRole('button', { name: /^Trạng thái Tất cả/ })).toBeDisabled()
  await page.getByRole('button', { name: /^Sản phẩm con/ }).click()
  // An array makes toHaveText check the number and order of the options, so child products of
  // another parent, such as 2001, would fail here.
  await expect(page.getByRole('option')).toHaveText([
    'Tất cả',
    '1001 - Vay vốn lưu động',
    '1002 - Vay đầu tư tài sản cố định',
    '1003 - Thấu chi doanh nghiệp',
  ])
  // Choosing "Tất cả" closes the options and leaves productCode empty, while productCodeLvl2 keeps
  // the parent 1000.
  await page.getByRole('option').first().click()
  expect(jsonBody(await search(page))).toEqual({
    ...criteria,
    status: '',
    source: null,
    productCode: '',
    productCodeLvl2: '1000',
    opportunityQuestionsStatus: '',
  })

  // This name is typed but not searched for. Loading more rows must repeat the criteria of the
  // last search, otherwise the list would mix results of two searches.
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  const next = page.waitForRequest(SEARCH)
  await button(page, 'Thu gọn').click()
  // The wheel event goes to whatever is under the mouse pointer, so the pointer has to be over the
  // table first.
  await table(page).hover()
  await page.mouse.wheel(0, 600)
  // Page numbers start at 0, so 1 is the second page.
  expect(jsonBody(await next)).toMatchObject({
    pageNumber: 1,
    customerName: 'công ty',
    productCodeLvl2: '1000',
  })
  // With a page size of 10, number 11 can only come from the second page.
  await expect(table(page).getByRole('link', { name: '11', exact: true })).toBeVisible()
})

test('An opportunity is created for an existing customer and appears first in the list', async ({ page }) => {
  await openList(page)
  await button(page, 'Tạo mới cơ hội bán').click()
  await selectOption(page, 'Khối Chọn khối', /SME/)
  await checkCustomer(page, 'Mã KHTN', SONG_XANH)
  const unknown = page.getByText('Không tìm thấy thông tin khách hàng trên hệ thống')
  await expect(unknown).toBeVisible()
  await button(page, 'Tạo KHTN').click()
  await expect(page).toHaveURL(/PotentialCustomerCreate/)
  // Leaving the customer creation screen must lead back to the form with its message still shown,
  // not to an empty form.
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL(/CreateSalesOpportunities/)
  await expect(unknown).toBeVisible()
  await button(page, 'Đóng').last().click()
  // The spaces around the code test trimming. The saved customerCode is expected without them.
  await checkCustomer(page, 'Mã KHHH', ` ${SONG_XANH} `)

  await button(page, 'Tạo mới').click()
  await expect(page.getByText('Giá trị và Sản phẩm không được để trống!')).toBeVisible()
  await button(page, 'Đóng').last().click()

  await selectOption(page, /^Chi nhánh cơ hội/, 'PGD Láng Hạ')
  // A new branch leaves the handler unassigned but selectable. Choosing trade finance below locks
  // both fields.
  await expect(page.getByRole('button', { name: 'Người xử lý Chưa gán' })).toBeEnabled()
  await selectOption(page, /^Sản phẩm/, '1002 - ')
  // Selecting trade finance ("TTTM") assigns the opportunity to the user and the user's own branch.
  await selectOption(page, /^Nguồn/, 'TTTM')
  await expect(page.getByRole('button', { name: /^Chi nhánh cơ hội .* CN Đống Đa/ })).toBeDisabled()
  await expect(page.getByRole('button', { name: /^Người xử lý .* Nguyễn Thu Hà/ })).toBeDisabled()
  // The selected product isn't available for trade finance, so the form reports that no product is selected.
  await button(page, 'Tạo mới').click()
  await expect(page.getByText('Giá trị và Sản phẩm không được để trống!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await selectOption(page, /^Sản phẩm/, 'TTTM02 - Phát hành L/C trả chậm')

  const amount = page.getByLabel('Giá trị *')
  // Keys are pressed one by one so that the field formats after each digit. The two leading zeros
  // disappear, and 17 digits remain. That exceeds what a JavaScript number holds exactly:
  // 12345678901234567 would become 12345678901234568, so the amount has to be handled as text.
  await amount.pressSequentially('0012345678901234567')
  await expect(amount).toHaveValue('12,345,678,901,234,567')
  await amount.press('.')
  await expect(page.getByText('Giá trị không được chứa ký tự đặc biệt!')).toBeVisible()
  await button(page, 'Đóng').click()
  await page.getByLabel('Ghi chú').fill('  Gặp vào thứ Hai ')

  const sent: Request[] = []
  await page.route('**/create/sme', route => {
    sent.push(route.request())
    // The first save receives an empty body with status 200, which the app must report as a
    // failure despite the status. Later saves are passed on.
    return sent.length === 1 ? route.fulfill({ status: 200, body: '' }) : route.fallback()
  })
  // Opens the confirmation and taps the given choice, so the same steps cover cancelling and
  // saving.
  const save = async (choice: string) => {
    await button(page, 'Tạo mới').click()
    // A fast double tap must not save the opportunity twice.
    await button(page, choice).evaluate((element: HTMLElement) => {
      // Both clicks run inside one call in the page. Two separate Playwright clicks would leave
      // time for the dialog to close in between, and the second would find no button.
      element.click()
      element.click()
    })
  }
  await save('Huỷ')
  expect(sent).toEqual([])
  await save('Lưu')
  await expect(page.getByText('Tạo mới cơ hội bán thất bại, vui lòng thử lại sau!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  // A failed save must leave the form filled in, so that the user can try again.
  await expect(amount).toHaveValue('12,345,678,901,234,567')
  await save('Lưu')
  await expect(page.getByText('Tạo mới cơ hội bán thành công!')).toBeVisible()
  // One failed and one successful save make two requests. If the double taps counted twice, there
  // would be four.
  expect(sent).toHaveLength(2)
  // The amount is sent as a string without commas, and the note is trimmed. The branch and both
  // employee codes come from choosing trade finance, not from the branch selected earlier.
  expect(jsonBody(sent[1] as Request)).toEqual({
    customerCode: SONG_XANH,
    leadCode: '',
    customerType: 'KHHH',
    customerName: 'Công ty Cổ phần Thực phẩm Sông Xanh',
    businessRegistrationNumber: '0108472615',
    address: 'Số 18, ngõ 42 Láng Hạ, phường Đống Đa, Hà Nội',
    blockCode: 'SME',
    branchOpp: 'VN0010214',
    memberHrsCode: '1041237',
    guideHrsCode: '1041237',
    productCode: 'TTTM02',
    amount: '12345678901234567',
    currency: 'VND',
    source: 'TTTM',
    status: 'NEW',
    createdBy: 'ha.nt',
    channel: 'CRM',
    description: '',
    note: 'Gặp vào thứ Hai',
    rsId: rsIdOfPermission('Quản lý KH 360'),
    scope: 'VIEW',
  })
  // Row 0 is the header, so row 1 is the first opportunity.
  await expect(table(page).getByRole('row').nth(1).getByText('Phát hành L/C trả chậm')).toBeVisible()

  // The browser's Forward button leads to the customer search. Pressing it again must not reopen the form of
  // the saved opportunity.
  await page.goForward()
  await page.goForward()
  await expect(button(page, 'Kiểm tra thông tin')).toBeVisible()
})

test('The menu of an opportunity opens its edit form or its questionnaire', async ({ page }) => {
  await openList(page)
  // The search narrows the list, because openMenu takes the first row.
  await page.getByLabel('Tên khách hàng').fill('Da giày Minh Đạt')
  await search(page)
  await openMenu(page, 'Chỉnh sửa')
  // A locator is evaluated anew at each use, so it also works for the second opportunity opened
  // below.
  const handler = page.getByRole('button', { name: /^Người xử lý/ })
  await expect(handler).toHaveAccessibleName(/Nguyễn Thu Hà/)
  await selectOption(page, /^Chi nhánh cơ hội/, 'PGD Thái Hà')
  const save = async () => {
    await button(page, 'Cập nhật').click()
    await button(page, 'Lưu').click()
  }
  // Taps the button directly instead of calling save, because the missing handler brings up a
  // message rather than the confirmation that save expects.
  await button(page, 'Cập nhật').click()
  await expect(page.getByText('Người xử lý không được để trống!')).toBeVisible()
  await expect(page.getByText('Chỉnh sửa cơ hội bán')).toBeInViewport()
  await button(page, 'Đóng').last().click()
  // Changing the branch removed the handler, so the handler is chosen again after the original
  // branch is restored.
  await selectOption(page, /^Chi nhánh cơ hội/, 'CN Đống Đa')
  await selectOption(page, /^Người xử lý/, 'Nguyễn Thu Hà')
  // Types "567" after the first digit of the amount.
  const amount = page.getByLabel('Giá trị *')
  await amount.fill('2000')
  await amount.press('Home')
  await amount.press('ArrowRight')
  // The field reformats while the caret is in the middle: 2,000 becomes 25,000, then 256,000, then
  // 2,567,000. If the caret jumped to the end after the 5, the result would be 2,500,067.
  await amount.pressSequentially('567')
  await amount.blur()
  await expect(amount).toHaveValue('2,567,000')

  const UPDATE = '**/update/sme/*'
  await failRequests(page, UPDATE, 'Đang bận')
  await save()
  await expect(page.getByText('Đang bận')).toBeVisible()
  await button(page, 'Đóng').last().click()
  // Removes the failing route, so that the next save can succeed with the values still in the
  // form.
  await page.unroute(UPDATE)
  const sent = page.waitForRequest(UPDATE)
  await save()
  expect((await sent).url()).toMatch(/\/CH\d+$/)
  // The opportunity is identified by the end of the URL, and a code in the body would fail this
  // check. Patterns stand in for texts whose exact value doesn't matter here.
  expect(jsonBody(await sent)).toEqual({
    branchOpp: 'VN0010214',
    memberHrsCode: '1041237',
    productCode: '1003',
    amount: '2567000',
    currency: 'VND',
    source: 'CAMPAIGN',
    status: 'CLOSING_SALES',
    businessRegistrationNumber: expect.stringMatching(/^\d{10}$/),
    customerName: 'Công ty Cổ phần Da giày Minh Đạt',
    address: expect.stringMatching(/^Số /),
    description: expect.any(String),
    note: expect.any(String),
    rsId: rsIdOfPermission('Quản lý KH 360'),
    scope: 'VIEW',
  })
  await expect(page.getByText('Cập nhật cơ hội bán thành công!')).toBeVisible()

  // The status, the branch and the responsible RM of a won opportunity can't be changed.
  await page.getByLabel('Tên khách hàng').fill('Hóa chất Sông Long')
  await search(page)
  await openMenu(page, 'Chỉnh sửa')
  await expect(handler).toHaveAccessibleName(/Nguyễn Thu Hà/)
  for (const locked of [
    handler,
    ...[/^Trạng thái Thành công/, /^Chi nhánh/].map(name => page.getByRole('button', { name })),
  ]) {
    await expect(locked).toBeDisabled()
  }
  await expect(page.getByRole('button', { name: /^Sản phẩm/ })).toBeEnabled()
  // Leaves the form, because the next search needs the panel of the list.
  await page.keyboard.press('Escape')

  // For a lead, the app first shows a message that the customer code is missing. Then it opens the lending
  // questionnaire.
  await page.getByLabel('Tên khách hàng').fill('Nông sản Hồng Châu')
  await search(page)
  await openMenu(page, 'Bảng hỏi')
  await expect(page.getByText('Khách hàng chưa có code tại Korvel')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(page).toHaveURL(/ZoriLendingForm\?code=CH\d+&.*leadCode=\d+&/)
})

test('An opportunity with a numeric product code and a decimal amount can be edited', async ({ page }) => {
  // The product and employee codes are numbers here, whereas the app sends product codes as
  // strings. The update must therefore contain '3105', and the form must still find the product in
  // its list.
  const stored = { source: 'TTTM', productCode: 3105, amount: 12500.5, memberHrsCode: 1041237 }
  await page.route('**/detail/sme?*', route => route.fulfill({ json: stored }))
  // The products of this opportunity depend on the RM's level. In this test, the level loads late.
  const release = await holdRequests(page, '**/employee-account-types?*')
  await logIn(page, { address: '/UpdateSalesOpportunities?code=CH1' })
  const amount = page.getByLabel('Giá trị *')
  // The amount must appear although the employee level is still held back. Only the product has to
  // wait for it.
  await expect(amount).toHaveValue('12,500.5')
  release()
  await expect(page.getByRole('button', { name: /^Sản phẩm .*3105 - / })).toBeEnabled()
  await amount.press('End')
  // Deleting the 5 leaves "12,500." for a moment. Formatting must keep that trailing point, or
  // typing 75 would give 1,250,075 instead of 12,500.75.
  await amount.press('Backspace')
  await amount.pressSequentially('75')
  await expect(amount).toHaveValue('12,500.75')
  const sent = page.waitForRequest('**/update/sme/CH1')
  await button(page, 'Cập nhật').click()
  await button(page, 'Lưu').click()
  expect(jsonBody(await sent)).toMatchObject({ productCode: '3105', amount: '12500.75' })
})

test('An available opportunity can be accepted once, unless someone else was faster', async ({ page }) => {
  await openList(page)
  await button(page, 'Mở rộng').click()
  await selectOption(page, /^Chế độ xem/, 'Cơ hội có thể nhận')
  await button(page, 'Thu gọn').click()
  await search(page)

  const sent: string[] = []
  await page.route('**/take-chance', route => {
    sent.push(jsonBody(route.request()).code)
    // The first attempt is answered with false, which stands for an opportunity that someone else
    // took. The second goes through.
    return sent.length === 1 ? route.fulfill({ json: false }) : route.fallback()
  })
  const first = table(page)
    .getByText(/^CH\d+$/)
    .first()
  const code = await first.innerText()
  const reloaded = page.waitForResponse(SEARCH)
  await openMenu(page, 'Nhận cơ hội')
  await expect(page.getByText('Có lỗi xảy ra vui lòng thử lại sau!')).toBeVisible()
  // The failed attempt reloads the list. Waiting for that response keeps the next tap from hitting
  // rows that are about to be replaced.
  await reloaded
  await openMenu(page, 'Nhận cơ hội')
  await expect(page.getByText('Nhận cơ hội bán thành công!')).toBeVisible()
  // An accepted opportunity leaves this view, so the first row must now show another code.
  await expect(first).not.toHaveText(code)
  expect(sent).toEqual([code, code])
})

test('A late response for one opportunity never affects another', async ({ page }) => {
  await openList(page)
  // The codes and names are read in row order, so the same index in both arrays refers to the same
  // opportunity.
  const codes = await table(page)
    .getByText(/^CH\d+$/)
    .allInnerTexts()
  const names = await table(page)
    .getByText(/^\d+ - Công ty/)
    .allInnerTexts()
  // The & after the code ends the match there, so a longer code with the same beginning isn't held
  // back too.
  const firstAddress = `**/detail/sme?code=${codes[0]}&*`
  const release = await holdRequests(page, firstAddress)
  const requested = page.waitForRequest(firstAddress)
  await table(page)
    .getByText(codes[0] ?? '')
    .click()
  await requested
  await expect(page.getByRole('button', { name: 'Gọi' })).toBeHidden()
  await page.goBack()
  await table(page)
    .getByText(codes[2] ?? '')
    .click()
  // Removes the customer code, so "123 - Công ty A" becomes "Công ty A", the form in which the
  // details show the name.
  const name = page.getByText(names[2]?.replace(/^\d+ - /, '') ?? '', { exact: true }).last()
  await expect(name).toBeVisible()
  const late = page.waitForResponse(firstAddress)
  release()
  // Gives the page time to process the late response. Without this, the next check could pass
  // before a wrong update appears.
  await waitUntilRendered(page, late)
  await expect(name).toBeVisible()

  const logged = page.waitForRequest('**/customer-activity-log/save')
  await page.getByRole('button', { name: /^Tạo lịch/ }).click()
  // Beyond the visible name, the logged customer code proves that actions also use the third
  // opportunity and not the first.
  expect(jsonBody(await logged)).toMatchObject({ type: 'CALENDAR', customerCode: names[2]?.split(' - ')[0] })
})
