import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { joinFields, type Schema } from '#/components/fields/schema'
import { useHandedOver } from '#/components/fields/useStateFromProp'
import { MenuPicker, type MenuPickerHandle } from './MenuPicker'
import { OptionsSearchLive } from './OptionsSearchLive'
import { TriggerSearchMulti } from './TriggerSearchMulti'

/** What the picker reads of a row; the whole row goes back to the owner. */
export type RmRow = { code?: number | string | null; fullName?: string | null; hrsCode?: string | null }

export type RmMultiPickerHandle = { close: () => void }

type Props<T> = {
  ref?: Ref<RmMultiPickerHandle>
  /** The ticked rows that the owner holds. */
  itemSelectedProps?: readonly T[]
  /** Gets the confirmed choice. */
  handleSearch?: (rows: T[]) => void
  /** The owner's candidates. */
  dataLevel?: readonly T[]
  /** Only the owner's candidates count, and they show their names alone. */
  checkApi?: boolean
  /** Gives the candidates where the owner has none; asked at every opening. */
  api?: () => Promise<readonly T[]>
  headerOption?: ReactNode
  placeholderSearch?: string
  TriggerCustomize?: ReactNode
  /** What the trigger is called where its own text does not say it. */
  menuName?: string
  optionsContainerStyle?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Chooses several relationship managers, or several rows of another list of that form. */
export function RmMultiPickerV2<T extends RmRow>(props: Props<T>) {
  const { ref, itemSelectedProps = noRows, placeholderSearch = 'Tìm kiếm RM' } = props
  const [held, setHeld] = useHandedOver(itemSelectedProps, (rows): readonly T[] => rows)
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
