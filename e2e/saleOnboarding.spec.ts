/*
 * Drives the lists of opportunities, targets and sales in a browser and checks both what the
 * screen shows and the JSON bodies the app sends. Tests that save a record run on the fake clock
 * that `openLists` installs: `pressAndExpectMessage` jumps two seconds to the success message,
 * then `waitForLists` jumps two more to the return to the lists. The other tests call `logIn`
 * directly and run in real time. Routes and request waits are set up before the action that
 * triggers the request, because a late one would miss it.
 */
import { expect, type Page, type Request } from '@playwright/test'
import { button, failRequests, jsonBody, logIn, rsIdOfPermission, selectOption, tab, test } from './app'

const ADDRESS = '/SaleManager?tabIndex=2'
const OPPORTUNITIES = '**/opportunities_onboarding/search?*'
const TARGETS = '**/targets_onboarding/search?*'
const SALES = '**/sales_onboarding/search?*'
const CHECK = '**/opportunities_onboarding/check-rule-update?*'
const BLOCKS = '**/v1.0/blocks?*'
const TITLES = '**/opportunities_onboarding/getTitle'
/** Customer with an opportunity that has 13 products. The server sends them in two pages of results. */
const SONG_XANH = '18203457'

/**
 * The code goes into the pattern unescaped and unanchored, so it must hold no regex characters,
 * and it matches anywhere in the button's name. The locator is evaluated again at each use, so it
 * also works after a list has reloaded.
 */
const record = (page: Page, customerCode: string) =>
  page.getByRole('button', { name: new RegExp(customerCode) })

async function openRecord(page: Page, customerCode: string) {
  await record(page, customerCode).click()
  await expect(page.getByText('Thông tin khách hàng')).toBeVisible()
}

/** Opens the lists of opportunities, targets and sales, with a clock that the tests can move ahead. */
async function openLists(page: Page) {
  // The clock has to be installed before the app loads, so that the app's timers run on it. Time
  // still flows normally until a test calls `fastForward`.
  await page.clock.install()
  await logIn(page, { address: ADDRESS })
}

/**
 * Taps a button that saves and closes a record. The list of records reloads immediately, and the success
 * message appears after two seconds.
 */
async function pressAndExpectMessage(page: Page, name: string, list: string, text: string) {
  // Starts listening before the click, since a fast save could otherwise send the reload request
  // unnoticed.
  const reloaded = page.waitForRequest(list)
  await button(page, name).click()
  // The jump must come after the save is answered. If the clock moved earlier, the two-second
  // timer would start only after the jump and the message would come late.
  await reloaded
  await page.clock.fastForward(2000)
  await expect(page.getByText(text)).toBeVisible()
}

/** Skips the two-second wait before the app returns to the lists of records. */
const waitForLists = (page: Page) => page.clock.fastForward(2000)

