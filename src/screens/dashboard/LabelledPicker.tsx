import { StyleSheet } from 'react-native'
import { CompPopupAnim } from '#/components/CompPopupAnim'
import { spacing, type } from '#/theme/tokens'
import type { FilterChoice } from './filterChoices'
import { LabelledField } from './LabelledField'

type Props = {
  label: string
  choices: FilterChoice[]
  /** What is chosen, as it is sent. */
  value?: string
  /** Shown where `choices` need not hold what is chosen. */
  text?: string
  onChoose: (choice: FilterChoice) => void
  width: number
  searchable?: boolean
}

/** One control of a dashboard's filter. */
export function LabelledPicker({ label, choices, value, text, onChoose, width, searchable = false }: Props) {
  return (
    <LabelledField label={label} style={{ width }}>
      <CompPopupAnim
        accessibilityLabel={label}
        isHaveSearch={searchable}
        listOption={choices}
        onPress={onChoose}
        popupMenuStyle={{ width: searchable ? 350 : width }}
        selectedIndex={choices.find(choice => choice.value === value)?.key ?? ''}
        styleProps={styles.field}
        styleTriggerText={styles.text}
        value={text}
      />
    </LabelledField>
  )
}

const styles = StyleSheet.create({
  field: { marginRight: 0 },
  text: { ...type.body, marginLeft: spacing.md, marginRight: -spacing.md },
})
