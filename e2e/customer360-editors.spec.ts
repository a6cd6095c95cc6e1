import { expect, type Page } from '@playwright/test'
import {
  button,
  failRequests,
  field,
  holdRequests,
  logIn,
  loseResponse,
  rsIdOfPermission,
  test,
  waitUntilRendered,
} from './app'

const SONG_XANH = { customerCode: '18203457', taxCode: '0107815926', identifiedNumber: '0108472615' }
// Tests run in parallel, so each of these customers is edited by only one test.
const FOODS = { customerCode: '18214028', taxCode: '0158557323', identifiedNumber: '0326678500' }
const MECHANICS = { customerCode: '18207112', taxCode: '0493795515', identifiedNumber: '0397668338' }
const PACKAGING = { customerCode: '18223340', taxCode: '0163536402', identifiedNumber: '0412281436' }

const RECORD = '**/customer-info/find-by-business-registration-number?*'
const SAVE_RECORD = '**/customer-info/create'
const CONTACTS = '**/leads/get-lead-corp-contact-by-tax-code?*'
const SAVE_CONTACTS = '**/leads/update-lead-corp-contact-by-tax-code'

const openCustomer = (page: Page, customer: Record<string, string>) =>
  logIn(page, { address: `/CustomerDetail?${new URLSearchParams({ ...customer, tab: '8' })}` })
const subTab = (page: Page, name: string) => page.getByRole('tab', { name }).last()
const openContacts = async (page: Page, customer: Record<string, string>) => {
  await openCustomer(page, customer)
  await subTab(page, 'Thông tin liên hệ').click()
}

test('Additional information belongs to the company on screen and is saved as typed', async ({ page }) => {
  const release = await holdRequests(page, RECORD, 1)
  const requested = page.waitForRequest(RECORD)
  await openCustomer(page, SONG_XANH)
  await requested
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: FOODS.customerCode }).click()
  await page.getByRole('tab', { name: 'Thông tin khai thác thêm' }).click()
  await expect(page.getByText('Giám đốc Bùi Đức Long')).toBeVisible()
  const late = page.waitForResponse(RECORD)
  release()
  await waitUntilRendered(page, late)
  await expect(page.getByText('Giám đốc Bùi Đức Long')).toBeVisible()

  await button(page, 'Chỉnh sửa').click()
  const staff = field(page, 'Tổng số nhân sự')
  await staff.fill('3.5')
  await expect(page.getByText('Giá trị không được chứa ký tự đặc biệt!')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(staff).toHaveValue('35')

  await staff.fill('1,200')
  await field(page, 'Sản phẩm chính').fill('  Cà phê rang xay ')
  await failRequests(page, SAVE_RECORD, 'Hệ thống bận', 1)
  await button(page, 'Lưu').click()
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await expect(staff).toHaveValue('1,200')
  await expect(field(page, 'Sản phẩm chính')).toHaveValue('Cà phê rang xay')

  const saved = page.waitForRequest(SAVE_RECORD)
  // Meanwhile, a colleague has changed another field.
  await page.route(
    RECORD,
    async route => {
      const response = await route.fetch()
      await route.fulfill({ response, json: { ...(await response.json()), operator: 'Trần Hải Yến' } })
    },
    { times: 1 },
  )
  await button(page, 'Lưu').click()
  expect((await saved).postDataJSON()).toEqual({
    operator: 'Trần Hải Yến',
    industry: 'Bán buôn nông, lâm sản nguyên liệu và động vật sống',
    address: 'Số 197 Nguyễn Văn Linh, phường Hải Châu, Đà Nẵng',
    mainProduct: 'Cà phê rang xay',
    totalEmployees: '1,200',
    businessRegistrationNumber: FOODS.identifiedNumber,
  })
  await expect(page.getByText('Cập nhật thông tin khai thác thêm thành công!')).toBeVisible()
  await expect(page.getByText('Trần Hải Yến')).toBeVisible()
  await expect(page.getByText('Cà phê rang xay')).toBeVisible()
})

