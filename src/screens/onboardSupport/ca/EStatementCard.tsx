import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { RowActions } from '#/components/buttons/RowActions'
import { FormCard } from '#/components/cards/FormCard'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { useUnsavedText } from '#/components/fields/useUnsavedText'
import { useAppSelector } from '#/store/hooks'
import { parseTypedDay } from '#/utils/typedDay'
import type { ValidationHandle } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { CardTable } from './CardTable'
import { EStatementEmailModal } from './EStatementEmailModal'
import { type EStatement, emptyEStatement, eStatementOf, frequencies, validateEStatement } from './eStatement'

/** Card with the email addresses that receive the account's e-statements. */
export function EStatementCard({ ref, editable }: { ref?: Ref<ValidationHandle>; editable: boolean }) {
  const services = useAppSelector(state => state.onboardSupportState.serviceCADetailResponse)
  const [statement, setStatement] = useState(() => eStatementOf(services))
  const [error, setError] = useState('')
  const [isEditing, setIsEditing] = useState(false)
  const { emails, frequency, startDate } = statement
  // Mark the texts as unsaved here, because the dialog's text fields are unmounted before the draft is saved.
  const markUnsaved = useUnsavedText([...emails, startDate].join())
  const accountNumber = services.infoAccountNumbers[0]?.accountNumber

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      const found = validateEStatement(statement)
      setError(found)
      return !found
    },
  }))

  const save = (saved: EStatement) => {
    markUnsaved()
    setStatement(saved)
    patchDraft({
      emailAccountNumber: { email: saved.emails },
      startDate: parseTypedDay(saved.startDate)?.getTime(),
      receiveFrequency: saved.frequency,
    })
  }
  const remove = (index: number) => {
    markUnsaved()
    const email = emails.filter((_, i) => i !== index)
    if (email.length > 0) {
      setStatement({ ...statement, emails: email })
      patchDraft({ emailAccountNumber: { email } })
    } else {
      setStatement(emptyEStatement())
      patchDraft({ emailAccountNumber: { email }, receiveFrequency: '' })
      setError('')
    }
  }

  const rows = emails.map((email, index) => [
    ...(index === 0 ? ['1', accountNumber ?? '', frequencies[frequency] ?? ''] : ['', '', '']),
    email,
    index === 0 ? startDate : '',
    editable && <RowActions name={email} onDelete={() => remove(index)} onEdit={() => setIsEditing(true)} />,
  ])
  return (
    <FormCard>
      {editable && (
        <AppButton icon="plus-circle" mode="quiet" onPress={() => setIsEditing(true)} style={styles.add}>
          Thêm tài khoản
        </AppButton>
      )}
      <CardTable
        columns={{
          STT: 15,
          'Số tài khoản': 20,
          'Tần suất': 15,
          Email: 20,
          'Ngày bắt đầu': 15,
          'Hành động': 15,
        }}
        rows={rows.length > 0 ? rows : [['---', '---', '---', '---', '---', '']]}
      />
      {error !== '' && <AppHelperText type="error">{error}</AppHelperText>}
      {isEditing && (
        <EStatementEmailModal
          accountNumber={accountNumber}
          onClose={() => setIsEditing(false)}
          onSave={save}
          statement={statement}
        />
      )}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  add: { alignSelf: 'flex-start' },
})
