/*
 * Shows the registration number of the current support request next to buttons for contacting the
 * customer and creating a calendar entry. Everything about the customer comes from
 * `requestSupportInfo` in the store, so the bar takes no props and follows changes to the request.
 * Call, message and email are built from one table, whereas the calendar button stands apart
 * because it navigates within the app and needs no contact data.
 */
import { StyleSheet } from 'react-native'
import { ActionIcon } from '#/activity/ActionIcon'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { callPhone, sendMail, sendSms } from '#/platform/device/links'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppSelector } from '#/store/hooks'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'
import { codeName } from './supportCodes'

/** Bar with the company's registration number and actions, such as calling the contact person. */
export function ActionBar() {
  const navigation = useAppNavigation()
  const { listCommonByCode } = useCommon()
  const request = useAppSelector(state => state.onboardSupportState.requestSupportInfo)
  const { mstInfo, step, errorDKKD, phone, email } = request
  // The list in which `codeName` looks up `errorDKKD`. The result is displayed only at step '07'.
  const errors = listCommonByCode(AppConstants.ONBOARDING_QELTO.ERROR_QELTO)
  // Calling and messaging share the phone number, so a request without one disables both, while
  // email depends on its own field. `as const` keeps the icon names as literal types instead of
  // widening them to `string`.
  const contactActions = [
    { label: translate('call'), icon: 'phone', target: phone, open: callPhone },
    { label: 'Nhắn tin', icon: 'message-text', target: phone, open: sendSms },
    { label: 'Gửi email', icon: 'email', target: email, open: sendMail },
  ] as const
  // `disabled` keeps `open` from being called without a number or address, and the reduced opacity
  // makes that visible. The icon serves as the key because two actions have the same target. The
  // labels are for screen readers, since the buttons show just an icon.
  return (
    <AppView style={styles.bar}>
      <AppImage resizeMode="contain" source={AppImages.IC_MAN} style={styles.picture} />
      <AppText boldOrLight="bold" size="heading" style={styles.title}>
        SỐ ĐKKD: {mstInfo}
        {step === '07' && <AppText style={styles.error}> ( {codeName(errors, errorDKKD)} )</AppText>}
      </AppText>
      {contactActions.map(({ label, icon, target, open }) => (
        <AppTouchableOpacity
          accessibilityLabel={label}
          disabled={!target}
          key={icon}
          onPress={() => open(target)}
          style={!target && styles.disabled}
        >
          <ActionIcon name={icon} />
        </AppTouchableOpacity>
      ))}
      <AppTouchableOpacity
        accessibilityLabel={translate('create_calendar')}
        onPress={() => navigation.navigate('CreateCalendar')}
      >
        <ActionIcon name="calendar" />
      </AppTouchableOpacity>
    </AppView>
  )
}

/**
 * `flex: 1` gives the title the remaining width, which keeps the buttons at the end of the row.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  disabled: { opacity: 0.5 },
  // Same font size as the title's text, because a nested `AppText` doesn't inherit it.
  error: { color: COLORS.primaryRed, fontSize: 18, fontWeight: 'bold', lineHeight: 24 },
  picture: { height: sizes.iconLarge, width: sizes.iconLarge },
  title: { flex: 1 },
})
