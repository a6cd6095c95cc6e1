/** Renders nothing, because Android itself shows the notifications. */
export function LocalNotifications() {
  return null
}
