import type { ChartOption, ChartPoint } from '#/platform/charts/chartOption'

/**
 * Returns a chart's data as text for screen readers. For example, "Khách hàng: 11/2024 120" means 120
 * customers in November 2024.
 */
export function chartText({ series, xAxis, yAxis }: ChartOption): string {
  const places = [xAxis, yAxis].flat().flatMap(axis => (axis?.type === 'category' ? axis.data : []))
  return [series]
    .flat()
    .map(({ name, data }) => {
      const points = data.flatMap((point, index) => figureOf(point, places[index]) ?? [])
      return [name, points.join(', ')].filter(Boolean).join(': ')
    })
    .join('; ')
}

function figureOf(point: ChartPoint, place = ''): string | undefined {
  if (point === null) return
  if (typeof point === 'number') return `${place} ${point}`.trim()
  const { name = place, value, label } = point
  return `${name} ${label?.formatter ?? [value].flat().at(-1)}`.trim()
}
