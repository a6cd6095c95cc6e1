import type { Clock } from './clock'
import { centreOf, contains, overlap, type Point } from './display'
import type { Keyboard } from './keyboard'
import type { Screen } from './screen'
import { scrollInto } from './scrolling'
import type { View } from './view'

/**
 * Simulates taps and swipes on the touchscreen. The frontmost view receives them, as in React Native's
 * TouchTargetHelper.kt.
 */
export class Finger {
  constructor(
    private readonly clock: Clock,
    private readonly screen: Screen,
    private readonly keyboard: Keyboard,
  ) {}

  /** Returns the part of a view that is visible and not covered by a system bar or the keyboard. */
  freePartOf(view: View) {
    return overlap(view.shownBox, this.keyboard.freeArea)
  }

  /** Scrolls a view into sight. Skips scroll views that the user can't scroll. */
  reveal(view: View) {
    const scrollers = view.path.filter(outer => outer.isScroller && outer.props.scrollEnabled !== false)
    for (const scroller of scrollers) scrollInto(this.screen, scroller, view.box, scroller.box)
    const outermost = scrollers.at(-1)
    if (outermost) scrollInto(this.screen, outermost, view.box, this.freePartOf(outermost))
  }

  async tap(view: View) {
    this.reveal(view)
    await this.clock.rest(0)
    const part = this.freePartOf(view)
    if (part.width < 1 || part.height < 1)
      throw new Error(`This view has no size, so it can't be pressed: ${view}`)
    await this.stroke([centreOf(part)])
  }

  /** Simulates a swipe from the first point through the others, or a tap if there is only one point. */
  async stroke([first, ...others]: [Point, ...Point[]]) {
    const target = targetAt(first, this.screen.topWindow) ?? this.screen.topWindow
    this.touch(target, 'topTouchStart', first)
    await this.clock.rest(20)
    // Send all moves at once, as can happen on a busy device.
    for (const point of others) this.touch(target, 'topTouchMove', point)
    await this.clock.rest(20)
    this.touch(target, 'topTouchEnd', others.at(-1) ?? first)
    // On Android, a text field keeps the focus when the user taps elsewhere.
    if (target.isField && others.length === 0) this.keyboard.focus(target)
    await this.clock.rest()
  }

  private touch(target: View, type: string, { x, y }: Point) {
    const { box, node } = target
    const place = { pageX: x, pageY: y, locationX: x - box.x, locationY: y - box.y }
    const touch = { ...place, identifier: 0, target: node.tag, timestamp: this.clock.now }
    const touches = type === 'topTouchEnd' ? [] : [touch]
    this.screen.send(target, type, { ...touch, touches, changedTouches: [touch] })
  }
}

function targetAt(point: Point, view: View): View | undefined {
  const pointerEvents = pointerEventsOf(view)
  const isInside = contains(view.box, point)
  if (pointerEvents === 'none' || (view.clips && !isInside)) return undefined
  for (const child of pointerEvents === 'box-only' ? [] : view.layers.reverse()) {
    const target = targetAt(point, child)
    if (target) return target
  }
  return isInside && pointerEvents !== 'box-none' ? view : undefined
}

/**
 * Returns the `pointerEvents` value that applies to a view. Only some views support this prop (see
 * ReactViewGroup.kt). A disabled view ignores taps and swipes, but its children don't.
 */
function pointerEventsOf({ name, props }: View) {
  const given = (/^(RCTView|RNSVG)/.test(name) && props.pointerEvents) || 'auto'
  const isDisabled = props.editable === false || props.accessibilityState?.disabled
  if (!isDisabled) return given
  return { auto: 'box-none', 'box-only': 'none' }[given] ?? given
}
