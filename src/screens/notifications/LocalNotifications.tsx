/** Renders nothing on Android, where the system shows the app's own notifications. */
export function LocalNotifications() {
  return null
}
