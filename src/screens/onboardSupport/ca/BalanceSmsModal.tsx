import { useState } from 'react'
import { removeExceptNumbers } from '#/utils/text'
import { AccountSheet } from './AccountSheet'
import { isPhone } from './rules'
import { TextRows } from './TextRows'
import { validateRows } from './validateRows'

type Props = {
  accountNumber?: string | null
  phone: string[]
  onSave: (phone: string[]) => void
  onClose: () => void
}

/** Dialog for editing the phone numbers that get a text message when the balance changes. */
export function BalanceSmsModal({ accountNumber, phone, onSave, onClose }: Props) {
  const [texts, setTexts] = useState(phone)
  const [errors, setErrors] = useState<string[]>([])

  const isStored = (text: string) => phone.some(stored => stored.trim().toLowerCase() === text)
  const check = () => {
    const found = validateRows(texts, {
      // Reject a phone number that is too long. If it were shortened, it could be somebody else's. Numbers that
      // are already stored stay valid.
      isValid: text => isPhone(text) && (text.length <= 10 || isStored(text)),
      invalid: 'Số điện thoại không đúng định dạng!',
      duplicate: 'Số điện thoại tồn tại trong danh sách!',
    })
    setErrors(found)
    return found.every(error => !error)
  }
  const save = () => {
    const phones = texts.map(text => text.trim()).filter(Boolean)
    // Validate here too, because fields that the user hasn't edited may not have been validated yet.
    if (!check()) return 'Số điện thoại không hợp lệ'
    if (phones.length === 0) return 'Bắt buộc nhập tối thiểu 1 số điện thoại'
    onSave(phones)
  }
  return (
    <AccountSheet accountNumber={accountNumber} onClose={onClose} save={save} title="BIẾN ĐỘNG SỐ DƯ">
      <TextRows
        addText="Thêm số điện thoại"
        errors={errors}
        filter={removeExceptNumbers}
        keyboardType="number-pad"
        label="Số điện thoại"
        onChange={setTexts}
        onEndEditing={check}
        texts={texts}
      />
    </AccountSheet>
  )
}
