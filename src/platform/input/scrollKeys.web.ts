import type { LayoutChangeEvent } from 'react-native'

const focusable =
  'a[href], button:enabled, input:enabled, textarea:enabled, iframe:not([tabindex="-1"]), [tabindex="0"]'

const contents = new ResizeObserver(entries => {
  for (const { target } of entries) if (target.parentElement) update(target.parentElement)
})

/** Lets the user scroll an area with the arrow keys, even if it contains no buttons or fields. */
export function scrollByKeys({ nativeEvent }: LayoutChangeEvent) {
  const { target: area } = nativeEvent as { target?: unknown }
  if (!(area instanceof HTMLElement)) return
  if (area.firstElementChild) contents.observe(area.firstElementChild)
  update(area)
}

function update(area: HTMLElement) {
  const scrolls = area.scrollHeight > area.clientHeight + 1 || area.scrollWidth > area.clientWidth + 1
  if (!scrolls || area.querySelector(focusable)) {
    area.removeAttribute('tabindex')
    return
  }
  area.tabIndex = 0
  // Show the focus ring inside the scrollable area. Outside, it could be cut off.
  area.style.outlineOffset = '-2px'
  // In a table, a focusable area around the rows must have the ARIA role `rowgroup`.
  if (area.querySelector('[role=row]')?.closest('[role=table]')?.contains(area)) area.role = 'rowgroup'
}
