/*
 * Loads the bank's exchange rates once per mounted panel and shows them under a header that
 * carries the time of the rates. A single load feeds both parts: its data supplies the time and
 * the rows, and the rest of its result is spread into the table, which receives the loading and
 * error state that way.
 */
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { PanelHeader } from '#/components/headers/PanelHeader'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { translate } from '#/i18n/translate'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { displayData } from '#/utils/empty'
import { AppImages } from '#/utils/images'
import { parseNumber } from '#/utils/numbers'
import { type ExchangeRateRow, exchangeRateApi } from './exchangeRateApi'

/** Panel with the bank's current exchange rates. */
export function ExchangeRate() {
  // The rest object keeps the load state apart from the data, so that the table gets its rows only
  // through the checked value below.
  const { data, ...load } = useLoad({
    key: ['exchangeRate'],
    load: exchangeRateApi.internationalExchangeRate,
  })
  // If a reload fails, don't show the time of the previous exchange rates.
  const table = load.errorString ? undefined : data
  // The optional chaining covers the time before the first result and a failed load. If the
  // formatted time is an empty string, the note below leaves out the "- " separator too.
  const time = formatDateTime(table?.datetime, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY)
  return (
    <AppView style={styles.panel}>
      <PanelHeader
        icon={AppImages.IC_EXCHANGE_RATE}
        note={translate('exchange_rate_time') + (time && `- ${time}`)}
        title={translate('exchange_rate')}
      />
      <DataTable {...load} columns={columns()} rows={table?.exchangeRateList ?? []} />
    </AppView>
  )
}

/**
 * Called during rendering, so the titles are translated on each render and not just once when the
 * module loads.
 */
function columns(): TableColumn<ExchangeRateRow>[] {
  // Builds a right-aligned column for one rate. Because the field is typed as a key of the row, a
  // misspelled server field name fails the type check.
  const rate = (title: string, field: keyof ExchangeRateRow): TableColumn<ExchangeRateRow> => ({
    title: translate(title),
    weight: 2,
    align: 'right',
    // The rates arrive as text, so they are parsed before they are formatted for display.
    cell: row => displayData(parseNumber(row[field])),
  })
  // The currency column sets no weight, while each rate column has weight 2.
  return [
    { title: translate('foreign_cash'), bold: true, cell: ({ NgoaiTe }) => NgoaiTe },
    rate('buy_cash_rate', 'MuaVao'),
    rate('buy_transfer_rate', 'ChuyenKhoanMua'),
    rate('sell_transfer_rate', 'ChuyenKhoanBan'),
  ]
}

const styles = StyleSheet.create({ panel: { backgroundColor: colors.white, flex: 1 } })
