/*
 * Checks that the on-screen keyboard leaves buttons within reach, that typing counts as activity
 * for the session, and that a half-finished date entry isn't lost when the user moves on.
 */
import { expect, test } from 'vitest'
import { unreachableControls } from './layoutProblems'
import { startTablet } from './tablet'

test('the keyboard covers no buttons of a screen or a dialog', async () => {
  const tablet = await startTablet()
  await tablet.type('Tên đăng nhập', 'ha.nt')
  await tablet.type('Mật khẩu', 'velquin')
  await tablet.tap('Đăng nhập')
  expect(tablet.route()).toBe('Dashboard')

  await tablet.open('OnboardSupportDetail', { id: 1001 })
  await tablet.tap('Hoàn thành')
  await tablet.type('Ghi chú hoàn thành', 'Đã gọi')
  expect(unreachableControls(tablet)).toEqual([])
})

// The two waits add up to 20 minutes, longer than the 15 minutes after which an idle session ends.
// The session only survives because the typing between them restarts the countdown.
test('typing keeps the session open', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('SearchAccount')
  await tablet.type(/^Từ ngày/, '01')
  await tablet.rest(600_000)
  tablet.keyboard.write('0101')
  await tablet.rest(600_000)
  expect(tablet.route()).toBe('SearchAccount')
})

test('a date is included in the search even if the user taps the button while typing it', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.open('SearchAccount')
  await tablet.type(/^Từ ngày/, '01012026')
  await tablet.tap('Tìm kiếm')
  const { updateDateFrom } = JSON.parse(`${tablet.network.last('search-card-identification').body}`)
  // Compares only the day in the local time zone, so the time of day in the request doesn't
  // matter.
  expect(new Date(updateDateFrom).toDateString()).toBe('Thu Jan 01 2026')
})
