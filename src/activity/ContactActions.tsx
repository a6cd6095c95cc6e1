import { StyleSheet } from 'react-native'
import { AppLoadingIndicator } from '#/components/AppLoadingIndicator'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { translate } from '#/i18n/translate'
import { sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { ActionIcon } from './ActionIcon'
import { partyOf } from './activityParty'
import type { ActivityOwner, CustomerContactPoint } from './activityTypes'
import { ContactButton } from './ContactButton'
import { useContactActions } from './useContactActions'

type Text = string | null | undefined

export type ContactProps = {
  owner: ActivityOwner
  name: Text
  /** The party's own number and address. */
  phone?: Text
  mail?: Text
  /**
   * Logs what is done with a contact person under the code that the person came with: one of the owner's kind,
   * or with 'any' a lead's for a customer, too.
   */
  logsPerson?: boolean | 'any'
}

type Props = ContactProps & {
  contactPoints?: CustomerContactPoint[]
  /** Whether the contact persons are still on their way. */
  loading?: boolean
  /** Logs that an activity is being planned, too. */
  logsPlan?: boolean
  /** Called when another screen opens. */
  onLeave?: () => void
}

/** Buttons that call, text and mail a customer or a lead, and plan an activity with it. */
export function ContactActions({ owner, name, phone, mail, logsPerson, ...props }: Props) {
  const { contactPoints, loading, logsPlan, onLeave } = props
  const navigation = useAppNavigation()
  const { openPhoneCall, openSms, openEmail, logPlan } = useContactActions(owner, partyOf(owner).permission)

  const plan = () => {
    if (logsPlan) logPlan()
    const subject =
      'customerCode' in owner
        ? { ...owner, customerName: name ?? undefined }
        : { ...owner, leadName: name ?? undefined }
    navigation.navigate('CreateCalendar', subject)
    onLeave?.()
  }
  const ways = [
    { label: translate('call'), icon: 'phone', field: 'phone', own: phone, open: openPhoneCall },
    { label: 'Nhắn tin', icon: 'message-text', field: 'phone', own: phone, open: openSms },
    { label: 'Gửi email', icon: 'email', field: 'mail', own: mail, open: openEmail },
  ] as const
  return (
    <AppView style={styles.row}>
      {ways.map(({ label, icon, field, own, open }) =>
        loading ? (
          <AppView key={icon} style={styles.loading}>
            <AppLoadingIndicator size={20} />
          </AppView>
        ) : (
          <ContactButton
            key={icon}
            accessibilityLabel={label}
            contactPoints={contactPoints}
            field={field}
            onPress={(target, person) =>
              open(target, logsPerson && person ? ownerOf(person, owner, logsPerson) : owner)
            }
            own={own}
          >
            <ActionIcon name={icon} />
          </ContactButton>
        ),
      )}
      <AppTouchableOpacity accessibilityLabel={translate('create_calendar')} onPress={plan}>
        <ActionIcon name="calendar" />
      </AppTouchableOpacity>
    </AppView>
  )
}

/** The person's own code, as far as there is one that counts. */
function ownerOf(
  { customerCode, leadCode }: CustomerContactPoint,
  owner: ActivityOwner,
  logsPerson: true | 'any',
): ActivityOwner {
  if ('leadCode' in owner) return { leadCode: leadCode || owner.leadCode }
  if (logsPerson === 'any' && leadCode && !customerCode) return { leadCode }
  return { customerCode: customerCode || owner.customerCode }
}

const styles = StyleSheet.create({
  loading: { height: sizes.touch, justifyContent: 'center', width: sizes.touch },
  row: { flexDirection: 'row', gap: spacing.sm },
})
