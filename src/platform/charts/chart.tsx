import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart'
import { use } from 'echarts/core'
import { type ChartProps, useChart } from './chartEngine'

use(SVGRenderer)

export function ChartView(props: ChartProps) {
  // Without a tooltip it leaves every touch to the screen, which may want to scroll.
  return <SvgChart handleGesture={!!props.option.tooltip} ref={useChart(props)} />
}
