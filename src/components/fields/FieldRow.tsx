import { Children, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { spacing } from '#/theme/tokens'

type Props = {
  /** Number of columns. Defaults to the number of fields. */
  columns?: number
  /** Makes the first field wider if the row has fewer fields than `columns`. */
  widensFirst?: boolean
  children: ReactNode
}

/** Row of form fields. By default, they are equally wide. */
export function FieldRow({ columns = 0, widensFirst = false, children }: Props) {
  const fields = Children.toArray(children)
  const left = Math.max(columns - fields.length, 0)
  // A field that spans several columns also takes the gaps between them.
  const wide = { flexBasis: left * spacing.normal, flexGrow: left + 1 }
  return (
    <AppView style={styles.row}>
      {fields.map((field, index) => (
        <AppView key={index} style={[styles.field, widensFirst && index === 0 && wide]}>
          {field}
        </AppView>
      ))}
      {left > 0 && !widensFirst && (
        <AppView style={[styles.field, { flexBasis: (left - 1) * spacing.normal, flexGrow: left }]} />
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  field: { flexBasis: 0, flexGrow: 1, flexShrink: 1, minWidth: 0 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
