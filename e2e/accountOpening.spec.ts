import { expect, type Page } from '@playwright/test'
import { button, holdRequests, logIn, test, waitUntilRendered } from './app'

const OPENING = '**/onboarding-account'
const MISSING_DOCUMENTS = `${OPENING}/*-missing-kyc`

const step = (page: Page, name: string) => page.getByRole('tab', { name })
const pressNext = (page: Page) => button(page, 'Tiếp tục').first().click()

const openWizard = (page: Page, taxCode: string) => logIn(page, { address: `/SaleFlow?taxCode=${taxCode}` })

/** Opens the wizard for the given account-opening request. */
async function openWizardWith(page: Page, account: object) {
  await page.route(`${OPENING}/check-account-v2?*`, route => route.fulfill({ json: { status: 2, account } }))
  await openWizard(page, '0109000099')
}

/** Opens the wizard without reloading the web page, so the user stays logged in. */
const followLink = (page: Page, taxCode: string) =>
  page.evaluate(code => {
    history.pushState(null, '', `/SaleFlow?taxCode=${code}`)
    dispatchEvent(new PopStateEvent('popstate'))
  }, taxCode)

test("A user with missing documents can't open accounts until the documents are complete", async ({
  page,
}) => {
  const loaded = page.waitForResponse(MISSING_DOCUMENTS)
  await logIn(page, { user: 'manh.td', address: '/Sale' })
  await waitUntilRendered(page, loaded)
  const tile = page.getByRole('button', { name: 'Mở tài khoản doanh nghiệp' })
  await tile.click()
  await expect(page.getByText(/^Bạn đã bị chặn quyền truy cập/)).toBeVisible()

  await page.route(MISSING_DOCUMENTS, route => route.fulfill({ json: [] }))
  const complete = page.waitForResponse(MISSING_DOCUMENTS)
  await button(page, 'Bỏ qua').click()
  await waitUntilRendered(page, complete)
  await tile.click()
  await expect(page).toHaveURL(/SearchAccount/)
})

