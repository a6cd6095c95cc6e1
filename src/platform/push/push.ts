import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'
import { onAppState } from '#/platform/runtime/appState'

/** A message as the push service delivers it; `data.body` is the JSON text that names what it is about. */
export type PushMessage = {
  id: string
  notification?: { title?: string; body?: string }
  data?: { body?: string }
}

/** It sounds as the device's notifications do. */
export type NoticeChannel = { id: string; name: string; description: string }

/** A notification that the application raises itself, with a button for each of its `actions`. */
export type LocalNotice = {
  id: string
  channelId: string
  title: string
  text: string
  actions: string[]
  data: PushMessage
}

type Listener = (message: PushMessage) => void

/** What the background task is run for: a message, or a button of a notification. */
type TaskCause =
  | { messageId: string; notification: object | null; data: Record<string, string | undefined> }
  | Notifications.NotificationResponse

const BACKGROUND_TASK = 'push-message'

// A push message is never shown as it comes: whoever listens raises a notification of its own for it.
Notifications.setNotificationHandler({
  handleNotification: async notification => {
    const isOwn = !isPush(notification)
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false }
  },
})

function isPush({ request: { trigger } }: Notifications.Notification) {
  return trigger !== null && 'type' in trigger && trigger.type === 'push'
}

function toMessage({ request: { identifier, content, trigger } }: Notifications.Notification): PushMessage {
  const remote = trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined
  const title = remote?.notification?.title ?? content.title ?? undefined
  const body = remote?.notification?.body ?? content.body ?? undefined
  // Of a message that the system has shown itself only the data come back, their JSON already read.
  const isRead = content.data !== undefined && !('google.message_id' in content.data)
  const data = remote?.data ?? (isRead ? { body: JSON.stringify(content.data) } : undefined)
  return { id: remote?.messageId ?? identifier, notification: { title, body }, data }
}

const raisedFor = ({ request }: Notifications.Notification) => request.content.data as PushMessage

/** A tap comes before the application is back in front, and only then does it learn whether its session has run out. */
function onResponse(listener: (response: Notifications.NotificationResponse) => void) {
  Notifications.addNotificationResponseReceivedListener(response => {
    if (AppState.currentState === 'active') return listener(response)
    const stop = onAppState(state => {
      if (state !== 'active') return
      stop()
      listener(response)
    })
  })
}

export const push = {
  async hasPermission(): Promise<boolean> {
    return (await Notifications.getPermissionsAsync()).granted
  },

  async requestPermission(): Promise<boolean> {
    return (await Notifications.requestPermissionsAsync()).granted
  },

  async getToken(): Promise<string> {
    return (await Notifications.getDevicePushTokenAsync()).data
  },

  onMessage(listener: Listener) {
    Notifications.addNotificationReceivedListener(notification => {
      if (isPush(notification)) listener(toMessage(notification))
    })
  },

  /** A message of data alone has come in the background; the system starts a closed application for it. */
  onBackgroundMessage(listener: Listener) {
    defineTask<TaskCause>(BACKGROUND_TASK, async ({ data: cause }) => {
      // The task is run for the messages of `onMessage` as well.
      if ('actionIdentifier' in cause || AppState.currentState === 'active') return
      const { messageId, notification, data } = cause
      const isShownAlready = notification || data.title || data.message
      if (!isShownAlready) listener({ id: messageId, data: { body: data.body } })
    })
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => {})
  },

  /** The application is back in front. Meanwhile the system has shown messages with a text, and told nobody. */
  onMessagesMissed(listener: () => void) {
    onAppState(state => state === 'active' && listener())
  },

  /** The user has tapped a message that the system had shown. */
  onOpened(listener: Listener) {
    onResponse(({ notification }) => {
      if (isPush(notification)) listener(toMessage(notification))
    })
  },

  /** The message whose tap has started the application. */
  getInitialMessage(): PushMessage | undefined {
    const response = Notifications.getLastNotificationResponse()
    if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return undefined
    const { notification } = response
    return isPush(notification) ? toMessage(notification) : raisedFor(notification)
  },
}

export const localNotices = {
  async createChannel({ id, ...channel }: NoticeChannel): Promise<void> {
    await Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: Notifications.AndroidImportance.HIGH,
      enableVibrate: true,
      vibrationPattern: [0, 300],
    })
  },

  async show({ id, channelId, title, text, actions, data }: LocalNotice): Promise<void> {
    const categoryIdentifier = actions.join()
    if (actions.length > 0) {
      const buttons = actions.map(action => ({ identifier: action, buttonTitle: action }))
      await Notifications.setNotificationCategoryAsync(categoryIdentifier, buttons)
    }
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: { title, body: text, data, categoryIdentifier, sound: true, vibrate: [0, 300] },
      trigger: { channelId },
    })
  },

  async remove(ids: string[]): Promise<void> {
    await Promise.all(ids.map(id => Notifications.dismissNotificationAsync(id)))
  },

  /** The user has tapped a notification, or one of its buttons: then `action` is what the button says. */
  onPress(listener: (message: PushMessage, action?: string) => void) {
    onResponse(({ notification, actionIdentifier }) => {
      if (isPush(notification)) return
      const isButton = actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER
      listener(raisedFor(notification), isButton ? actionIdentifier : undefined)
    })
  },
}
