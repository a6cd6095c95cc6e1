import { expect, type Page, type Request } from '@playwright/test'
import { decryptCustomerCode } from '../sandbox/cipher'
import { drawnAfter, fail, hold, logIn, rows, test } from './app'

const TIMBER = { taxCode: '0476905950', name: 'Công ty Cổ phần Chế biến Gỗ Bình Lâm' }
const FOODS = { taxCode: '0457882115', name: 'Công ty Cổ phần Thực phẩm Hoàng Hà' }
const RICH_NAME = 'Công ty Cổ phần Thực phẩm Sông Xanh'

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

async function choose(page: Page, population: string) {
  await page.getByRole('button', { name: 'Loại khách hàng' }).click()
  await page.getByRole('option', { name: population }).click()
}

test('a business without a customer code is found, and with it its people, owners and debts', async ({
  page,
}) => {
  await openPhoneBook(page)
  const { taxCode, name } = TIMBER
  await page.getByLabel('Mã số thuế').fill(taxCode)
  await page.getByLabel('Tên khách hàng').fill(`  ${name} `)
  // The rows that are there may still ask for their second page.
  const asked = page.waitForRequest(
    request => request.url().includes('/addresses/search?') && pageOf(request) === '0',
  )
  await search(page)
  // What is typed while the search runs is for the next one.
  await page.getByLabel('Mã số thuế').fill(' 09 ')
  expect((await asked).postDataJSON()).toEqual({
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

test('customers are listed page by page; the own ones tell how they stand with the bank', async ({
  page,
}) => {
  await openPhoneBook(page)
  const asked: Request[] = []
  page.on('request', request => request.url().includes('/addresses/search/customer') && asked.push(request))
  await choose(page, 'KH đã có code tại Korvel')
  await expect(page.getByRole('columnheader', { name: 'Trạng thái' })).toBeVisible()
  await page.getByLabel('Tên khách hàng').fill('chưa tìm')
  await rows(page).nth(1).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(rows(page).getByText('31', { exact: true })).toBeVisible({ timeout: 100 })
  }).toPass()
  expect(asked.map(pageOf)).toEqual(['0', '1', '2', '3', '4'].slice(0, asked.length))
  expect(asked.map(request => request.postDataJSON().customerName)).toEqual(asked.map(() => ''))

  await page.getByLabel('Tên khách hàng').fill('thực phẩm sông xanh')
  await search(page)
  const manager = page.waitForRequest('**/rmManagement-korvel')
  const record = page.waitForRequest('**/addresses/normal-customer/18203457?*')
  await rows(page).getByText(RICH_NAME).click()
  expect(decryptCustomerCode((await manager).postDataJSON().customerCode)).toBe('18203457')
  expect(new URL((await record).url()).searchParams.get('scope')).toBe('VIEW')
  await expect(page.getByText('Phạm Quốc Việt')).toBeVisible()

  // No dialler here, and a page that has called for one takes no more touches.
  await page.evaluate(() => {
    window.open = () => null
  })
  const call = page.waitForRequest('**/customer-activity-log/save')
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await page.getByRole('button', { name: 'Điện thoại của công ty' }).click()
  expect((await call).postDataJSON()).toMatchObject({ type: 'CALL', customerCode: '18203457' })
  await page.getByRole('button', { name: 'Thu gọn' }).click()

  const classified = page.waitForRequest('**/customers/classification?customerCode=18203457')
  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await classified
  await page.getByRole('button', { name: 'A. KHÁCH HÀNG' }).click()
  await expect(page.getByRole('cell', { name: 'Hoạt động' })).toHaveCount(3)
  await expect(page.getByRole('cell', { name: 'Tín dụng' })).toHaveCount(3)
})

test('further pages go without the blanks; a business opens as one of those that were listed', async ({
  page,
}) => {
  await page.route(LEADS, async route => {
    const { content } = await (await route.fetch()).json()
    await route.fulfill({
      json: { content: content.map((row: object) => ({ ...row, customerCode: '18203457' })) },
    })
  })
  await openPhoneBook(page)
  const asked = (number: string, customerName: string) =>
    page.waitForResponse(answer => {
      const request = answer.request()
      return (
        request.url().includes('/addresses/search?') &&
        pageOf(request) === number &&
        request.postDataJSON().customerName === customerName
      )
    })
  const [first, second] = [asked('0', ' công ty '), asked('1', 'công ty')]
  await page.getByLabel('Tên khách hàng').fill(' công ty ')
  await search(page)
  await drawnAfter(page, first)
  await rows(page).nth(1).hover()
  await page.mouse.wheel(0, 600)
  await second

  const lead = page.waitForRequest(LEAD)
  await rows(page).nth(9).click()
  await lead
})

test("another RM's customer keeps its people and its figures to itself", async ({ page }) => {
  await page.route(CUSTOMER, async route => {
    const answer = await route.fetch()
    await route.fulfill({ json: { ...(await answer.json()), isManager: false } })
  })
  await logIn(page, { address: '/DeailCustomer?taxCode=0107815926&id=1&customerCode=18203457' })
  const refusal = page.getByText('Bạn không có quyền xem thông tin nay')
  await expect(refusal).toBeVisible()
  await openTab(page, 'Báo cáo tài chính')
  await expect(page.getByText('Lợi nhuận gộp (LNG)')).toBeVisible()
  await openTab(page, 'Tình hình quan hệ tại Korvel')
  await expect(refusal).toBeVisible()
})

test('a list and each step of opening a business may fail by itself', async ({ page }) => {
  await fail(page, LEAD, 'Không có hồ sơ', 1)
  await fail(page, CONTACTS, 'Không có liên hệ', 1)
  await openPhoneBook(page)
  await rows(page).getByText(TIMBER.name).click()
  await expect(page.getByText('Không có hồ sơ')).toBeVisible()
  await retry(page).click()
  await expect(heading(page, TIMBER.name)).toBeVisible()
  await expect(page.getByText('Không có liên hệ')).toBeVisible()
  await retry(page).click()
  await expect(page.getByRole('columnheader', { name: 'Giấy tờ tùy thân' })).toBeVisible()

  await page.keyboard.press('Escape')
  await fail(page, CUSTOMERS, 'Không có danh sách', 1)
  await choose(page, 'KH đã có code tại Korvel')
  await expect(page.getByText('Không có danh sách')).toBeVisible()
  await expect(rows(page)).toHaveCount(1)
  await retry(page).click()

  await fail(page, '**/rmManagement-korvel')
  await fail(page, '**/customers/segment/*')
  await rows(page).getByText(RICH_NAME).click()
  await page.getByRole('button', { name: 'Mở rộng' }).click()
  await expect(page.getByText('Phân khúc khách hàng').locator('xpath=..')).toContainText('---')
  await expect(page.getByText('RM được phân giao quản lý').locator('xpath=..')).toContainText('---')
})

test('nothing of one business ever stands under another', async ({ page }) => {
  await openPhoneBook(page)
  const answerContacts = await hold(page, `**/addresses/contact/${TIMBER.taxCode}`)
  const answerRecord = await hold(page, LEAD)
  const asked = Promise.all([page.waitForRequest(LEAD), page.waitForRequest(CONTACTS)])
  await rows(page).getByText(TIMBER.name).click()
  await asked
  // The layer over the screen takes every touch, but not the way back.
  await page.keyboard.press('Escape')
  await expect(page).toHaveURL(/Phone_book/)
  await page.unroute(LEAD)

  await fail(page, `**/addresses/contact/${FOODS.taxCode}`)
  await rows(page).getByText(FOODS.name).click()
  await expect(heading(page, FOODS.name)).toBeVisible()
  const [record, contacts] = [page.waitForResponse(LEAD), page.waitForResponse(CONTACTS)]
  answerRecord()
  answerContacts()
  const [person] = await (await contacts).json()
  await drawnAfter(page, record)
  await expect(heading(page, FOODS.name)).toBeVisible()
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()
  await expect(page.getByText(person.cstRepNm)).toHaveCount(0)
})
