import { spacing } from '#/theme/tokens'

export type Size = { width: number; height: number }
export type Frame = Size & { x: number; y: number }

/** What stays free between a menu and the edge of the window. */
export const menuMargin = spacing.sm

/** A menu that scrolls may become this low, but no lower. */
const leastHeight = 200

/**
 * Where a menu lies in the window. It begins at `top` and at the trigger's left edge; where the window ends too
 * soon it changes to the trigger's other side. Where that is too small as well, a menu that scrolls becomes lower,
 * and any other moves just far enough.
 */
export function placeMenu(trigger: Frame, menu: Size, window: Size, top: number, scrolls = false) {
  const end = window.height - menuMargin
  const gap = top - trigger.y - trigger.height
  // The keyboard may have cut the window off above the trigger.
  const endAbove = Math.min(trigger.y - gap, end)
  const room = Math.max(end - top, endAbove - menuMargin, leastHeight)
  const height = scrolls && gap >= 0 ? Math.min(menu.height, room) : menu.height

  const lowest = end - height
  const above = endAbove - height
  const flips = top > lowest && gap >= 0 && above >= menuMargin

  const rightmost = window.width - menuMargin - menu.width
  const left = trigger.x > rightmost ? trigger.x + trigger.width - menu.width : trigger.x

  return {
    left: Math.max(menuMargin, Math.min(left, rightmost)),
    top: flips ? above : Math.max(menuMargin, Math.min(top, lowest)),
    ...(height < menu.height && { maxHeight: height }),
  }
}
