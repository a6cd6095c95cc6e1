import type { ViewProps } from 'react-native'
import type { ChartSeries, PlacedLabel } from '#/platform/charts/chartOption'
import { AppEChartPro } from './AppEChartPro'

type Props = ViewProps & {
  /**
   * Values of the segmented bars. `x` is the bar's index in `labels`, and `y` contains one value per segment.
   */
  values1: { x: number; y: number[] }[]
  /** Colours of the segments in `values1`, starting with the first segment. */
  colors1: string[]
  values2: { x: number; y: number }[]
  colors2: string[]
  /** Labels of the bars, from bottom to top. */
  labels: string[]
  height?: number
}

/** Horizontal bar chart with the values written on the bars. */
export function AppStackBarChart(props: Props) {
  const { values1, colors1, values2, colors2, labels, height = 300, ...rest } = props
  const labelLayout = sideBySide()
  const bars = (color: string | undefined, valueAt: (x: number) => number | undefined): ChartSeries => ({
    barWidth: '60%',
    color,
    data: labels.map((_, x) => valueAt(x) ?? null),
    // A label can be wider than its segment. The background colour shows which segment the label belongs to.
    label: { backgroundColor: 'inherit', padding: [2, 4], position: 'insideLeft', show: true },
    labelLayout,
    stack: 'bar',
    type: 'bar',
  })
  return (
    <AppEChartPro
      {...rest}
      height={height}
      option={{
        grid: { top: 10 },
        series: [
          ...colors1.map((color, segment) =>
            bars(color, x => values1.find(entry => entry.x === x)?.y[segment]),
          ),
          bars(colors2[0], x => values2.find(entry => entry.x === x)?.y),
        ],
        xAxis: { min: 0, minInterval: 1, type: 'value' },
        yAxis: { axisLabel: { fontSize: 11 }, axisLine: { show: false }, data: labels, type: 'category' },
      }}
    />
  )
}

/** Places each label at the start of its segment, or further right if it would cover the previous label. */
function sideBySide() {
  const last = new Map<number | undefined, { end: number; seriesIndex: number }>()
  return ({ dataIndex, seriesIndex, rect, labelRect }: PlacedLabel) => {
    const before = last.get(dataIndex)
    const x = before && before.seriesIndex < seriesIndex ? Math.max(rect.x, before.end) : rect.x
    last.set(dataIndex, { end: x + labelRect.width, seriesIndex })
    return { verticalAlign: 'middle' as const, x }
  }
}
