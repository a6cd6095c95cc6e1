import type { CommonItem } from '#/api/loginTypes'
import { asRecord, maybeText } from '#/api/readers'

/**
 * A category of a pie chart. `label` is the category's code until `withCategoryName` replaces it with the
 * name.
 */
export type ChartPoint = { label: string; value: number; color?: string }

/** Returns the non-empty slices of a pie chart. `items` contains the names and colours of the slices. */
export function mappingDataChart(points: ChartPoint[] = [], items: CommonItem[] = []) {
  const values = points
    .filter(({ value }) => value !== 0)
    .map(point => withCategoryName(point, items) ?? point)
  return { values, colors: values.map(({ color = '' }) => color) }
}

/**
 * Returns the legend of a pie chart. Categories with the value 0 are included only if `items` has a name for
 * them.
 */
export function mappingWithComonData(points: ChartPoint[] = [], items: CommonItem[] = []) {
  return points.flatMap(point => withCategoryName(point, items) ?? (point.value === 0 ? [] : point))
}

function withCategoryName(point: ChartPoint, items: CommonItem[]): ChartPoint | undefined {
  const item = items.find(({ code }) => code === point.label)
  return item && { ...point, label: item.name, color: colorOf(item) ?? point.color }
}

const asCategoryStyle = asRecord({ color: maybeText })

function colorOf({ description }: CommonItem) {
  try {
    return asCategoryStyle(JSON.parse(description ?? '')).color
  } catch {
    return undefined
  }
}
