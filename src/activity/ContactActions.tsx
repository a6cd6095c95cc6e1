import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppLoadingIndicator } from '#/components/feedback/AppLoadingIndicator'
import { AppPopupMenu } from '#/components/menus/AppPopupMenu'
import { OptionList } from '#/components/menus/OptionList'
import { OptionRow } from '#/components/menus/OptionRow'
import { translate } from '#/i18n/translate'
import { selectableText } from '#/platform/views/styles'
import { sizes, spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { ActionIcon } from './ActionIcon'
import { partyOf } from './activityParty'
import type { ActivityOwner, CustomerContactPoint } from './activityTypes'
import { ContactLine } from './ContactLine'
import { useContactActions } from './useContactActions'

type Text = string | null | undefined

export type ContactProps = {
  owner: ActivityOwner
  name: Text
  /** Phone number and e-mail address of the customer or lead itself. */
  phone?: Text
  mail?: Text
  /**
   * If set, calls and messages to a contact person are logged for the person's company instead of `owner`.
   * Use "any" if the person's company can be a customer or a lead.
   */
  logsPerson?: boolean | 'any'
}

type Props = ContactProps & {
  contactPoints?: CustomerContactPoint[]
  /** True while the contact persons are loading. */
  loading?: boolean
  /** If true, a tap on the calendar button is added to the activity log. */
  logsPlan?: boolean
  /** If true, the contact persons appear below the buttons. Otherwise, they appear in a popup menu. */
  listsBelow?: boolean
  /** Called when the calendar button opens the screen for a new appointment. */
  onLeave?: () => void
}

/** Buttons to call, text or e-mail a customer or a lead, and to plan an appointment. */
export function ContactActions({ owner, name, phone, mail, logsPerson, ...props }: Props) {
  const { contactPoints = [], loading, logsPlan, listsBelow, onLeave } = props
  const [listed, setListed] = useState<string>()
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
  type Way = (typeof ways)[number]
  const peopleFor = ({ field }: Way) => contactPoints.filter(person => person[field])
  const lineOf = ({ field }: Way, person: CustomerContactPoint) => (
    <ContactLine position={person.position} target={person[field]} />
  )
  const reach = ({ field, open }: Way, person: CustomerContactPoint) => {
    setListed(undefined)
    open(person[field], { party: logsPerson ? ownerOf(person, owner, logsPerson) : owner })
  }
  const reachOwn = ({ field, own, open }: Way) => {
    const hasOnlyEmptyContacts = !own && contactPoints.some(person => person[field] !== undefined)
    open(own, { isLogged: !hasOnlyEmptyContacts })
  }

  const buttonOf = (way: Way) => {
    const { label, icon } = way
    const people = peopleFor(way)
    if (loading) {
      return (
        <AppView key={icon} style={styles.loading}>
          <AppLoadingIndicator size={20} />
        </AppView>
      )
    }
    if (people.length > 0 && !listsBelow) {
      return (
        <AppPopupMenu
          key={icon}
          accessibilityLabel={label}
          customElementMenu={person => lineOf(way, person)}
          customElementMenuStyle={selectableText}
          data={people}
          onPress={person => reach(way, person)}
          triggerElement={<ActionIcon name={icon} />}
        />
      )
    }
    return (
      <AppTouchableOpacity
        key={icon}
        accessibilityLabel={label}
        aria-expanded={people.length > 0 ? listed === icon : undefined}
        onPress={() => (people.length > 0 ? setListed(listed === icon ? undefined : icon) : reachOwn(way))}
      >
        <ActionIcon name={icon} />
      </AppTouchableOpacity>
    )
  }
  const listedWay = ways.find(({ icon }) => icon === listed)
  return (
    <>
      <AppView style={styles.row}>
        {ways.map(buttonOf)}
        <AppTouchableOpacity accessibilityLabel={translate('create_calendar')} onPress={plan}>
          <ActionIcon name="calendar" />
        </AppTouchableOpacity>
      </AppView>
      {listedWay && (
        <OptionList
          data={peopleFor(listedWay)}
          renderRow={person => (
            <OptionRow onPress={() => reach(listedWay, person)} role="menuitem" style={selectableText}>
              {lineOf(listedWay, person)}
            </OptionRow>
          )}
          rowRole="menuitem"
          style={styles.list}
        />
      )}
    </>
  )
}

/** Returns the customer or lead whose activity log records calls and messages to the contact person. */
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
  list: { maxHeight: 5.5 * sizes.touch },
  row: { flexDirection: 'row', gap: spacing.sm, justifyContent: 'flex-end' },
})
