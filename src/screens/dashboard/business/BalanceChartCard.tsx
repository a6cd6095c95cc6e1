import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { StyleSheet } from 'react-native'
import type { CommonItem } from '#/api/loginTypes'
import { AppView } from '#/components/basics/AppView'
import { AppEChartPro } from '#/components/charts/AppEChartPro'
import { MenuOptionFilterChartComponent } from '#/components/menus/MenuOptionFilterChartComponent'
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { ChartCard } from '../ChartCard'
import { useFigures } from '../useFigures'
import type { BalanceKind } from './balanceChart'
import {
  type BusinessState,
  chartThunks,
  setDebtGroupFilterLoanChart,
  setPdTermFilterLoanChart,
  setPdTypeFilterDepoChart,
  setPdTypeFilterLoanChart,
  setPdTypeFilterMdChart,
} from './revenueDashboardSlice'

/** A menu that filters a chart, for example by product or term. */
type Menu = {
  title: string
  category: string
  chosen: (state: BusinessState) => CommonItem
  choose: ActionCreatorWithPayload<CommonItem>
}

const { COMMON_CODE } = AppConstants

const menuRows: Record<BalanceKind, Menu[][]> = {
  loan: [
    [
      {
        title: 'product',
        category: COMMON_CODE.BUSINESS_SME_PRODUCT,
        chosen: ({ loan }) => loan.filter.pdType,
        choose: setPdTypeFilterLoanChart,
      },
    ],
    [
      {
        title: 'period',
        category: COMMON_CODE.BUSINESS_SME_PERIOD,
        chosen: ({ loan }) => loan.filter.pdTerm,
        choose: setPdTermFilterLoanChart,
      },
      {
        title: 'debt_group',
        category: COMMON_CODE.BUSINESS_SME_DEBT_GROUP,
        chosen: ({ loan }) => loan.filter.debtGroup,
        choose: setDebtGroupFilterLoanChart,
      },
    ],
  ],
  depo: [
    [
      {
        title: 'period',
        category: COMMON_CODE.BUSINESS_SME_PERIOD_HDV,
        chosen: ({ depo }) => depo.filter.pdType,
        choose: setPdTypeFilterDepoChart,
      },
    ],
  ],
  md: [
    [
      {
        title: 'product',
        category: COMMON_CODE.BUSINESS_SME_PRODUCT_GUARANTEE_V2,
        chosen: ({ md }) => md.filter.productCode,
        choose: setPdTypeFilterMdChart,
      },
    ],
  ],
}

/** Chart of the loan, deposit or guarantee balance over time. */
export function BalanceChartCard({ kind }: { kind: BalanceKind }) {
  const dispatch = useAppDispatch()
  const { listCommonByCode } = useCommon()
  const state = useAppSelector(({ revenueDashboardSlice }) => revenueDashboardSlice)
  const { loading, error, optionEChart, filter } = state[kind]
  const { division, rm, reportType, dateType, branchLv2, lineCustomer } = state.filter
  const load = () => {
    dispatch(chartThunks[kind]())
  }
  useFigures(state.filter, load, [division, rm, reportType, dateType, branchLv2, lineCustomer, filter])

  return (
    <ChartCard
      errorString={error?.message}
      headerHeight={201}
      height={350}
      isNodata={!optionEChart}
      loading={loading}
      menus={menuRows[kind].map((row, index) => (
        <AppView key={index} style={styles.row}>
          {row.map(({ title, category, chosen, choose }) => (
            <MenuOptionFilterChartComponent
              data={listCommonByCode(category)}
              itemSelected={chosen(state)}
              key={title}
              onPressItem={item => dispatch(choose(item))}
              title={translate(title)}
            />
          ))}
          {row.length === 1 && <AppView style={styles.empty} />}
        </AppView>
      ))}
      retryPress={load}
      title={translate(kind)}
    >
      {optionEChart && (
        <AppEChartPro accessibilityLabel={translate(kind)} height={350} option={optionEChart} />
      )}
    </ChartCard>
  )
}

const styles = StyleSheet.create({
  empty: { flex: 1 },
  row: {
    flexDirection: 'row',
    gap: spacing.normal,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.normal,
  },
})
