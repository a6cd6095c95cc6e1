import { expect, type Page } from '@playwright/test'
import { button, failRequests, logIn, rsIdOfPermission, test } from './app'

const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
})

const field = (page: Page, label: string, place = 0) => page.getByLabel(label, { exact: true }).nth(place)
const identificationUrl = (operation: string) => `**/identification-visa/${operation}*`

async function selectOption(page: Page, picker: RegExp, option: string | RegExp) {
  await page.getByRole('button', { name: picker }).last().click()
  await page.getByRole('option', { name: option }).first().click()
}

async function fillAndBlur(page: Page, label: string, text: string, place = 0) {
  await field(page, label, place).fill(text)
  await field(page, label, place).blur()
}

test('Looking up a customer shows whether their cards can be identified', async ({ page }) => {
  await logIn(page, { address: '/SearchAccount' })
  const check = button(page, 'Kiểm tra thông tin')
  await field(page, 'Nhập thông tin...').fill('01078 ')
  await expect(field(page, 'Nhập thông tin...')).toHaveValue('01078')
  await expect(check).toBeDisabled()
  await field(page, 'Nhập thông tin...').fill('01078đ')
  await expect(check).toBeDisabled()
  await selectOption(page, /^Loại giấy tờ/, 'Quyết định thành lập')
  await field(page, 'Nhập thông tin...').fill('010781')

  const responses = [
    [{ status: 3 }, /^Tính năng Mở tài khoản hiện đang tạm thời gián đoạn/],
    [{ status: 3, cardIdentification: true }, 'Khách hàng không thuộc phân giao'],
    [{ status: 7 }, 'Khách hàng đã có hạn mức tín dụng thẻ, vui lòng định danh tại quầy'],
    [{ status: 6 }, 'Tài khoản khách hàng đã định danh level 3'],
  ] as const
  for (const [json, text] of responses) {
    await page.route('**/check-account-v2?*', route => route.fulfill({ json }))
    const requested = page.waitForRequest('**/check-account-v2?nationalIdType=QDTL&query=010781&type=2')
    await check.click()
    await requested
    await expect(page.getByText(text)).toBeVisible()
    await expect(button(page, 'Định danh thẻ')).toHaveCount(json.status === 6 ? 1 : 0)
  }
  await page.route('**/check-account-v2?*', route => route.abort())
  await check.click()
  await expect(page.getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()
  await page.getByRole('radio', { name: 'Code khách hàng' }).click()
  await expect(button(page, 'Thử lại')).toBeHidden()
})

test('A card-linking request is sent once the server has saved all of it', async ({ page }) => {
  await logIn(page, { address: '/SearchAccount' })
  await page.getByRole('radio', { name: 'Code khách hàng' }).click()
  await field(page, 'Nhập thông tin...').fill('18230519')
  await button(page, 'Kiểm tra thông tin').click()
  await button(page, 'Định danh thẻ').click()

  // Step 1 of the wizard: the fee waivers and the campaign.
  await fillAndBlur(page, 'Miễn phí phát hành (%)', '101')
  await expect(page.getByText('Miễn phí phát hành không hợp lệ')).toBeVisible()
  await fillAndBlur(page, 'Miễn phí phát hành (%)', '100')
  await expect(button(page, 'Tiếp theo')).toBeDisabled()
  await fillAndBlur(page, 'Miễn phí thường niên (%)', ' 12.5')
  await fillAndBlur(page, 'Chương trình kinh doanh', ' Thẻ mới ')
  // The server responds without an ID, so saving fails.
  await page.route(identificationUrl('create-identification'), route => route.fulfill({ json: {} }), {
    times: 1,
  })
  await button(page, 'Lưu').click()
  await expect(page.getByText('Xin vui lòng thử lại!')).toBeVisible()
  await button(page, 'Đóng').click()
  const created = page.waitForRequest(identificationUrl('create-identification'))
  await button(page, 'Tiếp theo').click()
  expect((await created).postDataJSON()).toMatchObject({
    issuingFree: 100,
    annualFree: 12.5,
    campaign: 'Thẻ mới',
    customercode: '18230519',
    rmCode: 'RM00412',
    branchCode: 'VN0010214',
    lineOfCredit: 0,
    scope: 'VIEW',
  })

  // Step 2: the bank cards.
  await selectOption(page, /^Tài khoản trích nợ/, /01$/)
  await selectOption(page, /^User xem thông tin thẻ/, /./)
  await selectOption(page, /^Số tài khoản thanh toán thẻ/, /02$/)
  await fillAndBlur(page, 'ID thẻ', '1001')
  await fillAndBlur(page, 'Tên dập nổi trên thẻ', 'Dược phẩm ~ Tâm Khang')
  await expect(page.getByText('Tên dập nổi trên thẻ không hợp lệ')).toBeVisible()
  await fillAndBlur(page, 'Tên dập nổi trên thẻ', 'Dược phẩm Tâm Khang')
  await fillAndBlur(page, 'Số serial', 'KC 1')
  await expect(page.getByText('Số serial không hợp lệ')).toBeVisible()
  await field(page, 'Số serial').fill('KC10000010')
  await button(page, 'Tiếp theo').click()
  await expect(page.getByText('Thẻ đã được định danh')).toBeVisible()
  await field(page, 'Số serial').fill('KC10000011')
  await button(page, 'Lưu').click()
  await expect(page.getByText('Đã lưu thành công!')).toBeVisible()
  await button(page, 'Đóng').click()

  await button(page, 'Thêm dòng').click()
  await fillAndBlur(page, 'ID thẻ', '1001', 1)
  await fillAndBlur(page, 'Số serial', 'KC10000011', 1)
  await expect(page.getByText('Số serial trùng nhau!')).toBeVisible()
  await expect(page.getByText('ID thẻ trùng nhau!')).toBeVisible()
  await button(page, 'Xoá dòng').first().click()
  await expect(page.getByText(/trùng nhau!/)).toHaveCount(0)
  await selectOption(page, /^Số tài khoản thanh toán thẻ/, /08$/)
  await fillAndBlur(page, 'Tên dập nổi trên thẻ', 'Tâm Khang')

  let edits = 0
  await page.route(identificationUrl('edit-identification'), route => {
    edits += 1
    return route.fulfill({ status: 500, json: { description: 'Hệ thống bận' } })
  })
  await button(page, 'Tiếp theo').click()

  // Step 3: the documents. The error message names the files that couldn't be uploaded.
  let uploads = 0
  await page.route(identificationUrl('save-file'), route => {
    uploads += 1
    return uploads === 2 ? route.abort() : route.continue()
  })
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Thêm ảnh').click()
  await button(page, 'CHỌN FILE').click()
  await (await chooser).setFiles([picture('1.png'), picture('2.png'), picture('3.png')])
  await expect(page.getByText('Tải file lên không thành công: 2.png')).toBeVisible()
  await button(page, 'Đóng').click()
  await button(page, 'Xem ảnh 2').click()
  await page.route(identificationUrl('delete-file'), route => route.abort(), { times: 1 })
  await button(page, 'Xoá file').click()
  await expect(page.getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()
  await button(page, 'Đóng').last().click()
  await expect(page.getByText('2/2', { exact: true })).toBeVisible()
  // A double tap on the delete button must delete only one file.
  const deleted = page.waitForResponse(identificationUrl('delete-file'))
  await button(page, 'Xoá file').dblclick()
  expect((await deleted).ok()).toBe(true)
  await expect(page.getByText('2/2', { exact: true })).toBeHidden()
  await button(page, 'Đóng').click()
  await expect(button(page, 'Xem ảnh 1')).toBeVisible()
  await button(page, 'Tiếp theo').dblclick()

  // Nothing is sent for approval until the latest changes are saved.
  const confirmed: string[] = []
  page.on('request', request => request.url().includes('/confirm?') && confirmed.push(request.url()))
  await button(page, 'Gửi duyệt').click()
  await expect(page.getByText('Hệ thống bận')).toBeVisible()
  expect([edits, confirmed]).toEqual([2, []])
  await button(page, 'Đóng').click()
  await page.unroute(identificationUrl('edit-identification'))
  const edited = page.waitForRequest(identificationUrl('edit-identification'))
  await button(page, 'Gửi duyệt').click()
  expect((await edited).postDataJSON().accountDTOS).toMatchObject([
    {
      cardSerial: 'KC10000011',
      cardId: '1001',
      currentAccount: '191823051908',
      paymentAccount: '191823051901',
      deductionRate: 'F',
      embossedName: expect.stringMatching(/^[A-Za-z ]+\/Tam Khang$/),
    },
  ])
  await expect(page.getByText('Gửi duyệt thành công!')).toBeVisible()
  expect(confirmed).toEqual([
    expect.stringMatching(new RegExp(`code=HS\\d+&rsId=${rsIdOfPermission('Quản lý KH 360')}&scope=VIEW$`)),
  ])
  await button(page, 'Đóng').click()
  await expect(page.getByRole('row', { name: /^1 HS\d+ 18230519 .* Chờ phê duyệt/ })).toBeVisible()
})

test("Card requests can be searched, and the user's own ones edited or deleted", async ({ page }) => {
  await logIn(page, { address: '/SearchAccount' })
  const rows = page.getByRole('row', { name: /HS\d+/ })
  await expect(rows.first()).toBeVisible()
  await field(page, 'Từ ngày: Ngày bắt đầu').fill('31022026')
  await field(page, 'Từ ngày: Ngày bắt đầu').blur()
  await expect(page.getByText('Ngày cập nhật Từ ngày không hợp lệ')).toBeVisible()
  await button(page, 'Đóng').click()
  await field(page, 'Đến ngày: Ngày kết thúc').fill('01012099')
  await field(page, 'Đến ngày: Ngày kết thúc').blur()
  await expect(page.getByText('Ngày cập nhật Đến ngày không được lớn hơn ngày hiện tại')).toBeVisible()
  await button(page, 'Đóng').click()

  await field(page, 'Mã khách hàng').fill('18 20a3457')
  const searched = page.waitForRequest(identificationUrl('search-card-identification'))
  await selectOption(page, /^Trạng thái/, 'Đang xử lý')
  expect((await searched).postDataJSON()).toMatchObject({
    customerCode: '18203457',
    taxCode: '',
    status: '0',
    page: 0,
    updateDateFrom: '',
    updateDateTo: '',
  })
  await expect(rows).toHaveCount(1)

  // The server's first response is empty, so the user must tap "Thử lại" (retry).
  await page.route(identificationUrl('detail'), route => route.fulfill({ body: '' }), { times: 1 })
  await button(page, /^Chỉnh sửa HS/).click()
  await button(page, 'Thử lại').click()
  await button(page, 'Tiếp theo').click()
  await expect(field(page, 'Tên dập nổi trên thẻ')).toHaveValue('CONG TY MAU')
  // Editing the ID of a saved bank card must not change the company's name on the card.
  await fillAndBlur(page, 'ID thẻ', '777')
  const edited = page.waitForRequest(
    request => request.url().endsWith('edit-identification') && !!request.postDataJSON().accountDTOS,
  )
  await button(page, 'Lưu').click()
  const [card] = (await edited).postDataJSON().accountDTOS
  expect(card).toMatchObject({
    id: expect.any(Number),
    cardId: '777',
    embossedName: 'Pham Quoc Viet/CONG TY MAU',
  })
  await expect(page.getByText('Đã lưu thành công!')).toBeVisible()
  await button(page, 'Đóng').click()
  await button(page, 'Quay lại').last().click()
  await page.goBack()

  await button(page, /^Xoá HS/).click()
  await button(page, 'Đồng ý').click()
  await expect(page.getByText('Đã xoá thành công!')).toBeVisible()
  await button(page, 'Đóng').click()
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
})

test('Leaving a card-linking request waits until the server has saved it', async ({ page }) => {
  await logIn(page, { address: '/SearchAccount' })
  await field(page, 'Mã khách hàng').fill('18344821')
  await selectOption(page, /^Trạng thái/, 'Đang xử lý')
  const campaign = field(page, 'Chương trình kinh doanh')
  const waysOut = [
    () => button(page, 'Quay lại').first().click(),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
  ]
  for (const [index, leave] of waysOut.entries()) {
    await button(page, /^Chỉnh sửa HS/).click()
    await campaign.fill(`Thẻ ${index}`)
    // Saving fails twice. "Tiếp theo" (next) doesn't show the error, but leaving the form does.
    await failRequests(page, identificationUrl('edit-identification'), 'Hệ thống bận', 2)
    await button(page, 'Tiếp theo').click()
    await leave()
    await expect(page.getByText('Hệ thống bận')).toBeVisible()
    await button(page, 'Đóng').click()
    await leave()
  }
  await button(page, /^Chỉnh sửa HS/).click()
  await expect(campaign).toHaveValue('Thẻ 2')
})

test('A manager rejects a pending card-linking request and gives a reason', async ({ page }) => {
  await logIn(page, { user: 'lan.pt', address: '/SearchAccount' })
  const approve = button(page, /^Phê duyệt HS/).first()
  const first = await approve.getAttribute('aria-label')
  await approve.click()
  await expect(page.getByText('Bán hàng/ Phê duyệt định danh thẻ cho khách hàng doanh nghiệp')).toBeVisible()
  await button(page, 'Từ chối').click()
  await button(page, 'Xác nhận').click()
  await expect(page.getByText('Lý do không được để trống!')).toBeVisible()
  await page.getByLabel('Lý do từ chối').getByRole('textbox').fill(' Thiếu giấy tờ ')

  await page.route(
    identificationUrl('approve'),
    route => route.fulfill({ status: 400, json: { message: 'Hồ sơ đang được xử lý' } }),
    { times: 1 },
  )
  await button(page, 'Xác nhận').click()
  await expect(page.getByText('Hồ sơ đang được xử lý')).toBeVisible()
  await button(page, 'Đóng').click()
  await button(page, 'Từ chối').click()
  const rejected = page.waitForRequest(identificationUrl('approve'))
  await button(page, 'Xác nhận').click()
  expect((await rejected).postDataJSON()).toMatchObject({ approved: false, note: 'Thiếu giấy tờ' })
  await expect(page.getByText('Từ chối thành công!')).toBeVisible()
  const reloaded = page.waitForRequest(identificationUrl('search-card-identification'))
  await button(page, 'Đóng').click()
  expect((await reloaded).postDataJSON()).toMatchObject({ status: 1, page: 0, size: 10 })
  await expect(approve).not.toHaveAttribute('aria-label', first ?? '')
})
