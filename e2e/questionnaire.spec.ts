import { expect, type Locator, type Page } from '@playwright/test'
import { button, failRequests, holdRequests, logIn, rsIdOfPermission, test } from './app'

const SEARCH = '**/sale-opportunity/searchSme'
const LOAD = '**/get-opportunity-question?*'
const SAVE = '**/create-opportunity-question'
const UPLOAD = '**/save-file-v2'
const SONG_XANH = '18203457'

/** A photo taken on 26 December 2026 at 21.03° N, 105.85° E. */
const photograph = 'e2e/questionnaire.jpg'

const radio = (page: Page, question: string | RegExp, name: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name, exact: true })
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click()
const closeDialog = (page: Page) => button(page, 'Đóng').last().click()

/** Clicks a control without moving the focus, like a tap on a tablet. */
const clickWithoutFocus = (control: Locator) => control.evaluate((element: HTMLElement) => element.click())

/**
 * Opens the questionnaire of an opportunity. `status` is the questionnaire's status, and `changes` overrides
 * fields of the opportunity.
 */
async function openQuestionnaire(page: Page, status: string, { user = 'ha.nt', changes = {} } = {}) {
  await page.route(SEARCH, async route => {
    const response = await route.fetch()
    const found = await response.json()
    for (const row of found.content) {
      if (row.opportunityQuestionsStatus === status) Object.assign(row, changes)
    }
    await route.fulfill({ response, json: found })
  })
  await logIn(page, { user })
  await openTab(page, 'Quản lý bán')
  await page.getByText('Cơ hội bán', { exact: true }).click()
  await expect(page.getByText(/^CH\d+$/).first()).toBeVisible()
  await page.getByLabel('Mã khách hàng').fill(SONG_XANH)
  const response = page.waitForResponse(SEARCH)
  await button(page, 'Tìm kiếm').click()
  const { content } = await (await response).json()
  const { code } = content.find((row: Record<string, string>) => row.opportunityQuestionsStatus === status)
  await page
    .getByRole('row')
    .filter({ hasText: code })
    .getByRole('button', { name: /^Thao tác/ })
    .click()
  await page.unroute(SEARCH)
  await page.getByRole('menuitem', { name: 'Bảng hỏi' }).click()
}

/** Selects evidence files, without waiting for their upload. */
async function upload(page: Page, source: string, files: Parameters<Locator['setInputFiles']>[0]) {
  await button(page, 'Chọn').click()
  const chooser = page.waitForEvent('filechooser')
  await button(page, source).click()
  await (await chooser).setFiles(files)
}

