/** A chart described as plain data, fit for a slice; `chartTheme` holds whatever it leaves open. */
export type ChartOption = {
  series: ChartSeries | ChartSeries[]
  xAxis?: ChartAxis
  /** A series on the second one says so in its `yAxisIndex`. */
  yAxis?: ChartAxis | ChartAxis[]
  grid?: Place & { show?: boolean }
  /** Names the series, in this order. */
  legend?: Place & { data: string[] }
  /** Tells the values at the place that is touched. */
  tooltip?: { trigger: 'axis' }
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
  /** The interval 0 shows every label, however crowded. */
  axisLabel?: AxisLabel & { interval?: 0 }
}

type Values = {
  type: 'value'
  min?: number
  max?: number
  minInterval?: number
  /** Room beyond the lowest and the highest value. */
  boundaryGap?: [number | string, number | string]
  axisLabel?: AxisLabel & { customValues?: number[]; formatter?: (value: number) => string }
}

/** A label wider than `width` goes on in another line. */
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
  /** Series of one name lie on each other. */
  stack?: string
  yAxisIndex?: number
}

type Line = {
  type: 'line'
  data: ChartPoint[]
  areaStyle?: { color: string; opacity?: number }
  label?: ChartLabel
  lineStyle?: { width: number }
  yAxisIndex?: number
}

type Pie = {
  type: 'pie'
  data: { value: number; name?: string; itemStyle?: { color?: string } }[]
  /** "{d}" is the slice's share in percent. */
  label?: { formatter: string }
  percentPrecision?: number
  radius?: string
}

/** A dial that begins at 0. */
type Gauge = {
  type: 'gauge'
  data: number[]
  max: number
  /** Bands from the left, each with the part of the arc where it ends. */
  axisLine: { lineStyle: { color: [number, string][] } }
}

/** A figure, or one with a text, a name or a colour of its own. Between two value axes it has a place on each. */
export type ChartPoint =
  | number
  | null
  | { value: number | [number, number]; name?: string; label?: ChartLabel; itemStyle?: { color?: string } }

type ChartLabel = {
  show?: boolean
  /** The text in place of the value. */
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
