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
  /** Reads the criterion from the store; only its field is drawn anew when it changes. */
  value: (state: RootState) => string
  /** Gets the text as it is typed, and without the blanks around it when the typing ends. */
  onChange: (text: string) => void
  /** Leaves the blanks to whoever searches. */
  keepsBlanks?: boolean
  maxLength: number
  keyboardType?: KeyboardTypeOptions
}

type ChoiceCriterion = {
  /** A menu is short: as wide as its field and without a search box. */
  kind: 'menu' | 'picker'
  label: string
  /** Undefined until something was chosen. */
  value: (state: RootState) => string | undefined
  onChange: (value: string, option: FilterOption) => void
  options: readonly FilterOption[]
  /** Shown until something is chosen here. */
  initialText?: string
  /** Choosing what is in force calls `onChange` too. */
  reportsSame?: boolean
  disabled?: boolean
}

/** What a list is searched by: a text, a choice, or any other field that keeps its own value. */
export type SearchCriterion = (
  | TextCriterion
  | ChoiceCriterion
  | { kind: 'other'; label: string; field: ReactNode }
) & {
  /** For texts that need more than an equal share of the row. */
  width?: number
  /** How many columns of the panel it takes, where that is not one. */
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
  const { value, onChange, keepsBlanks } = criterion
  const end = ({ nativeEvent }: { nativeEvent: { text: string } }) => {
    // Some keyboards send accents apart from their letters.
    const text = nativeEvent.text.normalize('NFC')
    onChange(keepsBlanks ? text : text.trim())
  }
  return (
    <AppTextInput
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
  const { kind, label, value, onChange, options, initialText, disabled, reportsSame } = criterion
  const stored = useAppSelector(value)
  const [chosen, setChosen] = useState<FilterOption>()
  const isStored = (option: FilterOption) => convertString(option.value) === stored
  const held = options.find(isStored)
  // A choice stays in sight as long as it is in force, even when the options no longer hold it.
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
      reportsSame={reportsSame}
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
