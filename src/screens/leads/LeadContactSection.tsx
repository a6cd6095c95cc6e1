/*
 * Edits the lead's contacts directly in the store, one row per contact that isn't marked as
 * deleted. The row editor calls the birth date `birthday` and the store calls it `dateOfBirth`, so
 * it is renamed in both directions here.
 */
import { ContactRowEditor } from '#/company/ContactRowEditor'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { addLeadCorpContact, updateLeadCorps } from './potentialCustomerSlice'
import { RowsCard } from './RowsCard'

/** The contact persons in the lead form. */
export function LeadContactSection() {
  const dispatch = useAppDispatch()
  const contacts = useAppSelector(state => state.potentialCustomerState.leadCorpContacts)
  // `dateOfBirth` comes after the spread to replace the old value. The contact must therefore have
  // `birthday` filled in, or the stored date is overwritten with undefined.
  const store = ({ birthday, ...contact }: LeadCorpContact) =>
    dispatch(updateLeadCorps({ ...contact, dateOfBirth: birthday }))
  const add = () => dispatch(addLeadCorpContact())
  // Marks the contact instead of dropping it, so the store still knows which one was deleted. The
  // filter below hides it. Buttons follow the filtered order: of three visible rows, the first can
  // add and the other two can be removed.
  const remove = (contact: LeadCorpContact) => store({ ...contact, action: 'DELETE' })
  return (
    <RowsCard title="Người liên hệ">
      {contacts
        .filter(({ action }) => action !== 'DELETE')
        .map((contact, index) => (
          <ContactRowEditor
            key={contact.id}
            button={index === 0 ? 'add' : 'remove'}
            columns={['position', 'name', 'email', 'idCard', 'phone', 'birthday', 'gender']}
            contact={{ ...contact, birthday: contact.dateOfBirth }}
            isOptional={!contact.position}
            onChange={store}
            onPressButton={index === 0 ? add : remove}
            positionTitle={translate('position')}
          />
        ))}
    </RowsCard>
  )
}