test('Choosing a vanity account number and its fee leads to the enterprise form', async ({ page }) => {
  await openWizard(page, '0109000010')
  await page.getByRole('radio', { name: 'Tài khoản số đẹp' }).click()
  await page.getByRole('checkbox', { name: 'Tài khoản 10 số' }).click()
  await page.getByText('tại đây').click()
  await expect(page.frameLocator('iframe').getByText('Tứ quý')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await page.getByLabel('Dãy số mong muốn').fill('68 68')
  const search = page.waitForRequest(`${OPENING}/beautiful-account?*`)
  await button(page, 'Tìm kiếm').click()
  expect((await search).url()).toMatch(/accountLength=13%3B10&expectedString=6868$/)

  // Vanity account numbers cost a fee. Tapping one moves the focus to the field for the agreed fee.
  await button(page, /Số tài khoản: \d*6868/)
    .first()
    .click()
  const fee = page.getByLabel('Số phí áp dụng')
  await expect(fee).toBeFocused()
  await pressNext(page)
  await expect(page.getByText('Vui lòng nhập số phí áp dụng')).toBeVisible()
  await fee.pressSequentially('12500000')
  await expect(fee).toHaveValue('12,500,000')
  const chosen = page.waitForRequest(`${OPENING}/choose-account`)
  await pressNext(page)
  expect((await chosen).postDataJSON()).toEqual({
    encryptData: expect.stringMatching(/^[\da-f]{96}[\w+/]+=*$/),
    taxCode: '0109000010',
    resetToNormalAccount: false,
  })

  await page.getByLabel('Tên giao dịch đầy đủ').fill('Công ty TNHH Thương mại Tổng hợp An Phát.')
  await expect(page.getByLabel('Tên viết tắt')).toHaveValue('Công ty TNHH Thương mại Tổng hợp An')
  await pressNext(page)
  await expect(page.getByText('Địa chỉ đăng ký kinh doanh không được để trống!')).toBeVisible()
})

test('A double click on Next moves only one page ahead', async ({ page }) => {
  await openWizard(page, '0109000097')
  await button(page, 'Tiếp tục').dblclick()
  await expect(step(page, 'Nhập TTDN')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('Changes to the enterprise are saved', async ({ page }) => {
  await openWizard(page, '0109000011')
  await step(page, 'Nhập TTDN').click()
  await button(page, /^Tỉnh thành\/xã phường/)
    .last()
    .click()
  await page.getByRole('option', { name: 'Đà Nẵng' }).click()
  await page.getByRole('option', { name: 'Phường Sơn Trà' }).click()
  await expect(page.getByRole('checkbox', { name: 'Trùng với địa chỉ ĐKKD' })).not.toBeChecked()
  await button(page, /^Công nghiệp chế biến/).click()
  await page.getByLabel('Tìm kiếm').fill('ĐƯỜNG BỘ')
  await page.getByRole('option', { name: 'Xây dựng công trình đường bộ' }).click()
  await button(page, /^Doanh thu xác định phân khúc/).click()
  await page.getByRole('option', { name: '100 đến dưới 500 tỷ' }).click()
  await expect(page.getByLabel('Phân khúc khách hàng')).toHaveValue('Nhỏ')

  const saved = page.waitForRequest(`${OPENING}/customer-info`)
  await pressNext(page)
  expect((await saved).postDataJSON()).toMatchObject({
    isFinish: 1,
    taxCode: '0109000011',
    registrationAddressFull: 'Hà Nội - Phường Đống Đa',
    currentAddressFull: 'Đà Nẵng - Phường Sơn Trà',
    currentAddProvince: '48',
    parentBusinessName: 'Xây dựng',
    businessName: 'Xây dựng công trình đường bộ',
    customerSegment: 'SME-SMALL',
    rmCode: 'RM00412',
  })
  await expect(step(page, 'Chọn vai trò')).toHaveAttribute('aria-selected', 'true')
})

test("A late response does not replace the next customer's request, and a draft survives a failed save", async ({
  page,
}) => {
  let release = () => {}
  const hasLeft = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(`${OPENING}/check-account-v2?*`, async route => {
    const isFirst = route.request().url().includes('0109000098')
    if (isFirst) await hasLeft
    await route.fulfill({ json: { status: 2, account: { id: isFirst ? 7000 : 7001, step: 1 } } })
  })
  await logIn(page, { address: '/SearchAccount' })
  const late = page.waitForResponse(/0109000098/)
  await followLink(page, '0109000098')
  await expect(page.getByText('Mở tài khoản')).toBeVisible()
  await page.goBack()
  await followLink(page, '0109000099')
  await expect(step(page, 'Nhập TTDN')).toHaveAttribute('aria-selected', 'true')
  release()
  await (await late).finished()

  await page.getByLabel('Tên tài khoản').fill('AN PHÁT')
  await page.route(`${OPENING}/customer-info`, route => route.abort(), { times: 1 })
  const leave = async () => {
    await button(page, 'Đóng').click()
    await button(page, 'Đồng ý').click()
  }
  await leave()
  await page.getByRole('dialog').getByRole('button', { name: 'Đóng' }).click()
  await expect(page.getByLabel('Tên tài khoản')).toHaveValue('AN PHÁT')

  await page.route(`${OPENING}/customer-info`, route => route.fulfill({ body: '' }))
  const saved = page.waitForRequest(`${OPENING}/customer-info`)
  await leave()
  expect((await saved).postDataJSON()).toMatchObject({ id: 7001, isFinish: 0, accountName: 'AN PHÁT' })
  await expect(step(page, 'Nhập TTDN')).toBeHidden()
})

test('Documents are uploaded, and the check shows what is missing', async ({ page }) => {
  const pdf = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') })
  await openWizard(page, '0109000012')
  await pressNext(page)
  await expect(page.getByText('Vui lòng upload ĐKKD/Quyết định thành lập')).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: 'Đóng' }).click()

  await button(page, '1. ĐKKD/Quyết định thành lập').click()
  await button(page, 'Upload tài liệu').click()
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'CHỌN FILE').click()
  await page.route(`${OPENING}/upload`, route => route.abort(), { times: 1 })
  await (await chooser).setFiles([pdf('đăng ký.pdf'), pdf('phụ lục.pdf')])
  await expect(page.getByText('Lỗi kết nối mạng!')).toBeVisible()
  await button(page, 'Thử lại').click()
  await expect(button(page, /^Xoá /)).toHaveCount(2)

  const deleted = page.waitForRequest(`${OPENING}/file?*`)
  await button(page, 'Xoá phụ lục.pdf').click()
  await button(page, 'Xoá').click()
  expect((await deleted).url()).toMatch(/docId=OPENING-\d+&fileType=0$/)
  await expect(button(page, /^Xoá /)).toHaveCount(1)

  await pressNext(page)
  const check = page.getByRole('dialog', { name: 'Kiểm tra hồ sơ khách hàng' })
  await expect(check.getByText('vui lòng bổ sung hồ sơ theo Checklist!')).toBeVisible()
  await expect(check.getByRole('img', { name: 'Chưa đạt' })).toHaveCount(3)
  await check.getByRole('button', { name: 'Bổ sung hồ sơ' }).click()
  await step(page, 'Xác nhận').click()
  await expect(step(page, 'Xác nhận')).toHaveAttribute('aria-selected', 'true')
})

async function startScreening(page: Page) {
  await expect(page.getByText('Kết quả đánh giá OFSAA:')).toBeVisible()
  await pressNext(page)
  await button(page, 'Đồng ý').click()
}

test('A customer whose screening is pending is screened again, and the account is opened', async ({
  page,
}) => {
  await openWizard(page, '0109000013')
  await startScreening(page)
  const pendingMessage = page
    .getByRole('dialog')
    .filter({ hasText: 'Khách hàng đang chờ xử lý cảnh báo trên OFSAA' })
  await pendingMessage.getByRole('button', { name: 'Tiếp tục' }).click()
  await expect(page.getByText('Hệ thống xử lý thành công')).toBeVisible()
  await expect(page.getByText(/^Số tài khoản thanh toán của .+ là 190\d+/)).toBeVisible()
  await expect(page.getByText(/Sau 14 ngày, Tài khoản sẽ bị đóng/)).toBeVisible()
})

test("An unreadable screening result can't be bypassed", async ({ page }) => {
  await page.route(`${OPENING}/check-financial-crime-risk`, route =>
    route.fulfill({ json: [{ caseStatus: 'CTMER' }] }),
  )
  await openWizard(page, '0109000015')
  await startScreening(page)
  await expect(page.getByRole('dialog')).toContainText('máy chủ không trả về thông tin chính xác')
  await expect(button(page, 'Đồng ý')).toBeHidden()
})

test('A customer blocked by the screening stays blocked', async ({ page }) => {
  const reason = 'Khách hàng thuộc danh sách cấm, không được mở tài khoản'
  const blockedMessage = page.getByRole('dialog').getByText(reason)
  const close = () => page.getByRole('dialog').getByRole('button', { name: 'Đóng' }).click()
  await openWizard(page, '0109000015')
  await startScreening(page)
  await expect(blockedMessage).toBeVisible()
  await close()
  for (const way of [button(page, 'Quay lại'), step(page, 'Nhập TTDN'), button(page, 'Tiếp tục')]) {
    await way.click()
    await expect(blockedMessage).toBeVisible()
    await close()
  }

  // The customer failed the screening. The account opening must stay blocked, even if reloading the screening
  // result fails.
  await page.route(`${OPENING}/check-account-data-change`, route => route.abort())
  await button(page, 'Đóng').click()
  await expect(page.getByText('Định danh thẻ cho khách hàng doanh nghiệp')).toBeVisible()
  await followLink(page, '0109000015')
  await expect(blockedMessage).toBeVisible()
  await close()

  // The customer must also stay blocked if a second screening ends with an error.
  await page.route(
    `${OPENING}/check-account-data-change`,
    route => route.fulfill({ json: { previousStatus: 'TIMEOUT' } }),
    { times: 1 },
  )
  await page.route(`${OPENING}/check-financial-crime-risk`, route => route.abort())
  await button(page, 'Đóng').click()
  await expect(page.getByText('Định danh thẻ cho khách hàng doanh nghiệp')).toBeVisible()
  await followLink(page, '0109000015')
  await expect(page.getByRole('dialog')).toContainText('TIMEOUT')
  await close()
  await startScreening(page)
  await expect(blockedMessage).toBeVisible()

  // `openWizard` reloads the web page, so the app forgets that the customer is blocked. The server must still
  // block the account opening.
  const release = await holdRequests(page, `${OPENING}/service-package*`)
  await openWizard(page, '0109000015')
  await page.getByRole('dialog').filter({ hasText: 'Bypass' }).getByRole('button', { name: 'Đồng ý' }).click()
  // Let the delayed `service-package` request finish. The wizard then submits the signatures, but the server
  // rejects them.
  release()
  await expect(blockedMessage).toBeVisible()
})

test("A link opens no account without the user's consent, and a rejected account number can be replaced", async ({
  page,
}) => {
  const opened: string[] = []
  page.on('request', request => {
    if (/\/customer\/(code|account)\?/.test(request.url())) opened.push(request.url())
  })
  const question = page.getByText('Bạn có chắc chắn muốn mở tài khoản không?')
  const release = await holdRequests(page, `${OPENING}/check-account-data-change`)
  await openWizard(page, '0109000016')
  await expect(page.getByText('Tạo code khách hàng')).toBeVisible()
  await expect(question).toBeHidden()
  release()
  await expect(question).toBeVisible()
  expect(opened).toEqual([])
  await button(page, 'Đồng ý').click()
  await button(page, 'Chọn lại tài khoản').click()
  await page.getByRole('radio', { name: 'Tài khoản thông thường' }).click()
  const chosen = page.waitForRequest(`${OPENING}/choose-account`)
  await pressNext(page)
  expect((await chosen).postDataJSON()).toMatchObject({ encryptData: '', resetToNormalAccount: true })
  await expect(step(page, 'Xác nhận')).toHaveAttribute('aria-selected', 'true')

  await button(page, 'Đóng').click()
  await followLink(page, '0109000016')
  await button(page, 'Thử lại').click()
  await expect(step(page, 'Xác nhận')).toHaveAttribute('aria-selected', 'true')

  // The account number has changed, so the customer and the RM must sign again.
  for (const signer of ['Người đại diện hợp pháp', 'Chuyên viên quan hệ Khách hàng']) {
    await button(page, `Chữ ký ${signer}`).click()
    await page.getByRole('dialog').click()
    await button(page, 'Lưu').click()
  }
  await expect(button(page, /^Xoá Chữ ký/)).toHaveCount(2)
  await startScreening(page)
  await expect(page.getByText('Hệ thống xử lý thành công')).toBeVisible()
})

test('The approval code is requested automatically after 30 seconds, but only once', async ({ page }) => {
  const account = {
    id: 7007,
    step: 7,
    customerLevel: 3,
    customerCode: '1',
    accountNumber: '2',
    qeltoActive: true,
  }
  let codes = 0
  await page.route(`${OPENING}/send-approval-code?*`, route => {
    codes += 1
    return route.fulfill({ json: account })
  })
  await page.clock.install()
  await openWizardWith(page, account)
  await expect(button(page, 'Tiếp tục')).toBeVisible()
  await page.clock.fastForward(30_000)
  await expect.poll(() => codes).toBe(1)
  await page.clock.fastForward(60_000)
  expect(codes).toBe(1)
})

test('A valid approval code opens the level 3 account, and only a failed step is repeated', async ({
  page,
}) => {
  const calls: string[] = []
  page.on('request', request => {
    const [, path] = request.url().match(/onboarding-account\/(\S+)\?onBoardingAccountId/) ?? []
    if (request.method() === 'PUT' && path) calls.push(path)
  })
  await openWizard(page, '0109000017')
  await expect(page.getByText('Còn 2/3 lượt')).toBeVisible()
  const code = page.getByPlaceholder('Nhập mã phê duyệt')
  await code.fill('111111')
  await button(page, 'Hoàn thành').click()
  await expect(page.getByText('Mã phê duyệt không hợp lệ vui lòng nhập lại')).toBeVisible()

  await page.route(`${OPENING}/account-identification?*`, route => route.abort(), { times: 1 })
  await code.fill('246810')
  await button(page, 'Hoàn thành').click()
  await button(page, 'Gửi lại').click()
  await expect(page.getByText('Mở tài khoản thành công')).toBeVisible()
  expect(calls).toEqual([
    'customer-identification',
    'account-identification',
    'account-identification',
    'package-qelto-corp',
  ])
})
