import { type ReactNode, useState } from 'react'
import { type KeyboardTypeOptions, StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import type { FilterOption } from '#/store/createListFilterSlice'
import { useAppSelector } from '#/store/hooks'
import type { RootState } from '#/store/store'
import { COLORS, sizes, spacing } from '#/theme/tokens'
import { convertString } from '#/utils/empty'
import { AppTextInput } from './AppTextInput'

type TextCriterion = {
  kind: 'text'
  label: string
  placeholder?: string
  /** Redux selector for the field's text. */
  value: (state: RootState) => string
  /** Called on each change, and with the trimmed text when editing ends. */
  onChange: (text: string) => void
  /** If true, the text isn't trimmed when editing ends. */
  keepsWhitespace?: boolean
  maxLength: number
  keyboardType?: KeyboardTypeOptions
}

type ChoiceCriterion = {
  /** Use "menu" for short lists: it has no search box and is as wide as the field. */
  kind: 'menu' | 'picker'
  label: string
  /** Redux selector for the value of the selected option. */
  value: (state: RootState) => string | undefined
  onChange: (value: string, option: FilterOption) => void
  options: readonly FilterOption[]
  /** Text shown before the user selects an option. */
  initialText?: string
  /** If true, `onChange` is also called when the selected option is tapped again. */
  notifiesOnReselect?: boolean
  disabled?: boolean
}

/** A search criterion: a text, a selection, or a custom field that stores its own value. */
export type SearchCriterion = (
  | TextCriterion
  | ChoiceCriterion
  | { kind: 'other'; label: string; field: ReactNode }
) & {
  /** Fixed width, for example to fit long texts. */
  width?: number
  /** Number of columns that the field takes. Defaults to 1. */
  span?: number
}

export function SearchField(props: SearchCriterion) {
  if (props.kind === 'text') return <TextField {...props} />
  return (
    <>
      <AppText style={styles.label}>{props.label}</AppText>
      {props.kind === 'other' ? props.field : <ChoiceField {...props} />}
    </>
  )
}

function TextField(criterion: TextCriterion) {
  const { label, placeholder, maxLength, keyboardType = 'name-phone-pad' } = criterion
  const { value, onChange, keepsWhitespace } = criterion
  const end = ({ nativeEvent }: { nativeEvent: { text: string } }) => {
    // Some keyboards send a letter and its accent as two characters. Combine them into one.
    const text = nativeEvent.text.normalize('NFC')
    onChange(keepsWhitespace ? text : text.trim())
  }
  return (
    <AppTextInput
      isSearch
      keyboardType={keyboardType}
      label={label}
      maxLength={maxLength}
      onChangeText={onChange}
      onEndEditing={end}
      onSubmitEditing={end}
      placeholder={placeholder}
      style={styles.field}
      value={useAppSelector(value)}
    />
  )
}

function ChoiceField(criterion: ChoiceCriterion) {
  const { kind, label, value, onChange, options, initialText, disabled, notifiesOnReselect } = criterion
  const stored = useAppSelector(value)
  const [chosen, setChosen] = useState<FilterOption>()
  const isStored = (option: FilterOption) => convertString(option.value) === stored
  const held = options.find(isStored)
  // Keep showing the selected option, even if the options have been reloaded without it.
  const text =
    chosen && isStored(chosen) ? (held?.text ?? chosen.text) : (initialText ?? held?.text ?? stored)
  return (
    <CompPopupAnim
      accessibilityLabel={label}
      disabled={disabled}
      isHaveSearch={kind === 'picker'}
      listOption={options}
      onPress={option => {
        setChosen(option)
        onChange(convertString(option.value), option)
      }}
      popupMenuStyle={kind === 'menu' && styles.menu}
      notifiesOnReselect={notifiesOnReselect}
      selectedIndex={held && held.text === text ? held.key : ''}
      styleProps={styles.choice}
      styleTriggerElement={styles.field}
      styleTriggerText={styles.choiceText}
      value={text}
    />
  )
}

const styles = StyleSheet.create({
  choice: { marginRight: 0 },
  choiceText: { marginLeft: spacing.md },
  field: { height: sizes.searchField },
  label: { color: COLORS.labelTextColor, marginBottom: spacing.xs },
  menu: { width: '100%' },
})
