/*
 * Adds a visible label above the dropdown, which also gets the same label for screen readers.
 */
import { ChartTypePicker, type ChartTypePickerProps } from './ChartTypePicker'
import { LabelledField } from './LabelledField'

export function LabelledPicker(props: ChartTypePickerProps) {
  return (
    <LabelledField label={props.label}>
      <ChartTypePicker {...props} />
    </LabelledField>
  )
}
