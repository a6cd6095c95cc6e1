import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { joinFields, type Schema } from '#/components/fields/schema'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { MenuPicker, type MenuPickerHandle } from './MenuPicker'
import { OptionsSearchLive } from './OptionsSearchLive'
import { TriggerSearchMulti } from './TriggerSearchMulti'

/** Fields that the picker uses. Callbacks receive the complete row. */
export type RmRow = { code?: number | string | null; fullName?: string | null; hrsCode?: string | null }

export type RmMultiPickerHandle = { close: () => void }

type Props<T> = {
  ref?: Ref<RmMultiPickerHandle>
  /** Initially selected rows. A new array resets the selection. */
  itemSelectedProps?: readonly T[]
  /** Called with the confirmed selection. */
  handleSearch?: (rows: T[]) => void
  /** Rows to select from. */
  dataLevel?: readonly T[]
  /** If true, the picker shows the rows in `dataLevel` and never calls `api`. */
  checkApi?: boolean
  /** Loads the rows each time the picker opens. Used if `dataLevel` is empty. */
  api?: () => Promise<readonly T[]>
  headerOption?: ReactNode
  placeholderSearch?: string
  TriggerCustomize?: ReactNode
  /** Accessibility label of the trigger, if its own text isn't clear. */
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
