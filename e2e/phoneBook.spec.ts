import { expect, type Page, type Request } from '@playwright/test'
import { decryptCustomerCode } from '../sandbox/cipher'
import { failRequests, holdRequests, logIn, rows, test, waitUntilRendered } from './app'

const TIMBER = { taxCode: '0476905950', name: 'Công ty Cổ phần Chế biến Gỗ Bình Lâm' }
const FOODS = { taxCode: '0457882115', name: 'Công ty Cổ phần Thực phẩm Hoàng Hà' }
const SONG_XANH_NAME = 'Công ty Cổ phần Thực phẩm Sông Xanh'

const LEADS = '**/addresses/search?*'
const CUSTOMERS = '**/addresses/search/customer?*'
const LEAD = '**/addresses/normal/*'
const CUSTOMER = '**/addresses/normal-customer/*'
const CONTACTS = '**/addresses/contact/*'

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })
const retry = (page: Page) => page.getByRole('button', { name: 'Thử lại' })
const search = (page: Page) => page.getByRole('button', { name: 'Tìm kiếm', exact: true }).click()
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()
const pageOf = (request: Request) => new URL(request.url()).searchParams.get('page')

async function openPhoneBook(page: Page) {
  await logIn(page, { address: '/Phone_book' })
  await expect(rows(page).nth(1)).toBeVisible()
}

async function selectCustomerType(page: Page, population: string) {
  await page.getByRole('button', { name: 'Loại khách hàng' }).click()
  await page.getByRole('option', { name: population }).click()
}

test('A business without a customer code is found, and opens with its contacts, owners and debts', async ({
  page,
}) => {
  await openPhoneBook(page)
  const { taxCode, name } = TIMBER
  await page.getByLabel('Mã số thuế').fill(taxCode)
  await page.getByLabel('Tên khách hàng').fill(`  ${name} `)
  // Waits for the new search's HTTP request, and ignores requests for further pages of the old results.
  const requested = page.waitForRequest(
    request => request.url().includes('/addresses/search?') && pageOf(request) === '0',
  )
  await search(page)
  // Text that is typed while a search is running stays in the field for the next search.
  await page.getByLabel('Mã số thuế').fill(' 09 ')
  expect((await requested).postDataJSON()).toEqual({
    taxCode,
    customerName: `  ${name} `,
    phone: '',
    certificateId: '',
  })
  await expect(page.getByLabel('Tên khách hàng')).toHaveValue(name)
  await expect(page.getByLabel('Mã số thuế')).toHaveValue(' 09 ')

  await expect(rows(page)).toHaveCount(2)
  const tick = page.getByRole('checkbox', { name: `Chọn ${name}` })
  await tick.click()
  await expect(tick).toBeChecked()
  const record = page.waitForResponse(LEAD)
  await rows(page).nth(1).click()
  await expect(heading(page, name)).toBeVisible()
  await expect(page.getByText((await (await record).json()).status)).toBeVisible()
  await expect(page.getByRole('columnheader', { name: 'Giấy tờ tùy thân' })).toBeVisible()

  const owners = page.waitForRequest(`**/addresses/shareholder-info/${taxCode}`)
  await openTab(page, 'Thông tin mối quan hệ')
  await owners
  const debts = page.waitForRequest(`**/customers/credit-information2?identifiedNumber=${taxCode}`)
  await openTab(page, 'Tình hình quan hệ TCTD khác')
  await debts
  await expect(page.getByText('Ngân hàng TMCP Sao Khuê')).toBeVisible()
})

test("Customers are listed page by page, and the user's own customers show their relationship with the bank", async ({
  page,
}) => {
  await openPhoneBook(page)
  const requested: Request[] = []
  page.on(
    'request',
    request => request.url().includes('/addresses/search/customer') && requested.push(request),
  )
  await selectCustomerType(page, 'KH đã có code tại Korvel')
  await expect(page.getByRole('columnheader', { name: 'Trạng thái' })).toBeVisible()
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  await rows(page).nth(1).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(rows(page).getByText('31', { exact: true })).toBeVisible({ timeout: 100 })
  }).toPass()
  expect(requested.map(pageOf)).toEqual(['0', '1', '2', '3', '4'].slice(0, requested.length))
  expect(requested.map(request => request.postDataJSON().customerName)).toEqual(requested.map(() => ''))

  await page.getByLabel('Tên khách hàng').fill('thực phẩm sông xanh')
  await search(page)
  const manager = page.waitForRequest('**/rmManagement-korvel')
  const record = page.waitForRequest('**/addresses/normal-customer/18203457?*')
  await rows(page).getByText(SONG_XANH_NAME).click()
  expect(decryptCustomerCode((await manager).postDataJSON().customerCode)).toBe('18203457')
  expect(new URL((await record).url()).searchParams.get('scope')).toBe('VIEW')
  await expect(page.getByText('Phạm Quốc Việt')).toBeVisible()

  // Phone links must do nothing in this test. If the test browser tries to open one, the page ignores all
  // further clicks.
  await page.evaluate(() => {
    window.open = () => null
  })
  const call = page.waitForRequest('**/customer-activity-log/save')
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await page.getByRole('link', { name: 'Điện thoại của công ty' }).click()
  expect((await call).postDataJSON()).toMatchObject({ type: 'CALL', customerCode: '18203457' })
  await page.getByRole('button', { name: 'Thu gọn' }).click()

  const classified = page.waitForRequest('**/customers/classification?customerCode=18203457')
  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await classified
  await page.getByRole('button', { name: 'A. KHÁCH HÀNG' }).click()
  await expect(page.getByRole('cell', { name: 'Hoạt động' })).toHaveCount(3)
  await expect(page.getByRole('cell', { name: 'Tín dụng' })).toHaveCount(3)
})

