/*
 * Checks what opens on top of a screen or grows within it: menus, dialogs, the image viewer and
 * expandable cards. The tests compare positions, visible texts and whether controls can still be
 * reached.
 */
import { expect, test } from 'vitest'
import { isInView, unreachableControls } from './layoutProblems'
import { startTablet } from './tablet'

async function loggedIn() {
  const tablet = await startTablet()
  await tablet.logIn()
  return tablet
}

test('a menu opens just below its field', async () => {
  const tablet = await loggedIn()
  // `path` starts with the view itself and goes outwards, so this finds the nearest focusable view
  // around the text.
  const field = tablet.find('Tuần').path.find(view => view.props.focusable)?.box
  await tablet.tap('Tuần')
  const menu = tablet.find('Tháng').path.find(view => view.props.position === 'absolute')?.box
  // With a field at y 100 and a height of 40, the menu must start at 144. If either box is
  // missing, the expression isn't a number and the test fails.
  expect(field && menu && menu.y - field.y - field.height).toBe(4)
})

test('a long notification can be expanded', async () => {
  const tablet = await loggedIn()
  await tablet.tap(/^Thông báo/)
  await tablet.tap('xem thêm')
  expect(tablet.texts()).toContain('thu lại')
})

test('the image viewer shows the next image, and the system bars cover no buttons', async () => {
  const tablet = await loggedIn()
  await tablet.open('OnboardSupportDetail', { id: 1001 })
  await tablet.tap(/^\+\d/)
  await tablet.tap('Ảnh sau')
  // One step forward leads to image 5, so the viewer must have opened at the fourth image and not
  // at the first.
  expect(tablet.texts()).toContain('5/7')
  expect(unreachableControls(tablet)).toEqual([])
})

test('a tap in a dialog extends the session', async () => {
  const tablet = await loggedIn()
  await tablet.back()
  // Neither wait alone reaches the 900,000 ms of an idle session, but together they make
  // 1,000,000. The tap between them must therefore restart the countdown.
  await tablet.rest(800_000)
  await tablet.tap('Bạn có chắc chắn muốn đăng xuất?')
  await tablet.rest(200_000)
  expect(tablet.texts()).not.toContain('Hết phiên đăng nhập')
})

test('the rows of a tab can be reached while the cards above are expanded', async () => {
  const tablet = await loggedIn()
  await tablet.open('PotentialCustomerDetail', { leadCode: '615006' })
  await tablet.tap('Mở rộng')
  await tablet.tap('Thông tin tài chính')
  await tablet.tap('Lợi nhuận gộp (LNG)')
  expect(isInView(tablet, tablet.find('Lợi nhuận gộp (LNG)'))).toBe(true)
})
