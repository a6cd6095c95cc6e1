import type { KeyboardEvent, RefObject } from 'react'

/** Props for a grid of radio buttons: the arrow keys change the selection and move the focus. */
export function gridKeys(columns: number, onMove: (steps: number) => void) {
  const steps = new Map([
    ['ArrowLeft', -1],
    ['ArrowRight', 1],
    ['ArrowUp', -columns],
    ['ArrowDown', columns],
  ])
  return {
    onKeyDown(event: KeyboardEvent<HTMLElement>) {
      const step = steps.get(event.key)
      if (!step) return
      event.preventDefault()
      onMove(step)
      focusSelected({ current: event.currentTarget })
    },
  }
}

/** Moves the focus to the selected radio button, after the current update has rendered. */
export function focusSelected({ current }: RefObject<unknown>) {
  if (!(current instanceof HTMLElement)) return
  requestAnimationFrame(() => current.querySelector<HTMLElement>('[aria-checked=true]')?.focus())
}
