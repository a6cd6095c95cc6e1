import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { formatCurrentFroundToFixed } from '#/utils/numbers'
import { TopCustomerTable } from '../TopCustomerTable'
import { useFigures } from '../useFigures'
import type { BalanceKind } from './balanceChart'
import {
  setOrderTopCustomerRevenueDashboard,
  setPageSelectedRevenueDashboard,
  topCustomerThunks,
} from './revenueDashboardSlice'

const fieldsOf = <Balance extends 'LOAN' | 'DEPO' | 'MD'>(balance: Balance) =>
  [
    `BAL_${balance}`,
    `BAL_${balance}_D_1`,
    `BAL_${balance}_M_1`,
    `BAL_${balance}_Y_1`,
    `NET_BAL_${balance}_D`,
    `NET_BAL_${balance}_M`,
    `NET_BAL_${balance}_Y`,
  ] as const

const lists = {
  loan: { title: 'label_top_loan', fields: fieldsOf('LOAN') },
  depo: { title: 'label_top_depo', fields: fieldsOf('DEPO') },
  md: { title: 'label_top_md', fields: fieldsOf('MD') },
}

const formats = { day: 'DD/MM/YYYY', month: 'MM/YYYY' }

/** Table of the top customers by loans, deposits or guarantees. */
export function TopBalanceList({ kind }: { kind: BalanceKind }) {
  const dispatch = useAppDispatch()
  const { filter, topCustomer } = useAppSelector(state => state.revenueDashboardSlice)
  const { division, rm, reportType, branchLv2, lineCustomer } = filter
  const list = topCustomer[kind]
  const load = () => {
    dispatch(topCustomerThunks[kind]())
  }
  useFigures(filter, load, [branchLv2, rm, list.order, lineCustomer, division, reportType])

  return (
    <TopCustomerTable
      boxHeight={300}
      titleDateFrom="list"
      fields={lists[kind].fields}
      formats={formats}
      hidesTitlesUntilLoaded
      list={list}
      onOrder={order => dispatch(setOrderTopCustomerRevenueDashboard({ type: kind, ...order }))}
      onPage={page => dispatch(setPageSelectedRevenueDashboard({ type: kind, page }))}
      onRetry={load}
      title={translate(lists[kind].title)}
      formatFigure={formatBillions}
    />
  )
}

const formatBillions = (value: unknown) =>
  formatCurrentFroundToFixed({
    value,
    typeCurrency: AppConstants.TypeCurrency.BILLION,
    toFixed: 2,
    defaultValue: '0',
    hideUntilWhenDefault: true,
  })
