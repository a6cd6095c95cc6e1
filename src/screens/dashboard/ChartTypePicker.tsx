import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { spacing, type } from '#/theme/tokens'
import type { FilterChoice } from './filterChoices'

export type ChartTypePickerProps = {
  /** Name of the field for screen readers. `LabelledPicker` also displays it. */
  label: string
  choices: FilterChoice[]
  /** `value` of the selected option. */
  value?: string
  /** Text in the field. Defaults to the text of the selected option. */
  text?: string
  onChoose: (choice: FilterChoice) => void
  /** If true, selecting the current option again also calls `onChoose`. */
  notifiesOnReselect?: boolean
  width: number
  searchable?: boolean
}

/** Dropdown field for one setting of a dashboard. */
export function ChartTypePicker(props: ChartTypePickerProps) {
  const { label, choices, value, text, onChoose, width, searchable = false } = props
  return (
    <CompPopupAnim
      accessibilityLabel={label}
      isHaveSearch={searchable}
      listOption={choices}
      onPress={onChoose}
      popupMenuStyle={{ width: searchable ? 350 : width }}
      notifiesOnReselect={props.notifiesOnReselect}
      selectedIndex={choices.find(choice => choice.value === value)?.key ?? ''}
      styleProps={[styles.field, { width }]}
      styleTriggerText={styles.text}
      value={text}
    />
  )
}

const styles = StyleSheet.create({
  field: { marginRight: 0 },
  text: { ...type.body, marginLeft: spacing.md, marginRight: -spacing.md },
})
