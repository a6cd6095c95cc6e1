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
  /** What the field is called, when no text beside it says so. */
  accessibilityLabel?: string
  open: boolean
  setOpen?: (open: boolean) => void
  /** Gets the new open state; an owner without `setOpen` keeps it here and in `setValue`. */
  onPress?: (open: boolean) => void
  /** Compared as text. */
  value: T[Value] | null | undefined
  /** Gets another value than the chosen one. */
  setValue?: (value: T[Value]) => void
  /** Also the chosen value is reported, where choosing it again does something. */
  reportsSame?: boolean
  /** Runs after every change of the value, whoever made it, but not for the first one. */
  onChangeValue?: (value: T[Value] | null | undefined) => void
  items: readonly T[]
  /** The fields that hold text and value of an item. */
  schema?: { label: keyof T; value: Value }
  placeholder?: string
  searchable?: boolean
  searchPlaceholder?: string
  translation?: { NOTHING_TO_SHOW?: string }
  maxHeight?: number
  /** Opens the list at the chosen item. */
  autoScroll?: boolean
  error?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  dropDownContainerStyle?: StyleProp<ViewStyle>

  /** Without effect, as the list is always above everything and draws only what shows. */
  zIndex?: number
  listMode?: 'SCROLLVIEW' | 'FLATLIST'
  /** Never called: the items stay as the owner gives them. */
  setItems?: (items: T[]) => void
}

/** A field whose owner holds both the value and whether its list is open. */
export function AppDropdownPicker<T extends object, Value extends keyof T = Extract<'value', keyof T>>(
  props: Props<T, Value>,
) {
  const { open, value, items, disabled, placeholder = '', searchable, autoScroll } = props
  const schema = props.schema ?? ({ label: 'label', value: 'value' } as { label: keyof T; value: Value })
  const textOf = (item: T) => convertString(item[schema.label])
  const position = items.findIndex(item => isSameText(item[schema.value], value))
  const chosen = items[position]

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

  return (
    <AnchoredMenu
      accessibilityLabel={props.accessibilityLabel}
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
            {chosen ? textOf(chosen) : placeholder}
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
              if (isSameText(item[schema.value], value) && !props.reportsSame) return press(false)
              props.setValue?.(item[schema.value])
              props.setOpen?.(false)
            }}
            role="option"
            text={textOf(item)}
          />
        )}
        searchIn={searchable ? item => [textOf(item)] : undefined}
        startAt={autoScroll ? position : 0}
      />
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  greyed: { color: COLORS.labelTextColor },
  text: { flex: 1, marginLeft: spacing.md },
})