test('An opportunity is turned into a target, and the target into a sale', async ({ page }) => {
  // Lets the real request through and appends one branch to its answer, so the real branches stay
  // selectable beside the added one. It is registered before login because the app can ask for
  // branches while it loads.
  await page.route('**/branches/getBranchByUser', async route => {
    const branches = await (await route.fetch()).json()
    await route.fulfill({ json: [...branches, { code: 'VN0010217', name: 'PGD Kim Liên' }] })
  })
  await openLists(page)
  await openRecord(page, '18223340')
  await button(page, 'Chuyển sang mục tiêu bán').click()
  await pressAndExpectMessage(page, 'Đồng ý', OPPORTUNITIES, 'Chuyển cơ hội bán thành công!')
  await waitForLists(page)
  await expect(tab(page, 'Mục tiêu bán')).toHaveAttribute('aria-selected', 'true')

  await record(page, '18223340').click()
  // The pattern requires a numeric id, a code made of "MTB" and digits, and at least one further
  // parameter after it.
  await expect(page).toHaveURL(/TargetDetail\?id=\d+&targetCode=MTB\d+&/)
  await button(page, 'Chỉnh sửa').click()
  // Selecting another branch also selects the first RM of that branch.
  await selectOption(page, /^Chi nhánh mục tiêu/, /PGD Thái Hà/)
  await expect(page.getByRole('button', { name: /^RM mục tiêu/ })).not.toHaveAccessibleName(/Thu Hà/)
  // The branch "PGD Kim Liên" has no RMs, so the required RM field is empty.
  await selectOption(page, /^Chi nhánh mục tiêu/, /PGD Kim Liên/)
  await button(page, 'Lưu').click()
  await expect(page.getByText('* Bắt buộc chọn')).toBeVisible()
  await selectOption(page, /^Chi nhánh mục tiêu/, /CN Đống Đa/)
  // Selecting the current branch again must not change the selected RM.
  await page.getByRole('button', { name: /^RM mục tiêu/ }).click()
  // Picks the last RM because a change of branch selects the first one. If selecting the branch
  // again reset the field, the difference would show.
  const lastRm = page.getByRole('option').last()
  // An option starts with the RM's code, then " - ", so "RM00412 - Nguyễn Thu Hà" gives "RM00412".
  const [rm] = (await lastRm.innerText()).split(' - ')
  await lastRm.click()
  await selectOption(page, /^Chi nhánh mục tiêu/, /CN Đống Đa/)
  await expect(page.getByRole('button', { name: /^RM mục tiêu/ })).toContainText(`${rm} - `)
  // Returns to a known RM, so that the saved body can be compared with the fixed code RM00412.
  await selectOption(page, /^RM mục tiêu/, /Nguyễn Thu Hà/)
  // Both waits start before the two clicks, and the results are awaited afterwards. The first
  // gives the body that was sent, the second shows that the save led to a reload.
  const saved = page.waitForRequest('**/targets_onboarding/update')
  const reloaded = page.waitForRequest(TARGETS)
  await button(page, 'Lưu').click()
  await button(page, 'Đồng ý').click()
  expect(jsonBody(await saved)).toEqual({
    id: expect.any(Number),
    targetRMCode: 'RM00412',
    targetBranchCode: 'VN0010214',
    targetStatus: '1',
    rsId: rsIdOfPermission('Mục tiêu bán'),
    scope: 'UPDATE',
    division: 'SME',
  })
  await reloaded

  await button(page, 'Chuyển sang sale').click()
  await button(page, 'Đồng ý').click()
  await expect(tab(page, 'Sale')).toHaveAttribute('aria-selected', 'true')

  await openRecord(page, '18223340')
  await button(page, 'Chỉnh sửa').click()
  // Visibility alone would also pass for a field that is scrolled out of sight. This requires the
  // status field to be on screen once editing starts.
  await expect(page.getByRole('button', { name: /^Trạng thái/ })).toBeInViewport()
  await selectOption(page, /^Trạng thái/, 'Không thành công')
  await button(page, 'Lưu').click()
  await pressAndExpectMessage(page, 'Đồng ý', SALES, 'Cập nhật bản ghi sale thành công!')
  await waitForLists(page)
  await expect(tab(page, 'Sale')).toBeVisible()
  // A failed sale can no longer be edited.
  await openRecord(page, '18223340')
  await expect(page.getByText('Không thành công')).toBeVisible()
  await expect(button(page, 'Chỉnh sửa')).toBeDisabled()
})

