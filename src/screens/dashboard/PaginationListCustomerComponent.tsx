/*
 * Draws a pager from the row count and the current page, and reports the pressed page number. It
 * keeps no state: the caller must store the page and pass it back, or the highlight stays where it
 * was. The page buttons form a window around the current page that shifts at both ends of the
 * list, so the number of buttons stays the same.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { borders, colors, radii, spacing } from '#/theme/tokens'

type Props = {
  /** Number of all rows, and number of rows per page. */
  total: number
  /**
   * Must be the page size that the caller uses to cut the list, otherwise the page count doesn't
   * match the rows.
   */
  size: number
  /** Number of the list's current page, starting at 1. */
  currentSelected?: number
  /** Maximum number of page buttons, not counting the arrows. */
  qualityPageDisplay?: number
  /**
   * Gets a page number that starts at 1. The arrows jump to the first and the last page, not to
   * the neighbouring ones. The current page's button and both arrows stay active, so this can be
   * called with the page already shown.
   */
  onPressItem: (page: number) => void
}

/** Buttons for the first page, the last page and the pages near the current one. */
export function PaginationListCustomerComponent(props: Props) {
  const { total, size, currentSelected = 1, qualityPageDisplay = 5, onPressItem } = props
  // Rounds up so that a partly filled last page counts: 41 rows at 10 per page give 5 pages. An
  // empty list gives 0 and hides the pager.
  const count = Math.ceil(total / size)
  if (count === 0) return null
  const shown = Math.min(qualityPageDisplay, count)
  // Centres the window on the current page, then keeps it between page 1 and the last page. With
  // 12 pages and 5 buttons, page 6 gives 4 to 8, page 1 gives 1 to 5, and page 12 gives 8 to 12.
  // Since shown never exceeds count, the upper limit is at least 1.
  const first = Math.min(Math.max(currentSelected - Math.floor(shown / 2), 1), count - shown + 1)
  return (
    <AppView style={styles.pager}>
      <AppText>{`${currentSelected}/${count}`}</AppText>
      <AppView style={styles.pages}>
        <AppTouchableOpacity
          accessibilityLabel="Trang đầu"
          onPress={() => onPressItem(1)}
          style={SharedFormStyles.actionButton}
        >
          <AppView style={styles.button}>
            <AppMaterialIcon color={colors.black} name="chevron-left" />
          </AppView>
        </AppTouchableOpacity>
        {Array.from({ length: shown }, (_, index) => first + index).map(page => {
          const isCurrent = page === currentSelected
          return (
            <AppTouchableOpacity
              accessibilityLabel={`Trang ${page}`}
              aria-current={isCurrent ? 'page' : undefined}
              key={page}
              onPress={() => onPressItem(page)}
              style={SharedFormStyles.actionButton}
            >
              <AppView style={[styles.button, isCurrent && styles.current]}>
                <AppText boldOrLight={isCurrent ? 'bold' : undefined} style={isCurrent && styles.currentText}>
                  {page}
                </AppText>
              </AppView>
            </AppTouchableOpacity>
          )
        })}
        <AppTouchableOpacity
          accessibilityLabel="Trang cuối"
          onPress={() => onPressItem(count)}
          style={SharedFormStyles.actionButton}
        >
          <AppView style={styles.button}>
            <AppMaterialIcon color={colors.black} name="chevron-right" />
          </AppView>
        </AppTouchableOpacity>
      </AppView>
    </AppView>
  )
}

/**
 * The border of the current button takes its fill colour instead of being removed, so the button
 * keeps the same size.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderColor: '#BEBEBE',
    borderRadius: radii.badge,
    borderWidth: borders.thin,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  current: { backgroundColor: colors.primaryBlue, borderColor: colors.primaryBlue },
  currentText: { color: colors.white },
  pager: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.normal,
  },
  pages: { flexDirection: 'row' },
})
