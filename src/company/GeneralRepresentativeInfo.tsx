/*
 * Shows the contact details of a customer's legal representatives, chief accountants, contact
 * persons and directors, with a collapsible section for each role. The customer data has a
 * separate list and separate field names for each role. `groups` maps them to one common order, so
 * that a single loop can render all the sections. E-mail addresses and phone numbers can be
 * pressed, which calls the handlers from `useContactActions`.
 */
import { useContactActions } from '#/activity/useContactActions'
import type { CustomerDetailDTO } from '#/company/data/customerDetailTypes'
import { CollapsibleCard, CollapsibleSection } from '#/components/cards/CollapsibleCard'
import { DetailColumns } from '#/components/cards/GeneralDetailItem'
import { translate } from '#/i18n/translate'
import { AppConstants } from '#/utils/constants'

type Props = { customerData: CustomerDetailDTO }

/**
 * The `fields` of each group must be in this order: name, birthday, e-mail address, phone number, identity
 * document.
 */
const groups = [
  {
    title: 'legal_rep_header',
    label: 'legal_representative',
    list: 'legalRepresentative',
    fields: ['repName', 'repBirthDay', 'repEmail', 'repPhone', 'repIdNum'],
  },
  {
    title: 'chief_acc_header',
    label: 'chief_accountant',
    list: 'chiefAccountant',
    fields: ['chiefAccName', 'chiefAccBirth', 'chiefAccMail', 'chiefAccPhone', 'chiefAccIdNum'],
  },
  {
    title: 'contact_info_header',
    label: 'contact_info',
    list: 'contactInfo',
    fields: ['traderName', 'traderBirthDay', 'traderEmail', 'traderPhone', 'traderIdNum'],
  },
  {
    title: 'director_header',
    label: 'director',
    list: 'director',
    fields: ['directorName', 'directorBirth', 'directorMail', 'directorPhone', 'directorIdNum'],
  },
] as const

/** Contact details of a customer's representatives, grouped by role. */
export function GeneralRepresentativeInfo({ customerData }: Props) {
  const { systemInfo, representativeInfo } = customerData
  // Called once for the whole card, because hooks must not run inside the loops below. The
  // handlers therefore take the address or number as an argument.
  const { openPhoneCall, openEmail } = useContactActions(
    { customerCode: systemInfo?.code ?? '' },
    AppConstants.RS_NAME.KH360,
  )
  return (
    <CollapsibleCard title={translate('customer_representative_info')}>
      {groups.map(({ title, label, list, fields }) => {
        // If this list is missing or empty, one empty object takes its place below. The section
        // then still shows its five labels, without values, instead of nothing.
        const people = representativeInfo?.[list]
        return (
          <CollapsibleSection key={list} title={translate(title)}>
            {(people?.length ? people : [{}]).map((person, index) => {
              // The values are assigned by position. For a chief accountant, `chiefAccBirth` comes
              // second and so becomes `birthday`. If two entries in `fields` changed places,
              // values would appear under the wrong label, and an e-mail address could end up in
              // `openPhoneCall`.
              const [name, birthday, email, phone, idNumber] = fields.map(field => person[field])
              return (
                <DetailColumns
                  key={index}
                  columns={[
                    [
                      { label: translate(label), value: name },
                      { label: translate('date_of_birth'), value: birthday },
                      { label: translate('email'), value: email, onPress: () => openEmail(email) },
                    ],
                    [
                      { label: translate('phone_number'), value: phone, onPress: () => openPhoneCall(phone) },
                      { label: translate('national_id'), value: idNumber },
                    ],
                  ]}
                />
              )
            })}
          </CollapsibleSection>
        )
      })}
    </CollapsibleCard>
  )
}
