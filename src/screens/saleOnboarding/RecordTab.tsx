/*
 * Lays out a search panel, a header with the number of records and an optional "add" button, and
 * the list itself. It holds no state: the caller supplies the rows, the loading and error state
 * and the callbacks. The search panel and header sit outside the view that handles loading and
 * errors, so the user can still change the criteria while a request runs or after it fails.
 */
import type { ReactElement, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { borders, COLORS, colors, radii, spacing } from '#/theme/tokens'
import { parseNumberToString } from '#/utils/numbers'

type Props<Row> = {
  /** Search panel above the list. */
  search: ReactNode
  /**
   * Rows are keyed by their index, so records with equal codes cause no key clash. State kept
   * inside a row component stays with the position, not the record, when the rows change.
   */
  rows: Row[]
  /**
   * Shown as given and not derived from `rows`, which may hold just the part loaded so far.
   */
  count: number
  loading: boolean
  /**
   * Any non-empty text also hides the record count.
   */
  errorString: string
  retryPress: () => void
  onRefresh: () => void
  more: MoreRows
  emptyText: string
  /** Called when the user presses the "add" button. Null disables the button, undefined hides it. */
  onAdd?: (() => void) | null
  renderRow: (row: Row) => ReactElement
}

/** Search panel with the list of records found. */
export function RecordTab<Row>({ search, rows, count, loading, errorString, ...list }: Props<Row>) {
  // The count's text element stays mounted while it is empty, so that the live region can announce
  // the number once loading ends. A null `onAdd` passes the `!== undefined` check and gives a
  // visible but disabled button.
  return (
    <AppView style={styles.tab}>
      {search}
      <AppView style={styles.header}>
        <AppText accessibilityLiveRegion="polite" style={styles.count}>
          {!loading && !errorString && `${parseNumberToString(count, 0)} ${translate('record')}`}
        </AppText>
        {list.onAdd !== undefined && (
          <AppButton
            disabled={loading || !list.onAdd}
            icon="plus"
            mode="quiet"
            onPress={list.onAdd ?? undefined}
          >
            {translate('add_new')}
          </AppButton>
        )}
      </AppView>
      <AppViewWithErrorAndLoading
        errorString={errorString}
        loading={loading}
        retryPress={list.retryPress}
        style={styles.list}
        styleError={styles.list}
        styleLoading={styles.list}
      >
        <AppFlatList
          data={rows}
          keyExtractor={(_, index) => String(index)}
          ListEmptyComponent={<AppText style={styles.empty}>{list.emptyText}</AppText>}
          more={list.more}
          onRefresh={list.onRefresh}
          renderItem={({ item }) => list.renderRow(item)}
          showsVerticalScrollIndicator={false}
        />
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

/**
 * `overflow: 'hidden'` clips the search panel and rows to the rounded corners of `tab`.
 */
const styles = StyleSheet.create({
  count: { color: COLORS.labelTextColor, flex: 1 },
  empty: { color: COLORS.labelTextColor, padding: spacing.lg, textAlign: 'center' },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    minHeight: 57,
    paddingHorizontal: spacing.md,
  },
  list: { flex: 1 },
  tab: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden', width: 330 },
})
