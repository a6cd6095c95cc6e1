/*
 * Lays out a header, the customer search and the request list on one scrolling page. On mount it
 * logs the visit and dispatches `getValueE` with the resource id from the user's permission. The
 * search and the list receive no props from here, so they manage their own data.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { Header } from '#/components/headers/Header'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { SetNameLog } from '#/screens/salekit/salekitSlice'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { logStandaloneUsage, logUsage } from '#/store/usageLog'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CheckInfo } from './CheckInfo'
import { ListRegisterCard } from './ListRegisterCard'

/**
 * `as const` makes this a tuple, so TypeScript can match its two entries to the parameters when it
 * is spread into both log functions.
 */
const usage = ['CurrentAccount', 'Mở tài khoản thanh toán SME'] as const

/**
 * Start screen for linking bank cards to business customers. Shows a customer search and a list of card
 * requests.
 */
export function SearchAccount() {
  const dispatch = useAppDispatch()
  const { rsId } = usePermission(AppConstants.RS_NAME.ONBOARDING_ACCOUNT_APP)
  // Kept out of the render body so that rendering again doesn't log the visit again. The dispatch
  // uses the `rsId` of the render that this effect belongs to.
  useEffectOnce(() => {
    logUsage(...usage)
    logStandaloneUsage(...usage)
    dispatch(getValueE(rsId))
  })
  // Going back also empties the name and code held by `SetNameLog`, so they don't outlast this
  // screen.
  return (
    <AppView style={styles.screen}>
      <Header
        icon={AppImages.IC_OPEN_ACCOUNT}
        onBack={() => dispatch(SetNameLog({ nameLog: '', codeLog: '' }))}
        title="Bán hàng/ Định danh thẻ cho khách hàng doanh nghiệp"
      />
      <AppScrollView contentContainerStyle={styles.page}>
        <CheckInfo />
        <AppView style={styles.tab}>
          <AppText boldOrLight="bold" role="heading" style={styles.tabText}>
            Danh sách định danh thẻ KHDN
          </AppText>
        </AppView>
        <AppView style={styles.list}>
          <ListRegisterCard />
        </AppView>
      </AppScrollView>
    </AppView>
  )
}

/**
 * `page` needs `flexGrow` too: without it, the scroll content would be only as high as its
 * children, and `list` would have no spare room to grow into. With 700 left below the heading, the
 * list becomes 700 high; with 200 left, it stays at 320 and the page scrolls.
 */
const styles = StyleSheet.create({
  // The list fills the rest of the screen, but is at least `height` high.
  list: { flexGrow: 1, height: 320 },
  page: { flexGrow: 1, gap: spacing.md, paddingBottom: spacing.normal },
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.normal,
  },
  tab: {
    alignSelf: 'flex-start',
    backgroundColor: colors.primary,
    borderRadius: radii.control,
    justifyContent: 'center',
    minHeight: sizes.touch,
    paddingHorizontal: spacing.normal,
  },
  tabText: { color: colors.white },
})
