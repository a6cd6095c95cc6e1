/*
 * Shows rows of search fields with a search button below, and folds the advanced rows away until
 * the user opens them. Only the folding is state here; each criterion is passed whole to its
 * `SearchField`. A press on the button calls `onSubmit` at once and `onSearch`, if there is one,
 * after a delay.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, useWindowDimensions } from 'react-native'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'
import { AppCollapsible } from './AppCollapsible'
import { AppView } from './AppView'
import { type SearchCriterion, SearchField } from './SearchField'

type Props = {
  quick: SearchCriterion[]
  /** Rows that unfold below the first. */
  advanced?: SearchCriterion[][]
  /** Called at the press of "Tìm kiếm". */
  onSubmit: () => void
  /** Called a second later, for lists that search only then. */
  onSearch?: () => void
}

/** The criteria of a list. None of them searches by itself: that is what the button does. */
export function SearchPanel({ quick, advanced, onSubmit, onSearch }: Props) {
  // Starts folded. Without `advanced` there is no button to change that.
  const [isFolded, setIsFolded] = useState(true)
  const { height } = useWindowDimensions()

  // `onSubmit` has to come first: what it sets gets a second to take effect before `onSearch`
  // runs. The timer holds the `onSearch` of the render in which the button was pressed, not a
  // later one.
  const search = () => {
    onSubmit()
    if (onSearch) setTimeout(onSearch, 1000)
  }

  // The least height follows the window: at 900 points it is 200 folded and 300 unfolded. Taller
  // content still stretches the panel. Moving a finger over it puts the keyboard away.
  return (
    <AppView
      onTouchMove={Keyboard.dismiss}
      style={[styles.panel, { minHeight: height / (isFolded ? 4.5 : 3) }]}
    >
      <Row criteria={quick} />
      <AppCollapsible collapsed={isFolded}>
        {advanced?.map((criteria, place) => (
          <Row criteria={criteria} key={place} />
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
            onPress={() => setIsFolded(!isFolded)}
          />
        )}
        <AppView style={styles.side} />
      </AppView>
    </AppView>
  )
}

/**
 * The cells share the row evenly unless a `minWidth` holds one wider. The label serves as the key,
 * so no two criteria in a row may have the same one.
 */
function Row({ criteria }: { criteria: SearchCriterion[] }) {
  return (
    <AppView style={styles.row}>
      {criteria.map(criterion => (
        <AppView key={criterion.label} style={[styles.cell, { minWidth: criterion.minWidth }]}>
          <SearchField {...criterion} />
        </AppView>
      ))}
    </AppView>
  )
}

/**
 * Used at the panel's sides and below each row, so that both distances stay equal.
 */
const gap = 20

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  cell: { flex: 1 },
  panel: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    paddingHorizontal: gap,
    paddingVertical: spacing.lg,
  },
  row: { flexDirection: 'row', gap: spacing.lg, marginBottom: gap },
  side: { alignItems: 'flex-start', flex: 1 },
})
