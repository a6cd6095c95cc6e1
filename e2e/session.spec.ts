import { expect, type Page } from '@playwright/test'
import { failRequests, logIn, tab, test } from './app'

const RATING = '**/rating-feature/crm/add'

const loginButton = (page: Page) => page.getByRole('button', { name: 'Đăng nhập' })

test('The login page loads less than 500 kB of scripts', async ({ page }) => {
  const scripts: Promise<number>[] = []
  page.on('requestfinished', request => {
    if (request.resourceType() === 'script')
      scripts.push(request.sizes().then(sizes => sizes.responseBodySize))
  })
  await page.goto('/')
  await expect(loginButton(page)).toBeVisible()
  const total = (await Promise.all(scripts)).reduce((sum, size) => sum + size, 0)
  expect(total).toBeGreaterThan(0)
  expect(total).toBeLessThan(500_000)
})

test('Empty login fields show an error, and no request is sent', async ({ page }) => {
  const requests: string[] = []
  page.on('request', request => requests.push(request.url()))
  await page.goto('/')
  await loginButton(page).click()
  await expect(page.getByText('Vui lòng nhập tên đăng nhập')).toBeVisible()
  await expect(page.getByText('Vui lòng nhập mật khẩu')).toBeVisible()
  expect(requests.filter(url => url.includes('oauth'))).toEqual([])
})

test('A wrong password shows an error and keeps the user name', async ({ page }) => {
  await page.goto('/')
  const password = page.getByLabel('Mật khẩu', { exact: true })
  await page.getByLabel('Tên đăng nhập').fill('ha.nt')
  await password.fill('nhầm')
  await loginButton(page).click()
  await expect(page.getByText('Tên đăng nhập hoặc mật khẩu không đúng')).toBeVisible()
  await expect(page.getByLabel('Tên đăng nhập')).toHaveValue('ha.nt')
  await expect(password).toBeFocused()
})

// All requests that a login needs. In each test, one of them first fails and then returns invalid data.
for (const path of [
  'oauth/token',
  'employees/current',
  'employees/by-hrs-code/*',
  'employees/current/blocks',
  'functions/menu',
  'commons?*',
  'oauth/permissions',
]) {
  test(`A login that fails at ${path} can be repeated`, async ({ page }) => {
    const address = `**/v1.0/${path}`
    await page.route(address, route => route.abort())
    await page.goto('/')
    await page.getByLabel('Tên đăng nhập').fill('ha.nt')
    const attempt = async () => {
      await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
      await loginButton(page).click()
    }
    await attempt()
    await expect(page.getByText('Lỗi kết nối mạng, vui lòng kiểm tra lại!')).toBeVisible()

    await page.unroute(address)
    const body = path === 'oauth/permissions' ? '{}' : '<html>proxy</html>'
    await page.route(address, route => route.fulfill({ status: 200, body }))
    await attempt()
    await expect(page.getByRole('alert')).toBeVisible()
    await expect(tab(page, 'Cá nhân')).toBeHidden()

    await page.unroute(address)
    await attempt()
    await expect(tab(page, 'Cá nhân')).toBeVisible()
  })
}

test('Each user sees the tabs of their function menu', async ({ page }) => {
  await logIn(page, { user: 'minh.lq' })
  await expect(tab(page, 'Khách hàng')).toBeVisible()
  await expect(tab(page, 'KYC TTQT')).toBeHidden()
  await expect(tab(page, 'Cá nhân')).toBeVisible()
})

test('A click on a tab opens it even if the mouse moves', async ({ page }) => {
  await logIn(page)
  const label = tab(page, 'Khách hàng').getByText('Khách hàng')
  await label.hover()
  await page.mouse.down()
  await label.hover({ position: { x: 5, y: 5 } })
  await page.mouse.up()
  await expect(tab(page, 'Khách hàng')).toHaveAttribute('aria-selected', 'true')
})

test("The keyboard can't reach the tabs in the background", async ({ page }) => {
  await logIn(page)
  const inDashboard = page.getByText('Lịch làm việc', { exact: true })
  await expect(inDashboard).toBeVisible()
  await tab(page, 'Cá nhân').click()
  await expect(inDashboard).toBeHidden()
})

test('The URL is kept after the login, but not for another user', async ({ page }) => {
  await logIn(page, { address: '/CreateSign?title=A&type=4' })
  await expect(page).toHaveURL(/CreateSign/)
  await page.getByRole('button', { name: 'Đóng' }).click()
  await tab(page, 'Cá nhân').click()
  await page.getByRole('button', { name: 'Đăng xuất' }).click()
  await expect(page.getByLabel('Tên đăng nhập')).toHaveValue('ha.nt')
  await page.getByLabel('Tên đăng nhập').fill('lan.pt')
  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await loginButton(page).click()
  await expect(page.getByText('Phạm Thị Lan')).toBeVisible()
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true')
})

test("The browser caches none of the server's data", async ({ page }) => {
  await logIn(page)
  const kept = (path: string) =>
    fetch(path, { cache: 'only-if-cached', mode: 'same-origin' }).then(
      () => true,
      () => false,
    )
  expect(await page.evaluate(kept, '/')).toBe(true)
  expect(await page.evaluate(kept, '/rm-profile/v1.0/employees/current')).toBe(false)
})

