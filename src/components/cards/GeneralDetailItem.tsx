import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { colors, spacing } from '#/theme/tokens'
import { checkNullOrEmpty } from '#/utils/empty'

export type DetailItem = {
  label: string
  value?: string | null
  /** Maximum number of lines of the value, or 0 for no limit. Defaults to 1. */
  lines?: number
  /** For an item that spans two columns. Only the value gets wider, not the label. */
  isWide?: boolean
  /** Makes the value a link, unless it is empty. */
  onPress?: () => void
}

/** A label and its value in one row. */
export function GeneralDetailItem({ label, value, lines = 1, isWide, onPress }: DetailItem) {
  const isEmpty = checkNullOrEmpty(value)
  const isLink = onPress !== undefined && !isEmpty
  const cells = (
    <>
      <AppText boldOrLight="light" style={[styles.cell, styles.label]}>
        {label}
      </AppText>
      <AppText
        boldOrLight="bold"
        numberOfLines={lines}
        style={[styles.cell, isWide && styles.wide, isLink && styles.link]}
      >
        {isEmpty ? '---' : value}
      </AppText>
    </>
  )
  if (!isLink) return <AppView style={styles.item}>{cells}</AppView>
  return (
    <AppTouchableOpacity hitSlop={2} onPress={onPress} role="link" style={styles.item}>
      {cells}
    </AppTouchableOpacity>
  )
}

/** Shows label-value items in equally wide columns. Items in the same row are aligned. */
export function DetailColumns({ columns }: { columns: DetailItem[][] }) {
  const length = Math.max(...columns.map(items => items.length))
  return (
    <AppView style={styles.lines}>
      {Array.from({ length }, (_, line) => (
        <AppView key={line} style={styles.line}>
          {columns.map((items, place) => (
            <AppView key={place} style={styles.column}>
              {items[line] && <GeneralDetailItem {...items[line]} />}
            </AppView>
          ))}
        </AppView>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, minWidth: 0, paddingRight: spacing.sm },
  column: { flex: 1 },
  item: { flexDirection: 'row', paddingVertical: spacing.sm },
  label: { color: colors.label },
  line: { flexDirection: 'row' },
  lines: { paddingHorizontal: spacing.normal },
  link: { color: colors.primaryBlue },
  // Makes the value three times as wide as the label.
  wide: { flex: 3, paddingRight: 3 * spacing.sm },
})
