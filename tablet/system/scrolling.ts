import type { Box, Point } from './display'
import type { Screen } from './screen'
import type { View } from './view'

/** Simulates Android's scroll views. Scrolling finishes immediately. */
export function simulateScrolling(screen: Screen) {
  screen.on.command.push((view, name, [x, y]) => {
    if (name === 'scrollTo') scrollTo(screen, view, { x: Number(x), y: Number(y) })
    if (name === 'scrollToEnd') scrollTo(screen, view, { x: Infinity, y: Infinity })
  })
  // If a view is now scrolled past the end of its content, scroll it back to the end.
  screen.on.layout.push(() => {
    for (const view of screen.views.values()) {
      if (view.offset.x > 0 || view.offset.y > 0) scrollTo(screen, view, view.offset)
    }
  })
}

export function scrollTo(screen: Screen, view: View, wanted: Point) {
  const { frame } = view
  const content = view.children[0]?.frame ?? frame
  const within = (value: number, most: number) => Math.max(0, Math.min(value, most))
  const offset =
    view.name === 'RCTScrollView'
      ? { x: 0, y: within(wanted.y, content.height - frame.height) }
      : { x: within(wanted.x, content.width - frame.width), y: 0 }
  if (offset.x === view.offset.x && offset.y === view.offset.y) return
  view.offset = offset
  screen.send(view, 'topScroll', { contentOffset: offset, contentSize: content, layoutMeasurement: frame })
}

/**
 * Scrolls by the smallest distance that moves a box into an area. If the box is larger than the area, its
 * start becomes visible.
 */
export function scrollInto(screen: Screen, scroller: View, box: Box, area: Box) {
  const lacking = (way: 'x' | 'y', extent: 'width' | 'height') =>
    Math.min(box[way] - area[way], Math.max(0, box[way] + box[extent] - area[way] - area[extent]))
  const { x, y } = scroller.offset
  scrollTo(screen, scroller, { x: x + lacking('x', 'width'), y: y + lacking('y', 'height') })
}