test('The browser history contains no notes and restores nothing for the next user', async ({ page }) => {
  await page.clock.install()
  await page.route('**/customer-activity-log/find-all?*', route =>
    route.fulfill({ json: { content: [{ id: 1, type: 'NOTE', content: 'Đồng ý gặp' }], totalPages: 1 } }),
  )
  await logIn(page, { address: '/CustomerDetail?customerCode=18203457&tab=8' })
  const addresses: string[] = []
  page.on('framenavigated', frame => addresses.push(frame.url()))
  await page.getByRole('tab', { name: 'Lịch sử hoạt động' }).click()
  await page.getByRole('button', { name: 'Thao tác' }).first().click()
  await page.getByRole('menuitem').click()
  const note = page.getByPlaceholder('Nhập nội dung')
  await expect(note).toHaveValue('Đồng ý gặp')
  await page.clock.fastForward(901_000)
  await page.getByRole('button', { name: 'Đồng ý' }).click()

  await page.getByLabel('Mật khẩu', { exact: true }).fill('velquin')
  await loginButton(page).click()
  await expect(tab(page, 'Cá nhân')).toBeVisible()
  await page.goForward()
  await page.goForward()
  await tab(page, 'Cá nhân').click()
  await expect(note).toBeHidden()
  expect(addresses.join()).not.toContain('content')
})

test("A link can't put its own text into a message, a note or a form", async ({ page }) => {
  await logIn(page, { address: '/DiaLogCreact?tile=Gọi 1900&textButom=close' })
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByText('Gọi 1900')).toBeHidden()
  await logIn(page, { address: '/EditNote?id=1&content=Gọi 1900' })
  await expect(tab(page, 'Dashboard')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByPlaceholder('Nhập nội dung')).toBeHidden()
  await logIn(page, { address: '/CreateSign?title=Gọi 1900&type=4' })
  await expect(page.getByRole('button', { name: 'Xóa' })).toBeVisible()
  await expect(page.getByText('Gọi 1900')).toBeHidden()
})

test('The back key shows a confirmation before logging out', async ({ page }) => {
  await logIn(page)
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Hủy bỏ' }).click()
  await expect(tab(page, 'Cá nhân')).toBeVisible()
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Đồng ý' }).click()
  await expect(loginButton(page)).toBeVisible()
})

test('An expired token ends the session with a single dialog', async ({ page }) => {
  let release = () => {}
  const loggedIn = new Promise<void>(resolve => {
    release = resolve
  })
  for (const path of ['blocks?*', 'employee-account-types?*']) {
    await page.route(`**/v1.0/${path}`, async route => {
      await loggedIn
      await route.fulfill({ status: 401, json: {} })
    })
  }
  await logIn(page)
  release()
  await expect(page.getByText('Hết phiên đăng nhập')).toHaveCount(1)
  await page.getByRole('button', { name: 'Đồng ý' }).click()
  await expect(page.getByText('Hết phiên đăng nhập')).toBeHidden()
  await expect(loginButton(page)).toBeVisible()
})

test('A hidden window ends its session after 900 seconds without activity, and refreshes its token until then', async ({
  page,
}) => {
  await page.clock.install()
  await logIn(page)
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' })
    document.dispatchEvent(new Event('visibilitychange'))
  })
  const refreshed = page.waitForRequest('**/oauth/token')
  await page.clock.runFor(840_000)
  // Even a click on an empty area keeps the session open.
  await page.mouse.click(800, 35)
  await page.clock.runFor(840_000)
  await expect(tab(page, 'Cá nhân')).toBeVisible()
  await page.clock.runFor(70_000)
  await refreshed
  await expect(page.getByText('Hết phiên đăng nhập')).toBeVisible()
  await page.getByRole('button', { name: 'Đồng ý' }).click()
  await expect(loginButton(page)).toBeVisible()
})

test('Language and theme are saved on the device', async ({ page }) => {
  await logIn(page)
  await tab(page, 'Cá nhân').click()
  await tab(page, 'Khung tối').click()
  await logIn(page)
  await tab(page, 'Cá nhân').click()
  await expect(tab(page, 'Khung tối')).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'English' }).click()
  await expect(page.getByText('User name')).toBeVisible()
  await page.reload()
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible()
})

test('Users rate the app, and are asked whether they want to rate another feature', async ({ page }) => {
  await logIn(page, { address: '/UserInfo' })
  await page.getByRole('button', { name: 'Đánh giá ứng dụng' }).click()
  await page.getByRole('radio', { name: '4/5' }).click()
  await failRequests(page, RATING, 'Hệ thống đang bận', 1)
  await page.getByRole('button', { name: 'Gửi đánh giá' }).click()
  await expect(page.getByText('Hệ thống đang bận')).toBeVisible()
  const rating = page.waitForRequest(RATING)
  await page.getByRole('button', { name: 'Gửi đánh giá' }).click()
  expect((await rating).postDataJSON()).toMatchObject({ channel: 'APP', rating: 4 })
  await page.getByRole('button', { name: 'Tiếp tục đánh giá' }).click()
  await expect(page.getByRole('radio', { name: '4/5' })).not.toBeChecked()
})

test('A screen whose code fails to load can be retried', async ({ page }) => {
  await logIn(page)
  await expect(page.getByRole('button', { name: 'Tuần hiện tại' })).toBeVisible()
  await page.route('**/*.js', route => route.abort())
  await tab(page, 'Khách hàng').click()
  await expect(page.getByText('Có lỗi trong quá trình xử lý, vui lòng thử lại')).toBeVisible()
  await page.unroute('**/*.js')
  await page.getByRole('button', { name: 'Thử lại' }).click()
  await expect(page.getByText('Mã khách hàng').first()).toBeVisible()
})
