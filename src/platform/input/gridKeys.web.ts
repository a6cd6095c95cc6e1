import type { KeyboardEvent, RefObject } from 'react'

/** Lets the user press the arrow keys to select a radio button in a grid. */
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

/** Focuses the selected radio button in the next frame, because a new selection must be rendered first. */
export function focusSelected({ current }: RefObject<unknown>) {
  if (!(current instanceof HTMLElement)) return
  requestAnimationFrame(() => current.querySelector<HTMLElement>('[aria-checked=true]')?.focus())
}
