/*
 * Renders the tree of regions, branches and offices as a flat table in which units can be ticked
 * and collapsed. The ticks belong to the parent: a tap computes a new `Ticks` value from the trees
 * and the current ticks and hands it to `onChange`. Which units are collapsed is known only here,
 * and `unitRows` uses it to build the rows on every render.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { sizes } from '#/theme/tokens'
import { CollapseButton } from './CollapseButton'
import { type Ticks, type Trees, toggleGroup, toggleUnit, type UnitRow, unitRows } from './unitTree'
import { useCollapsedRows } from './useCollapsedRows'

type Props = Pick<ComponentProps<typeof DataTable>, 'loading' | 'errorString' | 'retryPress'> & {
  trees: Trees
  ticks: Ticks
  onChange: (ticks: Ticks) => void
}

/** Table for selecting branches and offices. */
export function UnitTable({ trees, ticks, onChange, ...load }: Props) {
  // Regions and branches share this one list, so a code must not occur at both levels, or the two
  // units would collapse together.
  const { collapsed, toggleCollapsed } = useCollapsedRows<string>()

  const columns: TableColumn<UnitRow>[] = [
    {
      title: 'Mã đơn vị',
      width: 320,
      // A region gets an arrow and a bold "VUNG: …" code, a branch gets a checkbox and an arrow,
      // and an office gets only an indented checkbox, because it has nothing below it to collapse.
      cell: ({ unit: { code, name }, level }) => (
        <AppView style={[styles.unit, level === 'office' && styles.office]}>
          {level !== 'region' && (
            <AppCheckBox
              accessibilityLabel={name}
              onPress={() => onChange(toggleUnit(trees, ticks, code))}
              status={ticks.units.includes(code) ? 'checked' : 'unchecked'}
            />
          )}
          {level !== 'office' && (
            <CollapseButton
              isCollapsed={collapsed.includes(code)}
              name={name}
              onPress={() => toggleCollapsed(code)}
            />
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
      // This checkbox reads and changes `ticks.groups`, not the `ticks.units` behind the first
      // column. For a region it is the only checkbox in the row.
      cell: ({ unit: { code, name }, level }) =>
        level !== 'office' && (
          <AppCheckBox
            accessibilityLabel={`Toàn chi nhánh ${name}`}
            onPress={() => onChange(toggleGroup(trees, ticks, code))}
            status={ticks.groups.includes(code) ? 'checked' : 'unchecked'}
          />
        ),
    },
  ]
  // Only `trees.shown` decides the rows, whereas the toggle functions above receive the whole
  // `trees` object.
  return <DataTable {...load} columns={columns} rows={unitRows(trees.shown, collapsed)} />
}

const styles = StyleSheet.create({
  // Indents an office, so that its checkbox lines up with the arrow button of the branch above.
  office: { marginLeft: sizes.touch },
  unit: { alignItems: 'center', flexDirection: 'row' },
})
