import { StyleSheet } from 'react-native'
import { SidewaysScroll } from '#/components/SidewaysScroll'
import { colors, radii, spacing } from '#/theme/tokens'
import { dayjs } from '#/utils/dates'
import { BlockPicker } from '../BlockPicker'
import { DateField } from '../DateField'
import { LabelledPicker } from '../LabelledPicker'
import { SidePicker } from '../SidePicker'
import {
  branchLv1Choices,
  branchLv2Choices,
  chooseBranchLv1,
  chooseBranchLv2,
  chooseDate,
  chooseRegion,
  chooseRm,
  chooseSide,
  regionChoices,
  sides,
} from './customerFilter'
import type { CustomerChartFilter } from './customerTypes'
import { useChartFilter } from './useChartFilter'

/** Whose customers the dashboard counts, and on which day. */
export function ChartFilter({ onChange }: { onChange?: (filter: CustomerChartFilter) => void }) {
  const { state, change, chooseBlock } = useChartFilter(onChange)
  const { side, date, lookup, rms } = state
  const branches = { choices: branchLv2Choices(state), value: state.branchLv2, choose: chooseBranchLv2 }
  const pickers =
    side === sides.RM
      ? [
          { label: 'RM', choices: lookup ? [] : rms, value: state.rm, choose: chooseRm },
          { label: 'Chi nhánh', ...branches },
        ]
      : [
          {
            label: 'Vùng',
            width: 146,
            choices: regionChoices(state),
            value: state.region,
            choose: chooseRegion,
          },
          {
            label: 'CN cấp 1',
            choices: branchLv1Choices(state),
            value: state.branchLv1,
            choose: chooseBranchLv1,
          },
          { label: 'CN cấp 2', ...branches },
        ]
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
          {pickers.map(({ choose, ...picker }) => (
            <LabelledPicker
              key={picker.label}
              width={203}
              {...picker}
              onChoose={({ value }) => change(old => choose(old, value))}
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
