import type { LocalNotification, PushMessage } from './push'

type PressListener = (message: PushMessage, action?: string) => void

let notifications: LocalNotification[] = []
let onPress: PressListener = () => {}
const listeners = new Set<() => void>()

function change(next: LocalNotification[]) {
  notifications = next
  for (const update of listeners) update()
}

/**
 * The notifications shown inside the page, newest first. Used in the browser instead of system notifications.
 */
export const pageNotifications = {
  current: () => notifications,
  subscribe(viewer: () => void) {
    listeners.add(viewer)
    return () => listeners.delete(viewer)
  },
  show: (notice: LocalNotification) => change([notice, ...notifications]),
  remove: (ids: string[]) => change(notifications.filter(({ id }) => !ids.includes(id))),
  onPress(listener: PressListener) {
    onPress = listener
  },
  press(notice: LocalNotification, action?: string) {
    pageNotifications.remove([notice.id])
    onPress(notice.data, action)
  },
}
