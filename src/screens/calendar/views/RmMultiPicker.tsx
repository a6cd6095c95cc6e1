/*
 * Connects a searchable list of RMs to the calendar's filter. The store supplies the RMs to choose
 * from, the trigger shows those in `chosen`, and a new selection goes to the parent through
 * `handleSearch`. This component keeps no selection of its own, so the trigger changes only when
 * the parent updates `chosen`.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { Schema } from '#/components/fields/schema'
import { MenuPicker, type MenuPickerHandle } from '#/components/menus/MenuPicker'
import { OptionsSearchLive } from '#/components/menus/OptionsSearchLive'
import { joinTextAndKey } from '#/components/menus/rmChoice'
import { TriggerSearchMulti } from '#/components/menus/TriggerSearchMulti'
import { useAppSelector } from '#/store/hooks'
import type { ManagedRmEntry } from '../calendarTypes'

type Props = {
  /** The RMs that the calendar is filtered by. Empty if the calendar shows all RMs. */
  chosen: ManagedRmEntry[]
  /**
   * Receives the new selection as a whole, not just the RMs added to it.
   */
  handleSearch: (rms: ManagedRmEntry[]) => void
}

/** Filters the calendar by RM. The picker opens with no RM selected, even if the calendar is filtered. */
export function RmMultiPicker({ chosen, handleSearch }: Props) {
  const rms = useAppSelector(state => state.calendarState.ListRM_CBQL)
  // Handle for closing the menu from code. It is null until the menu has mounted, hence the
  // optional call below.
  const menu = useRef<MenuPickerHandle>(null)
  return (
    <MenuPicker
      customMenu={
        <OptionsSearchLive
          checkApi
          dataLevel={rms}
          onChangeSelected={newChoice => {
            // The menu is closed here explicitly, after the parent has received the selection.
            handleSearch(newChoice)
            menu.current?.close()
          }}
          placeholderSearch="--"
          rowText={rm => joinTextAndKey(rm, schema)}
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

/**
 * Names the fields that identify and describe an RM. The list, its row text and the trigger share
 * this one object, so they read the same fields.
 */
const schema: Schema = { key: 'rmCode', text: 'rmName' }

const styles = StyleSheet.create({
  box: { width: 250 },
  picker: { flexBasis: 200, flexGrow: 0 },
  trigger: { borderColor: '#ccc', width: 200 },
})
