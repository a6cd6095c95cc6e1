import { spacing } from '#/theme/tokens'

export type Size = { width: number; height: number }
export type Frame = Size & { x: number; y: number }

/** Minimum distance between a menu and the edge of the window. */
export const menuMargin = spacing.sm

/** Minimum height of a menu that is shortened to fit the window. */
const minimumHeight = 200

/** Calculates the position of a menu, so that it opens near its trigger and inside the window. */
export function positionMenu(trigger: Frame, menu: Size, window: Size, top: number, scrolls = false) {
  const end = window.height - menuMargin
  const gap = top - trigger.y - trigger.height
  // Bottom edge of the menu if it opens above the trigger.
  const endAbove = Math.min(trigger.y - gap, end)
  const room = Math.max(end - top, endAbove - menuMargin, minimumHeight)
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
