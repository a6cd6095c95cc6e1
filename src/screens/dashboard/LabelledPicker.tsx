import { ChartTypePicker, type ChartTypePickerProps } from './ChartTypePicker'
import { LabelledField } from './LabelledField'

/** One control of a dashboard's filter. */
export function LabelledPicker(props: ChartTypePickerProps) {
  return (
    <LabelledField label={props.label}>
      <ChartTypePicker {...props} />
    </LabelledField>
  )
}