test('Further pages of results use the trimmed search text, and a business opens as the type that the list shows', async ({
  page,
}) => {
  await page.route(LEADS, async route => {
    const { content } = await (await route.fetch()).json()
    await route.fulfill({
      json: { content: content.map((row: object) => ({ ...row, customerCode: '18203457' })) },
    })
  })
  await openPhoneBook(page)
  const requested = (number: string, customerName: string) =>
    page.waitForResponse(response => {
      const request = response.request()
      return (
        request.url().includes('/addresses/search?') &&
        pageOf(request) === number &&
        request.postDataJSON().customerName === customerName
      )
    })
  const [first, second] = [requested('0', ' công ty '), requested('1', 'công ty')]
  await page.getByLabel('Tên khách hàng').fill(' công ty ')
  await search(page)
  await waitUntilRendered(page, first)
  await rows(page).nth(1).hover()
  await page.mouse.wheel(0, 600)
  await second

  const lead = page.waitForRequest(LEAD)
  await rows(page).nth(9).click()
  await lead
})

test("Contacts and bank figures of another RM's customer are hidden", async ({ page }) => {
  await page.route(CUSTOMER, async route => {
    const response = await route.fetch()
    await route.fulfill({ json: { ...(await response.json()), isManager: false } })
  })
  await logIn(page, { address: '/DeailCustomer?taxCode=0107815926&id=1&customerCode=18203457' })
  const noPermission = page.getByText('Bạn không có quyền xem thông tin nay')
  await expect(noPermission).toBeVisible()
  await openTab(page, 'Báo cáo tài chính')
  await expect(page.getByText('Lợi nhuận gộp (LNG)')).toBeVisible()
  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await expect(noPermission).toBeVisible()
})

test('The list and each part of a business can fail and be reloaded separately', async ({ page }) => {
  await failRequests(page, LEAD, 'Không có hồ sơ', 1)
  await failRequests(page, CONTACTS, 'Không có liên hệ', 1)
  await openPhoneBook(page)
  await rows(page).getByText(TIMBER.name).click()
  await expect(page.getByText('Không có hồ sơ')).toBeVisible()
  await retry(page).click()
  await expect(heading(page, TIMBER.name)).toBeVisible()
  await expect(page.getByText('Không có liên hệ')).toBeVisible()
  await retry(page).click()
  await expect(page.getByRole('columnheader', { name: 'Giấy tờ tùy thân' })).toBeVisible()

  await page.keyboard.press('Escape')
  await failRequests(page, CUSTOMERS, 'Không có danh sách', 1)
  await selectCustomerType(page, 'KH đã có code tại Korvel')
  await expect(page.getByText('Không có danh sách')).toBeVisible()
  await expect(rows(page)).toHaveCount(1)
  await retry(page).click()

  await failRequests(page, '**/rmManagement-korvel')
  await failRequests(page, '**/customers/segment/*')
  await rows(page).getByText(SONG_XANH_NAME).click()
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await expect(page.getByText('Phân khúc khách hàng').locator('xpath=..')).toContainText('---')
  await expect(page.getByText('RM được phân giao quản lý').locator('xpath=..')).toContainText('---')
})

test('Data of one business never appears under another', async ({ page }) => {
  await openPhoneBook(page)
  const releaseContacts = await holdRequests(page, `**/addresses/contact/${TIMBER.taxCode}`)
  const releaseRecord = await holdRequests(page, LEAD)
  const requested = Promise.all([page.waitForRequest(LEAD), page.waitForRequest(CONTACTS)])
  await rows(page).getByText(TIMBER.name).click()
  await requested
  // The loading overlay blocks clicks, but Escape still goes back to the phone book.
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL(/Phone_book/)
  await page.unroute(LEAD)

  await failRequests(page, `**/addresses/contact/${FOODS.taxCode}`)
  await rows(page).getByText(FOODS.name).click()
  await expect(heading(page, FOODS.name)).toBeVisible()
  const [record, contacts] = [page.waitForResponse(LEAD), page.waitForResponse(CONTACTS)]
  releaseRecord()
  releaseContacts()
  const [person] = await (await contacts).json()
  await waitUntilRendered(page, record)
  await expect(heading(page, FOODS.name)).toBeVisible()
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()
  await expect(page.getByText(person.cstRepNm)).toHaveCount(0)
})
