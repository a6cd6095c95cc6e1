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
  /** Rows of additional search criteria, collapsed by default. */
  advanced?: SearchCriterion[][]
  /** Called when the user presses "Tìm kiếm" (search). */
  onSubmit: () => void
  /**
   * Called one second after `onSubmit`, to start the search. If omitted, `onSubmit` must start the search.
   */
  onSearch?: () => void
  /** Whether the additional criteria are collapsed. If omitted, the panel keeps track of this itself. */
  collapsed?: boolean
  onToggleCollapsed?: (collapsed: boolean) => void
  /** Elements at the bottom right, such as a button or a note. */
  children?: ReactNode
}

/** Search criteria of a list, with a search button. */
export function SearchPanel({ quick, advanced, onSubmit, onSearch, children, ...panel }: Props) {
  const [isOwnCollapsed, setIsOwnCollapsed] = useState(true)
  const { collapsed: isCollapsed = isOwnCollapsed, onToggleCollapsed = setIsOwnCollapsed } = panel
  const { height } = useWindowDimensions()

  const search = () => {
    onSubmit()
    // On a low screen, such as a small laptop's, the additional criteria would leave no room for the results.
    if (height < LOW_SCREEN) onToggleCollapsed(true)
    if (onSearch) setTimeout(onSearch, 1000)
  }

  return (
    <AppScrollView
      contentContainerStyle={[styles.content, { minHeight: height / (isCollapsed ? 4.5 : 3) }]}
      style={styles.panel}
    >
      <Row criteria={quick} />
      <AppCollapsible collapsed={isCollapsed}>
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
            accessibilityLabel={isCollapsed ? 'Mở rộng' : 'Thu gọn'}
            aria-expanded={!isCollapsed}
            icon={isCollapsed ? 'chevron-down' : 'chevron-up'}
            mode="quiet"
            onPress={() => onToggleCollapsed(!isCollapsed)}
          />
        )}
        <AppView style={[styles.side, styles.end]}>{children}</AppView>
      </AppView>
    </AppScrollView>
  )
}

/** Row of search fields. Empty cells fill the columns without a field. */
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

const LOW_SCREEN = 640

const gap = 20

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  cell: { flex: 1 },
  content: { paddingHorizontal: gap, paddingVertical: spacing.lg },
  end: { alignItems: 'flex-end', justifyContent: 'center' },
  // The panel is as high as its content. It scrolls if there is too little room, for example above the soft
  // keyboard.
  panel: { backgroundColor: colors.white, borderRadius: radii.card, flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.lg, marginBottom: gap },
  side: { alignItems: 'flex-start', flex: 1 },
})
