import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch, useAppSelector, useGetState } from '#/store/hooks'
import { selectRsId } from '#/store/selectRsId'
import { logUsage } from '#/store/usageLog'
import { SetChecktab } from '#/store/usageLogSlice'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { useTheme } from '#/theme/ThemeProvider'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { type Tab, tabs } from './tabs'
import { usageOfTab } from './usageOfTab'

/** Maps a tab to the feature that the user rates in the satisfaction survey. */
const ratedFunctions: Partial<Record<Tab['route'], string>> = {
  Customer: AppConstants.RS_NAME.KH360,
  PotentialCustomer: AppConstants.RS_NAME.LEADS,
  Phone_book: AppConstants.RS_NAME.ADDRESS,
  Kyc: AppConstants.RS_NAME.KYC_TTQT,
}

export function VerticalTabBar({ state, navigation }: BottomTabBarProps) {
  const { frame } = useTheme()
  const dispatch = useAppDispatch()
  const getState = useGetState()
  useTabUsage()

  const open = (tab: Tab, key: string, params?: object) => {
    const rated = ratedFunctions[tab.route]
    if (rated) dispatch(getValueE(selectRsId(getState(), rated)))
    dispatch(SetChecktab(tab.route))
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
    // Pass the tab's current parameters, because `navigate` would otherwise remove them.
    if (!defaultPrevented) navigation.navigate(tab.route, params)
  }

  const items = state.routes.flatMap(({ key, name, params }, index) => {
    const tab = tabs.find(({ route }) => route === name)
    if (!tab) return []
    return (
      <TabItem key={key} tab={tab} isChosen={index === state.index} onPress={() => open(tab, key, params)} />
    )
  })
  return (
    <AppView style={[styles.bar, { backgroundColor: frame.background, borderColor: frame.rule }]}>
      <AppView style={[styles.logo, { borderColor: frame.rule }]}>
        <AppView style={styles.logoSheet}>
          <AppImage
            source={AppImages.IC_CRM_VELQUIN}
            style={styles.logoPicture}
            accessibilityLabel="Velquin CRM"
          />
        </AppView>
      </AppView>
      <AppView role="tablist" style={styles.tabs}>
        <AppScrollView contentContainerStyle={styles.items} showsVerticalScrollIndicator={false}>
          {items.slice(0, -1)}
        </AppScrollView>
        {items.at(-1)}
      </AppView>
    </AppView>
  )
}

function TabItem({ tab, isChosen, onPress }: { tab: Tab; isChosen: boolean; onPress: () => void }) {
  const { frame } = useTheme()
  return (
    <AppTouchableOpacity
      role="tab"
      aria-selected={isChosen}
      style={[styles.item, innerFocusRing]}
      onPress={onPress}
    >
      <AppView style={[styles.pill, isChosen && { backgroundColor: frame.selectedBackground }]}>
        <AppMaterialIcon
          name={isChosen ? tab.iconChosen : tab.icon}
          size={sizes.iconLarge}
          color={isChosen ? frame.selectedText : frame.secondaryText}
        />
      </AppView>
      <AppText size="note" numberOfLines={1} style={{ color: isChosen ? frame.chosen : frame.secondaryText }}>
        {tab.title()}
      </AppText>
    </AppTouchableOpacity>
  )
}

/** Adds an entry to the usage log when the user taps another tab. */
function useTabUsage() {
  const checkTab = useAppSelector(state => state.usageLogState.checkTab)
  const names = useAppSelector(state => state.salekitState)
  const log = useEffectEvent((tab: string) => {
    const usage = usageOfTab(tab, names)
    if (usage) logUsage(usage.code, usage.name)
  })
  useEffect(() => {
    if (checkTab) log(checkTab)
  }, [checkTab])
}

const styles = StyleSheet.create({
  bar: { width: sizes.tabBar, borderRightWidth: 1 },
  logo: { height: sizes.appHeader, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1 },
  // White background, so that the logo is also visible in the dark theme.
  logoSheet: { padding: spacing.sm, borderRadius: radii.control, backgroundColor: colors.white },
  logoPicture: { width: 32, height: 28 },
  // Tall enough to tap, but small enough that all twelve tabs fit on the smallest tablet. On larger tablets,
  // the tabs grow.
  item: { height: 52, maxHeight: 60, flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  items: { flexGrow: 1 },
  pill: {
    width: spacing.xxl,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  tabs: { flex: 1 },
})
