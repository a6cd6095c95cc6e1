import { type FocusEvent, type HostInstance, type ScrollView, TextInput } from 'react-native'
import { sizes, spacing } from '#/theme/tokens'

type Scroller = HostInstance & Pick<ScrollView, 'scrollTo'>

/** The outermost scroll view around each thing that has had the focus. */
const scrollers = new WeakMap<object, Scroller>()

/** Kept free above and below the field: its label, and what is said about its text. */
const margin = spacing.xl

/** For everything that scrolls up and down: lets it be scrolled to a field in it. */
export function noteScroller({ target, currentTarget }: FocusEvent) {
  if (scrolls(currentTarget)) scrollers.set(target, currentTarget)
}

const scrolls = (view: HostInstance): view is Scroller => 'scrollTo' in view

/**
 * Scrolls the focused field to between `top` and `bottom` of the screen. Answers how much room is lacking for that:
 * none when it can be seen, and less than none when it lies above the top.
 */
export async function bringFieldInView(top: number, bottom: number) {
  const field = TextInput.State.currentlyFocusedInput()
  if (!field) return 0
  const place = await measure(field)
  // Of a high field the first lines will do; Android follows its cursor.
  const height = Math.min(place.height, 2 * sizes.field)
  const scroller = scrollers.get(field)
  if (!scroller) {
    if (place.y < top) return place.y - margin - top
    const covered = place.y + height + margin - bottom
    // With the row below it, where the next field or the button stands.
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
