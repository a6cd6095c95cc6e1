/**
 * Rectangle arithmetic and fixed bar heights, shared by layout and touch code.
 */
export type Point = { x: number; y: number }
export type Size = { width: number; height: number }
export type Box = Point & Size

export const PIXELS_PER_POINT = 2

// Heights in points, as on a common 10-inch tablet. The keyboard's height includes Android's navigation bar.
export const STATUS_BAR = 24
export const NAVIGATION_BAR = 48
export const KEYBOARD = 400

/**
 * Boxes that don't meet give a size of 0, never a negative one: x ranges 0-10 and 30-40 give
 * max(0, 10 - 30) = 0.
 */
export function overlap(a: Box, b: Box): Box {
  const x = Math.max(a.x, b.x)
  const y = Math.max(a.y, b.y)
  const width = Math.max(0, Math.min(a.x + a.width, b.x + b.width) - x)
  const height = Math.max(0, Math.min(a.y + a.height, b.y + b.height) - y)
  return { x, y, width, height }
}

/**
 * The right and bottom edges are excluded, so an empty box contains no point.
 */
export const contains = (box: Box, { x, y }: Point) =>
  x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height

export const centreOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 })
