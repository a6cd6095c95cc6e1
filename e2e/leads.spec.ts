import { expect, type Locator, type Page, type Request } from '@playwright/test'
import { button, failRequests, holdRequests, jsonBody, logIn, test, waitUntilRendered } from './app'

const LEADS = '**/v1.0/leads'
const SEARCH = '**/leads/search?*'

const leadRow = (page: Page, name: string) => page.getByRole('row').filter({ hasText: name })
/** Returns the code and the name of the lead in a row of the list. */
const leadAt = (page: Page, place: number) =>
  page
    .getByRole('row')
    .nth(place)
    .getByText(/^\d+ - /)
    .innerText()

/** Taps an element twice before the app can render again. */
const tapTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })

/** Returns the data of a new company that no other test uses. */
function newCompany() {
  const taxCode = `99${String(Date.now()).slice(-6)}${Math.floor(Math.random() * 90 + 10)}`
  return { name: `Công ty TNHH ${taxCode}`, taxCode, registrationNumber: `8${taxCode.slice(1)}` }
}

async function openLeads(page: Page) {
  await logIn(page)
  await page.getByRole('tab', { name: 'Tiềm năng' }).click()
  await expect(page.getByRole('row').nth(3)).toBeVisible()
}

async function fillCompany(page: Page, company: ReturnType<typeof newCompany>) {
  await button(page, 'Thêm mới KHTN').click()
  await page.getByLabel('Tên khách hàng đầy đủ').fill(company.name)
  await page.getByLabel('Mã số thuế').fill(company.taxCode)
  await page.getByLabel('Số đăng ký kinh doanh').fill(company.registrationNumber)
}

test('A new lead with errors is corrected, saved and shown in the list', async ({ page }) => {
  await openLeads(page)
  const company = newCompany()
  const sent: Request[] = []
  page.on(
    'request',
    request => request.method() === 'POST' && /\/leads$/.test(request.url()) && sent.push(request),
  )

  await button(page, 'Thêm mới KHTN').click()
  await page.getByLabel('Email').fill('lien he@')
  await page.getByLabel('Số lao động').fill('1.200 người')
  await page.getByLabel('Vốn điều lệ Việt Nam').fill('1.000.000')
  await page.getByLabel('Địa chỉ').fill('12 - 14 Trần Phú')
  await button(page, 'Lưu').click()
  await expect(page.getByText('*Vui lòng nhập trường này')).toHaveCount(3)
  await expect(page.getByText('Không đúng định dạng email!')).toBeVisible()
  expect(sent).toEqual([])

  await page.getByLabel('Email').fill('lienhe@thu.example')
  await page.getByLabel('Tên khách hàng đầy đủ').fill(company.name)
  // This tax number already belongs to another company, so the lead can't be saved.
  await page.getByLabel('Mã số thuế').fill('0476905950')
  await page.getByLabel('Số đăng ký kinh doanh').fill(company.registrationNumber)
  await button(page, 'Tên phường, Quận, Thành phố').click()
  for (const place of ['Bà Rịa - Vũng Tàu', 'Thành phố Vũng Tàu']) {
    await page.getByPlaceholder('Tìm kiếm').fill(place)
    await page.getByRole('option', { name: place }).click()
  }
  await page.getByRole('option').first().click()
  // The address has the same order as in a saved lead: ward, district, province.
  await expect(button(page, /Phường .* - Thành phố Vũng Tàu - Bà Rịa - Vũng Tàu$/)).toBeVisible()
  await button(page, 'Lưu').click()
  await expect(page.getByText('Khách hàng có mã số thuế 0476905950 đã tồn tại')).toBeVisible()
  await button(page, 'Đóng').last().click()

  await expect(page.getByLabel('Vốn điều lệ Việt Nam')).toHaveValue('1,000,000')
  await page.getByLabel('Mã số thuế').fill(company.taxCode)
  await button(page, 'Lưu').click()
  await expect(page.getByText('Thêm mới KHTN thành công')).toBeVisible()
  await expect(page.getByText(`Khách hàng tiềm năng / ${company.name}`)).toBeVisible()
  expect(sent).toHaveLength(2)
  expect(jsonBody(sent[1] as Request)).toMatchObject({
    fullName: company.name,
    taxCode: company.taxCode,
    address: '12 - 14 Trần Phú',
    townCityNm: 'Bà Rịa - Vũng Tàu',
    townCityCode: '77',
    districtNm: 'Thành phố Vũng Tàu',
    wardNm: expect.stringMatching(/^Phường /),
    numberOfEmployees: '1200',
    vnCapAmt: 1_000_000,
    frgCapAmt: null,
    branchCode: 'VN0010214',
    rmCode: 'RM00412',
  })

  await button(page, 'Mở rộng').click()
  await expect(
    page.getByText(/^12 - 14 Trần Phú, Phường .* - Thành phố Vũng Tàu - Bà Rịa - Vũng Tàu$/),
  ).toBeVisible()
  await button(page, 'Đóng').click()
  await leadRow(page, company.name).click()
  await expect(page.getByText(`Khách hàng tiềm năng / ${company.name}`)).toBeVisible()
})

