import type { KeyboardEvent } from 'react'

/** Gives boxes, tabs and radio buttons the space key, which the browser gives to buttons alone, and links Enter. */
export const pressedByKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const box = event.currentTarget
    const role = box.getAttribute('role')
    const isPressed = event.key === (role === 'link' ? 'Enter' : ' ')
    if (!isPressed || event.target !== box || role === 'button') return
    event.preventDefault()
    if (!event.repeat) box.click()
  },
}
