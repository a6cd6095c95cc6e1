/*
 * Walks through the KYC tab: searching for a customer, filling in a form of several pages,
 * attaching documents, choosing approvers, generating a file and saving the record. The helpers
 * cover the shared path up to the second page of the form, and each test continues from there.
 * Uploads go through the browser's file chooser with small files held in memory. Requests are
 * aborted or held to check that a failure leaves the form usable and that only the latest search
 * counts.
 */
import { expect, type Page } from '@playwright/test'
import { button, holdRequests, logIn, test, waitUntilRendered } from './app'

/**
 * The contents are only a few bytes, so these files count as PDF or picture by their name and MIME
 * type.
 */
const pdf = { name: 'a.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') }
const picture = { name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('PNG') }

const group = (page: Page, name: string) => page.getByRole('group', { name })
const pressNext = (page: Page) => button(page, 'Tiếp theo').click()

async function search(page: Page, code: string) {
  await page.getByLabel('Code KH').fill(code)
  await button(page, 'Tìm kiếm').click()
}

/** Opens the KYC tab and searches for a customer. */
async function openKyc(page: Page, { user = 'ha.nt', code = '18203457' } = {}) {
  await logIn(page, { user })
  await page.getByRole('tab', { name: 'KYC TTQT' }).click()
  await search(page, code)
}

/** Starts a KYC form and fills in its first two pages. */
async function fillForm(page: Page) {
  // Ends on the second page without leaving it, so that a test can still change or check its
  // fields.
  await button(page, 'Khởi tạo KYC').click()
  await page.getByRole('checkbox', { name: 'TTR trả trước' }).click()
  await pressNext(page)
  await page.getByLabel('Các mặt hàng, dịch vụ kinh doanh chính').fill('Rau quả sấy')
  // Includes a decimal number and a zero. Both must reach the saved record as numbers, and the
  // zero must not be treated as an empty field.
  const sizes = {
    'Số lượng CBNV': '186',
    'Vốn điều lệ(tỷ đ)': '1200',
    'DT năm T-2': '90.5',
    'DT năm T-1': '0',
  }
  for (const [label, value] of Object.entries({ ...sizes, 'DT năm T': '120' })) {
    // `exact` is needed because "DT năm T" is also the beginning of "DT năm T-1" and "DT năm T-2".
    await page.getByLabel(label, { exact: true }).fill(value)
  }
  await page.getByLabel(/luồng hàng/).fill('Mua trong nước')
  await page.getByLabel(/luồng tiền/).fill('Bán ra nước ngoài')
}

type File = typeof pdf

async function uploadPdf(page: Page, name: string, file: File = pdf) {
  // The wait must start before the click that opens the chooser, or the event could be missed.
  const chooser = page.waitForEvent('filechooser')
  await group(page, name).getByRole('button', { name: 'Tải lên hồ sơ' }).click()
  await (await chooser).setFiles([file])
}

async function uploadPictures(page: Page, name: string, files: File[]) {
  const chooser = page.waitForEvent('filechooser')
  await group(page, name).getByRole('button', { name: 'Chụp/Tải ảnh' }).click()
  // Pictures take one more step than PDFs: a menu opens first, and the chooser only appears after
  // the gallery is selected.
  await page.getByRole('menuitem', { name: 'Chọn ảnh từ bộ sưu tập' }).click()
  await (await chooser).setFiles(files)
}

