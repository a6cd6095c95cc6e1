import { expect } from 'vitest'
import { collapsedBoxes, isInView, unreachableControls } from './layoutProblems'
import type { Place } from './places'
import type { Size } from './system/display'
import type { View } from './system/view'
import { startTablet, type Tablet } from './tablet'

/** Checks a screen and each of its tabs for layout problems. */
export async function checkLayout(place: Place, size?: Size) {
  const tablet = await goTo(place, size)
  for await (const page of pagesOf(tablet)) {
    expect.soft(tablet.takeProblems(), page).toEqual([])
    expect.soft(tablet.texts(), `${page}: its records have come`).not.toContain('Thử lại')
    expect.soft(collapsedBoxes(tablet), `${page}: boxes without room`).toEqual([])
    expect.soft(unreachableControls(tablet), `${page}: out of reach`).toEqual([])
    await checkFields(tablet, page)
  }
}

export async function goTo(place: Place, size?: Size) {
  const tablet = await startTablet({ size })
  await tablet.logIn()
  await openPlace(tablet, place)
  return tablet
}

export async function openPlace(tablet: Tablet, { route, steps }: Place) {
  for (const step of steps) await (typeof step === 'function' ? step(tablet) : tablet.tap(step))
  expect(tablet.route()).toBe(route)
}

/**
 * Yields "first page" for the tab that is open at first. Then opens each of the other tabs and yields its
 * name.
 */
export async function* pagesOf(tablet: Tablet) {
  yield 'first page'
  const seen = new Set<string>()
  for (;;) {
    const tabs = tablet.views().filter(isPageTab)
    for (const { props, text } of tabs) if (props.accessibilityState?.selected) seen.add(text)
    // Start with the inner tabs, which are last in `tabs`. Changing the outer tab would hide them.
    const tab = tabs.findLast(({ text }) => !seen.has(text))
    if (!tab) return
    seen.add(tab.text)
    await tablet.tap(tab)
    yield tab.text
  }
}

/**
 * Whether the view is an enabled tab in a horizontal list. Excludes the app's main tabs, whose list is
 * vertical.
 */
function isPageTab({ props, path }: View) {
  const strip = path.find(view => view.props.role === 'tablist')?.frame
  return props.role === 'tab' && !props.accessibilityState?.disabled && strip && strip.width > strip.height
}

/**
 * Checks that the first and the last field scroll above the keyboard when focused, and that the rest of the
 * form can still be reached.
 */
async function checkFields(tablet: Tablet, page: string) {
  const fields = tablet.fields().filter(view => view.props.editable !== false)
  for (const field of fields.filter((_, index) => index === 0 || index === fields.length - 1)) {
    await tablet.tap(field)
    expect.soft(tablet.keyboard.focused === field, `${page}: ${field} has the focus`).toBe(true)
    expect.soft(isInView(tablet, field), `${page}: ${field} is above the keyboard`).toBe(true)
    const form = field.path.findLast(view => view.name === 'RCTScrollView')
    const inForm = tablet.views().filter(view => form && view.path.includes(form))
    expect.soft(unreachableControls(tablet, inForm), `${page}: under the keyboard`).toEqual([])
    if (tablet.keyboard.isOpen) await tablet.back()
  }
}
