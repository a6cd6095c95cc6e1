/*
 * Drives the customer list in a browser and checks the JSON bodies it sends as well as the rows it
 * shows. A search sends two requests, one for the number of results and one for a page of ten
 * rows, and scrolling asks for further pages. The tests hold, fail or replace responses to control
 * when rows arrive. Routes and request waits must therefore be in place before the login, click or
 * scroll that triggers the request.
 */
import { expect, type Page, type Request } from '@playwright/test'
import { holdRequests, jsonBody, logIn, rsIdOfPermission, selectOption, test, waitUntilRendered } from './app'

const COUNT = '**/customers/findAllCount'
const PAGE = '**/customers/findAllFetch'

const table = (page: Page) => page.getByRole('table')
const search = (page: Page) => page.getByRole('button', { name: 'Tìm kiếm', exact: true })

async function openCustomers(page: Page, user?: string) {
  await logIn(page, { user, address: '/Customer' })
  await expect(table(page).getByText('Công ty Cổ phần Thực phẩm Sông Xanh')).toBeVisible()
}

/** Runs inside the browser. Scrolls the list to its end as soon as the next page of results is added. */
function scrollToEndOnGrowth(inside: Element) {
  // Climbs to the nearest ancestor that scrolls vertically. Without one, the loop ends at the root
  // element.
  let list = inside
  while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
  const before = list.scrollHeight
  // Mutations that leave the height unchanged are ignored. Disconnecting first means the list is
  // moved only once, so pages added later don't scroll it again.
  new MutationObserver((_, observer) => {
    if (list.scrollHeight === before) return
    observer.disconnect()
    list.scrollTop = list.scrollHeight
  }).observe(list, { attributes: true, childList: true, subtree: true })
}

test('A manager searches by several criteria at once', async ({ page }) => {
  await openCustomers(page, 'lan.pt')
  await page.getByLabel('Tên khách hàng').fill('  dệt may ')
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await selectOption(page, 'RM Quản lý', 'RM00412 - Nguyễn Thu Hà')
  await selectOption(page, 'Trạng thái', 'Ngủ đông')
  await selectOption(page, 'Đối tượng khách hàng', 'Thông thường')
  // RM00412 doesn't belong to the branch "PGD Láng Hạ", but stays selected.
  await selectOption(page, 'Đơn vị', 'PGD Láng Hạ')
  await expect(page.getByRole('button', { name: 'RM Quản lý RM00412 - Nguyễn Thu Hà' })).toBeVisible()

  // Both waits start before the click, because `waitForRequest` only sees requests sent after it
  // is called.
  const counted = page.waitForRequest(COUNT)
  const loaded = page.waitForRequest(PAGE)
  await search(page).click()
  // `toEqual` compares the whole body, so an additional field fails too. The name arrives without
  // its surrounding spaces, and the single choice "Thông thường" becomes two codes in
  // `customerObjects`.
  expect(jsonBody(await loaded)).toEqual({
    pageNumber: 0,
    pageSize: 10,
    customerCode: '',
    customerName: 'dệt may',
    taxCode: '',
    phone: '',
    businessRegistrationNumber: '',
    customerType: 'SME',
    rmCodeManager: 'RM00412',
    branchCode: 'VN0010215',
    branches: ['VN0010215'],
    status: 'DORMANT',
    sope: 'VIEW',
    rsId: rsIdOfPermission('Quản lý KH 360'),
    rmCode: '',
    industry: '',
    hrsCode: '1041237',
    customerTypeSale: 1,
    segment: '',
    customerObjects: ['THONG_THUONG', 'CHUAXACDINH'],
  })
  expect(jsonBody(await counted)).toEqual(jsonBody(await loaded))
  await expect(table(page).getByText('Không có dữ liệu')).toBeVisible()

  await selectOption(page, 'Đối tượng khách hàng', 'Tất cả')
  await selectOption(page, 'Đơn vị', 'Tất cả')
  // Phạm Thị Lan has no RM code, so her option and "Tất Cả" (all) both have the value "". The user must still
  // be able to switch between them.
  await selectOption(page, 'RM Quản lý', 'Phạm Thị Lan')
  await selectOption(page, 'RM Quản lý', 'Tất Cả')
  await search(page).click()
  await expect(table(page).getByText('Công ty Cổ phần Dệt may Phú Yên Thịnh')).toBeVisible()
})

