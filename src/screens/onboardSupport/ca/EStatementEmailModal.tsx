import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { FieldRow } from '#/components/fields/FieldRow'
import { Labelled } from '#/components/fields/LabelledField'
import { spacing } from '#/theme/tokens'
import { maskDay } from '#/utils/typedDay'
import { AccountSheet } from './AccountSheet'
import { type EStatement, frequencies, startFault } from './eStatement'
import { isEmail } from './rules'
import { TextField } from './TextField'
import { TextRows } from './TextRows'
import { rowFaults } from './validateRows'

type Props = {
  accountNumber?: string | null
  statement: EStatement
  onSave: (statement: EStatement) => void
  onClose: () => void
}

/** Edits who gets the e-statements, how often and from when. */
export function EStatementEmailModal({ accountNumber, statement, onSave, onClose }: Props) {
  const [texts, setTexts] = useState(statement.emails)
  const [frequency, setFrequency] = useState(statement.frequency)
  const [startDate, setStartDate] = useState(statement.startDate)
  const [faults, setFaults] = useState<string[]>([])
  const [dayFault, setDayFault] = useState('')

  const checkEmails = () => {
    const found = rowFaults(texts, {
      isValid: isEmail,
      invalid: 'Email không đúng định dạng!',
      duplicate: 'Email tồn tại trong danh sách!',
    })
    setFaults(found)
    return found.every(fault => !fault)
  }
  const checkStart = () => {
    const found = startFault(startDate)
    setDayFault(found)
    return !found
  }
  const save = () => {
    const emails = texts.map(text => text.trim()).filter(Boolean)
    // A touch on the button doesn't always end the editing of a field.
    const results = [checkEmails(), checkStart()]
    if (!results[0]) return 'Email không hợp lệ'
    if (!results[1]) return 'Ngày bắt đầu không hợp lệ'
    if (!frequency) return 'Tần suất nhận sổ phụ không được để trống'
    if (emails.length === 0) return 'Bắt buộc nhập tối thiểu 1 email'
    onSave({ emails, frequency, startDate })
  }
  return (
    <AccountSheet accountNumber={accountNumber} onClose={onClose} save={save} title="THÊM TÀI KHOẢN">
      <Labelled label="Tần suất nhận sổ phụ">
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
      </Labelled>
      <TextRows
        addText="Thêm email"
        faults={faults}
        keyboardType="email-address"
        label="Email"
        maxLength={40}
        onChange={setTexts}
        onEndEditing={checkEmails}
        texts={texts}
      />
      <FieldRow>
        <TextField disabled label="Tài khoản thu phí" value={accountNumber} />
        <TextField
          fault={dayFault}
          keyboardType="numeric"
          label="Ngày bắt đầu"
          onChangeText={text => setStartDate(maskDay(text, startDate))}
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
