import type { LayoutChangeEvent } from 'react-native'

const focusable =
  'a[href], button:enabled, input:enabled, textarea:enabled, iframe:not([tabindex="-1"]), [tabindex="0"]'

const contents = new ResizeObserver(entries => {
  for (const { target } of entries) if (target.parentElement) update(target.parentElement)
})

/** Lets a scroll area take the focus while nothing in it does, so that the arrow keys scroll it. */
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
  // The focus ring inside the area, where nothing cuts it off.
  area.style.outlineOffset = '-2px'
  // Between a table and its rows, only a group of rows may take the focus.
  if (area.querySelector('[role=row]')?.closest('[role=table]')?.contains(area)) area.role = 'rowgroup'
}
