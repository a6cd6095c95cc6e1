import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { FieldRow } from '#/components/fields/FieldRow'
import { spacing } from '#/theme/tokens'
import { FieldLabel } from './FieldLabel'

type Props = {
  /**
   * Each row maps labels to values. A missing value is shown as "---", and an empty string as an empty field.
   */
  rows: Record<string, string | null | undefined>[]
  columns?: number
}

export function FieldRows({ rows, columns = 4 }: Props) {
  return (
    <AppView style={styles.rows}>
      {rows.map((row, index) => (
        <FieldRow columns={columns} key={index}>
          {Object.entries(row).map(([label, value]) => (
            <FieldLabel key={label} label={label} value={value ?? '---'} />
          ))}
        </FieldRow>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({ rows: { gap: spacing.normal } })
