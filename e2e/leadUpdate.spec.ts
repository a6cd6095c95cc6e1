import { expect, type Page, type Route } from '@playwright/test'
import {
  button,
  failRequests,
  field,
  jsonBody,
  logIn,
  loseResponse,
  tab,
  test,
  waitUntilRendered,
} from './app'

// Lead codes. No two tests save the same lead, so the tests don't affect each other.
const TIMBER = '615006'
const CARRIER = '779344'
const SAWMILL = '780901'
const PLASTICS = '623531'

const CREDIT = '**/customers/credit-information-korvel'
const DETAILS = '**/leads/updateDetails'
const SEARCH = '**/leads/search?*'

const openForm = (page: Page, leadCode: string) =>
  logIn(page, { address: `/PotentialCustomerDetail?action=UPDATE&leadCode=${leadCode}` })

async function selectOption(page: Page, name: string | RegExp, option: string) {
  await button(page, name).last().click()
  await page.getByRole('option', { name: option, exact: true }).click()
}

const yearsAgo = (count: number) => `${new Date().getFullYear() - count}`

test('All parts of a lead can be changed, and the search stays in place', async ({ page }) => {
  await logIn(page)
  await page.getByRole('tab', { name: 'Tiềm năng' }).click()
  await field(page, 'Tìm kiếm').fill(TIMBER)
  await button(page, 'Tìm kiếm').click()
  await expect(page.getByRole('row')).toHaveCount(2)
  const answerWithDecimals = async (route: Route) => {
    const response = await route.fetch()
    await route.fulfill({ response, json: { ...(await response.json()), vnCapAmt: 1500.5 } })
  }
  await page.route(`**/leads/${TIMBER}`, answerWithDecimals, { times: 1 })
  const openFromList = async () => {
    await button(page, `Thao tác ${TIMBER}`).click()
    await page.getByRole('menuitem', { name: 'Chỉnh sửa' }).click()
    await expect(field(page, 'Họ và tên').first()).toHaveValue('Hoàng Bích Ngọc')
  }
  await openFromList()
  await button(page, 'Xem chi tiết').click()
  await tab(page, 'Tài sản đảm bảo').click()
  await expect(page.getByText(/^Ngân hàng TMCP/).first()).toBeVisible()

  await field(page, 'Địa chỉ').fill('12 - 14 Trần Phú')
  await field(page, 'Vốn điều lệ Việt Nam').press('End')
  await page.keyboard.type('7')
  // Deletes the second contact (the first has no delete button), adds "Trần An" and then an empty row.
  await button(page, 'Xoá dòng').first().click()
  await button(page, 'Thêm dòng').first().click()
  await field(page, 'Họ và tên').last().fill('Trần An')
  await selectOption(page, /^Đối tượng/, 'Kế toán trưởng')
  await button(page, 'Thêm dòng').first().click()
  // Changes the yearly figures in the first row, deletes the last row and adds a row for 2020.
  const revenues = field(page, 'Doanh thu thuần')
  const profits = field(page, 'Tổng lợi nhuận')
  await revenues.first().fill('1,500.5')
  await profits.first().fill('-20000')
  await button(page, 'Xoá dòng').last().click()
  await button(page, 'Thêm dòng').last().click()
  await selectOption(page, /^Năm/, '2020')
  await revenues.last().fill('7')
  await profits.last().fill('0')
  await button(page, 'Thêm dòng').last().click()
  await expect(profits.first()).toHaveValue('-20,000')

  const [record, details] = [
    page.waitForRequest(request => request.method() === 'PUT' && request.url().endsWith(`/leads/${TIMBER}`)),
    page.waitForRequest(DETAILS),
  ]
  await button(page, 'Lưu').click()
  expect(jsonBody(await record)).toMatchObject({
    address: '12 - 14 Trần Phú',
    wardNm: 'Phường Láng Thượng',
    districtNm: 'Quận Đống Đa',
    townCityNm: 'Hà Nội',
    vnCapAmt: 1500.57,
    frgCapAmt: 0,
    scope: 'VIEW',
  })
  const changes = jsonBody(await details)
  expect(changes).toMatchObject({
    leadCode: Number(TIMBER),
    debtCIC: 1,
    amountLoanAndBonds: '3504500000',
    numberTCTDLoan: '3',
    cicCheckTime: null,
    leadCorpContacts: [
      { name: 'Hoàng Bích Ngọc', action: 'UPDATE' },
      { name: 'Lê Khánh Linh', action: 'DELETE' },
      { name: 'Trần An', position: 'CHIEF', positionName: 'Kế toán trưởng', action: 'CREATE' },
    ],
    businessInfoDTOS: [
      { year: yearsAgo(1), revenues: '1500.5', profitBeforeTax: '-20000', action: 'UPDATE' },
      { year: yearsAgo(2), action: 'UPDATE' },
      { year: '2020', revenues: '7', profitBeforeTax: '0', action: 'CREATE' },
      { year: yearsAgo(3), action: 'DELETE' },
    ],
  })

  await expect(page.getByRole('row')).toHaveCount(2)
  await expect(field(page, 'Tìm kiếm')).toHaveValue(TIMBER)
  await openFromList()
  await expect(field(page, 'Họ và tên').last()).toHaveValue('Trần An')
  await expect(revenues).toHaveCount(3)
  await expect(revenues.first()).toHaveValue('1,500.5')
})

