import type { KeyboardEvent } from 'react'

/** Gives boxes, tabs and radio buttons the space key, which the browser gives to buttons alone. */
export const pressedBySpaceKey = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const box = event.currentTarget
    if (event.key !== ' ' || event.target !== box || /^(button|link)$/.test(box.getAttribute('role') ?? ''))
      return
    event.preventDefault()
    if (!event.repeat) box.click()
  },
}
