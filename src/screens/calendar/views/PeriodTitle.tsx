/*
 * Combines a pressable title with a date picker that it shows and hides through local state. The
 * selected date stays with the parent: a confirmed choice goes out through `onChangeDate` and
 * returns as `date`. Cancelling only hides the picker.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppDateTimePicker } from '#/components/dates/AppDateTimePicker'
import { radii, sizes } from '#/theme/tokens'
import type { PeriodViewProps } from './PeriodFrame'

type Props = Pick<PeriodViewProps, 'date' | 'onChangeDate'> & {
  /**
   * Applied after the default title style, so it can override it.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Title of the selected period. Pressing it opens a date picker to show another period. */
export function PeriodTitle({ date, onChangeDate, style, children }: Props) {
  const [isPicking, setIsPicking] = useState(false)
  return (
    <>
      <AppTouchableOpacity onPress={() => setIsPicking(true)} style={[styles.title, style]}>
        {children}
      </AppTouchableOpacity>
      <AppDateTimePicker
        date={date}
        isVisible={isPicking}
        onCancel={() => setIsPicking(false)}
        onConfirm={picked => {
          // The picker's visibility depends on this state alone, so both confirming and cancelling
          // must reset it.
          setIsPicking(false)
          onChangeDate(picked)
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  title: { borderRadius: radii.control, justifyContent: 'center', minHeight: sizes.touch },
})
