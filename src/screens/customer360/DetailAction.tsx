import { StyleSheet } from 'react-native'
import { ContactActions } from '#/activity/ContactActions'
import { useContactPoints } from '#/activity/useContactPoints'
import type { CustomerDetailDTO, SegmentDescription } from '#/company/data/customerDetailTypes'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = {
  customerCode: string
  customerInfo: CustomerDetailDTO['customerInfo']
  loading: boolean
  isCardShown: boolean
}

/** Bar with the customer's name and the buttons to contact them. */
export function DetailAction({ customerCode, customerInfo, loading, isCardShown }: Props) {
  const { contactPoints } = useContactPoints({ customerCode }, undefined, isCardShown)
  if (loading) {
    return (
      <AppView style={[styles.bar, styles.loading]}>
        <AppLoadingIndicator size={15} />
      </AppView>
    )
  }

  const { fullName, mobileNumber, email, segmentDescriptionDTO } = customerInfo ?? {}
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
      {isCardShown && (
        <ContactActions
          contactPoints={contactPoints}
          mail={email}
          name={fullName}
          owner={{ customerCode }}
          phone={mobileNumber}
        />
      )}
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

const styles = StyleSheet.create({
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
