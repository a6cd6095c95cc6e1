import type { KeyboardEvent, RefObject } from 'react'

/** The arrows move the choice within a grid of radio buttons, and the focus goes along. */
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
      focusChosen({ current: event.currentTarget })
    },
  }
}

/** Puts the focus on the chosen radio button, once the change under way has been drawn. */
export function focusChosen({ current }: RefObject<unknown>) {
  if (!(current instanceof HTMLElement)) return
  requestAnimationFrame(() => current.querySelector<HTMLElement>('[aria-checked=true]')?.focus())
}
