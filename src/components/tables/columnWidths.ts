import { Children, isValidElement, type ReactNode } from 'react'
import { type } from '#/theme/tokens'

/** A column as its table declares it: so many points, or a share of what is left. */
export type ColumnShare = { width?: number; weight?: number }

/** Lato's digits are all of one width, in every weight. In parts of the size. */
const DIGIT = 0.58
const CAPITAL = 0.72
const SIGNS: Record<string, number> = {
  '.': 0.25,
  ',': 0.25,
  ':': 0.26,
  '/': 0.47,
  '%': 0.85,
  M: 0.93,
  W: 1.04,
}
/** A column of text that makes room for a number keeps so many points, and this part of its own. */
const LEAST_WIDTH = 100
const LEAST_PART = 0.6

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** The points that the longest number of a cell takes on one line; an amount, a code or a date. */
export function widthOfNumbers(content: ReactNode): number {
  if (typeof content === 'string' || typeof content === 'number') {
    const numbers = `${content}`.match(/[-+(]?[A-Z]*\d(?:[\dA-Z]|[.,/:](?=\d))*[%)]?/g) ?? []
    const widths = numbers.map(number =>
      sum([...number].map(sign => SIGNS[sign] ?? (/[A-Z]/.test(sign) ? CAPITAL : DIGIT))),
    )
    return Math.ceil(Math.max(0, ...widths) * type.body.fontSize)
  }
  if (isValidElement<{ children?: ReactNode }>(content)) return widthOfNumbers(content.props.children)
  return Array.isArray(content) ? Math.max(0, ...Children.toArray(content).map(widthOfNumbers)) : 0
}

/**
 * The widths that give each column what it needs, or nothing when the declared ones do. The others give way while
 * they can; where that is not enough, the widths come to more than `room`.
 */
export function columnWidths(columns: ColumnShare[], needs: number[], room: number, sideways = false) {
  const declared = declaredWidths(columns, room, sideways)
  if (declared.every((width, place) => width >= (needs[place] ?? 0))) return undefined

  const fits = declared.map((width, place) => {
    const need = needs[place] ?? 0
    const least = Math.min(width, columns[place]?.width ?? Math.max(LEAST_WIDTH, width * LEAST_PART))
    const wanted = Math.max(width, need)
    return { wanted, spare: wanted - Math.max(least, need) }
  })
  const lacking = sum(fits.map(({ wanted }) => wanted)) - room
  const spare = sum(fits.map(fit => fit.spare))
  const given = lacking > spare ? 0 : lacking / spare
  return fits.map(fit => Math.floor(fit.wanted - fit.spare * given))
}

/** The widths that the layout gives the declared columns. Fixed ones share spare room; the last one shrinks first. */
function declaredWidths(columns: ColumnShare[], room: number, sideways: boolean) {
  const fixed = columns.map(({ width = 0 }) => width)
  const weights = columns.map(({ width, weight = 1 }) => (width === undefined ? weight : 0))
  const left = room - sum(fixed)
  if (sum(weights) > 0) {
    return weights.map((weight, place) => fixed[place] || (Math.max(0, left) * weight) / sum(weights))
  }
  if (left > 0) return fixed.map(width => (width * room) / sum(fixed))
  const last = fixed.pop() ?? 0
  const lastWidth = Math.max(last + left, sideways ? last : Math.min(last, LEAST_WIDTH))
  const scale = sideways ? 1 : Math.min(1, (room - lastWidth) / sum(fixed))
  return [...fixed.map(width => width * scale), lastWidth]
}
