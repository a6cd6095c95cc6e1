import { expect, type Page, type Request } from '@playwright/test'
import { decryptForUser } from '../sandbox/cipher'
import { documentImage } from '../sandbox/pictures'
import { button, expectUnloadQuestion, holdRequests, logIn, test, waitUntilRendered } from './app'

const OPENING = '**/onboarding-account'

const dialog = (page: Page, text: string | RegExp) => page.getByRole('dialog').filter({ hasText: text })
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true })
const row = (page: Page, name: string) => page.getByRole('row', { name })
const pressNext = (page: Page) => button(page, 'Tiếp tục').click()

/** Closes the dialog that shows the given text. */
async function closeMessage(page: Page, text: string | RegExp) {
  await dialog(page, text).getByRole('button', { name: 'Đóng' }).click()
}

/** Opens the wizard for the given account-opening request and its signatories. */
async function openWizardWith(page: Page, account: object, holders: object[]) {
  await page.route(`${OPENING}/check-account-v2?*`, route => route.fulfill({ json: { status: 2, account } }))
  await page.route(`${OPENING}/identity-paper?*`, route => route.fulfill({ json: holders }))
  await logIn(page, { address: '/SaleFlow?taxCode=0109000098' })
}

const picture = (name: string) => ({ name, mimeType: 'image/png', buffer: documentImage(320, 200) })

/**
 * Selects photos for both sides of an identity document. The file "blurred.png" simulates a blurred photo.
 */
async function photograph(page: Page, name: string, isAgain = false) {
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Chụp ảnh giấy tờ tùy thân').click()
  if (isAgain) {
    await dialog(page, 'Việc chọn lại sẽ xoá thông tin').getByRole('button', { name: 'Xác nhận' }).click()
  }
  await (await chooser).setFiles([picture(name), picture('back.png')])
}

/** Decrypts the signatories' data in an HTTP request. */
function signatoriesIn(request: Request) {
  return JSON.parse(decryptForUser('ha.nt', request.postDataJSON().encryptData))
}

test("A representative's identity document is read by OCR, and the representative is saved", async ({
  page,
}) => {
  await logIn(page, { address: '/SaleFlow?taxCode=0109000011' })
  await button(page, 'Người đại diện hợp pháp').click()
  await button(page, 'Xác nhận').click()
  await closeMessage(page, 'Vui lòng kiểm tra lại Quốc tịch Người đại diện')

  await photograph(page, 'blurred.png')
  await closeMessage(page, 'Giấy tờ tùy thân tờ bị mờ/nhoè')
  await expect(field(page, 'Quốc tịch')).toHaveValue('Việt Nam')
  await photograph(page, 'cut-off.png', true)
  await closeMessage(page, 'Giấy tờ tùy thân bị mất góc')
  await expect(field(page, 'Quốc tịch')).toHaveValue('')
  await photograph(page, 'unlimited.png')
  await expect(field(page, 'Họ tên')).toHaveValue(/./)

  await field(page, 'Email').fill('an @songxanh.example')
  await page.getByRole('checkbox', { name: 'Digital OTP' }).click()
  await field(page, 'Điện thoại').fill('0912640385')
  await field(page, 'Tên đăng nhập Qelto').fill('an_01')
  await button(page, 'Xác nhận').click()
  await closeMessage(page, 'Tên đăng nhập Qelto không hợp lệ!')
  await field(page, 'Tên đăng nhập Qelto').fill('songxanh01')

  const uploaded = page.waitForResponse(`${OPENING}/upload`)
  const stored = page.waitForRequest(request => /identity-paper$/.test(request.url()))
  await button(page, 'Xác nhận').click()
  expect(await (await uploaded).json()).toMatchObject([{ fileType: 2 }, { fileType: 2 }])
  const [holder, ...others] = signatoriesIn(await stored)
  expect(others).toEqual([])
  expect(holder).toMatchObject({
    role: 2,
    isOcr: true,
    isoCodeOfCountry: 'VN',
    email: 'an@songxanh.example',
    digitalOTPPhone: '0912640385',
  })

  // When the user takes a new photo, the app first deletes the signatory on the server. Block that request:
  // the form must keep the old data and photos.
  await row(page, holder.fullName).click()
  await page.route(`${OPENING}/identityPaper?*`, route => route.abort())
  await button(page, 'Chụp ảnh giấy tờ tùy thân').click()
  await dialog(page, 'Việc chọn lại').getByRole('button', { name: 'Xác nhận' }).click()
  await closeMessage(page, 'Lỗi kết nối mạng')
  await field(page, 'Họ tên').fill('Trần 2 An')
  const changed = page.waitForRequest(request => /identity-paper$/.test(request.url()))
  await button(page, 'Xác nhận').click()
  const attachmentOutputs = [expect.anything(), expect.anything()]
  expect(signatoriesIn(await changed)).toMatchObject([
    { id: expect.any(Number), fullName: 'Trần  An', isOcr: false, attachmentOutputs },
  ])
  await expect(row(page, 'Trần An Người đại diện theo pháp luật Releaser + Approver')).toBeVisible()
})

