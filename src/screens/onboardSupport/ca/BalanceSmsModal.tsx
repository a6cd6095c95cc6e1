import { useState } from 'react'
import { AccountSheet } from './AccountSheet'
import { isPhone } from './rules'
import { TextRows } from './TextRows'
import { rowFaults } from './validateRows'

type Props = {
  accountNumber?: string | null
  phone: string[]
  onSave: (phone: string[]) => void
  onClose: () => void
}

/** Edits the phones of an account, all at once. */
export function BalanceSmsModal({ accountNumber, phone, onSave, onClose }: Props) {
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
    if (!check()) return 'Số điện thoại không hợp lệ'
    if (phones.length === 0) return 'Bắt buộc nhập tối thiểu 1 số điện thoại'
    onSave(phones)
  }
  return (
    <AccountSheet accountNumber={accountNumber} onClose={onClose} save={save} title="BIẾN ĐỘNG SỐ DƯ">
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
    </AccountSheet>
  )
}
