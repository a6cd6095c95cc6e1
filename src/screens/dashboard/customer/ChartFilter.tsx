import { StyleSheet } from 'react-native'
import { HorizontalScroll } from '#/components/scrolling/HorizontalScroll'
import { textScale } from '#/theme/textScale'
import { colors, radii, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { useToday } from '#/utils/useToday'
import { BlockPicker } from '../BlockPicker'
import { DateField } from '../DateField'
import { LabelledPicker } from '../LabelledPicker'
import { ReportTypePicker } from '../ReportTypePicker'
import { chooseDate, chooseReportType, customerReportTypes, pickersOf } from './customerFilter'
import type { useChartFilter } from './useChartFilter'

/** Filter of the customer dashboard: division, date, and either an RM or branches. */
export function ChartFilter({ state, change, chooseBlock }: ReturnType<typeof useChartFilter>) {
  const { reportType, date } = state
  return (
    <HorizontalScroll contentContainerStyle={styles.fields} style={styles.card}>
      <BlockPicker onChoose={chooseBlock} />
      <DateField
        date={date}
        label="Ngày"
        latest={useToday()}
        onConfirm={day => change(old => chooseDate(old, day))}
        style={{ width: 136 * textScale() }}
        text={dayjs(date).format('DD/MM/YYYY')}
      />
      {state.hasBranches && (
        <>
          <ReportTypePicker
            onChoose={chosen => change(old => chooseReportType(old, chosen))}
            reportTypes={customerReportTypes}
            value={reportType}
          />
          {pickersOf(state).map(({ choose, ...picker }) => (
            <LabelledPicker
              key={picker.label}
              {...picker}
              onChoose={({ value }) => change(old => choose(old, value))}
              notifiesOnReselect
              searchable
            />
          ))}
        </>
      )}
    </HorizontalScroll>
  )
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  // With less padding on the right, the fields fit at a width of 1280 pixels.
  fields: { gap: spacing.sm, padding: spacing.normal, paddingRight: spacing.xs },
})
