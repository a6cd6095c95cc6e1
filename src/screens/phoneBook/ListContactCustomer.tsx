/*
 * Builds the column definitions for the phone book's list and passes them to a generic table.
 * Ticks live in this component's state and are looked up again whenever a checkbox cell is drawn.
 * Tapping a row navigates with the row's identifiers and the group being listed. Rows of type 0
 * are drawn as empty gaps, which can't be tapped or ticked.
 */
import { type ComponentProps, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ContactCustomerRow, TypeCustomer } from '#/company/data/contactListTypes'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import { type TableColumn, TableRow } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { COLORS } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { useAppNavigation } from '#/utils/navigation'
import { CheckboxContact, TickSquare } from './CheckboxContact'

/**
 * The remaining props of `DataTable` pass straight through. `columns` is left out because this
 * component builds them itself.
 */
type Props = Omit<ComponentProps<typeof DataTable<ContactCustomerRow>>, 'columns'> & {
  showsStatus: boolean
  typeCustomer: TypeCustomer
}

/** Table of the businesses that the search has found. Tapping a row opens the business. */
export function ListContactCustomer({ showsStatus, typeCustomer, ...list }: Props) {
  const navigation = useAppNavigation()
  // Sends the group along, so that the detail screen doesn't have to derive it from the customer
  // code.
  const open = ({ taxCode, id, customerCode }: ContactCustomerRow) =>
    navigation.navigate('DeailCustomer', { taxCode, id, customerCode, customerType: typeCustomer })
  // Rows unmount when they are scrolled far out of view, so the list keeps track of the ticked rows.
  const [ticked, setTicked] = useState<string[]>([])
  // Defined inside the component because its cell reads `ticked`. Each render creates a new
  // column, so the checkboxes are drawn from the current ticks.
  const tick: TableColumn<ContactCustomerRow> = {
    title: <TickSquare />,
    width: 60,
    cell: row => {
      // The space keeps the two parts apart. Id 1 with code "23" gives "1 23" and id 12 with code
      // "3" gives "12 3", whereas both would be "123" without it. A row with a null code still
      // gets a usable key, such as "1 null".
      const key = `${row.id} ${row.customerCode}`
      const isTicked = ticked.includes(key)
      return (
        <CheckboxContact
          isTicked={isTicked}
          label={`Chọn ${row.customerName}`}
          onPress={() => setTicked(isTicked ? ticked.filter(other => other !== key) : [...ticked, key])}
        />
      )
    },
  }
  // The table and its rows must receive the same array, or the titles would no longer match the
  // cells below them.
  const columns = [tick, ...columnsOf(showsStatus)]
  return (
    <DataTable
      {...list}
      columns={columns}
      renderRow={(row, index) =>
        row.type === 0 ? (
          <AppView style={styles.gap} />
        ) : (
          <TableRow columns={columns} index={index} onPress={open} row={row} />
        )
      }
    />
  )
}

/** Returns the columns after the checkbox column. */
function columnsOf(showsStatus: boolean): TableColumn<ContactCustomerRow>[] {
  // Spread into the list below as an array of one or none, so that leaving it out creates no empty
  // column.
  const status: TableColumn<ContactCustomerRow> = {
    title: translate('customer_status'),
    weight: 1.2,
    cell: row => row.status,
  }
  // `index` counts from 0, so the first row is numbered 1. The columns that return "-" take
  // nothing from the row.
  return [
    { title: translate('index'), weight: 0.5, cell: (_, index) => index + 1 },
    { title: translate('tax_code'), weight: 1.4, cell: row => row.taxCode },
    { title: translate('customer_name'), weight: 2.7, cell: row => row.customerName, bold: true },
    { title: translate('revenueBCTC'), weight: 1.5, cell: () => '-' },
    { title: translate('profession'), weight: 1.5, cell: row => row.industry },
    ...(showsStatus ? [status] : []),
    { title: 'SL RM', weight: 0.8, align: 'center', cell: row => row.rmCount },
    {
      title: translate('time'),
      weight: 1.3,
      // Square brackets mark literal text in the format, here a line break. The time stands on the
      // first line and the date on the second, which suits the narrow column.
      cell: row => formatMoment(row.lastestActivityDate, 'HH:mm[\n]DD/MM/YYYY'),
    },
    { title: translate('result'), weight: 1.4, cell: row => <Result isApproached={row.lastestResult} /> },
    { title: translate('type'), weight: 0.9, cell: () => '-' },
    { title: translate('rm_manager'), weight: 1.6, cell: row => row.rm },
    { title: translate('branch_managerment'), weight: 1.4, cell: row => row.branch },
  ]
}

/**
 * The colour and the wording follow the same flag, and a missing result counts as not approached.
 */
function Result({ isApproached }: { isApproached: boolean }) {
  return (
    <AppText numberOfLines={2} style={{ color: isApproached ? COLORS.tealCustom : COLORS.redCustom }}>
      {isApproached ? 'Đã tiếp cận' : 'Chưa tiếp cận'}
    </AppText>
  )
}

const styles = StyleSheet.create({
  gap: { height: 5 },
})
