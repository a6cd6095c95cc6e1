import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { sizes } from '#/theme/tokens'
import { FoldButton } from './CollapseButton'
import { type Ticks, type Trees, tickUnit, tickWhole, type UnitRow, unitRows } from './unitTree'
import { useFolded } from './useCollapsedRows'

type Props = Pick<ComponentProps<typeof DataTable>, 'loading' | 'errorString' | 'retryPress'> & {
  trees: Trees
  ticks: Ticks
  onChange: (ticks: Ticks) => void
}

/** Regions, their branches and the offices of those, each to be ticked alone or as a whole. */
export function UnitTable({ trees, ticks, onChange, ...load }: Props) {
  const { folded, fold } = useFolded<string>()

  const columns: TableColumn<UnitRow>[] = [
    {
      title: 'Mã đơn vị',
      width: 320,
      cell: ({ unit: { code, name }, level }) => (
        <AppView style={[styles.unit, level === 'office' && styles.office]}>
          {level !== 'region' && (
            <AppCheckBox
              accessibilityLabel={name}
              onPress={() => onChange(tickUnit(trees, ticks, code))}
              status={ticks.units.includes(code) ? 'checked' : 'unchecked'}
            />
          )}
          {level !== 'office' && (
            <FoldButton isFolded={folded.includes(code)} name={name} onPress={() => fold(code)} />
          )}
          <AppText boldOrLight={level === 'region' ? 'bold' : undefined}>
            {level === 'region' ? `VUNG: ${code}` : code}
          </AppText>
        </AppView>
      ),
    },
    { title: 'Tên đơn vị', cell: ({ unit }) => unit.name },
    {
      title: 'Toàn chi nhánh',
      width: 140,
      align: 'center',
      cell: ({ unit: { code, name }, level }) =>
        level !== 'office' && (
          <AppCheckBox
            accessibilityLabel={`Toàn chi nhánh ${name}`}
            onPress={() => onChange(tickWhole(trees, ticks, code))}
            status={ticks.whole.includes(code) ? 'checked' : 'unchecked'}
          />
        ),
    },
  ]
  return <DataTable {...load} columns={columns} rows={unitRows(trees.shown, folded)} />
}

const styles = StyleSheet.create({
  // Below the arrow of its branch.
  office: { marginLeft: sizes.touch },
  unit: { alignItems: 'center', flexDirection: 'row' },
})
