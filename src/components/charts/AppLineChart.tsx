import type { ViewProps } from 'react-native'
import type { ChartSeries } from '#/platform/charts/chartOption'
import { colors } from '#/theme/tokens'
import { AppEChartPro } from './AppEChartPro'

type Point = { x: number; y: number }

type Props = ViewProps & {
  valueCustomer: Point[]
  valueTransfer: Point[]
  /** Labels of the x axis. The `x` of a point is the index of its label. */
  labels: string[]
  height?: number
}

/** Line chart with two lines: the number of customers and the number of transactions. */
export function AppLineChart({ valueCustomer, valueTransfer, labels, height = 300, ...rest }: Props) {
  const highest = Math.max(...valueCustomer.concat(valueTransfer).map(({ y }) => y))
  const line = (name: string, color: string, points: Point[], others: Point[]): ChartSeries => ({
    color,
    data: points.map(({ x, y }) => {
      const isCrowded = others.some(other => other.x === x && other.y > y && other.y - y < highest / 10)
      return { label: { position: isCrowded ? 'bottom' : 'top' }, name: labels[x], value: [x, y] }
    }),
    label: { show: true },
    name,
    type: 'line',
  })
  return (
    <AppEChartPro
      {...rest}
      height={height}
      option={{
        grid: { show: true, top: 10 },
        series: [
          line('Số lượng khách hàng', colors.primaryBlue, valueCustomer, valueTransfer),
          line('Số lượng giao dịch', '#FFA95A', valueTransfer, valueCustomer),
        ],
        // Use a value axis, because a category axis would leave a wide gap before the first point.
        xAxis: {
          axisLabel: {
            customValues: labels.map((_, x) => x),
            fontSize: 11,
            formatter: x => labels[x] ?? '',
            margin: 20,
          },
          max: labels.length - 0.75,
          min: -0.25,
          splitLine: { show: false },
          type: 'value',
        },
        yAxis: { boundaryGap: [0, '10%'], min: 0, minInterval: 1, type: 'value' },
      }}
    />
  )
}
