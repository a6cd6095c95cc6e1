type Point = { pageX: number; pageY: number }
type Size = { width: number; height: number }

/** Zoom factor of an image, and the offset of its centre. */
export type Zoom = { scale: number; x: number; y: number }

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 }
const largest = 5

/** Calculates the zoom after a drag or pinch from `before` to `now`. */
export function zoomAfter(zoom: Zoom, before: Point[], now: Point[], size: Size): Zoom {
  const spread = distance(before) ? distance(now) / distance(before) : 1
  const scale = Math.min(Math.max(zoom.scale * spread, 1), largest)
  const from = middle(before)
  const to = middle(now)
  // Keep the same point of the image at the centre of the pinch.
  const grown = scale / zoom.scale
  const x = to.x - size.width / 2 - (from.x - size.width / 2 - zoom.x) * grown
  const y = to.y - size.height / 2 - (from.y - size.height / 2 - zoom.y) * grown
  return keepInView({ scale, x, y }, size)
}

/** Zooms in or out around the centre of the screen. */
export function zoomBy(zoom: Zoom, factor: number, size: Size): Zoom {
  const scale = Math.min(Math.max(zoom.scale * factor, 1), largest)
  const grown = scale / zoom.scale
  return keepInView({ scale, x: zoom.x * grown, y: zoom.y * grown }, size)
}

/** Adjusts the offset to a new window size. Otherwise, the image could leave the window. */
export function zoomAfterResize({ scale, x, y }: Zoom, before: Size, now: Size): Zoom {
  const ratio = Math.min(now.width / before.width, now.height / before.height)
  return { scale, x: x * ratio, y: y * ratio }
}

function keepInView({ scale, x, y }: Zoom, { width, height }: Size): Zoom {
  const limit = (value: number, most: number) => Math.min(Math.max(value, -most), most)
  return { scale, x: limit(x, ((scale - 1) * width) / 2), y: limit(y, ((scale - 1) * height) / 2) }
}

function distance([a, b]: Point[]) {
  return a && b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0
}

function middle([a = { pageX: 0, pageY: 0 }, b = a]: Point[]) {
  return { x: (a.pageX + b.pageX) / 2, y: (a.pageY + b.pageY) / 2 }
}
