import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { Schema } from '#/components/fields/schema'
import { MenuPicker, type MenuPickerHandle } from '#/components/menus/MenuPicker'
import { OptionsSearchLive } from '#/components/menus/OptionsSearchLive'
import { textAndKey } from '#/components/menus/rmChoice'
import { TriggerSearchMulti } from '#/components/menus/TriggerSearchMulti'
import { useAppSelector } from '#/store/hooks'
import type { ManagedRmEntry } from '../calendarTypes'

type Props = {
  /** The confirmed choice. */
  chosen: ManagedRmEntry[]
  handleSearch: (rms: ManagedRmEntry[]) => void
}

/** Narrows the grid to some of the RMs that the user manages; every choice begins from none. */
export function RmMultiPicker({ chosen, handleSearch }: Props) {
  const rms = useAppSelector(state => state.calendarState.ListRM_CBQL)
  const menu = useRef<MenuPickerHandle>(null)
  return (
    <MenuPicker
      customMenu={
        <OptionsSearchLive
          checkApi
          dataLevel={rms}
          onChangeSelected={newChoice => {
            handleSearch(newChoice)
            menu.current?.close()
          }}
          placeholderSearch="--"
          rowText={rm => textAndKey(rm, schema)}
          schema={schema}
        />
      }
      hiddenByKeyboard
      optionsContainerStyle={styles.box}
      ref={menu}
      styleProps={styles.picker}
      triggerElement={
        <TriggerSearchMulti keyShow listItem={chosen} schema={schema} styleTrigger={styles.trigger} />
      }
    />
  )
}

const schema: Schema = { key: 'rmCode', text: 'rmName' }

const styles = StyleSheet.create({
  box: { width: 250 },
  picker: { flexBasis: 200, flexGrow: 0 },
  trigger: { borderColor: '#ccc', width: 200 },
})
