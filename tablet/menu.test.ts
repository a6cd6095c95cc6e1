/*
 * Checks that a menu touches or nearly touches the lower edge of its field.
 */
import { expect, test } from 'vitest'
import { startTablet } from './tablet'

test('a menu opens right below its field', async () => {
  const tablet = await startTablet()
  await tablet.logIn()
  const field = tablet.find('Kỳ Tuần')
  await tablet.tap(field)
  const option = tablet.views().find(view => view.props.role === 'option')
  // Without an option, the gap is `NaN`, which fails both comparisons.
  const gap = Number(option?.box.y) - (field.box.y + field.box.height)
  expect(gap).toBeGreaterThanOrEqual(0)
  expect(gap).toBeLessThan(16)
})
