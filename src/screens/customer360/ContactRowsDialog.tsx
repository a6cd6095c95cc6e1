import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { ContactRowEditor, isContactComplete } from '#/company/ContactRowEditor'
import { customerApi } from '#/company/data/customerApi'
import { getloadingNLH } from '#/company/data/furtherMiningInformationSlice'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { changesLeft, contactTexts } from '#/company/unsavedChanges'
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
import { useContacts } from './useContacts'

/** Adds contact persons to a customer. */
export function IndexContactInfo() {
  return <ContactRowsDialog adds />
}

/** Changes and deletes the contact persons of a customer. */
export function EditIndexContactInfo() {
  return <ContactRowsDialog />
}

function ContactRowsDialog({ adds = false }: { adds?: boolean }) {
  const { taxCode = '' } = useRoute<RouteProp<RootRoutes, 'IndexContactInfo'>>().params
  const { goBack } = useAppNavigation()
  const { contacts, ...load } = useContacts(taxCode)
  if (contacts) return <Rows key={taxCode} adds={adds} contacts={contacts} taxCode={taxCode} />
  return (
    <DialogCard onClose={goBack} style={styles.card} title={translate('Nguoi lien He')}>
      <AppViewWithErrorAndLoading {...load} isNodata />
    </DialogCard>
  )
}

type RowsProps = { adds: boolean; contacts: LeadCorpContact[]; taxCode: string }

/** The rows live as long as the dialog: however it is left, nothing typed outlasts it. */
function Rows({ adds, contacts, taxCode }: RowsProps) {
  const { goBack } = useAppNavigation()
  const dispatch = useAppDispatch()
  const { busy, save } = useSave()
  const [rows, setRows] = useState(() => (adds ? [rowOf()] : contacts.map(rowOf)))
  const [isRefused, setIsRefused] = useState(false)
  const wasSent = useRef(false)
  const scroller = useRef<ScrollView>(null)
  const shown = rows.filter(row => row.action !== 'DELETE')

  const change = (changed: Row) => setRows(held => held.map(row => (row.key === changed.key ? changed : row)))
  const add = () => {
    setRows(held => (held.length < 11 ? [...held, rowOf()] : held))
    requestAnimationFrame(() => scroller.current?.scrollToEnd())
  }
  const remove = ({ key }: Row) => setRows(held => held.filter(row => row.key !== key))
  const markDeleted = (row: Row) => change({ ...row, action: 'DELETE' })
  const saveRows = () => {
    if (!shown.every(isContactComplete)) {
      setIsRefused(true)
      return
    }
    const changes = rows.map(row => toChange(row, taxCode, adds))
    const send = async () => {
      // The answer to the try before may have been lost, and not the try itself.
      const stored = wasSent.current ? await customerApi.contactInfo(taxCode) : contacts
      const left = wasSent.current ? changesLeft(changes, stored, contactTexts) : changes
      wasSent.current = true
      const kept: LeadCorpContact[] = stored.map(contact => ({
        ...contact,
        action: 'UPDATE',
        isCreate: false,
        isUpdate: false,
      }))
      if (left.length > 0) await customerApi.creatNLH360(adds ? [...kept, ...left] : left)
    }
    save({
      call: () => send().finally(() => dispatch(getloadingNLH(true))),
      toast: adds ? 'Thêm mới thông tin liên hê thành công!' : 'Cập nhật thông tin liên hệ thành công!',
      failure: 'toast',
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
            showsFaults={isRefused}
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

/** Told from the others by a key of its own, since an `id` may be missing. */
type Row = LeadCorpContact & { key: string }

/** Whatever `action` a contact was stored with says nothing of this save. */
function rowOf(contact?: LeadCorpContact): Row {
  return { ...blank, ...contact, action: undefined, key: uuid() }
}

/** A row as the server takes it. Of one that is deleted the birthday has another name. */
function toChange(row: LeadCorpContact, taxCode: string, isNew: boolean): LeadCorpContact {
  const { id, name, position, positionName, idCard, phone, email, gender, isDecisionMaker } = row
  const day = dayjs(row.birthday || null)
  // What cannot be read as a date goes back as it came.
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
