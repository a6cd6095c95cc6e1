/*
 * Shows the tabs of the sales kit with a menu of divisions, and below them the catalogue for the
 * chosen tab and division. One state object, `shown`, holds the whole choice and is also part of
 * the catalogue's load key. Each tap on a tab or division goes through `show`, which replaces that
 * object and so leads to a new load. The tabs themselves are loaded separately, under a key that
 * doesn't change.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButtonGroup } from '#/components/buttons/AppButtonGroup'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { useAppUser } from '#/session/AppUserProvider'
import { logStandaloneUsage } from '#/store/usageLog'
import { borders, COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { SalekitCategory } from './SalekitCategory'
import { salekitApi } from './salekitApi'

/**
 * The first is the catalogue type shown at the start, before the tabs have been loaded. The second
 * is the type for which products can't be compared.
 */
const { SALE_KIT_PRODUCT, SALE_KIT_NOTIFY } = AppConstants.CATEGORY_TYPE

/** The sales kit tab, with information about the bank's products. */
export function Salekit() {
  useEffectOnce(() => logStandaloneUsage('Saleskit', 'Saleskit', { withoutLoginTime: true }))
  const blocks = useBlocks()
  // The division starts as "SME" if the user has it, otherwise as the first one available, or as
  // an empty string if there is none. A user with only "CIB" therefore starts with "CIB". `blocks`
  // is read for this in the first render only.
  const [shown, setShown] = useState({
    tab: 0,
    currentTab: SALE_KIT_PRODUCT as string,
    bizLine: (blocks.find(({ key }) => key === 'SME') ?? blocks[0])?.key ?? '',
    reloads: 0,
  })
  const { data: tabs, ...tabsLoad } = useLoad({ key: ['salekitTabs'], load: salekitApi.getSalekitTab })
  // The key includes `reloads`, so the catalogue is loaded again even if tab and division stay the
  // same. Tapping the open tab 0 twice raises `reloads` from 0 to 2, and each step gives a new
  // key.
  const { data: catalogue, ...catalogueLoad } = useLoad({
    key: ['salekitCategories', shown],
    load: () => salekitApi.fetchCategoryProduct(shown.currentTab, shown.bizLine),
  })
  // Empty until the tabs have arrived. `show` finds a tab by its position in this list and keeps
  // the current catalogue type if there is no tab at that position.
  const functions = tabs?.functions ?? []
  const categories = catalogue?.categories ?? []

  /** Opens a tab of the sales kit, or reloads the tab if it is already open. */
  const show = (tab: number, bizLine?: string) =>
    setShown({
      tab,
      currentTab: functions.find(({ name }) => name === functions[tab]?.name)?.type ?? shown.currentTab,
      bizLine: bizLine ?? shown.bizLine,
      reloads: shown.reloads + 1,
    })
  // Retrying from the tab bar reloads the catalogue too. A retry in the catalogue area leaves the
  // tabs alone and calls `show` with the open tab.
  const retryAll = () => {
    tabsLoad.retryPress()
    catalogueLoad.retryPress()
  }
  // Tab bar and catalogue have separate loading and error states, so the tabs stay usable while a
  // catalogue is loading or has failed.
  return (
    <AppView style={styles.screen}>
      <AppViewWithErrorAndLoading
        {...tabsLoad}
        isNodata={functions.length === 0}
        retryPress={retryAll}
        style={styles.bar}
        styleError={styles.card}
        styleLoading={styles.bar}
        styleNodata={styles.bar}
      >
        <AppButtonGroup
          buttons={functions.map(({ name }) => name)}
          onPress={tab => show(tab)}
          selectedIndex={shown.tab}
          style={styles.tabs}
        />
        <AppText style={styles.label}>Khối</AppText>
        <AppPopupMenu
          data={blocks}
          onPress={({ key }) => show(shown.tab, key)}
          triggerElement={open => (
            <AppView style={styles.block}>
              <AppText boldOrLight="bold">{blocks.find(({ key }) => key === shown.bizLine)?.text}</AppText>
              <AppImage
                resizeMode="contain"
                source={AppImages.DROP_DOWN_V2}
                style={[styles.arrow, open && styles.turned]}
              />
            </AppView>
          )}
        />
      </AppViewWithErrorAndLoading>
      <AppViewWithErrorAndLoading
        {...catalogueLoad}
        isNodata={categories.length === 0}
        retryPress={() => show(shown.tab)}
        style={styles.content}
        styleError={[styles.card, styles.content]}
        styleLoading={[styles.card, styles.content]}
        styleNodata={[styles.card, styles.content]}
      >
        <SalekitCategory canCompare={shown.currentTab !== SALE_KIT_NOTIFY} categories={categories} />
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

/** Returns the user's divisions, but only "SME" and "CIB", because the sales kit covers no others. */
function useBlocks() {
  // A missing list counts as no divisions. The entries are renamed to `key` and `text` for the
  // popup menu, and `key` is later sent as `bizLine`.
  const blocks = useAppUser().getBlockByRm() ?? []
  return blocks
    .filter(({ code }) => code === 'SME' || code === 'CIB')
    .map(({ code, name }) => ({ key: code, text: name }))
}

/**
 * `turned` flips the arrow while the menu is open. `card` has no size of its own, so the catalogue
 * states combine it with `content` to fill the space.
 */
const styles = StyleSheet.create({
  arrow: { height: sizes.iconSmall, width: sizes.iconSmall },
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.normal,
    minHeight: 56,
    padding: spacing.sm,
  },
  block: {
    alignItems: 'center',
    borderColor: colors.greyBorder,
    borderRadius: radii.control,
    borderWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.touch,
    paddingHorizontal: spacing.md,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card },
  content: { flex: 1 },
  label: { color: COLORS.labelTextColor },
  screen: { flex: 1, gap: spacing.normal, margin: 15 },
  tabs: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
})
