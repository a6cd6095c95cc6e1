/*
 * Opens the dashboard's month picker, expects `collapsedBoxes` to find nothing, and then taps a
 * month, a year and the confirm button to select March 2025.
 */
import { expect, test } from 'vitest'
import { collapsedBoxes } from './layoutProblems'
import { startTablet } from './tablet'

test('the month picker shows all months, and one can be selected', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  await tablet.tap('Dashboard khách hàng')
  await tablet.tap(/^Thời điểm báo cáo \d/)
  expect(collapsedBoxes(tablet)).toEqual([])
  for (const name of ['T3', '2025', 'Xác nhận']) await tablet.tap(name)
  expect(tablet.texts()).toContain('03/2025')
})
