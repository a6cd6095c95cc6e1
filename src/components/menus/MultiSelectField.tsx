import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { DialogHeader } from '#/components/dialogs/DialogHeader'
import { type RmMultiPickerHandle, RmMultiPickerV2, type RmRow } from './RmMultiPickerV2'
import { ChoiceFrame } from './SelectionFrame'

type Props<Row> = {
  title: string
  placeholder?: string
  options: Row[]
  chosen: Row[]
  onChoose: (rows: Row[]) => void
}

/** Several entries of a list, named in the field. */
export function MultiChoice<Row extends RmRow>({ title, placeholder = title, ...props }: Props<Row>) {
  const { options, chosen, onChoose } = props
  const picker = useRef<RmMultiPickerHandle>(null)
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
      TriggerCustomize={<ChoiceFrame placeholder={placeholder} text={text} />}
    />
  )
}

const styles = StyleSheet.create({ menu: { marginTop: undefined } })
