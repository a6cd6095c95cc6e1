import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { DialogHeader } from '#/components/dialogs/DialogHeader'
import { type RmMultiPickerHandle, RmMultiPickerV2 } from '#/components/menus/RmMultiPickerV2'
import { colors, sizes } from '#/theme/tokens'
import { calendarApi } from '../calendarApi'
import type { Performer } from '../performersOf'

type Props = {
  performers: readonly Performer[]
  onChange: (performers: Performer[]) => void
  disabled?: boolean
}

/** Plus button for selecting who carries out an activity. */
export function PerformerPicker({ performers, onChange, disabled }: Props) {
  const picker = useRef<RmMultiPickerHandle>(null)
  return (
    <AppView style={styles.touch}>
      <RmMultiPickerV2
        api={calendarApi.getListRMByCBQLV2}
        disabled={disabled}
        handleSearch={onChange}
        headerOption={
          <AppView style={styles.header}>
            <DialogHeader onClose={() => picker.current?.close()} title="Thêm người thực hiện" />
          </AppView>
        }
        // For people without an RM code, pass null. The picker would treat the code "" as its "all" option.
        itemSelectedProps={performers.map(({ code, ...rest }) => ({ ...rest, code: code || null }))}
        menuName="Thêm người thực hiện"
        ref={picker}
        TriggerCustomize={
          <AppView style={[styles.plus, disabled && styles.disabled]}>
            <AppMaterialIcon color={colors.primary} name="plus-circle" size={sizes.iconLarge} />
          </AppView>
        }
      />
    </AppView>
  )
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  // Moves the header closer to the edges of the menu.
  header: { marginHorizontal: -10, marginTop: -10 },
  plus: { alignItems: 'center', height: sizes.touch, justifyContent: 'center' },
  touch: { height: sizes.touch, width: sizes.touch },
})
