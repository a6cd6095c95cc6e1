/*
 * Shows the offered numbers as a grid of cards that can be pressed. The layout event stores the
 * width of the grid, from which each render derives the number of columns and the card width. The
 * props for loading, error and retry pass straight through to the surrounding view.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, spacing } from '#/theme/tokens'
import { parseNumberToString } from '#/utils/numbers'
import type { OfferedNumber } from '../saleFlowTypes'

type Props = {
  numbers: OfferedNumber[]
  loading: boolean
  errorString: string
  retryPress: () => void
  isShowCost: boolean
  onChoose: (number: OfferedNumber) => void
}

/** Grid of the account numbers to choose from, with as many columns as fit. */
export function ListAccount({ numbers, isShowCost, onChoose, ...load }: Props) {
  // Stays 0 until the first layout event, during which `Math.max` below keeps one column.
  const [width, setWidth] = useState(0)
  // The last column has no gap after it, so one gap is added to the width to make the division
  // even. A width of 1000 gives 1013 / 238, rounded down to 4 columns.
  const columns = Math.max(Math.floor((width + gap) / (minWidth + gap)), 1)
  // Shares out the leftover space: 1013 / 4 - 13 makes each card 240.25 wide.
  const cell = { width: (width + gap) / columns - gap }

  // `FlatList` can't change `numColumns` while mounted, so `key` remounts it for a new column
  // count. It also rejects `columnWrapperStyle` with a single column.
  return (
    <AppViewWithErrorAndLoading
      {...load}
      style={styles.pane}
      styleError={styles.pane}
      styleLoading={styles.pane}
    >
      <AppView onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.grid}>
        <AppFlatList
          columnWrapperStyle={columns > 1 && styles.row}
          contentContainerStyle={styles.rows}
          data={numbers}
          key={columns}
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={<AppText style={styles.empty}>{translate('no_data')}</AppText>}
          numColumns={columns}
          renderItem={({ item }) => (
            <AppTouchableOpacity onPress={() => onChoose(item)} style={[styles.item, cell]}>
              <AppText>
                {translate('account_number')} <AppText boldOrLight="bold">{item.accountId}</AppText>
              </AppText>
              <AppText>
                {translate('cost')}{' '}
                <AppText style={styles.cost}>
                  {isShowCost ? `${parseNumberToString(item.priceNonVAT, 0)} VND` : 'Liên hệ'}
                </AppText>
              </AppText>
            </AppTouchableOpacity>
          )}
        />
      </AppView>
    </AppViewWithErrorAndLoading>
  )
}

const minWidth = 225
/**
 * Used in both the width calculation and the styles, which must agree or the cards no longer fill
 * the row exactly.
 */
const gap = 13

const styles = StyleSheet.create({
  cost: { color: COLORS.primaryGreen },
  empty: { color: COLORS.labelTextColor, padding: spacing.normal, textAlign: 'center' },
  grid: { flex: 1 },
  item: { backgroundColor: colors.white, borderRadius: radii.card, gap: spacing.xs, padding: spacing.md },
  pane: { flex: 1 },
  row: { gap },
  rows: { gap },
})