test('A new questionnaire is validated on all pages, completed and sent', async ({ page }) => {
  await openQuestionnaire(page, 'UNRECEIVED')
  await openTab(page, 'Kết luận')
  await button(page, 'Hoàn thành').click()
  await expect(page.getByText('Còn trường thông tin chưa hoàn thành')).toBeVisible()
  await closeDialog(page)
  await expect(page.getByText('Bắt buộc upload tối thiểu 1 ảnh')).toBeVisible()
  await upload(page, 'Chụp ảnh', photograph)
  await expect(button(page, 'Xem file 1')).toBeVisible()

  await openTab(page, 'Năng lực quản trị')
  const unanswered = page.getByText('Câu hỏi không được để trống!').locator('visible=true')
  await expect(unanswered).toHaveCount(3)
  await radio(page, /^Địa chỉ thực tế/, 'Không trùng khớp').click()
  await page.getByLabel('Nhập lý do và địa chỉ thực tế').fill(' KCN Quang Minh ')
  await radio(page, /^Người điều hành/, 'Người đại diện theo pháp luật').click()
  await radio(page, /^Kinh nghiệm/, 'Đã có kinh nghiệm').click()
  await page.getByLabel('Số năm kinh nghiệm').pressSequentially('12a')
  await expect(page.getByLabel('Số năm kinh nghiệm')).toHaveValue('12')
  await page.getByRole('checkbox', { name: 'Khác' }).locator('visible=true').click()
  await page.getByLabel('Nhập nội dung khác').locator('visible=true').fill('Nợ thuế')
  await expect(unanswered).toHaveCount(0)

  await button(page, 'Tiếp tục').click()
  await expect(page.getByText('Vui lòng nhập đầy đủ thông tin')).toBeVisible()
  await radio(page, 'Lĩnh vực hoạt động:', 'Thương mại').click()
  await page.getByLabel('Nhập các sản phẩm chính của DN').fill('Rau quả sấy')
  await radio(page, 'Thị trường phân phối:', 'Toàn quốc').click()
  await page.getByRole('checkbox', { name: 'Dịch vụ khuyến mãi' }).click()
  await page.getByRole('checkbox', { name: 'Giá cả' }).click()
  await page.getByLabel('Nhập tên đối tác').fill('Nông sản Hồng Châu')
  await page.getByLabel('Nhập hàng hoá').fill('Rau củ')
  await page.getByRole('button', { name: /^Năm bắt đầu/ }).click()
  await page.getByRole('option', { name: '2026' }).click()
  await page.getByRole('button', { name: /^Phương thức/ }).click()
  await page.getByRole('option', { name: 'Chuyển khoản' }).click()
  await expect(page.getByText('Vui lòng nhập đầy đủ thông tin')).toBeHidden()
  await page.getByLabel('Nhập số lượng').fill('45')
  await radio(page, 'Nhân sự kế toán:', 'Thuê ngoài').click()

  await button(page, 'Tiếp tục').click()
  await page.getByLabel(/^Doanh thu/).fill('180 tỷ')
  for (const capital of ['Nhu cầu vốn', 'Vốn tự có', 'Vốn vay ngân hàng']) {
    await page.getByRole('textbox', { name: capital }).fill('9 tỷ')
  }
  await radio(page, /^Nhu cầu với/, 'Có').click()
  await page.getByRole('checkbox', { name: 'LC' }).click()

  // The user has answered that the company needs other products. The next page therefore locks the checkbox
  // "Có nhu cầu với…" (needs other products).
  await button(page, 'Tiếp tục').click()
  await radio(page, /^Doanh nghiệp có đáp ứng/, 'Không đáp ứng').click()
  await expect(page.getByRole('checkbox', { name: /^Có nhu cầu với/ })).toBeDisabled()
  const sent = page.waitForRequest(SAVE)
  await button(page, 'Hoàn thành').click()
  const { jsonQuestion, ...rest } = (await sent).postDataJSON()
  expect(rest).toEqual({
    saleOppId: expect.stringMatching(/^\d+$/),
    fileIDs: [],
    rsId: rsIdOfPermission('Quản lý KH 360'),
    type: 'COMPLETE',
    id: null,
    customerInfoQuestionDTO: {
      operator: 'Người đại diện theo pháp luật',
      operatorExp: '12',
      accountingStaff: 'Thuê ngoài',
      industry: 'Thương mại',
      mainProduct: 'Rau quả sấy',
      marketDistribution: 'Toàn quốc',
      seasonalFactors: '',
      address: 'KCN Quang Minh',
      competitiveCriteria: '(Dịch vụ khuyến mãi);(Giá cả)',
      totalEmployees: '45',
      enterpriseCapacity: '(Khác: Nợ thuế)',
      otherInfo: '',
      infrastructure: '',
      businessRegistrationNumber: '0108472615',
    },
  })
  const record = JSON.parse(jsonQuestion)
  expect(record.question5).toEqual({ label: expect.stringMatching(/\*$/) })
  expect(record.question8.answer).toEqual([
    {
      partner: 'Nông sản Hồng Châu',
      merchandise: 'Rau củ',
      year: '2026',
      method: 'Chuyển khoản',
      position: 0,
      validate: true,
    },
  ])
  expect(record.question14).toMatchObject({ answer: '0', answer2Check: ['4'], answer2CheckLabel: ['LC'] })
  expect(record.conclude).toMatchObject({ answer: '1', reason: ['0'], reason1Text: '', reason2Text: '' })
  expect(record.fileImage).toEqual([
    {
      ecmFileId: expect.stringMatching(/^ECM-/),
      location: expect.stringMatching(/^Số \d+/),
      dateTime: '2026:12:26 09:05:00',
      userCode: 'RM00412',
      userName: 'Nguyễn Thu Hà',
    },
  ])
  await expect(page.getByText('Tạo mới bảng hỏi thành công!')).toBeVisible()
  await closeDialog(page)
  await expect(button(page, 'Tìm kiếm')).toBeVisible()
})

test('After the first draft, reloading the page opens it', async ({ page }) => {
  await openQuestionnaire(page, 'DRAFT', { changes: { statusQuestion: null } })
  await page.route(SAVE, route => route.fulfill({ json: {} }))
  await radio(page, /^Địa chỉ thực tế/, 'Trùng khớp').click()
  await button(page, 'Lưu nháp').click()
  await expect(page.getByText('Lưu nháp thành công!')).toBeVisible()
  const loaded = page.waitForRequest(LOAD)
  await logIn(page, { address: page.url() })
  await loaded
})

test('Leaving after the draft was saved shows no further dialog', async ({ page }) => {
  await openQuestionnaire(page, 'DRAFT')
  await page.getByLabel('Nhập lý do và địa chỉ thực tế').fill('Mới chuyển')
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu nháp' }).click()
  await expect(page.getByText('Lưu nháp thành công!')).toBeVisible()
  await closeDialog(page)
  await button(page, 'Quay lại').click()
  await expect(button(page, 'Tìm kiếm')).toBeVisible()
})

