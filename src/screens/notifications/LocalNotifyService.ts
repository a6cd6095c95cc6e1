import { translate } from '#/i18n/translate'
import { localNotifications, type NotificationChannel, type PushMessage } from '#/platform/push/push'
import { actionNavigationNotify, onAction } from './pushRouter'

type Options = { title?: string; message?: string; payload: PushMessage }

const channel: NotificationChannel = {
  id: 'warning',
  name: 'warning',
  description: 'For get notification warning',
}

/** How long a notification is shown, in milliseconds. */
const NOTIFICATION_DURATION = 3000
const REMINDER_DURATION = 5000

let lastId = 0
let ids: string[] = []
let removal: ReturnType<typeof setTimeout> | undefined

function showNotification({ title = 'Title', message = 'Message', payload }: Options, actions: string[]) {
  LocalNotifyService.removeDeliveredNotifications()
  lastId += 1
  const id = String(lastId)
  localNotifications
    .show({ id, channelId: channel.id, title, text: message, actions, data: payload })
    .catch(() => {})
  return id
}

/** Shows push messages as notifications. */
export const LocalNotifyService = {
  localNotif(options: Options) {
    ids = [showNotification(options, [])]
    clearTimeout(removal)
    removal = setTimeout(() => LocalNotifyService.removeDeliveredNotifications(), NOTIFICATION_DURATION)
  },

  /** Shows a reminder that asks whether to remind the user again. */
  localAlertNotif(options: Options) {
    const id = showNotification(options, [translate('notRepeat'), translate('repeat')])
    setTimeout(() => LocalNotifyService.removeDeliveredNotifications([id]), REMINDER_DURATION)
  },

  /** Removes the notifications with the given IDs. By default, removes those that `localNotif` has shown. */
  removeDeliveredNotifications(delivered?: string[]) {
    localNotifications.remove(delivered ?? ids).catch(() => {})
    if (!delivered) ids = []
  },

  createDefaultChannels(next: NotificationChannel) {
    localNotifications.createChannel(next).catch(() => {})
  },
}

LocalNotifyService.createDefaultChannels(channel)
localNotifications.onPress((message, action) => {
  if (action === undefined) actionNavigationNotify(message)
  else onAction(message, action)
})
