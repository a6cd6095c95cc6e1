/*
 * Shows buying and selling prices per currency in a table whose column titles stay visible while
 * the body is empty. The loading or error state appears below those titles instead of replacing
 * them.
 */
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { FigureTable } from '#/components/tables/FigureTable'
import { translate } from '#/i18n/translate'
import { formatFigure } from './formatFigure'
import type { InterbankRateRow } from './interbankApi'

type Props = { data?: InterbankRateRow[]; loading: boolean; errorString: string; retryPress: () => void }

/** Table of interbank exchange rates. */
export function InterbankList({ data, ...load }: Props) {
  // Rows are dropped during loading and after an error, even if data is present, so that old
  // prices never stand next to an error message. A price of the number 0 becomes an empty figure,
  // while other values go through the formatter.
  const rows = load.loading || load.errorString ? [] : (data ?? [])
  return (
    <AppView>
      <FigureTable
        columns={[
          { title: translate('currency_type') },
          { title: translate('itb_buy_price'), align: 'center' },
          { title: translate('itb_sell_price') },
        ]}
        rows={rows.map(({ currency, bidValue, offerValue }) => ({
          label: currency,
          figures: [bidValue, offerValue].map(price => (price === 0 ? '' : formatFigure(price))),
        }))}
      />
      <AppViewWithErrorAndLoading {...load} />
    </AppView>
  )
}
