import { translate } from '#/i18n/translate'
import { localNotices, type NoticeChannel, type PushMessage } from '#/platform/push/push'
import { actionNavigationNotify, onAction } from './pushRouter'

type Options = { title?: string; message?: string; payload: PushMessage }

const channel: NoticeChannel = {
  id: 'warning',
  name: 'warning',
  description: 'For get notification warning',
}

/** How long a notification stays, in milliseconds, unless the user takes it away. */
const PLAIN_TIME = 3000
const ALERT_TIME = 5000

let lastId = 0
let ids: string[] = []
let removal: ReturnType<typeof setTimeout> | undefined

function raise({ title = 'Title', message = 'Message', payload }: Options, actions: string[]) {
  LocalNotifyService.removeDeliveredNotifications()
  lastId += 1
  const id = String(lastId)
  localNotices
    .show({ id, channelId: channel.id, title, text: message, actions, data: payload })
    .catch(() => {})
  return id
}

/** The notifications that the application raises itself; the next one takes the place of a plain one. */
export const LocalNotifyService = {
  localNotif(options: Options) {
    ids = [raise(options, [])]
    clearTimeout(removal)
    removal = setTimeout(() => LocalNotifyService.removeDeliveredNotifications(), PLAIN_TIME)
  },

  /** Asks whether to remind the user again. */
  localAlertNotif(options: Options) {
    const id = raise(options, [translate('notRepeat'), translate('repeat')])
    setTimeout(() => LocalNotifyService.removeDeliveredNotifications([id]), ALERT_TIME)
  },

  /** Without ids it removes every plain notification. */
  removeDeliveredNotifications(delivered?: string[]) {
    localNotices.remove(delivered ?? ids).catch(() => {})
    if (!delivered) ids = []
  },

  createDefaultChannels(next: NoticeChannel) {
    localNotices.createChannel(next).catch(() => {})
  },
}

LocalNotifyService.createDefaultChannels(channel)
localNotices.onPress((message, action) => {
  if (action === undefined) actionNavigationNotify(message)
  else onAction(message, action)
})
