import type { CommonItem } from '#/api/loginTypes'
import { asRecord, maybeText } from '#/api/readers'

/** One category of a chart: its code, or its name where it is known, and how many belong to it. */
export type ChartPoint = { label: string; value: number; color?: string }

/** The slices of a pie. Name and colour are those of the common category, where it has the code. */
export function mappingDataChart(points: ChartPoint[] = [], items: CommonItem[] = []) {
  const values = points.filter(({ value }) => value !== 0).map(point => named(point, items) ?? point)
  return { values, colors: values.map(({ color = '' }) => color) }
}

/** The legend of the same pie, which also names the known categories that nobody belongs to. */
export function mappingWithComonData(points: ChartPoint[] = [], items: CommonItem[] = []) {
  return points.flatMap(point => named(point, items) ?? (point.value === 0 ? [] : point))
}

function named(point: ChartPoint, items: CommonItem[]): ChartPoint | undefined {
  const item = items.find(({ code }) => code === point.label)
  return item && { ...point, label: item.name, color: colorOf(item) ?? point.color }
}

const asLook = asRecord({ color: maybeText })

function colorOf({ description }: CommonItem) {
  try {
    return asLook(JSON.parse(description ?? '')).color
  } catch {
    return undefined
  }
}
