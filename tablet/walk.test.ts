/*
 * Visits the entries of `places` on one tablet after a single login, so state left by one visit
 * carries over to the next.
 */
import { expect, test } from 'vitest'
import type { AllRoutes } from '#/utils/navigation'
import { collapsedBoxes } from './flaws'
import { places } from './places'
import { startTablet } from './tablet'

test('every tab and route opens without a complaint or a collapsed box', async () => {
  const tablet = await startTablet()
  await tablet.logIn('lan.pt')
  for (const [route, visits] of Object.entries(places)) {
    for (const params of visits) {
      await tablet.open(route as keyof AllRoutes, params)
      expect.soft(tablet.takeComplaints(), route).toEqual([])
      // A soft failure is labelled with its route and lets the loop continue.
      expect.soft(collapsedBoxes(tablet), route).toEqual([])
      await tablet.open('AppTab')
    }
  }
})
