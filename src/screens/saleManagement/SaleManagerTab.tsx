/*
 * Shows the sale management features as a board of tiles, and one feature in place of the board
 * once a tile is opened. The local `opened` tile decides between the two views. It is set by a tap
 * or by route parameters, for instance from a notification, and cleared by the back bar. Opening
 * by tap first resets the feature's search and records its name for usage logging. The feature
 * itself is drawn by the `renderPane` function of the caller, after a check of the menu and
 * permissions.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { Tile } from '#/components/buttons/Tile'
import { BackBar } from '#/components/headers/BackBar'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { onboardSupportApi } from '#/screens/onboardSupport/onboardSupportApi'
import { SetNameLogQLB } from '#/screens/salekit/salekitSlice'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import type { TabRoutes } from '#/utils/navigation'
import { limitSearchActions } from './limitSearchActions'
import { type SalePane, type SaleTile, saleTiles } from './saleTiles'

/** Tiles for the features of sale management. Tapping a tile shows its feature in place of the tiles. */
export function SaleManagerTab({ renderPane }: { renderPane: (pane: SalePane) => ReactNode }) {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<TabRoutes, 'SaleManager'>>()
  const { rsIdByName } = useCommon()
  const user = useAppUser().getBasiclUserLoginInfo()
  const menu = useAppSelector(state => state.tabBarNavigatorSlice.OPPORTUNITY_MANAGEMENT)
  const requests = useSupportRequests()
  // Undefined means that the board is shown.
  const [opened, setOpened] = useState<SaleTile>()

  // The board is limited to the tiles whose `menuName` occurs in the menu from the store.
  const isInMenu = ({ menuName }: SaleTile) => menu.some(({ name }) => name === menuName)
  const logAs = (nameLogQLB: string, codeLogQLB: string) =>
    dispatch(SetNameLogQLB({ nameLogQLB, codeLogQLB }))
  const open = (tile: SaleTile) => {
    // Clear the previous search criteria first, since the list loads as soon as it mounts.
    for (const reset of tile.resets) dispatch(reset)
    logAs(tile.label, tile.usageCode)
    setOpened(tile)
  }

  // An effect event sees the user, menu and requests of the latest render without being a
  // dependency of the effect. As dependencies, they would open the tile again whenever one of them
  // changed.
  const openFromParams = useEffectEvent(
    ({ user: notificationType, startDate, tabIndex }: NonNullable<typeof params>) => {
      if (notificationType) {
        // The criteria are dispatched before the pane is shown, so its first load finds them.
        // `setOpened` is used directly because `open` would dispatch the tile's resets after these
        // criteria.
        for (const action of limitSearchActions(notificationType, startDate, user)) dispatch(action)
        setOpened(saleTiles.find(({ pane }) => pane === 5))
      }
      // A missing `tabIndex` becomes NaN, which equals no pane, so no tile is found. This step
      // also runs after a notification, and a tile opened here replaces the one set above.
      const tile = saleTiles.find(({ pane }) => pane === Number(tabIndex))
      const supportRequests = tile && requests[tile.pane]
      // Parameters can open just the tiles with support requests, or those without a menu name.
      // For another tile the parameter is ignored and the view stays as it is.
      if (tile && (supportRequests || !tile.menuName)) {
        open(tile)
        supportRequests?.reload()
      }
    },
  )
  // A layout effect sets the tile before the screen is painted, so the board doesn't flash up
  // first. It runs again when navigation delivers a new `params` object.
  useLayoutEffect(() => {
    if (params) openFromParams(params)
  }, [params])

  if (!opened) {
    return (
      <AppScrollView contentContainerStyle={styles.board} style={styles.screen}>
        {saleTiles.filter(isInMenu).map(tile => (
          <Tile
            key={tile.pane}
            count={requests[tile.pane]?.count}
            image={tile.image}
            label={tile.label}
            onPress={() => open(tile)}
          />
        ))}
      </AppScrollView>
    )
  }
  // Clears the logged name as well, so that later usage isn't booked under the feature just left.
  const close = () => {
    setOpened(undefined)
    logAs('', '')
  }
  // Either a menu entry or a resource id for the tile's permission is enough. The second test
  // matters for tiles opened through parameters, which needn't be on the board. With neither, the
  // bar stays and a message takes the place of the feature.
  return (
    <AppView style={styles.screen}>
      <BackBar onBack={close} title={`Quản lý bán/ ${opened.label}`} />
      {isInMenu(opened) || rsIdByName(opened.permission) ? (
        renderPane(opened.pane)
      ) : (
        <AppText style={styles.noPermission}>Bạn không có quyền truy cập nội dung này</AppText>
      )}
    </AppView>
  )
}

/** Loads the counts on the two onboarding support tiles: requests to process, and requests to approve. */
function useSupportRequests(): Partial<Record<SalePane, { count?: number; reload: () => void }>> {
  const { rsId } = usePermission(AppConstants.RS_NAME.SUPPORT_ONBOARDING)
  // Two separate loads, so one count can appear or be reloaded without the other.
  const own = useLoad({
    key: ['supportRequests', rsId],
    load: () => onboardSupportApi.getTotalRequestSupport({ rsId, scope: 'VIEW' }),
  })
  const toApprove = useLoad({
    key: ['supportRequestsToApprove', rsId],
    load: () => onboardSupportApi.getTotalRequestSupportMange({ rsId, scope: 'VIEW' }),
  })
  // The keys are the `pane` numbers of the two tiles. The count is the first element of `content`
  // and stays undefined until there is data. A pane without an entry has neither a count nor a
  // reload.
  return {
    6: { count: own.data?.content?.[0], reload: own.retryPress },
    7: { count: toApprove.data?.content?.[0], reload: toApprove.retryPress },
  }
}

const styles = StyleSheet.create({
  board: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.normal,
    padding: spacing.normal,
  },
  noPermission: { color: COLORS.labelTextColor, marginTop: spacing.xxl, textAlign: 'center' },
  screen: { backgroundColor: colors.clearBlue, flex: 1 },
})
