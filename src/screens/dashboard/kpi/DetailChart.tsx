/*
 * Draws one tile for each KPI item from the grouped rows in the store. useKpiChart refills those
 * rows when the filter publishes a request. The choice between values and percentages arrives
 * separately from KpiRight by pub/sub and stays in local state, so switching it rebuilds the chart
 * options from the same rows without a new request.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppEChartPro } from '#/components/charts/AppEChartPro'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { widthInWrappingRow } from '#/theme/widthInWrappingRow'
import { usePubSub } from '#/utils/usePubSub'
import { ChartBody } from '../ChartBody'
import { dashboardApi } from '../dashboardApi'
import { setDataChartKPIDetail } from '../dashboardSlice'
import { kpiTiles, type TileType } from './kpiTiles'
import { useKpiChart } from './useKpiChart'

/** Charts with the target and the result of each KPI item. */
export function DetailChart() {
  const { isEmpty, dataChart } = useAppSelector(state => state.dashboardState.chartKPIDetail)
  const period = useAppSelector(state => state.dashboardState.kpiPeriod)
  // Must start with the same type as the button group in KpiRight, which publishes only when a
  // button is pressed.
  const [type, setType] = useState<TileType>('value')
  usePubSub('CHANGE_CHART_DETAIL_CHART', (_, chosen) => setType(chosen.type))
  const status = useKpiChart({
    topic: 'GET_DATA_DETAIL_CHART',
    load: dashboardApi.fetchKPIDetailChart,
    store: setDataChartKPIDetail,
  })
  return (
    <ChartBody {...status} height={200} isNodata={isEmpty}>
      <AppView style={styles.tiles}>
        {kpiTiles(dataChart, type, period).map(({ itemCode, title, option }) => (
          <AppView key={itemCode} style={styles.tile}>
            <AppText boldOrLight="bold">{title}</AppText>
            <AppEChartPro accessibilityLabel={title} height={195} option={option} />
          </AppView>
        ))}
      </AppView>
    </ChartBody>
  )
}

/**
 * Three tiles and the two gaps between them fill a row: 3 × 0.32 + 2 × 0.02 = 1.
 */
const styles = StyleSheet.create({
  tile: { width: widthInWrappingRow(0.32) },
  tiles: { columnGap: '2%', flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.lg },
})
