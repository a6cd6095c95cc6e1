import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart'
import { use } from 'echarts/core'
import { type ChartProps, useChart } from './chartEngine'

use(SVGRenderer)

export function ChartView(props: ChartProps) {
  // Without a tooltip, the chart ignores touches, so that the user can scroll the screen by dragging on it.
  return <SvgChart handleGesture={!!props.option.tooltip} ref={useChart(props)} />
}
