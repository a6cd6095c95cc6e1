/*
 * Lays out the drawer on the left and, beside it, either an open panel or a backdrop that closes
 * the screen. The store's `utilitySelected` picks the drawer's content, while `useSidePanel` holds
 * the panel. The two are separate, so a panel can be open beside any of the drawer's views.
 * Closing by the backdrop or by the back key takes the same path through `close`.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { ErrorBoundary } from '#/components/feedback/ErrorBoundary'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { translate } from '#/i18n/translate'
import { ExchangeRate } from '#/screens/bankRates/ExchangeRate'
import { InterBankRate } from '#/screens/bankRates/InterBankRate'
import { ListCustomers } from '#/screens/notifications/ListCustomers'
import { NotificationBirthday } from '#/screens/notifications/NotificationBirthday'
import { NotificationScreen } from '#/screens/notifications/NotificationScreen'
import { cancelPendingEvents } from '#/screens/notifications/openTarget'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useTheme } from '#/theme/ThemeProvider'
import { borders, colors, sizes } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { useOpenerBackKey } from '#/utils/useOpenerBackKey'
import { AppUserInfoCard } from './AppUserInfoCard'
import { BankTools } from './BankTools'
import { setUtilitySelected } from './overlaySlice'
import { useSidePanel } from './useSidePanel'

/** Screen with the utility drawer and the panel that is open beside it. */
export function Overlay() {
  const { frame } = useTheme()
  // Any value other than the birthday and notification constants shows the bank's tools, including
  // the empty string that `close` stores.
  const utility = useAppSelector(state => state.overlayState.utilitySelected)
  const isEventLoading = useAppSelector(state => state.notificationState.loanding)
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const [panel, setPanel] = useSidePanel()

  // The function is returned as the effect's cleanup, so it runs when the screen unmounts and not
  // when it mounts.
  useEffect(() => cancelPendingEvents, [])

  // Also resets the selection, so that no button of the user card stays highlighted for a view
  // that is gone.
  const close = () => {
    navigation.navigate('AppTab')
    dispatch(setUtilitySelected(''))
  }
  // With one screen open or none, the key closes the overlay through the same function as the
  // backdrop.
  useOpenerBackKey(opened => {
    // If several screens are open on top of the drawer, the back key closes only the top one.
    if (opened > 1) return false
    close()
    return true
  })

  // Each `ErrorBoundary` is keyed by what it shows, so choosing another view mounts a new boundary
  // and an earlier error doesn't carry over. The backdrop exists only while no panel is open,
  // because it takes up the space that a panel would need.
  return (
    <AppView style={styles.screen}>
      <AppView style={styles.drawer}>
        <AppView style={[styles.card, { backgroundColor: frame.background, borderColor: frame.rule }]}>
          <AppUserInfoCard opened={utility} />
        </AppView>
        <ErrorBoundary key={utility}>
          {utility === BIRTHDAY && <NotificationBirthday />}
          {utility === NOTIFICATION && <NotificationScreen />}
          {utility !== BIRTHDAY && utility !== NOTIFICATION && (
            <BankTools chosen={panel} onChoose={setPanel} />
          )}
        </ErrorBoundary>
      </AppView>
      <ErrorBoundary key={panel}>
        {panel === 'exchange_rate' && <ExchangeRate />}
        {panel === 'interbank_rate' && <InterBankRate />}
        {panel === 'list_of_customers' && <ListCustomers />}
      </ErrorBoundary>
      {panel === '' && (
        <AppTouchableOpacity
          accessibilityLabel={translate('close')}
          onPress={close}
          style={styles.backdrop}
          tabIndex={-1}
        />
      )}
      {isEventLoading && <LoadingCalendar />}
    </AppView>
  )
}

/**
 * Declared below the component that uses it, which works because the component runs only after the
 * whole module has been evaluated.
 */
const { BIRTHDAY, NOTIFICATION } = AppConstants.OVERLAY_MENU

/**
 * The drawer's border lies inside its width, so adding it to 330 leaves exactly 330 for the user
 * card.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  card: { borderBottomWidth: borders.thin, height: sizes.appHeader },
  drawer: {
    backgroundColor: colors.white,
    borderRightColor: colors.borderGrey,
    borderRightWidth: borders.thin,
    width: 330 + borders.thin,
  },
  screen: {
    backgroundColor: `${colors.black}20`,
    flex: 1,
    flexDirection: 'row',
    // Keeps the drawer from covering the tab bar on the left.
    paddingLeft: sizes.tabBar,
  },
})
