import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { RowActions } from '#/components/buttons/RowActions'
import { FormCard } from '#/components/cards/FormCard'
import { useUnsavedText } from '#/components/fields/useUnsavedText'
import { useAppSelector } from '#/store/hooks'
import { patchDraft } from '../openRequest'
import { BalanceSmsModal } from './BalanceSmsModal'
import { CardTable } from './CardTable'

/** Card with the phone numbers that get a text message when the balance of the bank account changes. */
export function BalanceSmsCard({ editable }: { editable: boolean }) {
  const account = useAppSelector(
    state => state.onboardSupportState.serviceCADetailResponse.infoAccountNumbers[0],
  )
  const [phones, setPhones] = useState(account?.phone ?? [])
  const [isEditing, setIsEditing] = useState(false)
  // Mark the texts as unsaved here, because the dialog's text fields are unmounted before the draft is saved.
  const markUnsaved = useUnsavedText(phones.join())

  const save = (phone: string[]) => {
    markUnsaved()
    setPhones(phone)
    patchDraft({ phoneNumber: { phone } })
  }
  const rows = phones.map((phone, index) => [
    index === 0 ? '1' : '',
    index === 0 ? (account?.accountNumber ?? '') : '',
    phone,
    'SMS OTP',
    editable && (
      <RowActions
        name={phone}
        onDelete={() => save(phones.filter((_, i) => i !== index))}
        onEdit={() => setIsEditing(true)}
      />
    ),
  ])
  return (
    <FormCard>
      {editable && (
        <AppButton icon="plus-circle" mode="quiet" onPress={() => setIsEditing(true)} style={styles.add}>
          Thêm mới
        </AppButton>
      )}
      <CardTable
        columns={{ STT: 15, 'Số tài khoản': 25, 'Số điện thoại': 20, 'Hình thức': 25, 'Hành động': 15 }}
        rows={rows.length > 0 ? rows : [['---', '---', '---', '---', '']]}
      />
      {isEditing && (
        <BalanceSmsModal
          accountNumber={account?.accountNumber}
          onClose={() => setIsEditing(false)}
          onSave={save}
          phone={phones}
        />
      )}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  add: { alignSelf: 'flex-start' },
})
