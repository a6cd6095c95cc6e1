/*
 * Shows one income type's list from the store in the shared TopCustomerTable and turns the table's
 * events into actions. A new order is stored and then starts a request, while a page change only
 * updates the selected page. Retrying uses the same load function.
 */
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { parseNumberToString } from '#/utils/numbers'
import { TopCustomerTable } from '../TopCustomerTable'
import {
  getDataTableIncomeDashboard,
  type IncomeList,
  setOrderTableIncomeDashboard,
  setPageSelectedIncomeDashboard,
} from './incomeDashboardSlice'

const titles = { DTTTRR: 'label_top_dtttrr', DTTSRR: 'label_top_dttsrr' }
const fields = ['BAL_D', 'BAL_D1', 'BAL_T1', 'BAL_Y1', 'NET_DAY', 'NET_MON', 'NET_YEAR'] as const
const formats = { day: 'DD/MM', month: 'MM' }

/** Table of the top customers by one type of income. */
export function ListTopCustomerComponent({ type }: { type: IncomeList }) {
  const dispatch = useAppDispatch()
  const list = useAppSelector(state => state.incomeDashboardSlice[type])
  // The position of dateType in the list below becomes historyDepth: 'DAY' gives 0, 'MONTH' 1,
  // 'MONTH_LK' 2 and another value -1.
  const dateType = useAppSelector(state => state.incomeDashboardSlice.filter.dateType)
  const load = () => dispatch(getDataTableIncomeDashboard(type))
  return (
    <TopCustomerTable
      boxHeight={200}
      titleDateFrom="page"
      fields={fields}
      formats={formats}
      list={list}
      onOrder={order => {
        // The order must be stored before load(), because the thunk reads it from the state and
        // receives only the type.
        dispatch(setOrderTableIncomeDashboard({ type, ...order }))
        load()
      }}
      onPage={page => dispatch(setPageSelectedIncomeDashboard({ type, page }))}
      onRetry={load}
      historyDepth={['DAY', 'MONTH', 'MONTH_LK'].indexOf(dateType)}
      title={translate(titles[type])}
      unit={translate('util_million')}
      formatFigure={formatMillions}
    />
  )
}

/** Formats an amount that is already in millions. Zero is left blank. */
function formatMillions(figure: unknown) {
  // The check uses the formatted text, so whatever is formatted as '0' becomes blank.
  const text = parseNumberToString(figure, 2)
  return text === '0' ? '' : text
}
