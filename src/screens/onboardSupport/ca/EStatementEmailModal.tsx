import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { FieldRow } from '#/components/fields/FieldRow'
import { LabelledField } from '#/components/fields/LabelledField'
import { spacing } from '#/theme/tokens'
import { formatTypedDay } from '#/utils/typedDay'
import { AccountSheet } from './AccountSheet'
import { type EStatement, frequencies, validateStartDate } from './eStatement'
import { isEmail } from './rules'
import { TextField } from './TextField'
import { TextRows } from './TextRows'
import { validateRows } from './validateRows'

type Props = {
  accountNumber?: string | null
  statement: EStatement
  onSave: (statement: EStatement) => void
  onClose: () => void
}

const MAX_EMAIL_LENGTH = 40

/** Dialog for editing the recipients, frequency and start date of the e-statements. */
export function EStatementEmailModal({ accountNumber, statement, onSave, onClose }: Props) {
  const [texts, setTexts] = useState(statement.emails)
  const [frequency, setFrequency] = useState(statement.frequency)
  const [startDate, setStartDate] = useState(statement.startDate)
  const [errors, setErrors] = useState<string[]>([])
  const [startDateError, setStartDateError] = useState('')

  const checkEmails = () => {
    const found = validateRows(texts, {
      isValid: text => isEmail(text) && text.length <= MAX_EMAIL_LENGTH,
      invalid: 'Email không đúng định dạng!',
      duplicate: 'Email tồn tại trong danh sách!',
    })
    setErrors(found)
    return found.every(error => !error)
  }
  const checkStart = () => {
    const found = validateStartDate(startDate)
    setStartDateError(found)
    return !found
  }
  const save = () => {
    const emails = texts.map(text => text.trim()).filter(Boolean)
    // Validate here too, because fields that the user hasn't edited may not have been validated yet.
    const results = [checkEmails(), checkStart()]
    if (!results[0]) return 'Email không hợp lệ'
    if (!results[1]) return 'Ngày bắt đầu không hợp lệ'
    if (!frequency) return 'Tần suất nhận sổ phụ không được để trống'
    if (emails.length === 0) return 'Bắt buộc nhập tối thiểu 1 email'
    onSave({ emails, frequency, startDate })
  }
  return (
    <AccountSheet accountNumber={accountNumber} onClose={onClose} save={save} title="THÊM TÀI KHOẢN">
      <LabelledField label="Tần suất nhận sổ phụ">
        <AppView style={styles.frequencies}>
          {Object.entries(frequencies).map(([code, text]) => (
            <AppCheckBox
              key={code}
              onPress={() => setFrequency(code)}
              status={code === frequency ? 'checked' : 'unchecked'}
            >
              {text}
            </AppCheckBox>
          ))}
        </AppView>
      </LabelledField>
      <TextRows
        addText="Thêm email"
        errors={errors}
        keyboardType="email-address"
        label="Email"
        maxLength={MAX_EMAIL_LENGTH}
        onChange={setTexts}
        onEndEditing={checkEmails}
        texts={texts}
      />
      <FieldRow>
        <TextField disabled label="Tài khoản thu phí" value={accountNumber} />
        <TextField
          errorText={startDateError}
          keyboardType="numeric"
          label="Ngày bắt đầu"
          onChangeText={text => setStartDate(formatTypedDay(text, startDate))}
          onEndEditing={checkStart}
          value={startDate}
        />
      </FieldRow>
    </AccountSheet>
  )
}

const styles = StyleSheet.create({
  frequencies: { flexDirection: 'row', gap: spacing.normal },
})
