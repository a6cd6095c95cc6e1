import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { joinFields, type Schema } from '#/components/fields/schema'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { MenuPicker, type MenuPickerHandle } from './MenuPicker'
import { OptionsSearchLive } from './OptionsSearchLive'
import { TriggerSearchMulti } from './TriggerSearchMulti'

/** Fields of a row that the picker uses. Rows can have other fields too. */
export type RmRow = { code?: number | string | null; fullName?: string | null; hrsCode?: string | null }

export type RmMultiPickerHandle = { close: () => void }

type Props<T> = {
  ref?: Ref<RmMultiPickerHandle>
  /** Selected rows. To change the selection, pass a new array. */
  itemSelectedProps?: readonly T[]
  /** Called with the confirmed selection. */
  handleSearch?: (rows: T[]) => void
  /** Rows to select from. */
  dataLevel?: readonly T[]
  /** If true, the rows show only their names, and `api` is never called. */
  checkApi?: boolean
  /** Loads the rows each time the picker opens. Used if `dataLevel` is empty. */
  api?: () => Promise<readonly T[]>
  headerOption?: ReactNode
  placeholderSearch?: string
  TriggerCustomize?: ReactNode
  /** Accessibility label of the button that opens the picker. Defaults to the button's text. */
  menuName?: string
  optionsContainerStyle?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Picker for selecting several RMs (relationship managers) or other items. */
export function RmMultiPickerV2<T extends RmRow>(props: Props<T>) {
  const { ref, itemSelectedProps = noRows, placeholderSearch = 'Tìm kiếm RM' } = props
  const [held, setHeld] = useStateFromProp(itemSelectedProps, (rows): readonly T[] => rows)
  const menu = useRef<MenuPickerHandle>(null)
  const close = () => menu.current?.close()
  useImperativeHandle(ref, () => ({ close }))

  return (
    <MenuPicker
      customMenu={
        <OptionsSearchLive
          api={props.api}
          checkApi={props.checkApi}
          dataLevel={props.dataLevel}
          headerOption={props.headerOption}
          oldData={held}
          onChangeSelected={rows => {
            setHeld(rows)
            props.handleSearch?.(rows)
            close()
          }}
          placeholderSearch={placeholderSearch}
          rowText={row => joinFields(row, props.checkApi ? ['fullName'] : ['code', 'fullName'])}
          schema={schema}
        />
      }
      disable={props.disabled}
      menuName={props.menuName}
      optionsContainerStyle={[styles.box, props.optionsContainerStyle]}
      ref={menu}
      triggerElement={
        props.TriggerCustomize ?? (
          <TriggerSearchMulti keyShow listItem={held} schema={schema} styleTrigger={styles.trigger} />
        )
      }
    />
  )
}

const noRows: [] = []

const schema: Schema = { key: 'code', text: 'fullName' }

const styles = StyleSheet.create({
  box: { marginTop: 0, width: 350 },
  trigger: { borderColor: '#ccc', width: 300 },
})
