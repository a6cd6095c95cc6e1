/** The ECharts options that the app's charts use. */
export type ChartOption = {
  series: ChartSeries | ChartSeries[]
  xAxis?: ChartAxis
  /** If there are two y axes, series with `yAxisIndex: 1` use the second one. */
  yAxis?: ChartAxis | ChartAxis[]
  grid?: Place & { show?: boolean }
  /** Names of the series, in the order of the legend. */
  legend?: Place & { data: string[] }
  /** Shows the chart's values at the position that the user taps or points at. */
  tooltip?: { trigger: 'axis' }
  /**
   * Options that only apply if the chart is at most `maxWidth` pixels wide. An entry without `query` restores
   * the usual options when the chart becomes wider again.
   */
  media?: {
    query?: { maxWidth: number }
    option: { grid: Place } | { series: { radius: string } }
  }[]
}

type Place = { top?: number; right?: number; bottom?: number; left?: number }

export type ChartAxis = (Categories | Values) & {
  name?: string
  show?: boolean
  position?: 'left' | 'right'
  axisLine?: { show: boolean }
  splitLine?: { show?: boolean; showMaxLine?: boolean }
}

type Categories = {
  type: 'category'
  data: string[]
  /** Set `interval` to 0 to show all labels, even if they are crowded. */
  axisLabel?: AxisLabel & { interval?: 0 }
}

type Values = {
  type: 'value'
  min?: number
  max?: number
  minInterval?: number
  /** Additional space below the lowest and above the highest value. */
  boundaryGap?: [number | string, number | string]
  axisLabel?: AxisLabel & { customValues?: number[]; formatter?: (value: number) => string }
}

/** If `overflow` is "break", labels wider than `width` wrap to another line. */
type AxisLabel = {
  show?: boolean
  showMaxLabel?: boolean
  fontSize?: number
  margin?: number
  width?: number
  overflow?: 'break'
}

export type ChartSeries = { name?: string; color?: string } & (Bar | Line | Pie | Gauge)

type Bar = {
  type: 'bar'
  data: ChartPoint[]
  barWidth?: number | string
  label?: ChartLabel
  labelLayout?: (label: PlacedLabel) => { x: number; verticalAlign: 'middle' }
  /** Series with the same `stack` form one bar with several segments. */
  stack?: string
  yAxisIndex?: number
}

type Line = {
  type: 'line'
  data: ChartPoint[]
  areaStyle?: { color: string; opacity?: number }
  label?: ChartLabel
  labelLayout?: { hideOverlap: boolean }
  lineStyle?: { width: number }
  yAxisIndex?: number
}

type Pie = {
  type: 'pie'
  data: { value: number; name?: string; itemStyle?: { color?: string } }[]
  /** "{d}%" shows the slice's percentage. */
  label?: { formatter: string }
  percentPrecision?: number
}

/** Gauge whose scale starts at 0. */
type Gauge = {
  type: 'gauge'
  data: number[]
  max: number
  /** The gauge's coloured bands from left to right, each with its end position (0 to 1) and colour. */
  axisLine: { lineStyle: { color: [number, string][] } }
}

/** One value of a chart, optionally with a name, label or colour. A pair of numbers contains x and y. */
export type ChartPoint =
  | number
  | null
  | { value: number | [number, number]; name?: string; label?: ChartLabel; itemStyle?: { color?: string } }

type ChartLabel = {
  show?: boolean
  /** Text to show instead of the value. */
  formatter?: string
  position?: 'top' | 'bottom' | 'insideLeft'
  backgroundColor?: 'inherit'
  padding?: [number, number]
}

export type PlacedLabel = {
  dataIndex?: number
  seriesIndex: number
  rect: { x: number }
  labelRect: { width: number }
}
