import { expect, type Page } from '@playwright/test'
import {
  button,
  expectUnloadQuestion,
  holdRequests,
  logIn,
  rsIdOfPermission,
  selectOption,
  tab,
  test,
  waitUntilRendered,
} from './app'

const pdf = { fileId: 'ECM-1', fileType: 'application/pdf', fileBase64: btoa('%PDF-') }
const ofAccountant = {
  contractOnboard: [pdf],
  appointmentChiefAccountant: [pdf],
  identificationChiefAccountant: [pdf],
}
const picture = {
  name: 'trang 1.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
}

type Files = Record<string, object[]>

/** Opens a support request for editing, with the given data and documents. */
async function openEditor(page: Page, { record = {}, files = (): Files | undefined => ({}) } = {}) {
  await page.route('**/velquin-rm/1005?*', async route => {
    const response = await route.fetch()
    const untouched = {
      ...(await response.json()),
      step: '07',
      status: '01',
      sector: null,
      infoChfAccountant: null,
    }
    await route.fulfill({ response, json: { ...untouched, ...record } })
  })
  await page.route('**/download-file-contract?*', route => {
    const json = files()
    return json ? route.fulfill({ json }) : route.abort()
  })
  await logIn(page, { address: '/OnboardSupportDetail?id=1005' })
  await button(page, 'Chỉnh sửa').first().click()
}

/** Taps a tab, which saves the draft. Returns the saved data. */
async function saveBySwitchingTab(page: Page, name: string) {
  const saved = page.waitForRequest(request => request.method() === 'PUT')
  await tab(page, name).click()
  return (await saved).postDataJSON()
}

