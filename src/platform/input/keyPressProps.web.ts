import type { KeyboardEvent } from 'react'

/** Lets the user press checkboxes, tabs and radio buttons with the space key, and links with Enter. */
export const keyPressProps = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const box = event.currentTarget
    const role = box.getAttribute('role')
    const isPressed = event.key === (role === 'link' ? 'Enter' : ' ')
    if (!isPressed || event.target !== box || role === 'button') return
    event.preventDefault()
    if (!event.repeat) box.click()
  },
}