test('A KYC form is filled in, turned into a file and saved', async ({ page }) => {
  await openKyc(page)
  await expect(page.getByText('Công ty Cổ phần Thực phẩm Sông Xanh')).toBeVisible()
  await fillForm(page)

  // The customer's name comes from the bank. The user can change it, but not leave it empty.
  const name = page.getByLabel('Tên KH', { exact: true })
  await name.fill('')
  await pressNext(page)
  await expect(page.getByText('Vui lòng nhập tên KH')).toBeVisible()
  // A rejected page must also move the focus to the field that needs a value.
  await expect(name).toBeFocused()
  await name.fill('Sông Xanh')
  const hasNoStore = page
    .getByRole('radiogroup', { name: 'Kho hàng/cơ sở' })
    .getByRole('radio', { name: 'Không' })
  await hasNoStore.click()
  await pressNext(page)

  await uploadPdf(page, 'Đăng ký kinh doanh')
  // The next page stays closed while required documents are absent. The message names the invoice,
  // which is then added as two pictures.
  await pressNext(page)
  await expect(page.getByText('Vui lòng chọn ảnh/tài liệu hóa đơn VAT/HĐ đầu ra')).toBeVisible()
  await uploadPictures(page, 'Hóa đơn VAT', [picture, picture])
  await uploadPdf(page, 'Hình ảnh bên trong trụ sở')
  await pressNext(page)

  const head = page.getByRole('button', { name: /^TP\/PP chi nhánh/ })
  const director = page.getByRole('button', { name: /^Giám đốc\/Phó giám đốc chi nhánh/ })
  const address = 'AN@velquin.example'
  await head.click()
  await page.getByPlaceholder('Tìm kiếm').fill(address)
  await button(page, `Thêm ${address}`).click()
  await page.getByRole('option', { name: address }).click()
  // The same address in lower case must count as the same approver. The comparison of the two
  // approvers therefore has to ignore case.
  await director.click()
  await page.getByPlaceholder('Tìm kiếm').fill(address.toLowerCase())
  await button(page, `Thêm ${address.toLowerCase()}`).click()
  await page.getByRole('option', { name: address.toLowerCase() }).click()
  await expect(page.getByText('Vui lòng không chọn trùng lặp người ký duyệt')).toBeVisible()
  await director.click()
  await page.getByRole('option', { name: /^lan.pt/ }).click()
  await button(page, 'Tạo file').click()
  // A generated file can be deleted by hand after a confirmation, and then generated again.
  await page.getByRole('button', { name: /^Xóa file KYC_/ }).click()
  await button(page, 'Đồng ý').click()
  await expect(page.getByText(/^KYC_18203457_/)).toBeHidden()
  await button(page, 'Tạo file').click()
  await expect(page.getByText(/^KYC_18203457_/)).toBeVisible()

  // Selecting the same answer again keeps the generated KYC file.
  await button(page, 'Quay lại').click()
  await button(page, 'Quay lại').click()
  await hasNoStore.click()
  await pressNext(page)
  await pressNext(page)

  // If the user changes the form, the app deletes the generated KYC file.
  await button(page, 'Quay lại').click()
  await button(page, 'Quay lại').click()
  await page.getByLabel(/luồng hàng/).fill('Mua ở nước ngoài')
  await pressNext(page)
  // The request is expected at the second press, which returns to the last page. The first press
  // only leaves the changed page.
  const deleted = page.waitForRequest('**/kyc/delete-file/*')
  await pressNext(page)
  await deleted
  await expect(page.getByText(/^KYC_18203457_/)).toBeHidden()

  // The first attempt to save fails in the network. The form must keep its contents, because the
  // second attempt sends them without anything being entered again.
  await page.route('**/kyc/create', route => route.abort())
  await button(page, 'Hoàn thành').click()
  await expect(page.getByText('Lưu KYC thất bại, vui lòng kiểm tra lại thông tin nhập')).toBeVisible()
  await page.unroute('**/kyc/create')
  const created = page.waitForRequest('**/kyc/create')
  await button(page, 'Hoàn thành').click()
  const record = (await created).postDataJSON()
  // Covers what was entered along the way: the corrected name, the sizes as numbers and the
  // changed description of the goods. The approver added by address has no other details, so
  // `displayValue` repeats the address three times.
  expect(record).toMatchObject({
    kycType: 0,
    status: 1,
    isCompleted: true,
    isChanged: false,
    kycGeneral: {
      customerCode: '18203457',
      customerName: 'Sông Xanh',
      startDate: '2018-10-16T00:00',
      activeDate: '2018-10-16T00:00',
    },
    kycProduct: { productFocus: 'Rau quả sấy', isPrivateBusiness: false, isStock: true },
    kycEnterpriseSize: {
      quantityEmployee: 186,
      charterCapital: 1200,
      revenueT2: 90.5,
      revenueT1: 0,
      revenueT: 120,
    },
    kycLogisticInfo: { descriptionLogisticProduct: 'Mua ở nước ngoài' },
    kycApprovals: [
      {
        approverType: 0,
        email: address,
        signingSequence: 0,
        displayValue: `${address} - ${address} - ${address}`,
      },
      { approverType: 1, name: 'lan.pt', signingSequence: 1 },
    ],
  })
  expect(record).not.toHaveProperty('fileKycGen')
  // One PDF, two pictures and another PDF make four files. The two pictures belong to the same
  // group and share the type 6.
  expect(record.kycFiles).toHaveLength(4)
  expect(record.kycFileDTOList.map(({ type }: { type: number }) => type)).toEqual([1, 7, 6, 6])
  await expect(page.getByText('Lưu KYC thành công')).toBeVisible()
  await expect(page.getByRole('row', { name: /^1 TTR trả trước TP\/PP chi nhánh, GĐ/ })).toBeVisible()
})