test('A registration is filled in, validated and sent for approval', async ({ page }) => {
  await openEditor(page, {
    record: { codeBusinessTypeLst: '1906', turnover: '', codeIndustry: '', codeIndustrySub: '' },
    files: () => ofAccountant,
  })
  await selectOption(page, /^Chức danh/, 'Tổng giám đốc')
  await selectOption(page, /^Doanh nghiệp có kế toán trưởng/, 'Có')
  const accountant = (label: string) =>
    page.getByLabel(label, { exact: true }).and(page.locator(':not([readonly])'))
  await accountant('Họ và tên').fill('  Trần   Hạnh ')
  await accountant('Ngày sinh').pressSequentially('21031985')
  await expect(page.getByText('Định dạng họ tên không hợp lệ!')).toBeVisible()
  await expect(accountant('Họ và tên')).toHaveValue('Trần Hạnh')

  await button(page, 'Gửi duyệt').first().click()
  await expect(page.getByText('Dữ liệu chưa được validate!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(page.getByText('Email không được để trống!')).toBeVisible()
  await expect(page.getByText('Vui lòng chọn sector khác 1906 và 1907')).toBeVisible()

  await accountant('Họ và tên').fill('Tran Hanh')
  await selectOption(page, /^Giới tính/, 'Nữ')
  await selectOption(page, /^Loại giấy tờ/, 'CCCD')
  await accountant('Số giấy tờ').fill('001185012345')
  await accountant('Ngày cấp').pressSequentially('12062021')
  await accountant('Nơi cấp').fill('Hà Nội')
  await accountant('Địa chỉ').fill('18 Láng Hạ')
  await accountant('Số điện thoại').fill('0912640385')
  await accountant('Email').fill('hanh@songxanh.example')
  await selectOption(page, /^Sector/, /^1903/)
  await selectOption(page, /^Doanh thu/, '< 20 tỷ')
  await selectOption(page, /^Mã ngành cha/, /^46/)
  await selectOption(page, /^Mã ngành con/, /^4690/)

  const draft = {
    title: 'TGD',
    infoChfAccountant: '2',
    representNameChfAccountant: 'Tran Hanh',
    genderChfAccountant: 'FEMALE',
    dateOfBirthChfAccountant: '21/03/1985',
    idTypeChfAccountant: 'CCCD',
    idCodeChfAccountant: '001185012345',
    dateOfIssueChfAccountant: '12/06/2021',
    placeOfIssueChfAccountant: 'Hà Nội',
    addressChfAccountant: '18 Láng Hạ',
    phoneNoChfAccountant: '0912640385',
    emailChfAccountant: 'hanh@songxanh.example',
    codeBusinessTypeLst: '1903',
    turnover: '1',
    codeIndustry: '46',
    codeIndustrySub: '4690',
    rsId: rsIdOfPermission('Hỗ trợ khách hàng Onboarding Qelto'),
    scope: 'VIEW',
  }
  expect(await saveBySwitchingTab(page, 'Đăng ký thông tin dịch vụ')).toEqual(draft)
  await selectOption(page, /^Gói dịch vụ/, 'Gói nâng cao')
  const sent = page.waitForRequest('**/velquin-rm/ca/send/1005')
  await button(page, 'Gửi duyệt').first().click()
  expect((await sent).postDataJSON()).toEqual({ ...draft, codePackageService: 'PLUS' })
  await expect(page.getByText('Đã gửi duyệt thành công!')).toBeVisible()
})

test("Changing the parent industry clears the child industry, and a read-only chief accountant doesn't prevent sending", async ({
  page,
}) => {
  await openEditor(page, {
    record: {
      infoChfAccountant: '2',
      isFix: false,
      representNameChfAccountant: 'Trần Hạnh',
      codeBusinessTypeLst: '1903',
      turnover: '1',
      codeIndustry: '46',
      codeIndustrySub: '4690',
    },
    files: () => ofAccountant,
  })
  await expect(page.getByRole('button', { name: /^Mã ngành con: 4690/ })).toBeVisible()
  const ofOther = /\/industrySub\?.*id=42/
  const releaseFirst = await holdRequests(page, ofOther)
  await selectOption(page, /^Mã ngành cha/, /^42/)
  await expect(page.getByRole('button', { name: 'Mã ngành con: Chọn mã ngành con' })).toBeVisible()
  await selectOption(page, /^Mã ngành cha/, /^46/)
  const late = page.waitForResponse(ofOther)
  releaseFirst()
  await waitUntilRendered(page, late)
  await page.getByRole('button', { name: /^Mã ngành con/ }).click()
  await expect(page.getByRole('option', { name: /^42/ })).toBeHidden()
  await page.getByRole('option', { name: /^4690/ }).click()

  const sent = page.waitForRequest('**/velquin-rm/ca/send/1005')
  await button(page, 'Gửi duyệt').first().click()
  expect((await sent).postDataJSON()).toEqual({
    codeBusinessTypeLst: '1903',
    turnover: '1',
    codeIndustry: '46',
    codeIndustrySub: '4690',
    rsId: rsIdOfPermission('Hỗ trợ khách hàng Onboarding Qelto'),
    scope: 'VIEW',
  })
})

test('Phone numbers and email addresses of an account are edited together', async ({ page }) => {
  const accounts = [
    { accountNumber: '190001', phone: ['0900000001', '0900000002', '0900000003', '0900000004'] },
  ]
  await page.route('**/ca/getAccount?*', route => route.fulfill({ json: { infoAccountNumbers: accounts } }))
  await openEditor(page)
  await tab(page, 'Đăng ký thông tin dịch vụ').click()
  await expect(page.getByText('Lỗi lấy danh sách người dùng QELTO!')).toBeVisible()

  await button(page, 'Thêm mới').click()
  const sms = page.getByRole('dialog', { name: 'BIẾN ĐỘNG SỐ DƯ' })
  // This account has four phone numbers. The button to add one is only shown if there are fewer than three.
  await expect(sms.getByRole('button', { name: 'Thêm số điện thoại' })).toBeHidden()
  await sms.getByLabel('Số điện thoại 4').fill('0900000001')
  await sms.getByRole('button', { name: 'Lưu' }).click()
  await button(page, 'Thử lại').click()
  await expect(sms.getByText('Số điện thoại tồn tại trong danh sách!')).toHaveCount(2)
  await sms.getByLabel('Số điện thoại 2').fill('')
  await sms.getByLabel('Số điện thoại 4').fill('0900 000 005')
  await sms.getByRole('button', { name: 'Lưu' }).click()
  await expectUnloadQuestion(page)
  await button(page, 'Xoá 0900000003').dblclick()

  await button(page, 'Thêm tài khoản').click()
  const statements = page.getByRole('dialog', { name: 'THÊM TÀI KHOẢN' })
  await statements.getByRole('button', { name: 'Thêm email' }).click()
  await statements.getByLabel('Email 1').fill(' an@songxanh.example ')
  await statements.getByRole('button', { name: 'Lưu' }).click()
  await expect(page.getByText('Tần suất nhận sổ phụ không được để trống')).toBeVisible()
  await button(page, 'Thử lại').click()
  await statements.getByRole('checkbox', { name: 'Hàng tuần' }).click()
  await statements.getByLabel('Ngày bắt đầu').fill('')
  await statements.getByLabel('Ngày bắt đầu').pressSequentially('02012099')
  await statements.getByRole('button', { name: 'Lưu' }).click()
  await expect(
    page.getByRole('row', { name: '1 190001 Hàng tuần an@songxanh.example 02/01/2099' }),
  ).toBeVisible()

  const saved = {
    phoneNumber: { phone: ['0900000001', '0900000005'] },
    emailAccountNumber: { email: ['an@songxanh.example'] },
    receiveFrequency: 'W',
    startDate: Date.parse('2099-01-02T00:00+07:00'),
  }
  expect(await saveBySwitchingTab(page, 'Đăng ký thông tin dịch vụ')).toMatchObject(saved)
  await expectUnloadQuestion(page, false)
  await button(page, 'Xoá an@songxanh.example').click()
  expect(await saveBySwitchingTab(page, 'Đăng ký thông tin dịch vụ')).toMatchObject({
    ...saved,
    emailAccountNumber: { email: [] },
    receiveFrequency: '',
  })
})

test('A registration can be sent once its documents are uploaded', async ({ page }) => {
  let fails = true
  await openEditor(page, {
    record: { infoChfAccountant: '1' },
    files: () => (fails ? undefined : { commitmentChiefAccountant: [pdf] }),
  })
  await tab(page, 'Thông tin hợp đồng dịch vụ').click()
  const send = button(page, 'Gửi duyệt').last()
  await expect(button(page, 'Thử lại')).toBeVisible()
  await expect(send).toBeDisabled()
  fails = false
  await button(page, 'Thử lại').click()
  const upload = async (files: (typeof picture)[]) => {
    const chooser = page.waitForEvent('filechooser')
    await button(page, 'CHỌN FILE').click()
    await (await chooser).setFiles(files)
  }

  // The second of three uploads fails. The first file is kept, and the third is not uploaded.
  let uploads = 0
  await page.route('**/upload-contract', route => {
    uploads += 1
    return uploads > 1 ? route.fulfill({ status: 500, json: { description: 'Kho đầy' } }) : route.continue()
  })
  await button(page, 'Tải lên Hợp đồng').click()
  await expect(send).toBeDisabled()
  await upload([picture, picture, { ...picture, name: 'x.doc', mimeType: 'application/msword' }, picture])
  await expect(page.getByText('Kho đầy')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(send).toBeEnabled()
  expect(uploads).toBe(2)

  // Nothing can be sent while a page of the contract is being uploaded.
  const releaseUpload = await holdRequests(page, '**/upload-contract')
  await button(page, 'Xem Hợp đồng').click()
  await button(page, 'Thêm ảnh').click()
  await upload([picture])
  await expect(send).toBeDisabled()
  releaseUpload()
  await expect(page.getByText('Kho đầy')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(send).toBeEnabled()

  // A file is shown again if it can't be deleted.
  await page.route('**/delete-contract-by-file-id?*', route => route.abort())
  await button(page, 'Xem Hợp đồng').click()
  await button(page, 'Xoá file').click()
  await expect(page.getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await page.unroute('**/delete-contract-by-file-id?*')
  await button(page, 'Xoá file').click()
  await expect(button(page, 'Xoá file')).toBeHidden()
  await button(page, 'Thêm ảnh').click()
  await upload([{ ...picture, mimeType: 'application/pdf', buffer: Buffer.alloc(8_000_000) }])
  await expect(page.getByText(/vượt quá dung lượng cho phép \(8MB\)/)).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(send).toBeDisabled()
})

test('Changing whether there is a chief accountant changes which documents are required', async ({
  page,
}) => {
  const deleted: string[] = []
  let fails = true
  await page.route('**/delete-contract-by-request-id?*', route => {
    deleted.push(new URL(route.request().url()).searchParams.get('type') ?? '')
    return fails ? route.abort() : route.fulfill({ json: {} })
  })
  await openEditor(page, {
    record: { infoChfAccountant: '1' },
    files: () => ({ contractOnboard: [pdf], commitmentChiefAccountant: [pdf] }),
  })
  const send = button(page, 'Gửi duyệt').first()
  await expect(send).toBeEnabled()

  // The answer "Có" (yes) makes an uploaded document unnecessary, so the app tries to delete it. The test
  // makes the deletion fail.
  await selectOption(page, /^Doanh nghiệp có kế toán trưởng/, 'Có')
  await expect(page.getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  fails = false
  await selectOption(page, /^Doanh nghiệp có kế toán trưởng/, 'Không')
  await expect(send).toBeEnabled()

  await selectOption(page, /^Doanh nghiệp có kế toán trưởng/, 'Có')
  await expect(send).toBeDisabled()
  await selectOption(page, /^Doanh nghiệp có kế toán trưởng/, 'Không')
  await expect(send).toBeDisabled()
  expect(deleted).toEqual(['19', '18', '17', '19', '18', '17'])

  await tab(page, 'Thông tin hợp đồng dịch vụ').click()
  await expect(button(page, /^Tải lên Cam kết bổ sung/)).toBeVisible()
  await page.route('**/download-file-ecm?fileId=ECM-1', route =>
    route.fulfill({ contentType: 'application/pdf', body: '%PDF-' }),
  )
  await button(page, 'Xem Hợp đồng').click()
  await button(page, 'Xem chi tiết').click()
  await expect(page.getByTitle('Tài liệu PDF')).toBeVisible()
  await button(page, 'Đóng').last().click()
  const download = page.waitForEvent('download')
  await button(page, 'Tải xuống').last().click()
  expect((await download).suggestedFilename()).toBe('contract1005.zip')
  await expect(page.getByText('Mở file ngay?')).toBeVisible()
})

test('Documents that are no longer needed are deleted after their upload, and an error is shown if that fails', async ({
  page,
}) => {
  const DROP = '**/delete-contract-by-request-id?*'
  const UPLOAD = '**/upload-contract'
  let isWell = false
  await page.route(DROP, route => (isWell ? route.fulfill({ json: {} }) : route.abort()))
  await openEditor(page, {
    record: { infoChfAccountant: '2', isFix: true },
    files: () => (isWell ? { ...ofAccountant, identificationChiefAccountant: [] } : undefined),
  })
  const answerAccountant = (option: string) => selectOption(page, /^Doanh nghiệp có kế toán trưởng/, option)

  // Requests to load or delete documents fail until `isWell` is true.
  await tab(page, 'Thông tin hợp đồng dịch vụ').click()
  await expect(button(page, 'Thử lại')).toBeVisible()
  await tab(page, 'Thông tin khách hàng').click()
  await answerAccountant('Không')
  await expect(page.getByRole('dialog').getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  isWell = true
  await answerAccountant('Có')
  await tab(page, 'Thông tin hợp đồng dịch vụ').click()
  await button(page, 'Thử lại').click()
  await expect(button(page, /^Xem QĐ bổ nhiệm/)).toBeVisible()

  const steps: string[] = []
  page.on('request', request => {
    const kind = request.method() === 'DELETE' && new URL(request.url()).searchParams.get('type')
    if (kind) steps.push(kind)
  })
  page.on('response', response => response.url().endsWith('upload-contract') && steps.push('stored'))
  const releaseUpload = await holdRequests(page, UPLOAD)
  const chooser = page.waitForEvent('filechooser')
  const uploading = page.waitForRequest(UPLOAD)
  await button(page, /^Tải lên Giấy tờ tuỳ thân/).click()
  await button(page, 'CHỌN FILE').click()
  await (await chooser).setFiles([picture, picture])
  await uploading
  await tab(page, 'Thông tin khách hàng').click()
  await answerAccountant('Không')
  await expect.poll(() => steps).toEqual(['17'])
  releaseUpload()
  await expect.poll(() => steps).toEqual(['17', 'stored', '18'])
})

test('A tab is still shown when the server returns empty responses', async ({ page }) => {
  await page.route('**/ca/getAccount?*', route => route.fulfill({ body: '' }))
  await openEditor(page)
  await tab(page, 'Đăng ký thông tin dịch vụ').click()
  await expect(page.getByText('Lỗi lấy danh sách người dùng QELTO!')).toBeVisible()
})
