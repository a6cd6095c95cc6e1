import { spacing } from '#/theme/tokens'

export type Size = { width: number; height: number }
export type Frame = Size & { x: number; y: number }

/** What stays free between a menu and the edge of the window. */
export const menuMargin = spacing.sm

/**
 * Where a menu lies in the window. It begins at `top` and at the trigger's left edge; where the window ends too
 * soon it changes to the trigger's other side, and where that is too small as well it moves just far enough.
 */
export function placeMenu(trigger: Frame, menu: Size, window: Size, top: number) {
  const lowest = window.height - menuMargin - menu.height
  const gap = top - trigger.y - trigger.height
  const above = trigger.y - gap - menu.height
  const flips = top > lowest && gap >= 0 && above >= menuMargin

  const rightmost = window.width - menuMargin - menu.width
  const left = trigger.x > rightmost ? trigger.x + trigger.width - menu.width : trigger.x

  return {
    left: Math.max(menuMargin, Math.min(left, rightmost)),
    top: flips ? above : Math.max(menuMargin, Math.min(top, lowest)),
  }
}
