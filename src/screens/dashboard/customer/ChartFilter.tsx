import { StyleSheet } from 'react-native'
import { SidewaysScroll } from '#/components/scrolling/HorizontalScroll'
import { colors, radii, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { BlockPicker } from '../BlockPicker'
import { DateField } from '../DateField'
import { LabelledPicker } from '../LabelledPicker'
import { SidePicker } from '../ReportTypePicker'
import { chooseDate, chooseSide, pickersOf, sides } from './customerFilter'
import type { useChartFilter } from './useChartFilter'

/** Whose customers the dashboard counts, and on which day. */
export function ChartFilter({ state, change, chooseBlock }: ReturnType<typeof useChartFilter>) {
  const { side, date } = state
  return (
    <SidewaysScroll contentContainerStyle={styles.fields} style={styles.card}>
      <BlockPicker onChoose={chooseBlock} />
      <DateField
        date={date}
        label="Ngày"
        latest={new Date()}
        onConfirm={day => change(old => chooseDate(old, day))}
        style={styles.day}
        text={dayjs(date).format('DD/MM/YYYY')}
      />
      {state.hasBranches && (
        <>
          <SidePicker
            onChoose={chosen => change(old => chooseSide(old, chosen))}
            sides={sides}
            value={side}
          />
          {pickersOf(state).map(({ choose, ...picker }) => (
            <LabelledPicker
              key={picker.label}
              {...picker}
              onChoose={({ value }) => change(old => choose(old, value))}
              reportsSame
              searchable
            />
          ))}
        </>
      )}
    </SidewaysScroll>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  day: { width: 136 },
  fields: { gap: spacing.sm, padding: spacing.normal },
})