test('Products from several searches are added to an opportunity, and deleted products are removed', async ({
  page,
}) => {
  const sent: Request[] = []
  // The pattern has no wildcard at its end, so it catches the save request but not the search,
  // rule check or title requests below the same path.
  await page.route('**/opportunities_onboarding', route => {
    sent.push(route.request())
    // The request is stored before the count is read, so the length is 1 during the first save.
    // That save gets `{}`, which the app treats as a failure, and later ones get `null`, which
    // means success.
    return route.fulfill({ json: sent.length === 1 ? {} : null })
  })
  await openLists(page)
  await openRecord(page, SONG_XANH)
  // Any response except `null` means that the user has no permission.
  await page.route(CHECK, route => route.fulfill({ json: { granted: false } }), { times: 1 })
  await button(page, 'Chỉnh sửa').click()
  await expect(page.getByText(/Không có quyền truy cập thông tin/)).toBeVisible()
  await button(page, 'Đóng').click()
  // Leaving the opportunity's screen also closes the confirmation dialog.
  await button(page, 'Chuyển sang mục tiêu bán').click()
  await expect(page.getByRole('dialog')).toContainText('sang mục tiêu bán?')
  await page.goBack()
  await expect(page.getByRole('dialog')).toBeHidden()

  // Counts the header as well, hence the `1 +` in the expected numbers below.
  const rows = page.getByRole('table').getByRole('row')
  // Going back leaves the record, so each round has to open it and enter edit mode again.
  const edit = async () => {
    await openRecord(page, SONG_XANH)
    await button(page, 'Chỉnh sửa').click()
    // Waits for all 13 products. They come in two pages, so a smaller count would mean that the
    // second page is not loaded yet.
    await expect(rows).toHaveCount(1 + 13)
  }
  // Going back must close the dialog that asks whether to delete a product.
  await edit()
  await rows.nth(1).getByRole('button').click()
  await expect(page.getByRole('dialog')).toContainText('xóa sản phẩm?')
  await page.goBack()
  await expect(page.getByRole('dialog')).toBeHidden()
  await edit()
  // Selecting the current branch again must not change the selected RM.
  await page.getByRole('button', { name: /^RM cơ hội/ }).click()
  const lastRm = page.getByRole('option').last()
  // Keeps the code of the chosen RM, which is expected as `assignTo` in the saved body.
  const [rm] = (await lastRm.innerText()).split(' - ')
  await lastRm.click()
  await selectOption(page, /^Chi nhánh cơ hội/, /CN Đống Đa/)

  const picker = page.getByRole('dialog', { name: 'Chọn sản phẩm bán' })
  // Replaces the previous search text. A product ticked after one search must stay selected when
  // the next search changes the results.
  const search = async (text: string) => {
    await picker.getByPlaceholder('Tìm kiếm...').fill(text)
    await picker.getByRole('button', { name: 'Tìm kiếm' }).click()
  }
  await button(page, 'Sản phẩm bán').click()
  await search('vay vốn lưu động theo món')
  await picker.getByRole('checkbox', { name: 'Vay vốn lưu động theo món' }).click()
  await search('vay mua')
  await picker.getByRole('checkbox', { name: 'Vay mua ô tô doanh nghiệp' }).click()
  await button(page, 'Chọn').click()
  // The 13 existing products and the 2 ticked ones make 15.
  await expect(rows).toHaveCount(1 + 15)
  // Deletes the first product. Row 0 is the table header.
  const taken = await rows.nth(1).getByRole('cell').nth(1).innerText()
  // The code has to be read before this click, because row 1 shows a different product after the
  // deletion.
  await rows.nth(1).getByRole('button').click()
  await button(page, 'Xoá').click()
  await expect(rows).toHaveCount(1 + 14)

  // The first attempt to save fails, so the form stays open.
  await button(page, 'Lưu').click()
  await button(page, 'Đồng ý').click()
  // Waits until the confirmation is gone, so that the next "Đồng ý" belongs to the second attempt.
  await expect(button(page, 'Đồng ý')).toBeHidden()
  await expect(rows).toHaveCount(1 + 14)
  await button(page, 'Lưu').click()
  // Makes only the reload fail, not the save. The helper below still succeeds because it waits for
  // the reload request to be sent, not for a good answer.
  await failRequests(page, OPPORTUNITIES)
  await pressAndExpectMessage(page, 'Đồng ý', OPPORTUNITIES, 'Cập nhật cơ hội bán thành công!')
  // `sent[1]` is the second attempt. The body carries only the changes: two added products with
  // `selected: true` and the deleted one with `selected: false`. The 12 untouched products of the
  // 14 on screen are left out.
  expect(jsonBody(sent[1] as Request)).toEqual({
    id: expect.any(Number),
    opportunityBranch: 'VN0010214',
    assignTo: rm,
    status: '1',
    productDTOList: [
      expect.objectContaining({ productName: 'Vay vốn lưu động theo món', selected: true }),
      expect.objectContaining({ productName: 'Vay mua ô tô doanh nghiệp', selected: true }),
      expect.objectContaining({
        id: expect.any(Number),
        opportunityId: expect.anything(),
        productCode: taken,
        selected: false,
      }),
    ],
    rsId: rsIdOfPermission('Cơ hội bán'),
    scope: 'UPDATE',
    divisionCode: 'SME',
  })
  // The form is still open during the two-second wait, so the button must be disabled to prevent a
  // second save.
  await expect(button(page, 'Lưu')).toBeDisabled()
  await waitForLists(page)
  // A list that failed to reload keeps its rows.
  await expect(record(page, SONG_XANH)).toBeVisible()
})