test('The browser asks before closing the page if only the signatory on the other tab is unsaved', async ({
  page,
}) => {
  await openWizardWith(page, { id: 7001, step: 2 }, [{ id: 12, role: 2, fullName: 'Phạm Việt' }])
  await row(page, 'Phạm Việt').click()
  await expect(field(page, 'Họ tên')).toHaveValue('Phạm Việt')
  await expectUnloadQuestion(page, false)
  await page.getByRole('tab', { name: 'Người đại diện theo ủy quyền' }).click()
  await field(page, 'Họ tên').fill('Ngô Mai')
  await page.getByRole('tab', { name: 'Người đại diện theo pháp luật' }).click()
  await expect(field(page, 'Họ tên')).toHaveValue('Phạm Việt')
  await expectUnloadQuestion(page)
})

test('With one approval level, only one accountant is allowed', async ({ page }) => {
  const account = { id: 7001, step: 3, approvalLevel: 2, segmentByRevenue: '1' }
  await openWizardWith(page, account, [
    { id: 11, role: 1, fullName: 'Lê Hoa' },
    { id: 14, role: 4, fullName: 'Vũ Long' },
    { id: 15, role: 5, fullName: 'Ngô Mai' },
    { id: 12, role: 2, fullName: 'Phạm Việt', isOcr: false },
  ])
  await page.getByRole('tab', { name: 'Chọn vai trò' }).click()
  const oneLevel = page.getByRole('radio', { name: 'Chế độ 1 cấp duyệt' })
  const accept = async () => {
    await oneLevel.click()
    await dialog(page, 'tự động xoá kế toán viên').getByRole('button', { name: 'Xác nhận' }).click()
  }
  await page.route(`${OPENING}/identityPaper?*`, route => route.abort(), { times: 1 })
  await accept()
  await closeMessage(page, 'Lỗi kết nối mạng')
  await expect(oneLevel).not.toBeChecked()
  await expect(row(page, 'Ngô Mai')).toBeVisible()

  const deleted: string[] = []
  await page.route(`${OPENING}/identityPaper?*`, route => {
    deleted.push(new URL(route.request().url()).search)
    return route.fulfill({ json: {} })
  })
  await accept()
  await expect(oneLevel).toBeChecked()
  await expect(row(page, 'Lê Hoa Kế toán trưởng Maker')).toBeVisible()
  await button(page, 'Kế toán viên').click()
  await closeMessage(page, 'Chế độ một cấp duyệt chỉ cho phép nhập Kế toán trưởng hoặc Kế toán viên')

  await button(page, 'Xoá Lê Hoa').click()
  await dialog(page, 'sẽ xóa cả thông tin Người được ủy quyền')
    .getByRole('button', { name: 'Đồng ý' })
    .click()
  await expect(row(page, 'Vũ Long')).toBeHidden()
  expect(deleted).toEqual(['?id=15', '?id=11'])

  // A message asks the user to scan the representative's identity document. The user skips this.
  await pressNext(page)
  const level = page.waitForRequest(`${OPENING}/approval-level?*`)
  await dialog(page, 'Anh/ chị vui lòng OCR GTTT').getByRole('button', { name: 'Bỏ qua' }).click()
  expect((await level).url()).toMatch(/onBoardingAccountId=7001&level1=true$/)
  await expect(page.getByRole('tab', { name: 'Upload hồ sơ' })).toHaveAttribute('aria-selected', 'true')
})

test('Without OCR, an identity document is only photographed', async ({ page }) => {
  await openWizardWith(page, { id: 7001, step: 2 }, [])
  await button(page, 'Kế toán viên').click()
  // Editing the name by hand turns OCR off.
  await field(page, 'Họ tên').fill('Ngô Mai')
  await expect(page.getByRole('checkbox', { name: /công nghệ OCR/ })).not.toBeChecked()
  const shoot = async () => {
    const chooser = page.waitForEvent('filechooser')
    await button(page, 'CHỤP ẢNH').click()
    await (await chooser).setFiles(picture('side.png'))
  }
  await button(page, 'Chụp ảnh giấy tờ tùy thân').click()
  await shoot()
  await expect(button(page, 'Hoàn tất')).toBeDisabled()
  await page.keyboard.press('Escape')
  await button(page, 'Chụp ảnh giấy tờ tùy thân').click()
  await shoot()
  await page.getByRole('tab', { name: 'Mặt sau' }).click()
  await shoot()
  await button(page, 'Hoàn tất').click()
  await expect(field(page, 'Họ tên')).toHaveValue('Ngô Mai')
  await button(page, 'Xác nhận').click()
  await closeMessage(page, 'Địa chỉ không được để trống!')
})