test('Typed text is neither lost by a failed save nor by leaving', async ({ page }) => {
  await openQuestionnaire(page, 'DRAFT')
  const reason = page.getByLabel('Nhập lý do và địa chỉ thực tế')
  await reason.fill('Mới chuyển ')
  await failRequests(page, SAVE, 'Đang bận')
  await clickWithoutFocus(button(page, 'Lưu nháp'))
  await expect(page.getByText('Đang bận')).toBeVisible()
  await closeDialog(page)
  await page.unroute(SAVE)

  await page.goBack()
  await expect(page.getByText('Bạn chưa lưu nháp thông tin đã nhập')).toBeVisible()
  const saved = page.waitForRequest(SAVE)
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu nháp' }).click()
  const { jsonQuestion, ...rest } = (await saved).postDataJSON()
  expect(rest).toEqual({
    saleOppId: expect.stringMatching(/^\d+$/),
    fileIDs: [],
    rsId: rsIdOfPermission('Quản lý KH 360'),
    type: 'DRAFT',
  })
  expect(JSON.parse(jsonQuestion)).toMatchObject({
    question1: { answer: '1', answer2Text: 'Mới chuyển' },
    // The app sets `reason` automatically. Its value "1" means "Khác" (other).
    conclude: { answer: '1', reason: ['1'] },
    noteBy: 'lan.pt',
  })
  await expect(page.getByText('Lưu nháp thành công!')).toBeVisible()
  await closeDialog(page)

  // The typed reason comes back when the user selects "Không trùng khớp" (doesn't match) again.
  await radio(page, /^Địa chỉ thực tế/, 'Trùng khớp').click()
  await expect(reason).toBeHidden()
  await radio(page, /^Địa chỉ thực tế/, 'Không trùng khớp').click()
  await expect(reason).toHaveValue('Mới chuyển')
  await button(page, 'Quay lại').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Tiếp tục' }).click()
  await expect(button(page, 'Tìm kiếm')).toBeVisible()
})