test('Further pages of results use the submitted search, and a failed page can be reloaded', async ({
  page,
}) => {
  await logIn(page, { address: ADDRESS })
  const first = page.getByRole('button', { name: /CHB/ }).first()
  await expect(first).toBeVisible()
  await button(page, 'Tìm kiếm nâng cao').click()
  await selectOption(page, /^Tìm theo/, 'Số ĐKKD')
  // The spaces around the number must be trimmed: the criteria below expect "1".
  await page.getByRole('textbox', { name: 'Số ĐKKD' }).fill(' 1 ')
  await selectOption(page, /^Trạng thái/, 'Đã chuyển mục tiêu bán')
  const found = page.waitForRequest(OPPORTUNITIES)
  await button(page, 'Tìm kiếm').click()
  // Used for the first page and again for each further page, so any change of criteria between
  // pages fails the test.
  const criteria = {
    fullName: '',
    customerCode: '',
    status: '3',
    mobileNumber: '',
    divisionCode: 'SME',
    opportunityCode: '',
    identifiedNumber: '',
    registrationNumber: '1',
    listAssignTo: expect.arrayContaining(['RM00412']),
    lstBranches: ['VN0010214', 'VN0010215', 'VN0010216'],
    listRuleView: ['ASSIGN', 'BRANCH'],
    allRm: true,
    allBranch: true,
    rsId: rsIdOfPermission('Cơ hội bán'),
    scope: 'VIEW',
  }
  expect(jsonBody(await found)).toEqual(criteria)

  const requested: string[] = []
  // Registered after the first page was requested, so `requested` holds only the further pages.
  await page.route(OPPORTUNITIES, route => {
    expect(jsonBody(route.request())).toEqual(criteria)
    requested.push(new URL(route.request().url()).search)
    // Only the first request for page 1 fails. Later ones fall through to the handlers registered
    // earlier.
    return requested.length === 1 ? route.fulfill({ status: 500, json: {} }) : route.fallback()
  })
  // This text is typed but not submitted, so `opportunityCode` must stay empty in the requests for
  // further pages.
  await page.getByLabel('Mã cơ hội').fill('chưa tìm')
  // Wheel events go to whatever is under the mouse, so the pointer has to be over the list before
  // scrolling.
  await first.hover()
  await page.mouse.wheel(0, 3000)
  await button(page, 'Thử lại').click()
  // Scrolls again until page 2 is requested. The expected order is page 1 failing, page 1 from the
  // retry button, then page 2. `slice` ignores pages that extra scrolling may load.
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    expect(requested.slice(0, 3)).toEqual(['?size=10&page=1', '?size=10&page=1', '?size=10&page=2'])
  }).toPass()
})

