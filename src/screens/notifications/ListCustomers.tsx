/*
 * Shows a paged table of the customers or leads behind the notification selected in the store. The
 * notification type steers everything: its ending chooses the columns and the screen a row opens,
 * and its beginning decides whether rows can be pressed at all. Closing the panel means clearing
 * the header list in the store, which also happens before a row's target opens.
 */
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppView } from '#/components/basics/AppView'
import { PanelHeader } from '#/components/headers/PanelHeader'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { type GroupCustomer, ListCustomersAPI } from './ListCustomersAPI'
import { setHeaderList } from './notificationSlice'
import { openCustomer, openLead } from './openTarget'

/**
 * Tested against the end of the type, so the lead check is independent of the unassigned check,
 * which looks at the beginning. A type can match both.
 */
const leadNotification = /_LEAD_GROUP$/
/** Matches notifications about customers and leads that are no longer assigned to the user. */
const unassignedNotification = /^NOTIFICATION_(UNASSIGN|EXPIRE)_/

/** Panel with the customers or leads that the selected notification is about. */
export function ListCustomers() {
  const { id = '', notificationType = '' } = useAppSelector(state => state.notificationState.itemNotification)
  const dispatch = useAppDispatch()
  const list = usePagedList({
    key: [id],
    // Requests 15 rows at a time, so 31 customers take three pages, and renames the response
    // fields to what the list hook expects.
    load: async pageNumber => {
      const query = { id, notiType: notificationType, pageNumber, pageSize: 15 }
      const { content, totalPages } = await ListCustomersAPI.getListCustumers(query)
      return { rows: content, pages: totalPages }
    },
  })

  const isOfLeads = leadNotification.test(notificationType)
  const close = () => dispatch(setHeaderList(''))
  // Leads are opened by code and business registration number, customers by code and segment,
  // because each of these extra fields is only set for its own kind.
  const open = ({ code, segment, businessRegistrationNumber }: GroupCustomer) => {
    close()
    if (isOfLeads) openLead(code, businessRegistrationNumber)
    else openCustomer(code, segment)
  }
  return (
    <AppView style={styles.panel}>
      <PanelHeader onClose={close} title={translate('list_of_customers')} />
      <DataTable
        {...list}
        columns={isOfLeads ? leadColumns : customerColumns}
        onPressRow={unassignedNotification.test(notificationType) ? undefined : open}
      />
    </AppView>
  )
}

type Column = TableColumn<GroupCustomer>

/**
 * `index` starts at 0, so the first row shows 1.
 */
const position: Column = { title: 'STT', cell: (_, index) => index + 1 }
/**
 * The weight is a parameter because the tables differ: code and tax code weigh 4 beside the name's
 * 5 for customers, but 2 for leads, whose table has a source column as well.
 */
const code = (weight: number): Column => ({ title: 'Code KH', weight, cell: row => row.code })
const taxCode = (weight: number): Column => ({ title: 'MST', weight, cell: row => row.taxCode })
const name: Column = { title: 'Tên KH', weight: 5, bold: true, cell: row => row.fullName }

const customerColumns = [position, code(4), taxCode(4), name]
const leadColumns: Column[] = [
  position,
  code(2),
  taxCode(2),
  name,
  { title: 'Nguồn khách hàng', weight: 2, cell: ({ source }) => (source ? translate(source) : '') },
]

const styles = StyleSheet.create({ panel: { backgroundColor: colors.white, flex: 1 } })
