import { Children, isValidElement, type ReactNode } from 'react'
import { type } from '#/theme/tokens'

/** Preferred width of a column: either in points, or as a share of the remaining width. */
export type ColumnShare = { width?: number; weight?: number }

/** Character widths in the font Lato, relative to the font size. All digits have the same width. */
const DIGIT = 0.58
const CAPITAL = 0.72
const CHARACTER_WIDTHS: Record<string, number> = {
  '.': 0.25,
  ',': 0.25,
  ':': 0.26,
  '/': 0.47,
  '%': 0.85,
  M: 0.93,
  W: 1.04,
}
/** Minimum width of a flexible column, in points, when a long number widens another column. */
const MIN_WIDTH = 100
/**
 * Minimum width of a flexible column, as a share of its usual width, when a long number widens another
 * column.
 */
const MIN_SHARE = 0.6

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** Returns the width of the longest number, code or date in a cell, in points. */
export function measureNumbers(content: ReactNode): number {
  if (typeof content === 'string' || typeof content === 'number') {
    const numbers = `${content}`.match(/[-+(]?[A-Z]*\d(?:[\dA-Z]|[.,/:](?=\d))*[%)]?/g) ?? []
    const widths = numbers.map(number =>
      sum([...number].map(sign => CHARACTER_WIDTHS[sign] ?? (/[A-Z]/.test(sign) ? CAPITAL : DIGIT))),
    )
    return Math.ceil(Math.max(0, ...widths) * type.body.fontSize)
  }
  if (isValidElement<{ children?: ReactNode }>(content)) return measureNumbers(content.props.children)
  return Array.isArray(content) ? Math.max(0, ...Children.toArray(content).map(measureNumbers)) : 0
}

/**
 * Calculates new column widths, so that no number is cut off. Returns undefined if the columns are already
 * wide enough.
 */
export function columnWidths(columns: ColumnShare[], needs: number[], room: number, sideways = false) {
  const declared = declaredWidths(columns, room, sideways)
  if (declared.every((width, place) => width >= (needs[place] ?? 0))) return undefined

  const fits = declared.map((width, place) => {
    const need = needs[place] ?? 0
    const least = Math.min(width, columns[place]?.width ?? Math.max(MIN_WIDTH, width * MIN_SHARE))
    const wanted = Math.max(width, need)
    return { wanted, spare: wanted - Math.max(least, need) }
  })
  const lacking = sum(fits.map(({ wanted }) => wanted)) - room
  const spare = sum(fits.map(fit => fit.spare))
  const given = lacking > spare ? 0 : lacking / spare
  return fits.map(fit => Math.floor(fit.wanted - fit.spare * given))
}

/** Returns the column widths without regard to the content of the cells. */
function declaredWidths(columns: ColumnShare[], room: number, sideways: boolean) {
  const fixed = columns.map(({ width = 0 }) => width)
  const weights = columns.map(({ width, weight = 1 }) => (width === undefined ? weight : 0))
  const left = room - sum(fixed)
  if (sum(weights) > 0) {
    return weights.map((weight, place) => fixed[place] || (Math.max(0, left) * weight) / sum(weights))
  }
  if (left > 0) return fixed.map(width => (width * room) / sum(fixed))
  const last = fixed.pop() ?? 0
  const lastWidth = Math.max(last + left, sideways ? last : Math.min(last, MIN_WIDTH))
  const scale = sideways ? 1 : Math.min(1, (room - lastWidth) / sum(fixed))
  return [...fixed.map(width => width * scale), lastWidth]
}
