import { Children, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/AppView'
import { spacing } from '#/theme/tokens'

/** Fields side by side, all as wide; with `columns` their edges are those of the rows around them. */
export function FieldRow({ columns = 0, children }: { columns?: number; children: ReactNode }) {
  const fields = Children.toArray(children)
  const missing = Math.max(columns - fields.length, 0)
  return (
    <AppView style={styles.row}>
      {[...fields, ...Array(missing)].map((field, index) => (
        <AppView key={index} style={styles.field}>
          {field}
        </AppView>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
