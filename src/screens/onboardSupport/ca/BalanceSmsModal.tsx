import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/AppButton'
import { useDialog } from '#/components/AppDialogProvider'
import { ModalSheet } from '#/components/ModalSheet'
import { translate } from '#/i18n/translate'
import { refusal } from './refusal'
import { rowFaults } from './rowFaults'
import { isPhone } from './rules'
import { TextField } from './TextField'
import { TextRows } from './TextRows'

type Props = {
  accountNumber?: string | null
  phone: string[]
  onSave: (phone: string[]) => void
  onClose: () => void
}

/** Edits the phones of an account, all at once. */
export function BalanceSmsModal({ accountNumber, phone, onSave, onClose }: Props) {
  const { showDialog } = useDialog()
  const [texts, setTexts] = useState(phone)
  const [faults, setFaults] = useState<string[]>([])

  const check = () => {
    const found = rowFaults(texts, {
      isValid: isPhone,
      invalid: 'Số điện thoại không đúng định dạng!',
      duplicate: 'Số điện thoại tồn tại trong danh sách!',
    })
    setFaults(found)
    return found.every(fault => !fault)
  }
  const save = () => {
    const phones = texts.map(text => text.trim()).filter(Boolean)
    // A touch on the button doesn't always end the editing of a field.
    if (!check()) return showDialog(refusal('Số điện thoại không hợp lệ'))
    if (phones.length === 0) return showDialog(refusal('Bắt buộc nhập tối thiểu 1 số điện thoại'))
    onSave(phones)
    onClose()
  }
  return (
    <ModalSheet
      footer={
        <>
          <AppButton mode="quiet" onPress={onClose}>
            {translate('close')}
          </AppButton>
          <AppButton onPress={save}>Lưu</AppButton>
        </>
      }
      onClose={onClose}
      onRequestClose={onClose}
      style={styles.sheet}
      title="BIẾN ĐỘNG SỐ DƯ"
    >
      <TextField disabled label="Tài khoản" value={accountNumber} />
      <TextRows
        addText="Thêm số điện thoại"
        faults={faults}
        keyboardType="number-pad"
        label="Số điện thoại"
        maxLength={10}
        onChange={setTexts}
        onEndEditing={check}
        texts={texts}
      />
    </ModalSheet>
  )
}

const styles = StyleSheet.create({ sheet: { width: 640 } })
