import { expect, test } from 'vitest'
import { openPlace, pagesOf } from './checkLayout'
import { brokenNumbers } from './layoutProblems'
import { directRoutes, reachedRoutes, tabs } from './places'
import { startTablet } from './tablet'

test('with a large system font, no number is cut off or continues on the next line', async () => {
  // Open all places in one session, because starting the app takes longer than the check.
  const tablet = await startTablet({ fontScale: 1.3 })
  await tablet.logIn()
  for (const place of [...reachedRoutes, ...directRoutes, ...tabs]) {
    await openPlace(tablet, place)
    for await (const page of pagesOf(tablet))
      expect.soft(brokenNumbers(tablet), `${place.route}, ${page}`).toEqual([])
    await tablet.startOver()
  }
})
