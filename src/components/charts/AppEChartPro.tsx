import { useState } from 'react'
import { StyleSheet, type ViewProps } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { translate } from '#/i18n/translate'
import type { ChartOption } from '#/platform/charts/chartOption'
import { chartText } from './chartText'

type Props = ViewProps & { height: number; option: ChartOption }

// The chart library is large, so it is loaded when the first chart is shown.
const loadEngine = () => import('#/platform/charts/chart')

/** Renders a chart. Screen readers read the `accessibilityLabel` as its title, followed by the values. */
export function AppEChartPro({ height, option, accessibilityLabel, style, ...rest }: Props) {
  const [width, setWidth] = useState(0)
  const engine = useLoad({ key: ['chart'], load: loadEngine })
  const ChartView = engine.data?.ChartView
  return (
    <AppView
      {...rest}
      onLayout={({ nativeEvent: { layout } }) => {
        // In a hidden tab the width is 0. Keep the previous width, so that the chart isn't rendered again.
        if (layout.width > 0) setWidth(layout.width)
      }}
      style={[styles.box, style, { height }]}
    >
      <AppViewWithErrorAndLoading
        accessibilityLabel={[accessibilityLabel, chartText(option)].filter(Boolean).join('. ')}
        accessibilityRole="image"
        accessible
        errorString={engine.errorString && translate('error_call_api')}
        loading={engine.loading}
        retryPress={engine.retryPress}
      >
        {ChartView && width > 0 && <ChartView height={height} option={option} width={width} />}
      </AppViewWithErrorAndLoading>
    </AppView>
  )
}

const styles = StyleSheet.create({ box: { justifyContent: 'center', overflow: 'hidden' } })
