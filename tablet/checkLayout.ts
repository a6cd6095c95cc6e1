import { expect } from 'vitest'
import { collapsedBoxes, isInView, outOfReach } from './layoutProblems'
import type { Place } from './places'
import type { Size } from './system/display'
import type { View } from './system/view'
import { startTablet, type Tablet } from './tablet'

/** Goes to a place and through the pages of its tab strips, and looks at each for what only Android gets wrong. */
export async function visit(place: Place, size?: Size) {
  const tablet = await goTo(place, size)
  for await (const page of pagesOf(tablet)) {
    expect.soft(tablet.takeComplaints(), page).toEqual([])
    expect.soft(tablet.texts(), `${page}: its records have come`).not.toContain('Thử lại')
    expect.soft(collapsedBoxes(tablet), `${page}: boxes without room`).toEqual([])
    expect.soft(outOfReach(tablet), `${page}: out of reach`).toEqual([])
    await tryFields(tablet, page)
  }
}

export async function goTo({ route, steps }: Place, size?: Size) {
  const tablet = await startTablet({ size })
  await tablet.logIn()
  for (const step of steps) await (typeof step === 'function' ? step(tablet) : tablet.tap(step))
  expect(tablet.route()).toBe(route)
  return tablet
}

/** Stops at each page with its name. */
export async function* pagesOf(tablet: Tablet) {
  yield 'first page'
  const seen = new Set<string>()
  for (;;) {
    const tabs = tablet.views().filter(isPageTab)
    for (const { props, text } of tabs) if (props.accessibilityState?.selected) seen.add(text)
    // The last, so that the strips within a page are done before the page is left.
    const tab = tabs.findLast(({ text }) => !seen.has(text))
    if (!tab) return
    seen.add(tab.text)
    await tablet.tap(tab)
    yield tab.text
  }
}

/** The shell's own tabs stand one above the other, and are places. */
function isPageTab({ props, path }: View) {
  const strip = path.find(view => view.props.role === 'tablist')?.frame
  return props.role === 'tab' && !props.accessibilityState?.disabled && strip && strip.width > strip.height
}

/** The first and the last field come into view by themselves, and the rest of their form can be scrolled to. */
async function tryFields(tablet: Tablet, page: string) {
  const fields = tablet.fields().filter(view => view.props.editable !== false)
  for (const field of fields.filter((_, index) => index === 0 || index === fields.length - 1)) {
    await tablet.tap(field)
    expect.soft(tablet.keyboard.focused === field, `${page}: ${field} has the focus`).toBe(true)
    expect.soft(isInView(tablet, field), `${page}: ${field} is above the keyboard`).toBe(true)
    const form = field.path.findLast(view => view.name === 'RCTScrollView')
    const inForm = tablet.views().filter(view => form && view.path.includes(form))
    expect.soft(outOfReach(tablet, inForm), `${page}: under the keyboard`).toEqual([])
    if (tablet.keyboard.isOpen) await tablet.back()
  }
}
