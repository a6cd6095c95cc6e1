import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart'
import { use } from 'echarts/core'
import { type ChartProps, useChart } from './chartEngine'

use(SVGRenderer)

export function ChartView(props: ChartProps) {
  // Charts without a tooltip ignore gestures, so that dragging on them scrolls the screen.
  return <SvgChart handleGesture={!!props.option.tooltip} ref={useChart(props)} />
}
