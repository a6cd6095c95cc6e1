import { AppText } from '#/components/basics/AppText'
import type { TableColumn } from '#/components/tables/TableRow'

type Row = { customerCode: string }

/** The customer's code, which opens the row. */
export function codeColumn<T extends Row>(onPress: (row: T) => void): TableColumn<T> {
  return {
    title: 'Mã khách hàng',
    width: 120,
    // A missing code is no link.
    cell: ({ customerCode }) => customerCode || <AppText>---</AppText>,
    onPress,
  }
}
