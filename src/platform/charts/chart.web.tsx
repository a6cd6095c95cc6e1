/*
 * Draws a chart as SVG into a plain element that screen readers skip.
 */
import { use } from 'echarts/core'
import { SVGRenderer } from 'echarts/renderers'
import { type ChartProps, useChart } from './chartEngine'

use(SVGRenderer)

export function ChartView(props: ChartProps) {
  const { height, width } = props
  return <div aria-hidden ref={useChart(props)} style={{ height, width }} />
}
