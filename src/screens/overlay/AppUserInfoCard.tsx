/*
 * Renders the user's name, username and initials next to three buttons that open the overlay on
 * birthdays, notifications or utilities. User data and the unread count come from the store. A
 * press on a button goes through `open`, which stores the chosen view before it navigates, and the
 * overlay reads that choice from the store. The same card is also the header of the overlay's
 * drawer, where `opened` marks the current view.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { saveTrackingToDB } from '#/database/tracking'
import { translate } from '#/i18n/translate'
import { setHeaderList } from '#/screens/notifications/notificationSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logUsage, newUsageRecord } from '#/store/usageLog'
import { useTheme } from '#/theme/ThemeProvider'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { navigationContainerRef } from '#/utils/navigation'
import { setUtilitySelected } from './overlaySlice'

/**
 * These values serve both as what `open` stores and as what `opened` is compared with, so both
 * uses must take them from the same constants.
 */
const { BIRTHDAY, NOTIFICATION, UTILITIES } = AppConstants.OVERLAY_MENU

/**
 * Shows the logged-in user, and buttons for birthdays, notifications and utilities. `opened` tells which
 * button is highlighted.
 */
export function AppUserInfoCard({ opened }: { opened?: string }) {
  // The frame's colors are used for the texts here and for the icons of buttons that aren't open.
  const { frame } = useTheme()
  const user = useAppSelector(state => state.userSlice.basicUserInfo)
  const hasBirthdays = useAppSelector(state => state.notifyBirthdaySate.haveNotifyBirthday)
  const unread = useAppSelector(state => state.notificationState.countUnreadNotification)
  const dispatch = useAppDispatch()

  // Both dispatches come before the navigation, so the overlay finds the new view in the store
  // when it first renders.
  const open = (utility: string) => {
    // Clearing a header that was set makes `useSidePanel` close the customer list, which would
    // otherwise stay beside the newly chosen view.
    dispatch(setHeaderList(''))
    dispatch(setUtilitySelected(utility))
    navigationContainerRef.navigate('Overlay')
  }
  // Without user data the name is empty, and `initials` then returns an empty string, so the
  // avatar is a plain circle.
  const fullName = user?.fullName ?? ''
  return (
    <AppView style={styles.card}>
      <AppView style={styles.avatar}>
        <AppText boldOrLight="bold" style={{ color: colors.primary }}>
          {initials(fullName)}
        </AppText>
      </AppView>
      <AppView style={styles.names}>
        <AppText boldOrLight="bold" numberOfLines={1} style={{ color: frame.text }}>
          {fullName}
        </AppText>
        <AppText size="note" numberOfLines={1} style={{ color: frame.secondaryText }}>
          {user?.username}
        </AppText>
      </AppView>
      <CardButton
        isOpen={opened === BIRTHDAY}
        label="Sinh nhật"
        icon={hasBirthdays ? 'cake' : 'cake-variant-outline'}
        onPress={() => {
          open(BIRTHDAY)
          logUsage('BIRTHDAY', 'Sinh nhật')
        }}
      />
      <CardButton
        isOpen={opened === NOTIFICATION}
        label={translate('notification')}
        icon="bell-outline"
        badge={unread}
        onPress={() => {
          // This button saves its own usage record instead of calling `logUsage`, and does so
          // before the overlay opens. The utilities button records nothing here.
          saveTrackingToDB(newUsageRecord('BELL', 'BELL'))
          open(NOTIFICATION)
        }}
      />
      <CardButton
        isOpen={opened === UTILITIES}
        label={translate('utilities')}
        icon="apps"
        onPress={() => open(UTILITIES)}
      />
    </AppView>
  )
}

/**
 * `badge` is a count of unread items. Buttons that leave it out get 0, which shows no badge.
 */
type ButtonProps = {
  isOpen: boolean
  label: string
  icon: MaterialIconName
  badge?: number
  onPress: () => void
}

/**
 * A badge above 9 is shortened on screen but read out in full: with 12 unread, the badge shows
 * "9+" while the accessibility label ends in ", 12". With 0, the label stands alone and no badge
 * is drawn.
 */
function CardButton({ isOpen, label, icon, badge = 0, onPress }: ButtonProps) {
  const { frame } = useTheme()
  return (
    <AppTouchableOpacity
      accessibilityLabel={badge > 0 ? `${label}, ${badge}` : label}
      style={[SharedFormStyles.actionButton, isOpen && { backgroundColor: colors.clearBlue }]}
      onPress={onPress}
    >
      <AppMaterialIcon name={icon} size={sizes.iconLarge} color={isOpen ? colors.primary : frame.chosen} />
      {badge > 0 && (
        <AppView style={styles.badge}>
          <AppText size="note" boldOrLight="bold" style={{ color: colors.white }}>
            {badge > 9 ? '9+' : badge}
          </AppText>
        </AppView>
      )}
    </AppTouchableOpacity>
  )
}

/** Returns the initials of the last two words, since Vietnamese names end with the given name. */
function initials(fullName: string) {
  // Splitting on single spaces gives empty strings where spaces are doubled or at the ends, and
  // the filter drops them. For "an  binh cam" the words are "an", "binh" and "cam", and the result
  // is "BC". A single word gives one letter.
  const words = fullName.split(' ').filter(Boolean)
  return words
    .slice(-2)
    .map(word => word.charAt(0).toUpperCase())
    .join('')
}

/**
 * The card is as wide as the inside of the overlay's drawer, which adds its border to the same
 * 330, so the two widths must change together. The badge is positioned absolutely, so it covers
 * the button's top right corner without moving the icon. Its minimum width keeps one digit round,
 * and "9+" can widen it.
 */
const styles = StyleSheet.create({
  card: {
    width: 330,
    height: sizes.appHeader,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.normal,
    paddingRight: spacing.sm,
  },
  avatar: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.backgroundButton,
  },
  names: { flex: 1, marginHorizontal: spacing.md },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: radii.round,
    backgroundColor: colors.red,
  },
})
