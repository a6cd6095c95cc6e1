import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { ContactRowEditor, isContactComplete } from '#/company/ContactRowEditor'
import { customerApi } from '#/company/data/customerApi'
import { getloadingNLH } from '#/company/data/furtherMiningInformationSlice'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { contactTexts, hasSameFields } from '#/company/sameFields'
import { AppButton } from '#/components/buttons/AppButton'
import { DialogCard } from '#/components/dialogs/DialogCard'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { uuid } from '#/platform/runtime/random'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'

/** Dialog to add contact persons to a customer. */
export function IndexContactInfo() {
  return <ContactRowsDialog adds />
}

/** Dialog to edit or delete a customer's contact persons. */
export function EditIndexContactInfo() {
  return <ContactRowsDialog />
}

function ContactRowsDialog({ adds = false }: { adds?: boolean }) {
  const { taxCode = '' } = useRoute<RouteProp<RootRoutes, 'IndexContactInfo'>>().params
  const { goBack } = useAppNavigation()
  // Load the contact persons again, because the customer's tab may have loaded them long ago. Only the form
  // for editing shows them, so adding doesn't wait for them.
  const { data: contacts, ...load } = useLoad({
    key: ['contactRows', taxCode],
    load: () => customerApi.contactInfo(taxCode),
    enabled: taxCode !== '',
    cached: adds && taxCode ? [] : undefined,
  })
  if (contacts) return <ContactRowsForm key={taxCode} adds={adds} contacts={contacts} taxCode={taxCode} />
  return (
    <DialogCard onClose={goBack} style={styles.card} title={translate('Nguoi lien He')}>
      <AppViewWithErrorAndLoading {...load} isNodata />
    </DialogCard>
  )
}

type RowsProps = { adds: boolean; contacts: LeadCorpContact[]; taxCode: string }

/** Form for adding or editing a customer's contact persons. */
function ContactRowsForm({ adds, contacts, taxCode }: RowsProps) {
  const { goBack } = useAppNavigation()
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const [rows, setRows] = useState(() => (adds ? [createRow()] : contacts.map(createRow)))
  const [showsErrors, setShowsErrors] = useState(false)
  const wasSent = useRef(false)
  const scroller = useRef<ScrollView>(null)
  const shown = rows.filter(row => row.action !== 'DELETE')

  const change = (changed: Row) =>
    setRows(previous =>
      previous.map(row => (row.key === changed.key ? { ...changed, opened: row.opened ?? row } : row)),
    )
  const add = () => {
    setRows(previous => (previous.length < 11 ? [...previous, createRow()] : previous))
    requestAnimationFrame(() => scroller.current?.scrollToEnd())
  }
  const remove = ({ key }: Row) => setRows(previous => previous.filter(row => row.key !== key))
  const markDeleted = (row: Row) => change({ ...row, action: 'DELETE' })
  const saveRows = () => {
    if (!shown.every(isContactComplete)) {
      setShowsErrors(true)
      return
    }
    const send = async () => {
      // All contact persons are sent. Load them again, so that a colleague's changes aren't overwritten.
      const stored = await customerApi.contactInfo(taxCode)
      // A failed save may still have reached the server, so don't create the same contact persons twice.
      const isCreated = (row: LeadCorpContact) =>
        wasSent.current && stored.some(contact => hasSameFields(contact, row, contactTexts))
      const changes = adds
        ? rows.filter(row => !isCreated(row)).map(row => toChange(row, taxCode, true))
        : mergeChanges(rows, stored, taxCode)
      wasSent.current = true
      const kept: LeadCorpContact[] = stored.map(contact => ({
        ...contact,
        action: 'UPDATE',
        isCreate: false,
        isUpdate: false,
      }))
      if (changes.length > 0) await customerApi.creatNLH360(adds ? [...kept, ...changes] : changes)
    }
    save({
      call: () => send().finally(() => wasSent.current && dispatch(getloadingNLH(true))),
      toast: adds ? 'Thêm mới thông tin liên hê thành công!' : 'Cập nhật thông tin liên hệ thành công!',
      onError: 'toast',
    })
  }

  return (
    <DialogCard
      busy={busy}
      footer={
        <>
          <AppButton color={colors.black} mode="quiet" onPress={goBack} style={styles.cancel}>
            {translate('close')}
          </AppButton>
          <AppButton loading={busy} onPress={saveRows}>
            {translate('save')}
          </AppButton>
        </>
      }
      onClose={goBack}
      scrollRef={scroller}
      style={styles.card}
      title={translate('Nguoi lien He')}
    >
      {shown.map((row, index) => {
        const isFirst = index === 0
        return (
          <ContactRowEditor
            key={row.key}
            button={adds ? (isFirst ? 'add' : 'remove') : 'delete'}
            contact={row}
            onChange={change}
            onPressButton={adds ? (isFirst ? add : remove) : markDeleted}
            showsErrors={showsErrors}
          />
        )
      })}
    </DialogCard>
  )
}

const blank = {
  name: '',
  position: '',
  positionName: '',
  idCard: '',
  phone: '',
  email: '',
  gender: '',
  isDecisionMaker: false,
}

/** A contact person in the form. `key` identifies the row, since `id` may be missing. */
type Row = LeadCorpContact & {
  key: string
  /** The contact person before the user's first change. Undefined if the user hasn't changed anything. */
  opened?: LeadCorpContact
}

/** Returns the form row for a contact person, or an empty row if `contact` is missing. */
function createRow(contact?: LeadCorpContact): Row {
  return { ...blank, ...contact, action: undefined, key: uuid() }
}

/**
 * Returns the request data for all contact persons that the server has stored, with the user's changes. If a
 * colleague has deleted a contact person that the user changed, the server rejects the request.
 */
function mergeChanges(rows: Row[], stored: LeadCorpContact[], taxCode: string) {
  const merged = stored.map(
    contact => rows.find(({ opened }) => opened && isSameContact(opened, contact)) ?? createRow(contact),
  )
  const missing = rows.filter(row => row.opened && row.action !== 'DELETE' && !merged.includes(row))
  return [...merged, ...missing].map(row => toChange(row, taxCode, false))
}

/** Compares the ids of two contact persons. If they have none, also compares their texts. */
function isSameContact(a: LeadCorpContact, b: LeadCorpContact) {
  return hasSameFields(a, b, a.id ? ['id'] : ['id', ...contactTexts])
}

/**
 * Converts a form row to the server's format. The server expects the birthday as `birthday`, but as
 * `dateOfBirth` when a contact is being deleted.
 */
function toChange(row: LeadCorpContact, taxCode: string, isNew: boolean): LeadCorpContact {
  const { id, name, position, positionName, idCard, phone, email, gender, isDecisionMaker } = row
  const day = dayjs(row.birthday || null)
  // If the birthday can't be parsed, send it unchanged.
  const birthday = day.isValid() ? day.format('YYYY-MM-DDTHH:mm:ss.000ZZ') : row.birthday || undefined
  const isDeleted = row.action === 'DELETE'
  return {
    id: isNew ? null : id,
    name,
    position,
    positionName,
    idCard,
    phone,
    email,
    gender,
    isDecisionMaker,
    ...(isDeleted ? { dateOfBirth: birthday } : { birthday }),
    action: isNew ? 'CREATE' : isDeleted ? 'DELETE' : 'UPDATE',
    isCreate: isNew,
    isUpdate: !isNew,
    taxCode,
  }
}

const styles = StyleSheet.create({
  cancel: { backgroundColor: colors.lightGrey },
  card: { maxHeight: '80%', width: '98%' },
})