test("A lead that is incomplete or failed to load can't be saved", async ({ page }) => {
  await failRequests(page, `**/leads/${SAWMILL}`, 'Hệ thống bận', 1)
  await openForm(page, SAWMILL)
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await expect(button(page, 'Lưu')).toBeDisabled()
  await button(page, 'Thử lại').click()
  await expect(field(page, 'Tên khách hàng đầy đủ')).not.toHaveValue('')
  await expect(button(page, 'Lưu')).toBeEnabled()

  const sent: string[] = []
  page.on('request', request => request.method() === 'PUT' && sent.push(request.url()))
  const missing = page.getByText('*Vui lòng nhập trường này')

  // An empty name of a contact person shows an error once any position is selected, even "---".
  await button(page, 'Thêm dòng').first().click()
  const name = field(page, 'Họ và tên').last()
  await name.focus()
  await name.blur()
  await expect(missing).toHaveCount(0)
  await selectOption(page, /^Đối tượng/, '---')
  await expect(missing).toHaveCount(1)

  await button(page, 'Thêm dòng').last().click()
  await selectOption(page, /^Năm/, '2019')
  await field(page, 'Doanh thu thuần').last().fill('-')
  await field(page, 'Mã số thuế').fill('')
  await button(page, 'Lưu').click()
  await expect(missing).toHaveCount(4)
  await expect(field(page, 'Mã số thuế')).toBeInViewport()
  await field(page, 'Doanh thu thuần').last().focus()
  await expect(missing).toHaveCount(3)
  expect(sent).toEqual([])
})

test('A failed save can be repeated, and a successful one closes the form even if the list fails to reload', async ({
  page,
}) => {
  await openForm(page, CARRIER)
  await button(page, 'Thêm dòng').first().click()
  await field(page, 'Họ và tên').last().fill('Trần An')
  // The server saves the data, but the app receives an error instead of the response.
  await page.route(DETAILS, loseResponse, { times: 1 })
  await button(page, 'Lưu').click()
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(field(page, 'Họ và tên').last()).toHaveValue('Trần An')

  await failRequests(page, SEARCH, 'Không có danh sách')
  const again = page.waitForRequest(DETAILS)
  await button(page, 'Lưu').click()
  expect(jsonBody(await again).leadCorpContacts).not.toContainEqual(
    expect.objectContaining({ name: 'Trần An' }),
  )
  await expect(page.getByText('Không có danh sách')).toBeVisible()
  await expect(button(page, 'Lưu')).toBeHidden()
})

test('Two users save the same lead, and the changes of both are kept', async ({ page, context }) => {
  const colleague = await context.newPage()
  await Promise.all([page, colleague].map(user => openForm(user, PLASTICS)))
  const phones = (user: Page) => field(user, 'Số điện thoại')
  const revenues = (user: Page) => field(user, 'Doanh thu thuần')
  await phones(colleague).first().fill('0240000001')
  await phones(colleague).last().fill('0900000001')
  await revenues(colleague).first().fill('4242')
  // Deletes "Hoàng Thu Trang".
  await button(colleague, 'Xoá dòng').first().click()

  await field(page, 'Số lao động').fill('321')
  await phones(page).nth(1).fill('0900000002')
  await phones(page).nth(2).fill('0900000003')
  await revenues(page).last().fill('77')
  for (const user of [colleague, page]) {
    await button(user, 'Lưu').click()
    await expect(button(user, 'Lưu')).toBeHidden()
  }
  await expect(page.getByText('trừ người liên hệ Hoàng Thu Trang do')).toBeVisible()

  await openForm(page, PLASTICS)
  await expect(field(page, 'Số lao động')).toHaveValue('321')
  for (const [index, phone] of ['0240000001', '0900000002', '0984999229', '0900000001'].entries()) {
    await expect(phones(page).nth(index)).toHaveValue(phone)
  }
  await expect(revenues(page).first()).toHaveValue('4,242')
  await expect(revenues(page).last()).toHaveValue('77')
})

test('A late credit report of one lead is not saved with the next lead', async ({ page }) => {
  await logIn(page)
  await page.getByRole('tab', { name: 'Tiềm năng' }).click()
  const edit = async (leadCode: string) => {
    await field(page, 'Tìm kiếm').fill(leadCode)
    await button(page, 'Tìm kiếm').click()
    await button(page, `Thao tác ${leadCode}`).click()
    await page.getByRole('menuitem', { name: 'Chỉnh sửa' }).click()
  }
  const releases: (() => Promise<void>)[] = []
  await page.route(CREDIT, route => {
    releases.push(() => route.fallback())
  })
  await edit(TIMBER)
  await expect.poll(() => releases.length).toBe(1)
  await button(page, 'Đóng').click()
  await edit(SAWMILL)
  await expect.poll(() => releases.length).toBe(2)

  const late = page.waitForResponse(CREDIT)
  await releases[0]?.()
  await waitUntilRendered(page, late)
  const details = page.waitForRequest(DETAILS)
  await button(page, 'Lưu').click()
  expect(jsonBody(await details)).toMatchObject({ debtCIC: '', amountLoanAndBonds: '', numberTCTDLoan: '' })
})
