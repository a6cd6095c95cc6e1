/*
 * Places a question, its yes and no buttons and optional further content in one wrapping row. The
 * label and the buttons take a third of the width each, so content that is a third wide completes
 * the row.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { translate } from '#/i18n/translate'
import { KycStyles } from './KycStyles'
import { RadioRow } from './RadioRow'

type Props = {
  label: string
  value: boolean
  onChange: (value: boolean) => void
  /** Content to the right of the radio buttons. */
  children?: ReactNode
}

/**
 * `RadioRow` works with numbers, so true is shown as 1 and false as 0, and an answer of 1 is
 * reported as true.
 */
export function YesNoQuestion({ label, value, onChange, children }: Props) {
  return (
    <AppView style={[KycStyles.columns, styles.line]}>
      <AppText style={KycStyles.third}>{label}</AppText>
      <AppView style={KycStyles.third}>
        <RadioRow
          label={label}
          onChange={answer => onChange(answer === 1)}
          options={[
            { value: 1, text: translate('kyc_yes') },
            { value: 0, text: translate('kyc_no') },
          ]}
          value={Number(value)}
        />
      </AppView>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({ line: { alignItems: 'center' } })