test('Evidence files are added together or not at all, and stay until the server has deleted them', async ({
  page,
}) => {
  await openQuestionnaire(page, 'INCOMPLETE', { changes: { source: 'ZORI', filterStatus: '3' } })
  await expect(page.getByText(/^Bổ sung ảnh chụp/)).toBeVisible()
  await expect(button(page, 'Lưu nháp')).toBeHidden()
  await openTab(page, 'Kết luận')
  const files = page.getByRole('button', { name: /^Xem file/ })
  await expect(files).toHaveCount(3)

  await upload(page, 'Chọn ảnh', [photograph, photograph, photograph])
  await expect(page.getByText(/vượt quá số lượng cho phép \(5 file\)/)).toBeVisible()
  await closeDialog(page)
  await page.keyboard.press('Escape')
  const document = { name: 'hop-dong', mimeType: 'application/pdf' }
  await upload(page, 'Chọn file', { ...document, buffer: Buffer.alloc(5_000_001) })
  await expect(page.getByText(/^File vượt quá dung lượng 5MB: 0_\d+_hop-dong\.pdf/)).toBeVisible()
  await closeDialog(page)
  await page.keyboard.press('Escape')

  // An upload has failed if its response contains no file ID such as "ECM-A".
  const nameless = [{ body: '' }, { json: {} }, { contentType: 'text/html', body: '<html></html>' }]
  const responses = [{ body: 'ECM-A' }, { status: 500, json: { description: 'Kho đầy' } }, ...nameless]
  await page.route(UPLOAD, route => {
    const response = responses.shift()
    return response ? route.fulfill(response) : route.continue()
  })
  await upload(page, 'Chọn ảnh', [photograph, photograph])
  await expect(page.getByText('Kho đầy')).toBeVisible()
  await closeDialog(page)
  for (const _ of nameless) {
    await upload(page, 'Chọn ảnh', photograph)
    await expect(page.getByText('Vui lòng thử lại')).toBeVisible()
    await closeDialog(page)
  }
  await expect(files).toHaveCount(3)
  const release = await holdRequests(page, UPLOAD)
  await upload(page, 'Chọn ảnh', [photograph, photograph])
  await expect(button(page, 'Hoàn thành')).toBeDisabled()
  // The saved draft must include the files that are still uploading.
  await button(page, 'Quay lại').click()
  const draft = page.waitForRequest(SAVE)
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu nháp' }).click()
  await expect(page.getByText('Xin vui lòng đợi...')).toBeVisible()
  release()
  expect(JSON.parse((await draft).postDataJSON().jsonQuestion).fileImage).toHaveLength(5)
  await expect(page.getByText('Lưu nháp thành công!')).toBeVisible()
  await closeDialog(page)
  await expect(files).toHaveCount(5)

  const DELETE = '**/delete-file?*'
  await failRequests(page, DELETE, 'Chưa xoá được')
  await button(page, 'Xoá file 1').click()
  await expect(page.getByText('Chưa xoá được')).toBeVisible()
  await closeDialog(page)
  await expect(files).toHaveCount(5)
  await page.unroute(DELETE)
  const deleted = page.waitForResponse(DELETE)
  await button(page, 'Xoá file 1').dblclick()
  await deleted
  await expect(files).toHaveCount(4)

  await button(page, 'Hoàn thành').click()
  await expect(page.getByText(/do KH chưa đồng ý khoản vay/)).toBeVisible()
  const saved = page.waitForRequest(SAVE)
  await page.getByRole('dialog').getByRole('button', { name: 'Lưu nháp' }).click()
  expect(JSON.parse((await saved).postDataJSON().jsonQuestion).fileImage).toHaveLength(4)
  await closeDialog(page)

  // Going back clears the questionnaire and must also close the open dialog. Otherwise, the dialog's "Lưu
  // nháp" (save draft) button could save an empty questionnaire.
  await button(page, 'Hoàn thành').click()
  await expect(page.getByText(/do KH chưa đồng ý khoản vay/)).toBeVisible()
  await page.goBack()
  await expect(button(page, 'Tìm kiếm')).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('A manager decides only once, and a rejected decision is not shown as a success', async ({ page }) => {
  const LOAD = '**/get-opportunity-question?*'
  await page.route(LOAD, route => route.fulfill({ json: { code: 'BH1' } }))
  await openQuestionnaire(page, 'UNAPPROVED', { user: 'lan.pt' })
  await expect(page.getByText('Có lỗi xảy ra, vui lòng thử lại')).toBeVisible()
  await page.unroute(LOAD)
  await button(page, 'Thử lại').click()
  await expect(radio(page, /^Địa chỉ thực tế/, 'Trùng khớp')).toBeDisabled()

  const REQUEST = '**/additional-requirements'
  await page.route(REQUEST, route => route.fulfill({ json: { status: 400, message: 'Đã có người duyệt' } }))
  await button(page, 'Yêu cầu bổ sung').click()
  await page.getByLabel('Nhập yêu cầu bổ sung').fill('  Thêm ảnh ')
  await button(page, 'Lưu').click()
  await expect(page.getByText('Đã có người duyệt')).toBeVisible()
  await closeDialog(page)
  await button(page, 'Huỷ').click()

  await button(page, 'Không đáp ứng').click()
  const RESULT = '**/update-approve-result'
  const release = await holdRequests(page, RESULT)
  const sent = page.waitForRequest(RESULT)
  await button(page, 'Xác nhận').click()
  expect((await sent).postDataJSON()).toEqual({
    code: expect.stringMatching(/^BH\d+/),
    zoriApplicationCode: expect.stringMatching(/^Z\d+/),
    result: 'Fail',
    rsId: rsIdOfPermission('Quản lý KH 360'),
  })
  await page.goBack()
  release()
  await expect(page.getByText(/không đáp ứng thành công/)).toBeVisible()
  const reloaded = page.waitForRequest(SEARCH)
  await button(page, 'Quay lại danh sách').click()
  await reloaded
  await expect(button(page, 'Tìm kiếm')).toBeVisible()
})

test('Evidence files can be viewed and downloaded, even after an error', async ({ page }) => {
  await openQuestionnaire(page, 'QUALIFY')
  await openTab(page, 'Kết luận')
  await expect(page.getByText('Ý kiến phê duyệt của CBQL: Đáp ứng')).toBeVisible()
  await expect(button(page, 'Chọn')).toBeHidden()

  const CONTENT = '**/sale-opportunity/download-file?*'
  await expect(button(page, 'Thử lại')).toBeHidden()
  await page.route(CONTENT, route => route.fulfill({ json: {} }))
  await button(page, 'Xem file 2').click()
  await expect(page.getByText(/^RM00412 - Nguyễn Thu Hà +09:20-21\/12\/2026$/)).toBeVisible()
  await button(page, 'Tải xuống').click()
  await expect(page.getByRole('dialog').getByText('Tải xuống thất bại')).toBeVisible()
  await closeDialog(page)
  await page.unroute(CONTENT)

  await button(page, 'File trước').click()
  await expect(button(page, 'File trước')).toBeHidden()
  const download = page.waitForEvent('download')
  await button(page, 'Tải xuống').click()
  expect((await download).suggestedFilename()).toMatch(/^ECM-\d+\.png$/)
  await expect(page.getByText('Đã lưu thành công!')).toBeVisible()
})