test("Information that failed to load can't be edited, and unsaved changes are discarded", async ({
  page,
}) => {
  await page.route(RECORD, route => route.abort())
  await openCustomer(page, SONG_XANH)
  const retry = button(page, 'Thử lại')
  await expect(retry).toBeVisible()
  await subTab(page, 'Thông tin liên hệ').click()
  await expect(button(page, 'Chỉnh sửa người liên hệ')).toBeVisible()

  await button(page, 'Thêm người liên hệ').click()
  await field(page, 'Họ và tên').fill('Trịnh Hoài An')
  await page.keyboard.press('Escape')
  await button(page, 'Thêm người liên hệ').click()
  await expect(field(page, 'Họ và tên')).toHaveValue('')
  await page.keyboard.press('Escape')

  await button(page, 'Chỉnh sửa người liên hệ').click()
  await expect(field(page, 'Họ và tên')).toHaveCount(7)
  await button(page, 'Xoá người liên hệ').first().click()
  await expect(field(page, 'Họ và tên')).toHaveCount(6)
  await page.keyboard.press('Escape')
  await button(page, 'Chỉnh sửa người liên hệ').click()
  await expect(field(page, 'Họ và tên')).toHaveCount(7)
  await page.keyboard.press('Escape')

  await subTab(page, 'Thông tin khai thác thêm').click()
  await expect(retry).toBeVisible()
  await expect(button(page, 'Chỉnh sửa')).toBeHidden()

  await page.unroute(RECORD)
  await retry.click()
  await expect(
    page.getByText('Công suất 40 tấn mỗi ngày Hai dây chuyền cấp đông nhanh', { exact: true }),
  ).toBeVisible()
  await expect(button(page, 'Chỉnh sửa')).toBeVisible()
})

test('An editor opened by its URL loads its own data', async ({ page }) => {
  await failRequests(page, RECORD, 'Hệ thống bận', 1)
  const { identifiedNumber } = SONG_XANH
  await logIn(page, {
    address: `/EditFurtherMiningInformationTab?businessRegistrationNumber=${identifiedNumber}`,
  })
  await expect(button(page, 'Thử lại')).toBeVisible()
  await expect(button(page, 'Lưu')).toBeHidden()
  await button(page, 'Thử lại').click()
  await expect(field(page, 'Tổng số nhân sự')).toHaveValue('186')
})

test('Contacts are changed and deleted in one save, and a new contact is validated', async ({ page }) => {
  const { taxCode } = MECHANICS
  const loaded = page.waitForResponse(CONTACTS)
  await openContacts(page, MECHANICS)
  const [first, second, third] = await (await loaded).json()
  await button(page, 'Chỉnh sửa người liên hệ').click()
  await field(page, 'Số điện thoại').first().fill('0900000001')
  // A deleted row is not validated.
  await field(page, 'Email').nth(1).fill('')
  await button(page, 'Xoá người liên hệ').nth(1).click()

  const saved = page.waitForRequest(SAVE_CONTACTS)
  await button(page, 'Lưu').click()
  const inHanoi = (instant: string) =>
    `${new Date(Date.parse(instant) + 7 * 3_600_000).toISOString().slice(0, 19)}.000+0700`
  const mark = { isCreate: false, isUpdate: true, taxCode }
  const { birthday, ...deleted } = second
  expect((await saved).postDataJSON()).toEqual([
    { ...first, phone: '0900000001', birthday: inHanoi(first.birthday), action: 'UPDATE', ...mark },
    { ...deleted, email: '', dateOfBirth: inHanoi(birthday), action: 'DELETE', ...mark },
    { ...third, birthday: inHanoi(third.birthday), action: 'UPDATE', ...mark },
  ])
  await expect(page.getByText('Cập nhật thông tin liên hệ thành công!')).toBeVisible()
  await expect(page.getByRole('row', { name: '0900000001' })).toBeVisible()
  await expect(page.getByRole('row', { name: second.phone })).toBeHidden()

  await button(page, 'Thêm người liên hệ').click()
  await button(page, 'Lưu').click()
  await expect(page.getByText('*Vui lòng nhập trường này')).toHaveCount(4)

  const name = field(page, 'Họ và tên')
  await name.fill('Trịnh Hoài An')
  await field(page, 'Số GTTT').fill('HC 1234#/5-6')
  await field(page, 'Số điện thoại').fill('+84 912.345.678')
  await field(page, 'Email').fill('an@hungthinh')
  await button(page, 'Lưu').click()
  await expect(page.getByText('Không đúng định dạng email!')).toBeVisible()
  await field(page, 'Email').fill('an@hungthinh.example')
  await button(page, 'Chức danh').click()
  await page.getByRole('option', { name: 'Kế toán trưởng' }).click()

  await page.route(SAVE_CONTACTS, loseResponse, { times: 1 })
  const reloaded = page.waitForResponse(CONTACTS)
  const added = page.waitForRequest(SAVE_CONTACTS)
  await button(page, 'Lưu').click()
  const contacts = await (await reloaded).json()
  expect((await added).postDataJSON()).toEqual([
    ...contacts.map((contact: object) => ({
      ...contact,
      action: 'UPDATE',
      isCreate: false,
      isUpdate: false,
    })),
    {
      id: null,
      name: 'Trịnh Hoài An',
      position: 'CHIEF',
      positionName: 'Kế toán trưởng',
      idCard: 'HC1234/5-6',
      phone: '84 912345678',
      email: 'an@hungthinh.example',
      gender: '',
      isDecisionMaker: false,
      action: 'CREATE',
      isCreate: true,
      isUpdate: false,
      taxCode,
    },
  ])
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  await expect(name).toHaveValue('Trịnh Hoài An')
  await button(page, 'Lưu').click()
  await expect(page.getByText('Thêm mới thông tin liên hê thành công!')).toBeVisible()
  await expect(page.getByRole('row', { name: 'Trịnh Hoài An' })).toHaveCount(1)
})