/** Draws a stroke on the open signature pad. */
async function draw(page: Page) {
  await page.mouse.move(400, 400)
  await page.mouse.down()
  await page.mouse.move(600, 300)
  await page.mouse.move(700, 450)
  await page.mouse.up()
}

test('Signatures are submitted only if the vanity account number is still available', async ({ page }) => {
  const release = await holdRequests(page, `${OPENING}/check-account-data-change`)
  const late = page.waitForResponse(`${OPENING}/check-account-data-change`)
  await logIn(page, { address: '/SaleFlow?taxCode=0109000014' })
  const open = async () => {
    await pressNext(page)
    await button(page, 'Đồng ý').click()
  }
  const slot = (name: string) => button(page, `Chữ ký ${name}`)
  await expect(slot('Kế toán trưởng/ người phụ trách kế toán')).toBeDisabled()
  await open()
  // A late result of the financial crime screening must not close the error message.
  release()
  await waitUntilRendered(page, late)
  await closeMessage(page, 'Thông tin mở tài khoản nhập không đầy đủ')

  await slot('Người đại diện hợp pháp').click()
  const save = button(page, 'Lưu')
  await expect(save).toBeDisabled()
  await draw(page)
  await button(page, 'Xóa').click()
  await expect(save).toBeDisabled()
  await draw(page)
  await page.route(`${OPENING}/upload`, route => route.abort(), { times: 1 })
  await save.click()
  await closeMessage(page, 'Lỗi kết nối mạng')
  const uploaded = page.waitForResponse(`${OPENING}/upload`)
  await save.click()
  expect(await (await uploaded).json()).toMatchObject([{ fileType: 4, type: 'image/jpeg' }])
  await expect(save).toBeHidden()
  await slot('Chuyên viên quan hệ Khách hàng').click()
  await draw(page)
  await save.click()
  await expect(button(page, /^Xoá Chữ ký/)).toHaveCount(2)

  await page.route(
    `${OPENING}/beautiful-account?*`,
    route => route.fulfill({ json: [{ accountList: [] }] }),
    {
      times: 1,
    },
  )
  const confirmed: string[] = []
  page.on('request', request => {
    if (request.url().includes('signature-completed')) confirmed.push(request.method())
  })
  await open()
  await closeMessage(page, 'Tài khoản số đẹp bạn chọn đã tồn tại. Vui lòng chọn lại số tài khoản')
  expect(confirmed).toEqual([])
  await open()
  await expect(page.getByRole('tab', { name: 'Mở tài khoản' })).toHaveAttribute('aria-selected', 'true')
  expect(confirmed).toEqual(['POST'])
})

test('A signature stays complete if the window becomes smaller before it is saved', async ({ page }) => {
  await openWizardWith(page, { id: 7006, step: 4 }, [{ id: 1, role: 3, fullName: 'Phạm Việt' }])
  const slot = button(page, 'Chữ ký Người đại diện hợp pháp')
  await slot.click()
  await expect(button(page, 'Lưu')).toBeDisabled()
  // Draw a stroke near the right edge, outside the smaller window that follows.
  await page.mouse.move(1040, 300)
  await page.mouse.down()
  await page.mouse.move(1040, 500)
  await page.mouse.up()
  await page.setViewportSize({ width: 800, height: 800 })
  await button(page, 'Lưu').click()
  const hasInk = (picture: HTMLImageElement) => {
    const { width, height } = picture
    const canvas = new OffscreenCanvas(width, height).getContext('2d')
    canvas?.drawImage(picture, 0, 0, width, height)
    return canvas?.getImageData(0, 0, width, height).data.some(value => value < 200)
  }
  await expect.poll(() => slot.locator('img').evaluate(hasInk)).toBe(true)
})

test("A customer blocked by the screening can't add or delete signatures", async ({ page }) => {
  const found = { isChanged: true, previousStatus: 'CTMER', message: 'Khách hàng thuộc danh sách cấm' }
  await page.route(`${OPENING}/check-account-data-change`, route => route.fulfill({ json: found }))
  await openWizardWith(page, { id: 7005, step: 4 }, [{ id: 1, role: 3, fullName: 'Phạm Việt' }])
  await closeMessage(page, found.message)
  await expect(page.getByText('Phạm Việt').last()).toBeVisible()
  await expect(button(page, 'Chữ ký Người đại diện hợp pháp')).toBeDisabled()
  await expect(button(page, /^Xoá Chữ ký/)).toHaveCount(0)
  await expect(page.getByText('Bấm vào để bắt đầu ký')).toHaveCount(0)
})
