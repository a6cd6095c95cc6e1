/*
 * Shows either a "not permitted" notice or the three record lists with buttons to switch between
 * them. The selected tab is an index in the store: pressing a button dispatches the new index, and
 * the matching list is rendered from it. The rule scope is loaded once for the screen, and its
 * loading and error state is shown in place of the single lists.
 */
import { type ComponentType, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { SaleOnboardingList } from './SaleOnboardingList'
import { SaleOpportunityList } from './SaleOpportunityList'
import { saleTabs, setSaleManageTab } from './saleOpportunitySlice'
import { TargetList } from './TargetList'
import { useRuleScope } from './useRuleScope'

/** Screen with three tabs: opportunities, the targets created from them, and the resulting sales. */
export function SaleManager() {
  // A truthy result means that the user has no access. `SaleTabs` is a separate component so that
  // its hooks, including `useRuleScope`, don't run for such a user.
  const isForbidden = useAppUser().getPermissionSale()
  return isForbidden ? <NotPermitted /> : <SaleTabs />
}

function SaleTabs() {
  const dispatch = useAppDispatch()
  const scope = useRuleScope()
  const tabIndex = useAppSelector(state => state.saleOpportunityState.tabIndex)
  // Reset the selected tab, so that this screen opens on the first tab next time.
  useEffect(
    () => () => {
      // This is the effect's cleanup, so it runs when the screen unmounts and not when the user
      // switches tabs.
      dispatch(setSaleManageTab(saleTabs.opportunities))
    },
    [dispatch],
  )

  // An index without an entry falls back to the opportunities. Each tab is a different component
  // type, so switching unmounts the old list, and whatever must survive a switch has to live
  // outside its local state.
  const Records = lists[tabIndex] ?? SaleOpportunityList
  return (
    <AppViewWithErrorAndLoading
      {...scope}
      style={styles.screen}
      styleError={styles.sheet}
      styleLoading={styles.sheet}
    >
      <AppButtonGroup
        buttons={[translate('sale_oppotunity'), translate('sale_target'), translate('sale_title')]}
        onPress={index => dispatch(setSaleManageTab(index))}
        selectedIndex={tabIndex}
        style={styles.tabs}
      />
      <AppView style={styles.content}>
        <Records />
        <AppView style={styles.dashboard}>
          <AppText style={styles.text}>DASHBOARD</AppText>
        </AppView>
      </AppView>
    </AppViewWithErrorAndLoading>
  )
}

/**
 * The order must match the labels in `buttons`: index 1, for example, selects both the second
 * label and `TargetList`.
 */
const lists: ComponentType[] = [SaleOpportunityList, TargetList, SaleOnboardingList]

function NotPermitted() {
  return (
    <AppView style={styles.sheet}>
      <AppImage resizeMode="contain" source={AppImages.NOT_PERMISSON} style={styles.picture} />
      <AppText size="title" style={styles.text}>
        {translate('not_permission_module')}
      </AppText>
    </AppView>
  )
}

/**
 * `sheet` is shared by the notice and by the loading and error states, so they fill the same area.
 */
const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', gap: spacing.normal },
  dashboard: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  picture: { height: 250, width: 250 },
  screen: { flex: 1, gap: spacing.normal, paddingHorizontal: 15, paddingTop: 15 },
  sheet: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    justifyContent: 'center',
    margin: 15,
  },
  tabs: { width: '40%' },
  text: { color: COLORS.labelTextColor },
})