test('An opportunity is created once, for a customer of the selected division', async ({ page }) => {
  await openLists(page)
  await page.getByLabel('Mã cơ hội').fill('CHB0')
  await button(page, 'Thêm mới').click()
  await expect(page.getByRole('button', { name: 'Khối KH SME' })).toBeVisible()
  const find = async (code: string) => {
    await page.getByLabel('Mã khách hàng').fill(code)
    await button(page, 'Kiểm tra thông tin').click()
  }
  const customer = '**/customers/opportunity/*'
  // Answers with a customer of division CIB while SME is selected. The app must report such a
  // customer as not existing and keep saving disabled.
  await page.route(customer, route => route.fulfill({ json: { systemInfo: { accountType: 'CIB' } } }))
  await find(SONG_XANH)
  await expect(page.getByText('Khách hàng không tồn tại. Vui lòng kiểm tra lại!')).toBeVisible()
  await expect(button(page, 'Lưu')).toBeDisabled()
  // Without this, the next lookups would still get the CIB customer.
  await page.unroute(customer)
  // If the user changes the customer code after an error, the retry button must search for the new code.
  await failRequests(page, customer, 'Đang bận', 1)
  await find('18223340')
  await expect(page.getByText('Đang bận')).toBeVisible()
  // The spaces must be trimmed, because the saved `customerCode` is compared with the bare code.
  await page.getByLabel('Mã khách hàng').fill(` ${SONG_XANH} `)
  await button(page, 'Thử lại').click()

  await button(page, 'Lưu').click()
  await expect(page.getByText('* Danh sách sản phẩm đang trống')).toBeVisible()
  await button(page, 'Sản phẩm bán').click()
  // "Máy chấp nhận thẻ" and "Máy chấp nhận thẻ di động" have the same code, so selecting the first also
  // selects the second. With "Bảo lãnh dự thầu", that makes three products.
  for (const name of ['Máy chấp nhận thẻ', 'Bảo lãnh dự thầu']) {
    await page.getByPlaceholder('Tìm kiếm...').fill(name)
    await page.keyboard.press('Enter')
    // `exact` is needed because "Máy chấp nhận thẻ" is also the beginning of "Máy chấp nhận thẻ di
    // động". A partial match would find two checkboxes, and Playwright refuses to click an
    // ambiguous locator.
    await page.getByRole('checkbox', { name, exact: true }).click()
  }
  await button(page, 'Chọn').click()

  const sent: Request[] = []
  await page.route('**/opportunities_onboarding', route => {
    sent.push(route.request())
    return route.fulfill({ json: null })
  })
  // The helper waits for the same request but does not return it, so the test keeps its own
  // promise to read the body later.
  const reloaded = page.waitForRequest(OPPORTUNITIES)
  await pressAndExpectMessage(page, 'Lưu', OPPORTUNITIES, 'Tạo mới cơ hội bán thành công!')
  await expect(button(page, 'Lưu')).toBeDisabled()
  await waitForLists(page)
  // The list reloads without the search text, but the text stays in the search panel.
  expect(jsonBody(await reloaded)).toMatchObject({ opportunityCode: '' })
  await expect(page.getByLabel('Mã cơ hội')).toHaveValue('CHB0')
  expect(sent).toHaveLength(1)
  // The customer's data must belong to the code entered before the retry, not to the one that
  // failed. The products are compared in order, and "Bảo lãnh dự thầu" comes first although it was
  // ticked last.
  expect(jsonBody(sent[0] as Request)).toEqual({
    fullName: 'Công ty Cổ phần Thực phẩm Sông Xanh',
    registrationDate: '2018-10-16',
    nationality: 'Việt Nam',
    mobileNumber: '02437652180',
    registrationNumber: '0108472615',
    employeesNo: '186',
    customerCode: SONG_XANH,
    accountType: 'SME',
    divisionCode: 'SME',
    address: 'Số 18, ngõ 42 Láng Hạ, phường Đống Đa, Hà Nội',
    sectorName: 'Công ty Cổ phần',
    industryCode: '1030',
    segment: expect.stringMatching(/./),
    branchCode: 'VN0010214',
    rmCode: 'RM00412',
    opportunityBranch: 'VN0010214',
    opportunityBranchName: 'CN Đống Đa',
    assignTo: 'RM00412',
    assignToName: 'Nguyễn Thu Hà',
    productDTOList: ['Bảo lãnh dự thầu', 'Máy chấp nhận thẻ', 'Máy chấp nhận thẻ di động'].map(productName =>
      expect.objectContaining({ productName, selected: true }),
    ),
  })
})

test("The lists wait for the rules of the user's job title, and stay closed if there are none", async ({
  page,
}) => {
  await page.route(TITLES, route => route.fulfill({ status: 500, json: { description: 'Đang bận' } }), {
    times: 1,
  })
  // Delays the loading of the divisions, to test that the lists wait for the divisions.
  await page.route(BLOCKS, async route => {
    await page.waitForTimeout(1500)
    await route.fallback()
  })
  // Catches the very first search, whenever it is sent. If the lists did not wait for the
  // divisions, its body would lack the SME division checked below.
  const first = page.waitForRequest(OPPORTUNITIES)
  const scoped = page.waitForRequest('**/branches/getBranchByUser')
  await logIn(page, { address: ADDRESS })
  await expect(page.getByText('Đang bận')).toBeVisible()
  // The second obstacle: once the titles load on retry, the divisions fail, and another retry is
  // needed. Each failure shows its own message.
  await failRequests(page, BLOCKS, 'Chưa có khối', 1)
  await button(page, 'Thử lại').click()
  await expect(page.getByText('Chưa có khối')).toBeVisible()
  await button(page, 'Thử lại').click()
  expect(jsonBody(await scoped)).toMatchObject({ listBranchCode: expect.arrayContaining(['VN0010214']) })
  expect(jsonBody(await first)).toMatchObject({ divisionCode: 'SME' })
  await expect(record(page, SONG_XANH)).toBeVisible()

  // An empty list is a successful answer, so the app must show the missing permission instead of
  // an error with a retry.
  await page.route(TITLES, route => route.fulfill({ json: [] }))
  await logIn(page, { address: ADDRESS })
  await expect(page.getByText('Bạn không có quyền truy cập chức năng này!')).toBeVisible()
})
