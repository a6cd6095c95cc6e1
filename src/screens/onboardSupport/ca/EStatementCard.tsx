import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { RowActions } from '#/components/buttons/RowActions'
import { FormCard } from '#/components/cards/FormCard'
import { AppHelperText } from '#/components/fields/AppHelperText'
import { useAppSelector } from '#/store/hooks'
import { readDay } from '#/utils/typedDay'
import type { Validated } from '../onboardSupportTypes'
import { patchDraft } from '../openRequest'
import { CardTable } from './CardTable'
import { EStatementEmailModal } from './EStatementEmailModal'
import { type EStatement, eStatementFault, eStatementOf, frequencies, noEStatement } from './eStatement'

/** Who gets the e-statements of the account. */
export function EStatementCard({ ref, editable }: { ref?: Ref<Validated>; editable: boolean }) {
  const services = useAppSelector(state => state.onboardSupportState.serviceCADetailResponse)
  const [statement, setStatement] = useState(() => eStatementOf(services))
  const [fault, setFault] = useState('')
  const [isEditing, setIsEditing] = useState(false)
  const { emails, frequency, startDate } = statement
  const accountNumber = services.infoAccountNumbers[0]?.accountNumber

  useImperativeHandle(ref, () => ({
    validateAll: () => {
      const found = eStatementFault(statement)
      setFault(found)
      return !found
    },
  }))

  const save = (saved: EStatement) => {
    setStatement(saved)
    patchDraft({
      emailAccountNumber: { email: saved.emails },
      startDate: readDay(saved.startDate)?.getTime(),
      receiveFrequency: saved.frequency,
    })
  }
  const remove = (index: number) => {
    const email = emails.filter((_, place) => place !== index)
    if (email.length > 0) {
      setStatement({ ...statement, emails: email })
      patchDraft({ emailAccountNumber: { email } })
    } else {
      setStatement(noEStatement())
      patchDraft({ emailAccountNumber: { email }, receiveFrequency: '' })
      setFault('')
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
      {fault !== '' && <AppHelperText type="error">{fault}</AppHelperText>}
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
