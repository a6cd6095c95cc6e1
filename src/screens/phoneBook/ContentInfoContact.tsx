/*
 * Renders a white card with the company's own contact details on top and a table of its contact
 * persons below. The company arrives already loaded, while `contacts` still carries its load
 * state. That state wraps the table alone, so the header stays visible while the persons load or
 * after their request has failed.
 */
import { StyleSheet } from 'react-native'
import { ContactHeader } from '#/company/ContactHeader'
import { ContactTable } from '#/company/ContactTable'
import type { BasicInforDTO, EntryProps } from '#/company/data/contactListTypes'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { sendMail } from '#/platform/device/links'
import { colors, radii } from '#/theme/tokens'

type Props = Pick<EntryProps, 'contacts'> & { company: BasicInforDTO }

/** Contact details of a business and of its contact persons. */
export function ContentInfoContact({ company, contacts }: Props) {
  const { mobile, email, website } = company
  const { data = [], ...load } = contacts
  // The inner `mobile` shadows the company's `mobile` above, so each row gets the person's own
  // number as `phone`. Fields that are not renamed here reach the table unchanged through
  // `person`.
  const people = data.map(({ cstRepNm, certificateId, mobile, dateOfBirth, ...person }) => ({
    ...person,
    name: cstRepNm,
    idCard: certificateId,
    phone: mobile,
    birthday: dateOfBirth,
  }))
  return (
    <AppView style={styles.card}>
      <ContactHeader
        email={email}
        onMail={email ? () => sendMail(email) : undefined}
        phone={mobile}
        website={website}
      />
      <AppViewWithErrorAndLoading
        {...load}
        style={styles.table}
        styleError={styles.table}
        styleLoading={styles.table}
      >
        <ContactTable people={people} />
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1, overflow: 'hidden' },
  table: { flex: 1 },
})
