import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { spacing } from '#/theme/tokens'

type Props = {
  /** Fields from left to right, two per row. Use null for an empty cell. */
  fields: ReactNode[]
}

/** Lays out fields in two columns. */
export function FieldGrid({ fields }: Props) {
  const rowStarts = fields.map((_, index) => index).filter(index => index % 2 === 0)
  return rowStarts.map(index => (
    <AppView key={index} style={styles.row}>
      <AppView style={styles.half}>{fields[index]}</AppView>
      <AppView style={styles.half}>{fields[index + 1]}</AppView>
    </AppView>
  ))
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