test('Further pages of results use the submitted search, and a failed page can be reloaded', async ({
  page,
}) => {
  const requested: Request[] = []
  page.on('request', request => request.url().endsWith('findAllFetch') && requested.push(request))
  // Page numbers start at 0, so 3 is the fourth and last page. Requests for other pages fall
  // through to any other handler or the server.
  await page.route(PAGE, route =>
    jsonBody(route.request()).pageNumber === 3
      ? route.fulfill({ status: 500, json: { description: 'Hệ thống đang bận' } })
      : route.fallback(),
  )
  // With 31 customers, there are four pages of results.
  await page.route(COUNT, route => route.fulfill({ json: 31 }))
  await openCustomers(page)
  // This name is typed but not submitted, so the requests caused by scrolling must not contain it.
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  await table(page).hover()
  // One turn of the wheel may not reach the end of the loaded rows, so scrolling repeats until the
  // error appears.
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(page.getByText('Hệ thống đang bận')).toBeVisible({ timeout: 100 })
  }).toPass()
  // Comparing the whole list also proves that no page was skipped or requested twice.
  expect(requested.map(request => [jsonBody(request).pageNumber, jsonBody(request).customerName])).toEqual(
    [0, 1, 2, 3].map(number => [number, '']),
  )

  const again = page.waitForRequest(PAGE)
  await page.getByText('Thử lại').click()
  expect(jsonBody(await again)).toMatchObject({ pageNumber: 3, customerName: '' })
})

test('A list scrolled to its end while rows are being added keeps its scroll position', async ({ page }) => {
  await page.route(PAGE, async route => {
    // The observer is installed while the second page is still held back, so it can't miss the
    // rows being added.
    if (jsonBody(route.request()).pageNumber === 1)
      await table(page).getByRole('link').first().evaluate(scrollToEndOnGrowth)
    await route.fallback()
  })
  const third = page.waitForResponse(
    response => response.url().endsWith('findAllFetch') && jsonBody(response.request()).pageNumber === 2,
  )
  await logIn(page, { address: '/Customer' })
  const [firstOfThird] = await (await third).json()
  await expect(table(page).getByText(firstOfThird.customerCode)).toBeAttached()
  // This is the last customer on the second page of results.
  await expect(table(page).getByText('18476940')).toBeInViewport()
})

test('Going back from a customer restores the scroll position, and a new search replaces a pending one', async ({
  page,
}) => {
  await openCustomers(page)
  await table(page).hover()
  await page.mouse.wheel(0, 900)
  // With ten rows to a page, index 15 is on the second page. Going back must restore the loaded
  // rows as well as the scroll offset.
  const row = table(page).getByRole('row').nth(15)
  await row.scrollIntoViewIfNeeded()
  const code = await row.getByRole('link').innerText()
  const place = await row.boundingBox()
  await row.getByRole('link').press('Enter')
  await expect(page).toHaveURL(new RegExp(`CustomerDetail\\?customerCode=${code}&identifiedNumber=\\d+&`))
  await page.goBack()
  await expect(page).not.toHaveURL(/CustomerDetail/)
  expect(await table(page).getByRole('row').filter({ hasText: code }).boundingBox()).toEqual(place)

  const release = await holdRequests(page, PAGE, 1)
  await page.getByLabel('Tên khách hàng').fill('đại lộc')
  const first = page.waitForRequest(PAGE)
  await search(page).click()
  // The first search must be on its way before the second is entered, or there would be no pending
  // one to replace.
  await first
  await page.getByLabel('Tên khách hàng').fill('thực phẩm sông xanh')
  await search(page).click()
  await expect(table(page).getByRole('link')).toHaveText(['18203457'])
  const late = page.waitForResponse(PAGE)
  release()
  await waitUntilRendered(page, late)
  await expect(table(page).getByRole('link')).toHaveText(['18203457'])
})
