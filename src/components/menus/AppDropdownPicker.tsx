import { useEffect, useEffectEvent, useRef } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { PickerFrame } from '#/components/fields/PickerFrame'
import { COLORS, spacing } from '#/theme/tokens'
import { convertString, isSameText } from '#/utils/empty'
import { AnchoredMenu } from './AnchoredMenu'
import { OptionList } from './OptionList'
import { OptionRow } from './OptionRow'

type Props<T, Value extends keyof T> = {
  /** Label for screen readers, which read it before the text in the field. */
  accessibilityLabel?: string
  open: boolean
  setOpen?: (open: boolean) => void
  /** Called when the user opens the list, or closes it without a change. */
  onPress?: (open: boolean) => void
  /** Value of the selected item. Compared as strings, so 1 and "1" are equal. */
  value: T[Value] | null | undefined
  /** Called when the user selects another item. */
  setValue?: (value: T[Value]) => void
  /** If true, `setValue` is also called when the selected item is tapped again. */
  notifiesOnReselect?: boolean
  /** Called whenever the `value` prop changes, not only when the user selects an item. */
  onChangeValue?: (value: T[Value] | null | undefined) => void
  items: readonly T[]
  /** Names of the fields that contain an item's text and value. */
  schema?: { label: keyof T; value: Value }
  placeholder?: string
  searchable?: boolean
  searchPlaceholder?: string
  translation?: { NOTHING_TO_SHOW?: string }
  maxHeight?: number
  /** Scrolls to the selected item when the list opens. */
  autoScroll?: boolean
  error?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  dropDownContainerStyle?: StyleProp<ViewStyle>

  /** The props `zIndex`, `listMode` and `setItems` are ignored. */
  zIndex?: number
  listMode?: 'SCROLLVIEW' | 'FLATLIST'
  setItems?: (items: T[]) => void
}

/** Drop-down field. The parent component controls `value` and `open`. */
export function AppDropdownPicker<T extends object, Value extends keyof T = Extract<'value', keyof T>>(
  props: Props<T, Value>,
) {
  const { open, value, items, disabled, placeholder = '', searchable, autoScroll } = props
  const schema = props.schema ?? ({ label: 'label', value: 'value' } as { label: keyof T; value: Value })
  const textOf = (item: T) => convertString(item[schema.label])
  const position = items.findIndex(item => isSameText(item[schema.value], value))
  const chosen = items[position]
  const text = chosen ? textOf(chosen) : placeholder

  const reported = useRef(value)
  const report = useEffectEvent(() => props.onChangeValue?.(value))
  useEffect(() => {
    if (reported.current === value) return
    reported.current = value
    report()
  }, [value])

  const press = (nowOpen: boolean) => {
    props.setOpen?.(nowOpen)
    props.onPress?.(nowOpen)
  }

  // Use a `Set`, because screen readers would read the text twice if the placeholder repeats the label.
  const spoken = [...new Set([props.accessibilityLabel, text])].filter(Boolean).join(' ')

  return (
    <AnchoredMenu
      accessibilityLabel={spoken}
      disabled={disabled}
      onClose={() => press(false)}
      onOpen={() => press(true)}
      open={open}
      style={[styles.box, { maxHeight: props.maxHeight ?? 300 }, props.dropDownContainerStyle]}
      trigger={
        <PickerFrame
          disabled={disabled}
          error={props.error}
          filled={!!chosen}
          open={open}
          outlineColor={StyleSheet.flatten(props.style)?.borderColor}
          style={props.style}
        >
          <AppText
            numberOfLines={1}
            style={[styles.text, (!chosen || disabled) && styles.greyed, props.textStyle]}
          >
            {text}
          </AppText>
        </PickerFrame>
      }
    >
      <OptionList
        data={items}
        emptyText={props.translation?.NOTHING_TO_SHOW}
        placeholder={props.searchPlaceholder}
        renderRow={item => (
          <OptionRow
            chosen={item === chosen}
            onPress={() => {
              if (isSameText(item[schema.value], value) && !props.notifiesOnReselect) return press(false)
              props.setValue?.(item[schema.value])
              props.setOpen?.(false)
            }}
            role="option"
            text={textOf(item)}
          />
        )}
        searchIn={searchable ? item => [textOf(item)] : undefined}
        startIndex={autoScroll ? position : 0}
      />
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  greyed: { color: COLORS.labelTextColor },
  text: { flex: 1, marginLeft: spacing.md },
})
