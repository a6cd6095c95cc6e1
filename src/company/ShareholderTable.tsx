/*
 * Loads a company's shareholders by tax code and shows them in a table below a single tab. The
 * data takes a detour through the store: `load` fetches the list, `store` saves it under the tax
 * code, and the selector reads it from there. `useLoad` itself only supplies the loading state,
 * the error text and the retry. `dayOf` and `percentage` format the values that need special care.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { contactListApi } from '#/company/data/contactListApi'
import { setShareholder } from '#/company/data/contactListSlice'
import type { ShareholderDTO } from '#/company/data/contactListTypes'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { SubTabs } from '#/components/tabs/SubTabs'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { formatMoment } from '#/utils/dates'
import { displayData } from '#/utils/empty'
import { parseNumber } from '#/utils/numbers'

/** Table of a company's shareholders. */
export function ShareholderTable({ taxCode }: { taxCode: string }) {
  const dispatch = useAppDispatch()
  // The fallback stands outside the selector on purpose: a selector that returned a new array each
  // time would make the component render again after every store update.
  const rows = useAppSelector(state => state.contactListState.shareholder[taxCode]) ?? []
  const { loading, errorString, retryPress } = useLoad({
    key: ['shareholder', taxCode],
    load: () => contactListApi.fetchShareholder(taxCode),
    enabled: taxCode !== '',
    // The table depends on this step, because its rows come only from the store. The key must be
    // the same tax code that the selector uses.
    store: shareholder => dispatch(setShareholder({ taxCode, shareholder })),
  })
  const table = (
    <AppView style={styles.table}>
      <DataTable
        columns={columns}
        rows={rows}
        loading={loading}
        errorString={errorString}
        retryPress={retryPress}
        showsFullText
      />
    </AppView>
  )
  return (
    <SubTabs tabs={[{ key: 'shareholder', label: 'Thông tin cổ đông', panel: table }]} style={styles.tabs} />
  )
}

/**
 * The cells depend on nothing but their row, so the columns can be created once, outside the
 * component.
 */
const columns: TableColumn<ShareholderDTO>[] = [
  { title: 'Tên cổ đông', weight: 2, cell: row => displayData(row.tenTvCd), bold: true },
  { title: 'Số GTTT/ GĐKKD', weight: 1.5, cell: row => displayData(row.soChungThuc) },
  { title: 'Địa chỉ', weight: 2.5, cell: row => displayData(row.diaChi) },
  {
    title: 'Ngày sinh/ Ngày thành lập',
    weight: 1.8,
    align: 'center',
    cell: row => displayData(dayOf(row.ngaysinhThanhlap)),
  },
  { title: 'Tỷ lệ góp vốn', align: 'center', cell: row => percentage(row.tyLePhantram) },
  {
    title: 'Giá trị góp vốn (VNĐ)',
    weight: 1.1,
    align: 'right',
    cell: row => displayData(parseNumber(row.vonGop)),
  },
]

/**
 * Formats a date with the day first. `dayjs` would misread dates that already have this format, such as
 * "05/03/1980".
 */
function dayOf(date: ShareholderDTO['ngaysinhThanhlap']) {
  // "05/03/1980 00:00:00" matches and is cut at the space to "05/03/1980". "1980-03-05" doesn't
  // match and goes through `formatMoment`. The pattern has no end anchor, so that a time may
  // follow the date.
  return typeof date === 'string' && /^\d\d?\/\d\d?\/\d{4}/.test(date)
    ? date.split(' ')[0]
    : formatMoment(date, 'DD/MM/YYYY')
}

function percentage(share: string) {
  // "12.5" becomes "12.5%" and "0" becomes "0%". Only empty text gives "---", which avoids a lone
  // percent sign.
  return share === '' ? '---' : `${share}%`
}

const styles = StyleSheet.create({
  table: { flex: 1, marginTop: spacing.normal },
  tabs: { flex: 1 },
})
