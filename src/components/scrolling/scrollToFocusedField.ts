import { type FocusEvent, type HostInstance, type ScrollView, TextInput } from 'react-native'
import { sizes, spacing } from '#/theme/tokens'

type Scroller = HostInstance & Pick<ScrollView, 'scrollTo'>

/** Maps a field to the outermost vertical scroll view around it. */
const scrollers = new WeakMap<object, Scroller>()

/** Space to keep visible above and below the focused field, for its label and its error message. */
const margin = spacing.xl

/** Focus handler for vertical scroll views. Remembers which one contains the focused field. */
export function registerScroller({ target, currentTarget }: FocusEvent) {
  if (isScroller(currentTarget)) scrollers.set(target, currentTarget)
}

const isScroller = (view: HostInstance): view is Scroller => 'scrollTo' in view

/**
 * Scrolls the focused field into the area between `top` and `bottom`. If the field can't be scrolled there,
 * returns how far the whole screen must move up.
 */
export async function scrollToFocusedField(top: number, bottom: number) {
  const field = TextInput.State.currentlyFocusedInput()
  if (!field) return 0
  const place = await measure(field)
  // If the field is tall, it is enough to show its top.
  const height = Math.min(place.height, 2 * sizes.field)
  const scroller = scrollers.get(field)
  if (!scroller) {
    if (place.y < top) return place.y - margin - top
    const covered = place.y + height + margin - bottom
    // Move the screen up further than the field needs, so that a button below it is visible too.
    return covered > 0 ? covered + sizes.row : 0
  }

  const view = await measure(scroller)
  const shown = Math.min(view.y + view.height, bottom) - view.y
  if (shown < height + margin) return height + 2 * margin - shown
  const wanted = Math.min(place.height + margin, shown - spacing.sm)
  if (place.y + wanted > view.y + shown) {
    field.measureLayout(scroller, (_, y) => scroller.scrollTo({ y: y + wanted - shown }))
  }
  return 0
}

const measure = (view: HostInstance) =>
  new Promise<{ y: number; height: number }>(resolve =>
    view.measure((_x, _y, _width, height, _pageX, y) => resolve({ y, height })),
  )
