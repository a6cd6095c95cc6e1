import { type ReactNode, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { colors, radii, spacing } from '#/theme/tokens'
import { type SearchCriterion, SearchField } from './SearchField'

type Props = {
  quick: SearchCriterion[]
  /** Rows that unfold below the first. */
  advanced?: SearchCriterion[][]
  /** Called at the press of "Tìm kiếm". */
  onSubmit: () => void
  /** Called a second later, for lists that search only then. */
  onSearch?: () => void
  /** Whether the further rows are folded away, where that outlives the panel. */
  folded?: boolean
  onFold?: (folded: boolean) => void
  /** Buttons at the end of the last line. */
  children?: ReactNode
}

/** The criteria of a list. None of them searches by itself: that is what the button does. */
export function SearchPanel({ quick, advanced, onSubmit, onSearch, children, ...panel }: Props) {
  const [isOwnFolded, setIsOwnFolded] = useState(true)
  const { folded: isFolded = isOwnFolded, onFold = setIsOwnFolded } = panel
  const { height } = useWindowDimensions()

  const search = () => {
    onSubmit()
    if (onSearch) setTimeout(onSearch, 1000)
  }

  return (
    <AppScrollView
      contentContainerStyle={[styles.content, { minHeight: height / (isFolded ? 4.5 : 3) }]}
      style={styles.panel}
    >
      <Row criteria={quick} />
      <AppCollapsible collapsed={isFolded}>
        {advanced?.map((criteria, place) => (
          <Row columns={quick} criteria={criteria} key={place} />
        ))}
      </AppCollapsible>
      <AppView style={styles.buttons}>
        <AppView style={styles.side}>
          <AppButton icon="magnify" onPress={search}>
            Tìm kiếm
          </AppButton>
        </AppView>
        {advanced && (
          <AppButton
            accessibilityLabel={isFolded ? 'Mở rộng' : 'Thu gọn'}
            aria-expanded={!isFolded}
            icon={isFolded ? 'chevron-down' : 'chevron-up'}
            mode="quiet"
            onPress={() => onFold(!isFolded)}
          />
        )}
        <AppView style={[styles.side, styles.end]}>{children}</AppView>
      </AppView>
    </AppScrollView>
  )
}

/** A row of fewer criteria keeps the columns of the first. */
function Row({ criteria, columns = [] }: { criteria: SearchCriterion[]; columns?: SearchCriterion[] }) {
  const taken = criteria.reduce((sum, { span = 1 }) => sum + span, 0)
  return (
    <AppView style={styles.row}>
      {criteria.map(({ span = 1, width, ...criterion }) => (
        <AppView
          key={criterion.label}
          style={width ? { width } : [styles.cell, { flexBasis: (span - 1) * spacing.lg, flexGrow: span }]}
        >
          <SearchField {...criterion} />
        </AppView>
      ))}
      {columns.slice(taken).map(({ label, width }) => (
        <AppView key={label} style={width ? { width } : styles.cell} />
      ))}
    </AppView>
  )
}

const gap = 20

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  cell: { flex: 1 },
  content: { paddingHorizontal: gap, paddingVertical: spacing.lg },
  end: { alignItems: 'flex-end', justifyContent: 'center' },
  // It scrolls only where the keyboard leaves too little room.
  panel: { backgroundColor: colors.white, borderRadius: radii.card, flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.lg, marginBottom: gap },
  side: { alignItems: 'flex-start', flex: 1 },
})
