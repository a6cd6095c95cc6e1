import { type RefObject, useEffect } from 'react'

const rows = '[role=option], [role=menuitem], [role=checkbox]'

/** Lets the user move through the rows of a menu with the arrow keys. */
export function useMenuKeys(menu: RefObject<unknown>) {
  useEffect(() => {
    const element = menu.current
    if (!(element instanceof HTMLElement)) return
    const onKeyDown = (event: KeyboardEvent) => handleKey(element, event)
    element.addEventListener('keydown', onKeyDown)
    return () => element.removeEventListener('keydown', onKeyDown)
  }, [menu])
}

/** Focuses the search box of an opened menu, or the selected row if the menu has no search box. */
export function focusMenu(menu: RefObject<unknown>) {
  if (!(menu.current instanceof HTMLElement)) return
  menu.current.querySelector<HTMLElement>('input, [aria-selected=true]')?.focus()
}

function handleKey(menu: HTMLElement, event: KeyboardEvent) {
  const { key } = event
  if (event.isComposing || event.ctrlKey || event.metaKey || event.altKey) return
  const search = menu.querySelector('input')
  const choices = [...menu.querySelectorAll<HTMLElement>(rows)].filter(row => row.ariaDisabled !== 'true')
  const at = choices.findIndex(row => row.matches(':focus'))

  if (key === 'ArrowDown') choices[at + 1]?.focus()
  else if (key === 'ArrowUp') (choices[at - 1] ?? search)?.focus()
  else if (key === 'Enter' && at < 0 && search?.value && choices[0]?.role === 'option') choices[0].click()
  else {
    // If the user starts typing, focus the search box. The browser then enters the character there.
    if (at >= 0 && ((key.length === 1 && key !== ' ') || key === 'Backspace')) search?.focus()
    return
  }
  event.preventDefault()
}
