import { expect, type Page, type Request } from '@playwright/test'
import { body, choose, drawnAfter, hold, logIn, rsIdOf, test } from './app'

const COUNT = '**/customers/findAllCount'
const PAGE = '**/customers/findAllFetch'

const table = (page: Page) => page.getByRole('table')
const search = (page: Page) => page.getByRole('button', { name: 'Tìm kiếm', exact: true })

async function openCustomers(page: Page, user?: string) {
  await logIn(page, { user, address: '/Customer' })
  await expect(table(page).getByText('Công ty Cổ phần Thực phẩm Sông Xanh')).toBeVisible()
}

/** In the page: scrolls the list around an element to its end in the moment in which it grows by a page. */
function flingOnGrowth(inside: Element) {
  let list = inside
  while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement
  const before = list.scrollHeight
  new MutationObserver((_, observer) => {
    if (list.scrollHeight === before) return
    observer.disconnect()
    list.scrollTop = list.scrollHeight
  }).observe(list, { attributes: true, childList: true, subtree: true })
}

test('a manager searches by several criteria at once', async ({ page }) => {
  await openCustomers(page, 'lan.pt')
  await page.getByLabel('Tên khách hàng').fill('  dệt may ')
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await choose(page, 'RM Quản lý', 'RM00412 - Nguyễn Thu Hà')
  await choose(page, 'Trạng thái', 'Ngủ đông')
  await choose(page, 'Đối tượng khách hàng', 'Thông thường')
  // This branch has other RMs; the chosen one still counts and still shows.
  await choose(page, 'Đơn vị', 'PGD Láng Hạ')
  await expect(page.getByRole('button', { name: 'RM Quản lý RM00412 - Nguyễn Thu Hà' })).toBeVisible()

  const counted = page.waitForRequest(COUNT)
  const loaded = page.waitForRequest(PAGE)
  await search(page).click()
  expect(body(await loaded)).toEqual({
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
    rsId: rsIdOf('Quản lý KH 360'),
    rmCode: '',
    industry: '',
    hrsCode: '1041237',
    customerTypeSale: 1,
    segment: '',
    customerObjects: ['THONG_THUONG', 'CHUAXACDINH'],
  })
  expect(body(await counted)).toEqual(body(await loaded))
  await expect(table(page).getByText('Không có dữ liệu')).toBeVisible()

  await choose(page, 'Đối tượng khách hàng', 'Tất cả')
  await choose(page, 'Đơn vị', 'Tất cả')
  // Without an RM code she has the same value as all together.
  await choose(page, 'RM Quản lý', 'Phạm Thị Lan')
  await choose(page, 'RM Quản lý', 'Tất Cả')
  await search(page).click()
  await expect(table(page).getByText('Công ty Cổ phần Dệt may Phú Yên Thịnh')).toBeVisible()
})

test('further pages belong to the search on screen; one that fails is asked for again', async ({ page }) => {
  const asked: Request[] = []
  page.on('request', request => request.url().endsWith('findAllFetch') && asked.push(request))
  await page.route(PAGE, route =>
    body(route.request()).pageNumber === 3
      ? route.fulfill({ status: 500, json: { description: 'Hệ thống đang bận' } })
      : route.fallback(),
  )
  // One customer is left for the last page.
  await page.route(COUNT, route => route.fulfill({ json: 31 }))
  await openCustomers(page)
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  await table(page).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(page.getByText('Hệ thống đang bận')).toBeVisible({ timeout: 100 })
  }).toPass()
  expect(asked.map(request => [body(request).pageNumber, body(request).customerName])).toEqual(
    [0, 1, 2, 3].map(number => [number, '']),
  )

  const again = page.waitForRequest(PAGE)
  await page.getByText('Thử lại').click()
  expect(body(await again)).toMatchObject({ pageNumber: 3, customerName: '' })
})

test('a list that is flung to its end before its new rows are drawn stays where it came to rest', async ({
  page,
}) => {
  await page.route(PAGE, async route => {
    if (body(route.request()).pageNumber === 1)
      await table(page).getByRole('link').first().evaluate(flingOnGrowth)
    await route.fallback()
  })
  const third = page.waitForResponse(
    answer => answer.url().endsWith('findAllFetch') && body(answer.request()).pageNumber === 2,
  )
  await logIn(page, { address: '/Customer' })
  const [firstOfThird] = await (await third).json()
  await expect(table(page).getByText(firstOfThird.customerCode)).toBeAttached()
  // The last of the second page.
  await expect(table(page).getByText('18476940')).toBeInViewport()
})

test('the way back from a customer leads to the same place; a search drops the one before it', async ({
  page,
}) => {
  await openCustomers(page)
  await table(page).hover()
  await page.mouse.wheel(0, 900)
  const row = table(page).getByRole('row').nth(15)
  await row.scrollIntoViewIfNeeded()
  const code = await row.getByRole('link').innerText()
  const place = await row.boundingBox()
  await row.getByRole('link').press('Enter')
  await expect(page).toHaveURL(new RegExp(`CustomerDetail\\?customerCode=${code}&identifiedNumber=\\d+&`))
  await page.goBack()
  await expect(page).not.toHaveURL(/CustomerDetail/)
  expect(await table(page).getByRole('row').filter({ hasText: code }).boundingBox()).toEqual(place)

  const answer = await hold(page, PAGE, 1)
  await page.getByLabel('Tên khách hàng').fill('đại lộc')
  const first = page.waitForRequest(PAGE)
  await search(page).click()
  await first
  await page.getByLabel('Tên khách hàng').fill('thực phẩm sông xanh')
  await search(page).click()
  await expect(table(page).getByRole('link')).toHaveText(['18203457'])
  const late = page.waitForResponse(PAGE)
  answer()
  await drawnAfter(page, late)
  await expect(table(page).getByRole('link')).toHaveText(['18203457'])
})
