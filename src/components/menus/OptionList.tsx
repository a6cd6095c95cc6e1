import { type ReactElement, useRef, useState } from 'react'
import { type FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppButton } from '#/components/buttons/AppButton'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { AppFlatList } from '#/components/scrolling/AppFlatList'
import { translate } from '#/i18n/translate'
import { listBox, menu } from '#/platform/views/listRoles'
import { borders, COLORS, spacing } from '#/theme/tokens'
import type { OptionRowProps } from './OptionRow'
import { SearchBox } from './SearchBox'
import { searchRows } from './searchRows'

type Props<T> = {
  data: readonly T[]
  renderRow: (row: T) => ReactElement | null
  /** Accessibility role of the rows, "option" by default. */
  rowRole?: OptionRowProps['role']
  /** Accessibility label of the list. */
  label?: string
  /** Returns the searchable texts of a row. If omitted, there is no search box. */
  searchIn?: (row: T) => unknown[]
  placeholder?: string
  /**
   * Called with the search text if no row matches. Returns a function that adds the text as a new row, or
   * undefined if the text isn't valid.
   */
  createAddHandler?: (typed: string) => (() => void) | undefined
  /** Index of the row to scroll to when the list opens. */
  startIndex?: number
  emptyText?: string
  horizontal?: boolean
  separators?: boolean
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/**
 * Scrolling list of options or actions. Only renders the rows near the visible area, so that long lists open
 * quickly.
 */
export function OptionList<T>({
  data,
  renderRow,
  searchIn,
  createAddHandler,
  startIndex = 0,
  ...rest
}: Props<T>) {
  const {
    rowRole = 'option',
    label = 'Lựa chọn',
    placeholder = translate('search'),
    emptyText = translate('no_data'),
    separators,
    horizontal,
    style,
    contentContainerStyle,
  } = rest
  const list = useRef<FlatList<T>>(null)
  const [typed, setTyped] = useState('')
  const [find] = useStateFromProp(data, rows => searchRows(rows, searchIn ?? noTexts))
  const shown = find(typed)
  const add = shown.length === 0 ? createAddHandler?.(typed) : undefined

  // `scrollToIndex` can only scroll to rendered rows. If the selected row is far down, start at the top
  // instead.
  const start = startIndex < maximumStartIndex ? Math.max(startIndex, 0) : 0
  const goToStart = () => {
    if (start && !typed) list.current?.scrollToIndex({ animated: false, index: start, viewPosition: 0.5 })
  }

  return (
    <>
      {searchIn && (
        <SearchBox
          onChangeText={text => {
            setTyped(text)
            list.current?.scrollToOffset({ animated: false, offset: 0 })
          }}
          placeholder={placeholder}
          right={
            add && <AppButton accessibilityLabel={`Thêm ${typed}`} icon="plus" mode="plain" onPress={add} />
          }
        />
      )}
      <AppFlatList
        contentContainerStyle={[styles.content, contentContainerStyle]}
        data={shown}
        horizontal={horizontal}
        ItemSeparatorComponent={separators ? Separator : undefined}
        initialNumToRender={start + rowsInView}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={emptyText ? <AppText style={styles.empty}>{emptyText}</AppText> : undefined}
        onLayout={goToStart}
        onScrollToIndexFailed={() => setTimeout(goToStart, 50)}
        ref={list}
        renderItem={({ item }) => renderRow(item)}
        style={[styles.list, style]}
        {...(shown.length > 0 && { checkbox: {}, menuitem: menu, option: listBox(label) }[rowRole])}
      />
    </>
  )
}

const rowsInView = 12
const maximumStartIndex = 100

const noTexts = () => []

const Separator = () => <AppView style={styles.separator} />

const styles = StyleSheet.create({
  content: { paddingVertical: spacing.xs },
  empty: { color: COLORS.labelTextColor, padding: spacing.md, textAlign: 'center' },
  list: { flexGrow: 0, flexShrink: 1 },
  separator: { backgroundColor: '#E3E3E3', minHeight: borders.thin, minWidth: borders.thin },
})
