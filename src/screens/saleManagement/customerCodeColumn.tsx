import { AppText } from '#/components/basics/AppText'
import type { TableColumn } from '#/components/tables/TableRow'

type Row = { customerCode: string }

/** Column with the customer code. Tapping a code calls `onPress` with its row. */
export function customerCodeColumn<T extends Row>(onPress: (row: T) => void): TableColumn<T> {
  return {
    title: 'Mã khách hàng',
    width: 120,
    // Show a missing code as plain text, not as a link.
    cell: ({ customerCode }) => customerCode || <AppText>---</AppText>,
    onPress,
  }
}
