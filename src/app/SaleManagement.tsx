/*
 * Connects the numbers of the sale panes to their screens. `SaleManagerTab` receives `renderPane`
 * and calls it with a number; the function looks up the screen and wraps it in an error boundary.
 */
import type { ComponentType } from 'react'
import { SaleManagerTab } from '#/screens/saleManagement/SaleManagerTab'
import type { SalePane } from '#/screens/saleManagement/saleTiles'
import { lazyScreen } from './lazyScreen'
import { ScreenBoundary } from './ScreenBoundary'

/**
 * Sale management shows screens from several features. They are imported here, because features aren't
 * allowed to import each other's screens.
 */
export function SaleManagement() {
  return <SaleManagerTab renderPane={renderPane} />
}

/**
 * The key gives each pane its own boundary. Without it, an error in pane 3 would still be shown
 * after switching to pane 5.
 */
function renderPane(pane: SalePane) {
  const Pane = panes[pane]
  return (
    <ScreenBoundary key={pane}>
      <Pane />
    </ScreenBoundary>
  )
}

/**
 * The record type requires an entry for each `SalePane`, so a missing one is a type error. The
 * lazy components are created once here, because creating them in `renderPane` would remount the
 * pane on every render. Panes 6 and 7 use two exports of the same module.
 */
const panes: Record<SalePane, ComponentType> = {
  1: lazyScreen(async () => (await import('#/screens/saleManagement/Microlending')).Microlending),
  2: lazyScreen(async () => (await import('#/screens/saleOnboarding/SaleManager')).SaleManager),
  3: lazyScreen(async () => (await import('#/screens/saleManagement/OnboardList')).OnboardList),
  4: lazyScreen(async () => (await import('#/screens/saleManagement/TenderData')).TenderData),
  5: lazyScreen(async () => (await import('#/screens/saleManagement/CustomerlimitList')).CustomerlimitList),
  6: lazyScreen(
    async () => (await import('#/screens/onboardSupport/list/OnboardSupportList')).OnboardSupportList,
  ),
  7: lazyScreen(
    async () => (await import('#/screens/onboardSupport/list/OnboardSupportList')).OnboardSupportListManage,
  ),
  8: lazyScreen(async () => (await import('#/screens/opportunities/SaleOpportunity')).SaleOpportunity),
}
