import { StyleSheet } from 'react-native'
import { usePagedList } from '#/api/usePagedList'
import type { BiddingRecord } from '#/company/data/biddingTypes'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { AppView } from '#/components/basics/AppView'
import { CardTitle } from '#/components/cards/CardTitle'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { SubTabs } from '#/components/tabs/SubTabs'
import { translate } from '#/i18n/translate'
import { colors, radii, spacing } from '#/theme/tokens'
import { appFormatMoney } from '#/utils/numbers'

/** Tab with the tenders that the customer took part in. */
export function BiddingTab({ identifiedNumber }: CustomerKeys) {
  const list = usePagedList({
    key: [identifiedNumber],
    load: async pageNo => {
      const response = await customerApi.fetchBidding({ taxCode: identifiedNumber, pageNo, pageSize: 10 })
      return { rows: response.content, pages: response.totalPages }
    },
    enabled: identifiedNumber !== '',
  })
  const title = translate('bidding')
  const panel = (
    <AppView style={styles.card}>
      <CardTitle title={title} />
      <DataTable columns={columnsOf()} {...list} emptyText="" showsFullText />
    </AppView>
  )
  return <SubTabs tabs={[{ key: 'bidding', label: title, panel }]} style={styles.tab} />
}

/** Returns the table columns. They can't be a constant, since the titles depend on the current language. */
function columnsOf(): TableColumn<BiddingRecord>[] {
  return [
    { title: translate('index'), width: 60, cell: (_, index) => index + 1 },
    { title: translate('number_TBTM'), weight: 2.5, cell: row => row.soTBMT },
    { title: translate('name_of_owner'), weight: 4, cell: row => row.tenChuDauTu },
    { title: translate('name_of_bid_solicitor'), weight: 4, cell: row => row.tenMoiThau },
    {
      title: translate('bidding_package_name'),
      weight: 5,
      cell: row => row.tenGoiThau,
      bold: true,
    },
    {
      title: translate('package_value'),
      weight: 2,
      align: 'right',
      cell: row => appFormatMoney(row.giatriGoiThau),
    },
    {
      title: translate('posting_time'),
      weight: 2,
      align: 'center',
      cell: row => row.thoiDiemDangTai,
    },
    {
      title: translate('duration_of_contract'),
      weight: 2,
      align: 'center',
      cell: row => row.thoiGianThucHien,
    },
    {
      title: translate('list_type'),
      weight: 2,
      cell: row => (row.loaiDanhSach === 'FULL' ? 'Trúng thầu' : 'Dự thầu'),
    },
  ]
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  card: {
    flex: 1,
    marginTop: spacing.normal,
    borderRadius: radii.card,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
})
