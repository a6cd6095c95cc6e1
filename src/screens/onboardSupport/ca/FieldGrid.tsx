import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { spacing } from '#/theme/tokens'

type Props = {
  /** An empty place keeps its half of the row. */
  fields: ReactNode[]
}

/** Fields two by two. */
export function FieldGrid({ fields }: Props) {
  const firsts = fields.map((_, index) => index).filter(index => index % 2 === 0)
  return firsts.map(index => (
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