test("Saving a contact keeps a colleague's change to another one, and both can delete the same one", async ({
  page,
  context,
}) => {
  const colleague = await context.newPage()
  const users = [page, colleague]
  await Promise.all(users.map(user => openContacts(user, PACKAGING)))
  for (const [index, user] of users.entries()) {
    await button(user, 'Chỉnh sửa người liên hệ').click()
    await field(user, 'Số điện thoại').nth(index).fill(`090000000${index}`)
    await button(user, 'Xoá người liên hệ').last().click()
  }
  await button(colleague, 'Lưu').click()
  await expect(colleague.getByRole('dialog')).toBeHidden()
  await button(page, 'Lưu').click()
  await expect(page.getByRole('row', { name: '0900000000' })).toBeVisible()
  await expect(page.getByRole('row', { name: '0900000001' })).toBeVisible()
})

test('Calls and emails are logged for the lead, and the activity log keeps its loaded pages', async ({
  page,
}) => {
  const log = (number: number) =>
    page.waitForRequest(
      request => request.url().includes('find-all') && request.url().includes(`page=${number}&`),
    )
  await page.addInitScript(() => {
    window.open = () => null
  })
  const activity = () => page.waitForRequest('**/customer-activity-log/save')
  await page.route(CONTACTS, route =>
    route.fulfill({ json: [{ id: '1', name: 'Trịnh Hoài An', position: 'X', leadCode: '7001' }] }),
  )
  await openContacts(page, SONG_XANH)
  const called = activity()
  await page.getByRole('link', { name: 'Số điện thoại: 02437652180' }).click()
  const rsId = rsIdOfPermission('Quản lý KH tiềm năng')
  expect((await called).postDataJSON()).toMatchObject({
    type: 'CALL',
    customerCode: SONG_XANH.customerCode,
    rsId,
  })
  const written = activity()
  await page.getByRole('link', { name: 'Email -' }).click()
  expect((await written).postDataJSON()).toEqual({
    type: 'EMAIL',
    isActive: true,
    leadCode: '7001',
    rsId,
    scope: 'VIEW',
  })
  await expect(page.getByText('Khách hàng không có địa chỉ email!')).toBeVisible()
  await button(page, 'Đóng').last().click()

  const first = log(0)
  await subTab(page, 'Lịch sử hoạt động').click()
  await first
  await subTab(page, 'Thông tin liên hệ').click()
  await subTab(page, 'Lịch sử hoạt động').click()
  const next = log(1)
  await page.getByRole('cell', { name: '1', exact: true }).hover()
  await page.mouse.wheel(0, 5000)
  await next
  await expect(page.getByRole('cell', { name: '11', exact: true })).toBeVisible()

  await button(page, 'Tạo mới ghi chú').click()
  await page.getByPlaceholder('Nhập nội dung').fill('Gửi lại biểu phí')
  const again = log(0)
  await button(page, 'Lưu').click()
  await again
  await expect(page.getByRole('cell', { name: 'Gửi lại biểu phí' })).toBeVisible()
})
