import type { ViewProps } from 'react-native'
import { AppEChartPro } from './AppEChartPro'

type Props = ViewProps & {
  values: { value: number; label?: string; color?: string }[]
  /** Colours of the slices, in the order of `values`. */
  colors: string[]
  height?: number
}

/** Pie chart with a percentage beside each slice. The caller renders the legend. */
export function AppPieChart({ values, colors, height = 200, ...rest }: Props) {
  return (
    <AppEChartPro
      {...rest}
      height={height}
      option={{
        // Leaves enough space for the percentages on a narrow screen.
        media: [
          { query: { maxWidth: 270 }, option: { series: { radius: '55%' } } },
          { option: { series: { radius: '72%' } } },
        ],
        series: {
          data: values
            .map(({ value, label, color }, index) => ({
              itemStyle: { color: colors[index] ?? color },
              name: label,
              value,
            }))
            .filter(({ value }) => value > 0),
          label: { formatter: '{d}%' },
          percentPrecision: 1,
          type: 'pie',
        },
      }}
    />
  )
}
