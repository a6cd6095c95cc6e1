import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { colors } from '#/theme/tokens'

type Props = {
  /** Column titles with their relative widths. */
  columns: Record<string, number>
  rows: ReactNode[][]
}

/** Short table inside a card. */
export function CardTable({ columns, rows }: Props) {
  const tableColumns = Object.entries(columns).map(
    ([title, weight], index): TableColumn<ReactNode[]> => ({ title, weight, cell: cells => cells[index] }),
  )
  return (
    <Table columns={tableColumns}>
      <AppView style={styles.header}>
        <TableHeader columns={tableColumns} />
      </AppView>
      {rows.map((row, index) => (
        <TableRow columns={tableColumns} showsFullText index={index} key={index} row={row} />
      ))}
    </Table>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.clearBlue },
})
