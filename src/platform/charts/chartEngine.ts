/*
 * Registers the chart types and components in use, and ties one ECharts instance to a component's
 * lifetime. Size and option changes go to that same instance until unmounting disposes of it.
 */
import 'echarts/lib/chart/bar'
import 'echarts/lib/chart/gauge'
import 'echarts/lib/chart/line'
import 'echarts/lib/chart/pie'
import 'echarts/lib/component/grid'
import 'echarts/lib/component/legendPlain'
import 'echarts/lib/component/tooltip'
import type { EChartsOption } from 'echarts'
import { type EChartsType, init } from 'echarts/core'
import { useLayoutEffect, useRef } from 'react'
import type { ChartOption } from './chartOption'
import { chartTheme } from './chartTheme'

export type ChartProps = { option: ChartOption; width: number; height: number }

/** Renders a chart. Attach the returned ref to the element that should contain the chart. */
export function useChart({ option, width, height }: ChartProps) {
  const surface = useRef<HTMLDivElement>(null)
  const chart = useRef<EChartsType>(null)

  // Must stay the first effect: effects run in order, and the two below need `chart.current`.
  useLayoutEffect(() => {
    const opened = init(surface.current, chartTheme(), { renderer: 'svg' })
    chart.current = opened
    return () => opened.dispose()
  }, [])

  useLayoutEffect(() => chart.current?.resize({ height, width }), [height, width])
  // `true` replaces the previous option instead of merging, so removed series disappear.
  useLayoutEffect(() => chart.current?.setOption<EChartsOption>(option, true), [option])

  return surface
}