test('Documents are limited in size and number, and can be opened and deleted', async ({ page }) => {
  await openKyc(page)
  await fillForm(page)
  await pressNext(page)
  const close = () => button(page, 'Đóng').click()
  // The names of uploaded files start with a running number. The locator is evaluated anew at each
  // use, so it follows uploads and deletions.
  const files = group(page, 'Đăng ký kinh doanh').getByRole('button', { name: /^\d+\./ })

  // 5,000,000 bytes are already too many, although this is less than 5 × 1024 × 1024 = 5,242,880.
  // The limit must not be raised to the binary value.
  await uploadPdf(page, 'Đăng ký kinh doanh', { ...pdf, buffer: Buffer.alloc(5_000_000) })
  await expect(page.getByText('File PDF vượt quá dung lượng cho phép (5MB)')).toBeVisible()
  await close()
  // The name still ends in `.pdf`, so the rejection has to come from the MIME type.
  await uploadPdf(page, 'Đăng ký kinh doanh', { ...pdf, mimeType: 'text/plain' })
  await expect(page.getByText('File không đúng định dạng')).toBeVisible()
  await close()
  // Three pictures at once exceed the limit of two files, and the whole selection is refused.
  await uploadPictures(page, 'Đăng ký kinh doanh', [picture, picture, picture])
  await expect(page.getByText('Đã vượt quá số lượng file cho phép')).toBeVisible()
  await close()

  // One of two uploads fails. The other file is kept.
  let uploads = 0
  await page.route('**/kyc/file-upload', route => {
    uploads += 1
    // Only the first upload is aborted. The counter keeps the handler in place for the second one
    // and for the PDF uploaded later.
    return uploads === 1 ? route.abort() : route.continue()
  })
  await uploadPictures(page, 'Đăng ký kinh doanh', [picture, picture])
  await expect(page.getByText('Tải file lên thất bại')).toBeVisible()
  await expect(files).toHaveCount(1)
  await uploadPdf(page, 'Đăng ký kinh doanh')
  await expect(files).toHaveCount(2)
  // With two files present, the message has to appear as soon as the button is pressed, before any
  // file is chosen.
  await group(page, 'Đăng ký kinh doanh').getByRole('button', { name: 'Tải lên hồ sơ' }).click()
  await expect(page.getByText('Đã vượt quá số lượng file cho phép')).toBeVisible()
  await close()

  const shown = page.waitForRequest('**/kyc/download-file/*')
  await files.last().click()
  // Opening a document downloads it with a request that must carry the login token and a message
  // ID that isn't empty.
  expect((await shown).headers()).toMatchObject({
    authorization: expect.stringMatching(/^Bearer ./),
    clientmessageid: expect.stringMatching(/./),
  })
  await close()

  // Reads the name of the first file at the time of the call, since the button for deleting it
  // contains that name.
  const remove = async () => {
    await button(page, `Xóa file ${await files.first().textContent()}`).click()
    await button(page, 'Đồng ý').click()
  }
  await page.route('**/kyc/delete-file/*', route => route.abort())
  await remove()
  await expect(page.getByText('Xóa file thất bại')).toBeVisible()
  // A failed deletion must leave the file in the list.
  await expect(files).toHaveCount(2)
  await page.unroute('**/kyc/delete-file/*')
  await remove()
  // The picture came first and is deleted, so the PDF is what remains. The array also requires
  // that there is exactly one file.
  await expect(files).toHaveText([/\.pdf$/])
})

test('A search shows whether the customer exists, and only the latest search counts', async ({ page }) => {
  const start = page.getByRole('button', { name: 'Khởi tạo KYC' })
  // An unknown customer and a failed lookup have different messages. Only the failed lookup offers
  // a retry.
  await openKyc(page, { code: '1' })
  await expect(page.getByText('Không tìm thấy thông tin khách hàng. Vui lòng kiểm tra lại')).toBeVisible()
  await expect(start).toBeDisabled()
  await search(page, '18238915')
  await expect(page.getByText('Không lấy được dữ liệu của khách hàng. Vui lòng thử lại sau.')).toBeVisible()
  await expect(button(page, 'Thử lại')).toBeVisible()

  const releaseFirst = await holdRequests(page, '**/get-kycs?customerCode=18203457')
  await search(page, '18203457')
  // The second search is sent while the KYC list of the first customer is still held back, so the
  // older answer arrives last.
  await search(page, '18234406')
  await expect(page.getByText('Công ty TNHH Vận tải Bắc Nam')).toBeVisible()
  const late = page.waitForResponse('**/get-kycs?customerCode=18203457')
  releaseFirst()
  await waitUntilRendered(page, late)
  // The second customer has no KYC records. If the late answer were used, the first customer's
  // records would appear here.
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
  await expect(page.getByText('Công ty TNHH Vận tải Bắc Nam')).toBeVisible()

  // The app starts a KYC for the customer code in the search field, even if the user hasn't searched for it.
  await page.getByLabel('Code KH').fill('../1')
  // The slash must be encoded. Otherwise `../` would be resolved as a step up in the path, and the
  // request would go to another address.
  const requested = page.waitForRequest('**/customers/..%2F1')
  await start.click()
  await requested
  await expect(page.getByText('Không tải được thông tin khách hàng ../1')).toBeVisible()
})

test('A trainee RM sees a message instead of the KYC form', async ({ page }) => {
  await openKyc(page, { user: 'manh.td' })
  await button(page, 'Khởi tạo KYC').click()
  await expect(page.getByText(/RM tập sự chưa thực hiện được.* tttm@velquin.example/)).toBeVisible()
  await button(page, 'Đã hiểu').click()
  // Closing the message leads back to the KYC history, not into the form.
  await expect(page.getByText('Lịch sử KYC')).toBeVisible()
})
