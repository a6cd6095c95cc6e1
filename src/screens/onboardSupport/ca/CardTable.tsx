import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { colors } from '#/theme/tokens'

type Props = {
  /** Titles with their shares of the width. */
  columns: Record<string, number>
  rows: ReactNode[][]
}

/** A short table inside a card. */
export function CardTable({ columns, rows }: Props) {
  const drawn = Object.entries(columns).map(
    ([title, weight], index): TableColumn<ReactNode[]> => ({ title, weight, cell: cells => cells[index] }),
  )
  return (
    <Table columns={drawn}>
      <AppView style={styles.header}>
        <TableHeader columns={drawn} />
      </AppView>
      {rows.map((row, index) => (
        <TableRow columns={drawn} growing index={index} key={index} row={row} />
      ))}
    </Table>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.clearBlue },
})
