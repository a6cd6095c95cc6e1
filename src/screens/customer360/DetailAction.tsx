import { StyleSheet } from 'react-native'
import { ContactButton } from '#/activity/ContactButton'
import { useContactActions } from '#/activity/useContactActions'
import { useLoad } from '#/api/useLoad'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppMaterialIcon, type MaterialIconName } from '#/components/AppMaterialIcon'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { translate } from '#/i18n/translate'
import { potentialCustomerApi } from '#/screens/leads/potentialCustomerApi'
import { useCommon } from '#/session/AppCommonProvider'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import type { CustomerDetailDTO, SegmentDescription } from './customerDetailTypes'

const { KH360 } = AppConstants.RS_NAME

type Props = { customerCode: string; customerInfo: CustomerDetailDTO['customerInfo']; loading: boolean }

/** The customer's name, and the ways to reach it. */
export function DetailAction({ customerCode, customerInfo, loading }: Props) {
  const navigation = useAppNavigation()
  const { openPhoneCall, openSms, openEmail } = useContactActions({ customerCode }, KH360)
  const rsId = useCommon().rsIdByName(KH360)?.rsid ?? ''
  const { data: contactPoints } = useLoad({
    key: ['contactPoints', customerCode],
    load: () => potentialCustomerApi.getAllEmail({ leadCode: '', customerCode, rsId, scope: 'VIEW' }),
  })
  if (loading) {
    return (
      <AppView style={[styles.bar, styles.loading]}>
        <AppLoadingIndicator size={15} />
      </AppView>
    )
  }

  const { fullName, mobileNumber, email, segmentDescriptionDTO } = customerInfo ?? {}
  const phone = { contactPoints, field: 'phone', own: mobileNumber } as const
  return (
    <AppView style={styles.bar}>
      <AppView style={styles.title}>
        <AppText
          accessibilityRole="header"
          boldOrLight="bold"
          numberOfLines={1}
          size="title"
          style={styles.name}
        >
          {fullName}
        </AppText>
        {segmentDescriptionDTO?.description && <DetailCustomerSegment segment={segmentDescriptionDTO} />}
      </AppView>
      <ContactButton accessibilityLabel={translate('call')} onPress={openPhoneCall} {...phone}>
        <ActionIcon name="phone" isCall />
      </ContactButton>
      <ContactButton accessibilityLabel="Nhắn tin" onPress={openSms} {...phone}>
        <ActionIcon name="message-text" />
      </ContactButton>
      <ContactButton
        accessibilityLabel="Gửi email"
        contactPoints={contactPoints}
        field="mail"
        onPress={openEmail}
        own={email}
      >
        <ActionIcon name="email" />
      </ContactButton>
      <AppTouchableOpacity
        accessibilityLabel={translate('create_calendar')}
        onPress={() =>
          navigation.navigate('CreateCalendar', { customerCode, customerName: fullName ?? undefined })
        }
      >
        <ActionIcon name="calendar" />
      </AppTouchableOpacity>
    </AppView>
  )
}

function DetailCustomerSegment({
  segment: { description, color, textColor },
}: {
  segment: SegmentDescription
}) {
  const hues = { backgroundColor: color ?? colors.lightBlue, color: textColor ?? colors.black }
  return (
    <AppText boldOrLight="bold" size="note" style={[styles.segment, hues]}>
      {description}
    </AppText>
  )
}

function ActionIcon({ name, isCall }: { name: MaterialIconName; isCall?: boolean }) {
  return (
    <AppView style={[styles.action, isCall && styles.call]}>
      <AppMaterialIcon color={isCall ? colors.black : colors.white} name={name} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  action: {
    alignItems: 'center',
    backgroundColor: colors.primaryBlue,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  call: { backgroundColor: colors.darkGreen },
  loading: { justifyContent: 'center' },
  name: { flexShrink: 1 },
  segment: {
    borderRadius: radii.badge,
    overflow: 'hidden',
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.xs,
  },
  title: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: spacing.sm },
})
