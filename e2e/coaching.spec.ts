import { expect, type Page } from '@playwright/test'
import { button, expectUnloadQuestion, failRequests, logIn, tab, test } from './app'

const SUGGESTIONS = '**/coaching/findAll'
const SAVE = '**/coaching/plan'

const rms = (page: Page) => page.getByRole('cell', { name: /^RM0/ })

test('A manager finds an RM below the standard and schedules a meeting', async ({ page }) => {
  await logIn(page, { user: 'lan.pt', address: '/Coaching' })
  const search = page.getByRole('textbox', { name: 'Tìm kiếm' })
  await search.fill('thu hà')
  await button(page, 'Tìm kiếm').click()
  await expect(rms(page)).toHaveText(['RM00412'])

  await page.getByRole('radio', { name: 'Cá nhân' }).click()
  await expect(search).toHaveValue('')
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
  await page.getByRole('radio', { name: 'Quản lý' }).click()
  await expect(rms(page).nth(3)).toBeVisible()

  // The first tap on "Đặt lịch" (schedule) only searches for the RM. The second tap opens the form.
  await search.fill('RM01001')
  await button(page, 'Đặt lịch').first().click()
  await expect(rms(page)).toHaveText(['RM01001'])
  await button(page, 'Đặt lịch').click()
  await expect(page.getByText('RM01001 - Lý Bích Ngọc')).toBeVisible()

  // Adding a participant must not remove the logged-in manager, Phạm Thị Lan.
  await page.getByRole('button', { name: 'Thêm người thực hiện' }).click()
  await page.getByText('RM00956 - Trần Đức Mạnh').click()
  await button(page, 'Xác nhận').click()
  const form = page.getByRole('dialog')
  await expect(form.getByText('RM00956 - Trần Đức Mạnh')).toBeVisible()
  await expect(form.getByText('Phạm Thị Lan')).toBeVisible()
})

test('A failed reload shows an error, even after an empty list', async ({ page }) => {
  await page.route(SUGGESTIONS, route => route.fulfill({ json: [] }))
  await logIn(page, { address: '/Coaching' })
  await expect(page.getByText('Không có dữ liệu')).toBeVisible()
  await failRequests(page, SUGGESTIONS)
  await button(page, 'Thử lại').click()
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()
})

test('An RM plans a month, and a rejected save keeps the typed text', async ({ page }) => {
  await logIn(page, { address: '/Coaching' })
  await tab(page, 'Đặt kế hoạch sau coaching').click()
  await expect(page.getByRole('radio', { name: 'Quản lý' })).toBeDisabled()
  await button(page, 'Chỉnh sửa').click()

  const targets = page.getByRole('textbox', { name: 'Mục tiêu coaching' })
  await targets.last().fill('25o')
  await expect(page.getByText('chỉ được nhập số')).toBeVisible()
  await expect(button(page, 'Lưu')).toBeDisabled()
  await targets.last().fill('250')
  await page.getByRole('textbox', { name: 'Ghi chú' }).first().fill('Gặp hai khách hàng')
  await button(page, 'Lưu').click()
  await expect(page.getByText('Mục tiêu coaching không được vượt quá 200%')).toBeVisible()
  await button(page, 'Thử lại').click()

  await expect(targets.last()).toHaveValue('250')
  await targets.last().fill('95')
  const [request] = await Promise.all([page.waitForRequest(SAVE), button(page, 'Lưu').click()])
  expect(request.postDataJSON()).toEqual({
    data: [
      expect.objectContaining({ notes: 'Gặp hai khách hàng', target: null }),
      expect.objectContaining({ target: 95, error: '', rmTitleCode: 'CVTTTM' }),
    ],
  })
  await expect(
    page.getByRole('row').filter({ hasText: 'Thu dịch vụ' }).getByRole('cell', { name: '95' }),
  ).toBeVisible()
  await expect(page.getByRole('cell', { name: 'Nguyễn Thu Hà' })).toBeVisible()

  await tab(page, 'Kế hoạch thứ hai').click()
  await expect(page.getByRole('cell', { name: '95' })).toBeVisible()
  await tab(page, 'Đặt kế hoạch sau coaching').click()

  await button(page, 'Chỉnh sửa').click()
  await targets.last().fill('7')
  await button(page, 'Hủy bỏ').click()
  await expect(page.getByRole('cell', { name: '95' })).toBeVisible()
  // Selecting another month changes nothing until the user searches.
  await page.getByRole('button', { name: /^Tháng \d/ }).click()
  await button(page, 'Trước').click()
  await button(page, 'Đồng ý').click()
  await expect(page.getByRole('cell', { name: '95' })).toBeVisible()
  const month = (await page.getByRole('button', { name: /^Tháng \d/ }).textContent())?.match(
    /\d\d\/\d{4}/,
  )?.[0]
  const [plans] = await Promise.all([
    page.waitForRequest('**/coaching/rmPlan*'),
    button(page, 'Tìm kiếm').click(),
  ])
  expect(new URL(plans.url()).searchParams.get('date')).toBe(month)
  await expect(page.getByRole('cell', { name: month }).first()).toBeVisible()
})

test('After one plan is saved, the browser still asks about the other', async ({ page }) => {
  await logIn(page, { address: '/Coaching' })
  const notes = page.getByRole('textbox', { name: 'Ghi chú' })
  for (const plan of ['Đặt kế hoạch sau coaching', 'Kế hoạch thứ hai']) {
    await tab(page, plan).click()
    await button(page, 'Chỉnh sửa').click()
    await notes.first().fill(`${plan}: gặp khách hàng`)
  }
  await button(page, 'Lưu').click()
  await expect(notes).toHaveCount(0)
  await expectUnloadQuestion(page)
})

test('Pulling the plan down reloads it only if it has no unsaved changes', async ({ page }) => {
  await logIn(page, { address: '/Coaching' })
  await tab(page, 'Đặt kế hoạch sau coaching').click()
  await button(page, 'Chỉnh sửa').click()
  const notes = page.getByRole('textbox', { name: 'Ghi chú' }).first()
  const pullDown = async () => {
    await notes.dispatchEvent('touchstart', { touches: [{ identifier: 0, pageY: 300 }] })
    await notes.dispatchEvent('touchend', { changedTouches: [{ identifier: 0, pageY: 500 }] })
  }
  const reloaded = page.waitForResponse('**/coaching/rmPlan*')
  await pullDown()
  await reloaded
  await notes.fill('Gặp khách hàng')
  await pullDown()
  await expect(notes).toHaveValue('Gặp khách hàng')
})
