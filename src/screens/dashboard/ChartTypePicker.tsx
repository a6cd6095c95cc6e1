import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { spacing, type } from '#/theme/tokens'
import type { FilterChoice } from './filterChoices'

export type ChartTypePickerProps = {
  /** Names the field for those who do not see what stands around it. */
  label: string
  choices: FilterChoice[]
  /** What is chosen, as it is sent. */
  value?: string
  /** Shown where `choices` need not hold what is chosen. */
  text?: string
  onChoose: (choice: FilterChoice) => void
  /** Choosing what is in force calls `onChoose` too. */
  reportsSame?: boolean
  width: number
  searchable?: boolean
}

/** A field to choose what a dashboard shows. */
export function ChartTypePicker(props: ChartTypePickerProps) {
  const { label, choices, value, text, onChoose, width, searchable = false } = props
  return (
    <CompPopupAnim
      accessibilityLabel={label}
      isHaveSearch={searchable}
      listOption={choices}
      onPress={onChoose}
      popupMenuStyle={{ width: searchable ? 350 : width }}
      reportsSame={props.reportsSame}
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
