/*
 * Connects `RmMultiPickerV2` to a caller that owns the selection: `chosen` goes in, and the
 * confirmed rows come back through `onChoose`. The rows come from `options` alone, because
 * `checkApi` keeps the picker from loading any.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { DialogHeader } from '#/components/dialogs/DialogHeader'
import { type RmMultiPickerHandle, RmMultiPickerV2, type RmRow } from './RmMultiPickerV2'
import { SelectionFrame } from './SelectionFrame'

type Props<Row> = {
  title: string
  placeholder?: string
  options: Row[]
  chosen: Row[]
  onChoose: (rows: Row[]) => void
}

/** Field for selecting several items of a list. Shows their names, separated by commas. */
export function MultiSelectField<Row extends RmRow>({ title, placeholder = title, ...props }: Props<Row>) {
  const { options, chosen, onChoose } = props
  // The header is created here, outside the picker, so its close button needs this handle to reach
  // the picker's menu.
  const picker = useRef<RmMultiPickerHandle>(null)
  // With no rows chosen this is empty, and `SelectionFrame` then shows the placeholder instead.
  const text = chosen.map(({ fullName }) => fullName).join(',')
  return (
    <RmMultiPickerV2
      checkApi
      dataLevel={options}
      handleSearch={onChoose}
      headerOption={<DialogHeader onClose={() => picker.current?.close()} title={title} />}
      itemSelectedProps={chosen}
      menuName={`${title} ${text}`}
      optionsContainerStyle={styles.menu}
      placeholderSearch={title}
      ref={picker}
      TriggerCustomize={<SelectionFrame placeholder={placeholder} text={text} />}
    />
  )
}

const styles = StyleSheet.create({ menu: { marginTop: undefined } })
