/*
 * Shows the saved signatories as a table and passes every action on them back to its caller. One
 * column array drives both the header and the rows, so titles, weights and cells stay aligned. It
 * keeps no state: the holders, the level and both callbacks come in through props.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { RowActions } from '#/components/buttons/RowActions'
import { Table } from '#/components/tables/Table'
import { type TableColumn, TableHeader, TableRow } from '#/components/tables/TableRow'
import { COLORS, spacing } from '#/theme/tokens'
import { qeltoRole, type RoleHolder } from './roleHolder'

type Props = {
  holders: RoleHolder[]
  /** How many people must approve a transaction in the customer's e-banking: 1 or 2. */
  level: number
  /**
   * Called both by a press on the row and by its edit action, so both lead to the same place.
   */
  onOpen: (holder: RoleHolder) => void
  onDelete: (holder: RoleHolder) => void
}

/** Table of the saved signatories. */
export function HolderTable({ holders, level, onOpen, onDelete }: Props) {
  // Built on each render because the cells close over `level` and the callbacks. Row numbers start
  // at 1: the holder at index 0 is shown as 1.
  const columns: TableColumn<RoleHolder>[] = [
    { title: 'STT', weight: 0.2, cell: (_, index) => index + 1 },
    { title: 'Họ tên', bold: true, cell: ({ fullName }) => fullName ?? '' },
    { title: 'Chức danh', cell: ({ roleName }) => roleName ?? '' },
    { title: 'Vai trò Qelto', cell: ({ role }) => qeltoRole(level, role) },
    {
      title: 'Hành động',
      weight: 0.5,
      cell: holder => (
        <RowActions
          name={holder.fullName ?? ''}
          onDelete={() => onDelete(holder)}
          onEdit={() => onOpen(holder)}
        />
      ),
    },
  ]
  return (
    <Table columns={columns} style={styles.table}>
      <TableHeader columns={columns} />
      {holders.map((holder, index) => (
        <TableRow columns={columns} index={index} key={index} onPress={() => onOpen(holder)} row={holder} />
      ))}
      {holders.length === 0 && <AppText style={styles.empty}>Hiện tại chưa có thông tin</AppText>}
    </Table>
  )
}

const styles = StyleSheet.create({
  empty: { color: COLORS.labelTextColor, padding: spacing.lg, textAlign: 'center' },
  table: { marginHorizontal: -spacing.normal, marginTop: -spacing.normal },
})
