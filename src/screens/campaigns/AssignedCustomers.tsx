/*
 * Loads a campaign's customers and leads ten at a time and shows them in a table where a row can
 * be opened or given a contact result. The paged list feeds the table directly, and the columns
 * pass presses back to two handlers: one opens the screen of the customer or lead, the other opens
 * the note dialog. Nothing is saved here. After the dialog has tried to save, the parent tab
 * mounts this list again under a new key, which loads fresh rows.
 */
import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { DataTable } from '#/components/tables/DataTable'
import { FullText } from '#/components/tables/FullText'
import type { TableColumn } from '#/components/tables/TableRow'
import { sizes } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { withCode } from '#/utils/withCode'
import { campaignApi } from './campaignApi'
import type { CampaignCustomerRow, CampaignId } from './campaignTypes'
import { ResultPicker } from './ResultPicker'
import { useCampaignPermission } from './useCampaignPermission'

/** List of a campaign's customers and leads, with the result of contacting each one. */
export function AssignedCustomers({ campaignId, canRecord }: { campaignId: CampaignId; canRecord: boolean }) {
  const navigation = useAppNavigation()
  const permission = useCampaignPermission()
  // The search fields go out blank, null or as empty lists. The permission fields are spread last,
  // so one that shares a name with a default above it replaces that default.
  const customers = usePagedList({
    load: async page => {
      const query = {
        page,
        size: 10,
        campaignId,
        customerCode: '',
        customerType: null,
        taxCode: '',
        approachingResult: '',
        branchCodes: [],
        rmCodes: [],
        ...permission,
      }
      const { content, totalPages } = await campaignApi.getDataKHtow(query, campaignId)
      return { rows: content, pages: totalPages }
    },
  })

  // The customer code wins if a row has both codes, and the lead code counts only without it. For
  // a row with neither, nothing opens.
  const open = ({ customerCode, leadCode, segment, businessRegistrationNumber }: CampaignCustomerRow) => {
    if (customerCode) {
      navigation.navigate('CustomerDetail', { customerCode, segment })
    } else if (leadCode) {
      navigation.navigate('PotentialCustomerDetail', { action: 'VIEW', leadCode, businessRegistrationNumber })
    }
  }
  /**
   * Returns the cell's text, or a "---" link if there is none. Without this link, leads that have neither a
   * tax code nor a customer code could not be opened.
   */
  const textOrLink = (text: string, row: CampaignCustomerRow) =>
    text || (
      <AppTouchableOpacity
        accessibilityLabel={row.customerName}
        onPress={() => open(row)}
        role="link"
        style={styles.opener}
      >
        <AppText>---</AppText>
      </AppTouchableOpacity>
    )
  // Opens the dialog but saves nothing itself. The row's present note goes along, so the dialog
  // starts from that text and not from an empty box.
  const record = ({ id, note }: CampaignCustomerRow, labelExploit: string, valueExploit: string) =>
    navigation.navigate('DiaLogCamPaign', { labelExploit, valueExploit, campaignId, id, note })

  // Numbering starts at 1: the row with index 0 shows 1. In the tax code and customer code
  // columns, the column's own press handler and the "---" link both end in the same function, so a
  // row opens the same screen either way.
  const columns: TableColumn<CampaignCustomerRow>[] = [
    { title: 'STT', width: 60, cell: (_, index) => index + 1 },
    { title: 'Mã số thuế', width: 120, cell: row => textOrLink(row.taxCode, row), onPress: open },
    { title: 'Mã KH(Code T24)', width: 120, cell: row => textOrLink(row.customerCode, row), onPress: open },
    { title: 'Tên khách hàng', weight: 2, cell: row => row.customerName, bold: true },
    {
      title: 'Thời điểm tiếp cận',
      width: 130,
      align: 'center',
      cell: row => showTime(row.approachingTime, 'DD/MM/YYYY'),
    },
    {
      title: 'Kết quả tiếp cận',
      width: 190,
      cell: row => (
        <ResultPicker
          customer={row}
          disabled={!canRecord}
          onChoose={(label, value) => record(row, label, value)}
        />
      ),
    },
    {
      title: 'Ghi chú',
      weight: 1.2,
      cell: row => (row.note ? <FullText lines={1} text={row.note} /> : '---'),
    },
    {
      title: 'RM quản lý',
      weight: 1.3,
      cell: row => (row.rmName ? withCode(row.rmCode, row.rmName) : '---'),
    },
    { title: 'Chi nhánh quản lý', weight: 1.1, cell: row => row.rmBranchName || '---' },
  ]
  return <DataTable {...customers} columns={columns} />
}

const styles = StyleSheet.create({ opener: { justifyContent: 'center', minHeight: sizes.touch } })
