/*
 * Wraps `FlatList` with paged loading, pull to refresh, key scrolling and an error boundary around
 * each row. More rows are requested when the user nears the end, and also when the measured
 * content doesn't fill the list. Layout events first update the shared `heights` and then reach
 * the caller's own handlers.
 */
import { type Ref, useRef } from 'react'
import { FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet } from 'react-native'
import type { MoreRows } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { ErrorBoundary } from '#/components/feedback/ErrorBoundary'
import { translate } from '#/i18n/translate'
import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { scrollByKeys } from '#/platform/input/scrollKeys'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { ListFooter } from './ListFooter'
import { registerScroller } from './scrollToFocusedField'

/**
 * The end-reached props are excluded because the list sets them itself from `more`. As `rest` is
 * spread later, a caller's value would replace them.
 */
type Props<Item> = Omit<FlatListProps<Item>, 'onEndReached' | 'onEndReachedThreshold'> & {
  ref?: Ref<FlatList<Item>>
  /** Loads more results when the user scrolls near the end. Comes from `usePagedList`. */
  more?: MoreRows
}

export function AppFlatList<Item>(props: Props<Item>) {
  // `renderItem` is taken out so that it can be wrapped in `Row`, and the refresh props because
  // they belong to `PullToRefresh`.
  const { onRefresh, refreshing, progressViewOffset, more, renderItem, ...rest } = props
  const pull = { onRefresh: onRefresh ?? undefined, progressViewOffset, refreshing: refreshing ?? false }
  // A ref, because new measurements needn't cause a render. Zero means not measured yet.
  const heights = useRef({ box: 0, content: 0 })

  // If there is still empty space below the results, load more immediately.
  const measured = (part: 'box' | 'content', height: number) => {
    heights.current[part] = height
    const { box, content } = heights.current
    // Box and content can be measured in either order, so each measurement repeats the check. The
    // extra 1 absorbs rounding: content of 600.5 in a box of 600 still counts as not overflowing.
    // When new rows make the content grow, the check runs again, until the box is filled.
    if (content > 0 && content <= box + 1) more?.ask()
  }

  // Props before `rest` are defaults that a caller can override. The handlers after it must stay
  // there, or a caller's `onLayout` would replace the measuring instead of being called by it.
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      ListFooterComponent={more && rest.data?.length ? <ListFooter more={more} /> : null}
      nestedScrollEnabled
      onEndReached={more?.ask}
      onEndReachedThreshold={0.5}
      onFocus={registerScroller}
      refreshControl={onRefresh ? <PullToRefresh {...pull} /> : undefined}
      {...rest}
      onContentSizeChange={(width, height) => {
        measured('content', height)
        rest.onContentSizeChange?.(width, height)
      }}
      onLayout={event => {
        measured('box', event.nativeEvent.layout.height)
        scrollByKeys(event)
        rest.onLayout?.(event)
      }}
      renderItem={info => <Row {...info} renderItem={renderItem} />}
    />
  )
}

type RowProps<Item> = ListRenderItemInfo<Item> & Pick<Props<Item>, 'renderItem'>

/**
 * Each row has its own boundary, so a row that throws is replaced by a message while the others
 * stay visible.
 */
function Row<Item>({ item, index, separators, renderItem }: RowProps<Item>) {
  return (
    <ErrorBoundary renderError={failedRow}>
      <RowContent index={index} item={item} renderItem={renderItem} separators={separators} />
    </ErrorBoundary>
  )
}

/** Separate from `Row`, so that the error boundary also catches errors thrown by `renderItem`. */
function RowContent<Item>({ renderItem, ...info }: RowProps<Item>) {
  return renderItem?.(info)
}

const failedRow = () => (
  <AppView style={styles.failedRow}>
    <AppText style={styles.failedText}>{translate('error_call_api')}</AppText>
  </AppView>
)

const styles = StyleSheet.create({
  failedRow: { height: sizes.row, justifyContent: 'center', paddingHorizontal: spacing.lg },
  failedText: { color: COLORS.labelTextColor },
})
