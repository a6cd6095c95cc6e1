/*
 * Shows a customer's income and costs for three periods, with an optional column for the last
 * twelve months. The main request reads from and writes to the store, while the second request
 * runs only if the extra column is wanted. `row` picks one field from each period and formats the
 * results as cells. These cells and the column titles must keep the same order: `n1`, the last
 * twelve months, `t2`, `t1`. The panel merges the loading and error states of both requests, and
 * `needsAll` decides whether the second one counts.
 */
import { useState } from 'react'
import { useLoad } from '#/api/useLoad'
import type { CostIncomePeriodDTO } from '#/company/data/costIncomeTypes'
import { customerApi } from '#/company/data/customerApi'
import { setCostCollection } from '#/company/data/customerSlice'
import { CardTitle } from '#/components/cards/CardTitle'
import { type FigureRow, FigureTable } from '#/components/tables/FigureTable'
import { SubTabPanel } from '#/components/tabs/SubTabPanel'
import { translate } from '#/i18n/translate'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { checkNullOrEmpty } from '#/utils/empty'
import { parseNumberToString } from '#/utils/numbers'
import { monthTitle, yearTitle } from './periods'

type Props = {
  customerCode: string
  /** If true, the table has a column for the last twelve months. */
  withLast12Months?: boolean
}

/** Table of a customer's income and costs. */
export function CostIncome({ customerCode, withLast12Months = false }: Props) {
  const dispatch = useAppDispatch()
  const { data, ...cost } = useLoad({
    key: ['costIncome', customerCode],
    // Only the endpoint gets the encrypted code. The request key and the store entry use the plain
    // `customerCode`, so `cached` finds what `store` has written.
    load: () => customerApi.costCollection(aesHelper.encryptCustomerCode(customerCode)),
    cached: useAppSelector(state => state.customerState.costCollection.listData[customerCode]),
    store: costIncome => dispatch(setCostCollection({ customerCode, costIncome })),
  })
  const last12Months = useLoad({
    key: ['last12Months', customerCode],
    load: () => customerApi.getToiCurrent(customerCode),
    enabled: withLast12Months,
  })
  // Whether the table waits for the figures of the last twelve months. If they fail to load, "retry" doesn't
  // request them again, but shows the table without them.
  const [needsAll, setNeedsAll] = useState(true)

  const { n1, t2, t1 } = data ?? {}
  const { DTTTRR, TOI } = last12Months.data ?? {}
  // With the extra column, `row('toi_percent', 'toi', 35)` takes its figures from `n1.toi`, 35,
  // `t2.toi` and `t1.toi`. A row without a third argument still gets an undefined figure in second
  // place, otherwise the month figures would move one column to the left.
  const row = (text: string, field: Figure, ofLast12Months?: unknown): FigureRow => {
    const [year, ...months] = [n1, t2, t1].map(period => period?.[field])
    const figures = withLast12Months ? [year, ofLast12Months, ...months] : [year, ...months]
    return { label: translate(text), figures: figures.map(figure => parseNumberToString(figure, 2)) }
  }
  // `TOI` is multiplied by 100 for the percentage row, so 0.35 becomes 35. The `&&` lets a missing
  // value through unchanged, where a multiplication would turn undefined into NaN.
  const rows = [
    { ...row('income_before_risk', 'dtttrrI', DTTTRR), bold: true },
    { ...row('income_after_risk', 'dttsrrI'), bold: true },
    { ...row('toi_percent', 'toi', TOI && TOI * 100), bold: true },
    {
      label: translate('income_credit'),
      rows: [
        row('credit_comm_income', 'thulaiTindungA1'),
        row('credit_comm_payment', 'chiftpTindungB1'),
        row('income_as_interest', 'thuLaiKhacA2'),
        row('bonds_income', 'thulaiTraiphieuA3'),
      ],
    },
    {
      label: translate('raise_capital_income'),
      rows: [
        row('raise_capital_income_interest', 'thuftpHuydongD1'),
        row('raise_capital_payment', 'chilaiHuydongC1'),
      ],
    },
    {
      label: translate('service_income'),
      rows: [
        row('guarantee_income', 'dvBaolanhE1'),
        row('ttqt_income', 'dvTtqtE2'),
        row('other_income', 'thuKhac'),
      ],
    },
    { ...row('kndt_income', 'fxNteE14'), bold: true },
    { ...row('extra_income', 'thuBatThuong'), bold: true },
  ]
  // Only the three periods count here. If none of them has figures, the table gets no rows, even
  // if the last twelve months have loaded.
  const isEmpty = ![n1, t2, t1].some(hasFigures)
  return (
    <SubTabPanel
      loading={cost.loading || (needsAll && last12Months.loading)}
      errorString={cost.errorString || (needsAll ? last12Months.errorString : '')}
      retryPress={() => {
        // From here on, only the main request decides whether the panel shows a loading or error
        // state. Figures for the last twelve months that arrive later still fill their column.
        setNeedsAll(false)
        cost.retryPress()
      }}
      isEmpty={isEmpty}
    >
      <CardTitle title={translate('cost_income')} />
      <FigureTable
        columns={[
          { title: translate('target'), weight: 3 },
          { title: yearTitle(n1?.transactionDate) },
          ...(withLast12Months ? [{ title: translate('last_12_month') }] : []),
          { title: monthTitle(t2?.transactionDate) },
          { title: monthTitle(t1?.transactionDate) },
        ]}
        rows={isEmpty ? [] : rows}
        startsCollapsed
      />
    </SubTabPanel>
  )
}

/**
 * Leaves out the date, so that `row` accepts only fields that hold a figure.
 */
type Figure = Exclude<keyof CostIncomePeriodDTO, 'transactionDate'>

/**
 * The date is removed before the check, because a period with nothing but its date has no figures
 * to show. A missing period is checked as an empty object.
 */
function hasFigures(period: CostIncomePeriodDTO | null | undefined) {
  const { transactionDate, ...figures } = period ?? {}
  return !checkNullOrEmpty(figures)
}