test('A double tap creates one lead and uses one of its three extensions', async ({ page }) => {
  await openLeads(page)
  const company = newCompany()
  let created = 0
  await page.route(LEADS, route => {
    created += 1
    return route.fallback()
  })
  await fillCompany(page, company)
  await tapTwice(button(page, 'Lưu'))
  await expect(page.getByText(`Khách hàng tiềm năng / ${company.name}`)).toBeVisible()
  expect(created).toBe(1)
  await button(page, 'Đóng').click()

  const extend = async (left: number) => {
    await leadRow(page, company.name)
      .getByRole('button', { name: /^Thao tác/ })
      .click()
    await page.getByText('Gia hạn SLA', { exact: true }).click()
    await expect(page.getByText(`Số lượt gia hạn còn lại (${left})`)).toBeVisible()
    await tapTwice(button(page, 'Đồng ý'))
  }
  for (const left of [3, 2, 1]) {
    const reloaded = page.waitForResponse(SEARCH)
    await extend(left)
    await reloaded
  }
  await expect(leadRow(page, company.name).getByText('20', { exact: true })).toBeVisible()

  await extend(0)
  await expect(page.getByText('Khách hàng đã hết lượt gia hạn SLA')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await button(page, 'Huỷ').click()
  await expect(leadRow(page, company.name).getByText('20', { exact: true })).toBeVisible()
})

test("A lead's status is changed in the list, and selected leads are assigned to the user", async ({
  page,
}) => {
  await openLeads(page)
  const status = leadRow(page, await leadAt(page, 5)).getByRole('button', { name: /^Trạng thái/ })
  const change = async (name: string) => {
    await status.click()
    await page.getByRole('menuitem', { name }).click()
  }
  await change('Có nhu cầu')
  await expect(status).toHaveAccessibleName('Trạng thái Có nhu cầu')
  await failRequests(page, '**/changeStatus/*')
  await change('Từ chối')
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(status).toHaveAccessibleName('Trạng thái Có nhu cầu')

  const take = button(page, 'Thêm KHTN vào danh mục')
  const box = page.getByRole('checkbox').last()
  const search = page.getByRole('textbox', { name: 'Tìm kiếm' })
  await box.click()
  // A new search deselects all leads.
  await search.fill('6')
  await button(page, 'Tìm kiếm').click()
  await expect(box).not.toBeChecked()
  await take.click()
  await expect(page.getByText('Chưa có KHTN nào được chọn')).toBeVisible()
  await button(page, 'Đóng').click()

  // Remember this lead's code, because `box` refers to another lead after more leads have loaded.
  const code = (await box.getAttribute('aria-label'))?.replace('Chọn ', '') ?? ''
  await page.getByRole('checkbox', { name: `Chọn ${code}` }).click()
  await take.click()
  const assigned = page.waitForRequest('**/assign-to-rm')
  // Assigning the lead reloads the list without the search text (`leadCode`).
  const reloaded = page.waitForRequest(
    request => request.url().includes('/leads/search?') && jsonBody(request).leadCode === null,
  )
  await button(page, 'Đồng ý').click()
  expect(jsonBody(await assigned)).toEqual({ rmCode: 'RM00412', listLeadCode: [Number(code)] })
  await reloaded
  await expect(search).toHaveValue('6')
  await search.fill(code)
  await button(page, 'Tìm kiếm').click()
  await expect(leadRow(page, code).getByText('RM00412 - Nguyễn Thu Hà')).toBeVisible()
})

test('A late response for one lead never appears under another', async ({ page }) => {
  await openLeads(page)
  const [first, second] = [await leadAt(page, 2), await leadAt(page, 5)]
  const firstAddress = `**/leads/${first.split(' - ')[0]}`
  const release = await holdRequests(page, firstAddress)
  const requested = page.waitForRequest(firstAddress)
  await leadRow(page, first).click()
  await requested
  await page.keyboard.press('Escape')
  await leadRow(page, second).click()
  const title = page.getByText(`Khách hàng tiềm năng / ${second.replace(/^\d+ - /, '')}`)
  await expect(title).toBeVisible()

  const late = page.waitForResponse(firstAddress)
  release()
  await waitUntilRendered(page, late)
  await expect(title).toBeVisible()
})
