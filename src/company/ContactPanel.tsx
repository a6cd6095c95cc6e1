import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { ActivityOwner } from '#/activity/activityTypes'
import { useContactActions } from '#/activity/useContactActions'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { AppView } from '#/components/basics/AppView'
import { useCommon } from '#/session/AppCommonProvider'
import { colors, radii } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatMoment } from '#/utils/dates'
import { ContactHeader } from './ContactHeader'
import { ContactTable } from './ContactTable'

type Text = string | null | undefined

type Props = {
  owner: ActivityOwner
  /** The company's contact details. Undefined until they have loaded. */
  company?: { phone?: Text; email?: Text; website?: Text }
  contacts: LeadCorpContact[]
  onRefresh?: () => void
  /** Buttons beside the company's contact details. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * Contact details of a customer or a lead, with a table of its contact persons. Calls and e-mails from here
 * are logged.
 */
export function ContactPanel({ owner, company, contacts, onRefresh, children, style }: Props) {
  const { openPhoneCall, openEmail } = useContactActions(owner, AppConstants.RS_NAME.LEADS)
  const positions = useCommon().listCommonByCode(AppConstants.COMMON_CODE.CONTACT_POSITION)
  const people = contacts.map(contact => ({
    ...contact,
    position: positions?.find(({ code }) => code === contact.position)?.name ?? contact.positionName,
    birthday: formatMoment('leadCode' in owner ? contact.dateOfBirth : contact.birthday, 'DD/MM/YYYY'),
    /** Calls and e-mails to this contact are logged under this customer or lead. */
    party: contact.leadCode ? { leadCode: contact.leadCode } : owner,
  }))
  return (
    <AppView style={[styles.card, style]}>
      <ContactHeader
        phone={company?.phone}
        email={company?.email}
        website={company?.website}
        onCall={company && (() => openPhoneCall(company.phone))}
        onMail={company && (() => openEmail(company.email))}
      >
        {children}
      </ContactHeader>
      <ContactTable
        people={people}
        onCall={({ phone, party }) => openPhoneCall(phone, { party })}
        onMail={({ email, party }) => openEmail(email, { party })}
        onRefresh={onRefresh}
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
})
