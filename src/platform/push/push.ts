import * as Notifications from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { AppState } from 'react-native'
import { onAppActive } from '#/platform/runtime/appState'

/**
 * A push message. `data.body` is a JSON string that identifies what the message is about, such as a customer
 * or a calendar event.
 */
export type PushMessage = {
  id: string
  notification?: { title?: string; body?: string }
  data?: { body?: string }
}

/** An Android notification channel. It uses the device's default sound. */
export type NotificationChannel = { id: string; name: string; description: string }

/** A notification created by the app. It gets a button for each of its `actions`. */
export type LocalNotification = {
  id: string
  channelId: string
  title: string
  text: string
  actions: string[]
  data: PushMessage
}

type Listener = (message: PushMessage) => void

/** Why the background task was started: for a push message, or because a notification's button was tapped. */
type TaskCause =
  | { messageId: string; notification: object | null; data: Record<string, string | undefined> }
  | Notifications.NotificationResponse

const BACKGROUND_TASK = 'push-message'

// While the app is open, don't show push messages directly. The app creates its own notifications for them.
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
  // `content.data` contains "google.message_id" only if Expo couldn't parse the message's JSON.
  const isRead = content.data !== undefined && !('google.message_id' in content.data)
  // If Android itself has shown the push message, `remote` is undefined and the data is in `content.data`.
  const data = remote?.data ?? (isRead ? { body: JSON.stringify(content.data) } : undefined)
  return { id: remote?.messageId ?? identifier, notification: { title, body }, data }
}

const getSourceMessage = ({ request }: Notifications.Notification) => request.content.data as PushMessage

/**
 * Calls the listener when the user taps a notification. Waits until the app is in the foreground, so that an
 * expired session ends first.
 */
function onResponse(listener: (response: Notifications.NotificationResponse) => void) {
  Notifications.addNotificationResponseReceivedListener(response => {
    if (AppState.currentState === 'active') return listener(response)
    const stop = onAppActive(() => {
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

  /**
   * Calls the listener when a message arrives while the app is in the background, unless the message is
   * already shown as a notification.
   */
  onBackgroundMessage(listener: Listener) {
    defineTask<TaskCause>(BACKGROUND_TASK, async ({ data: cause }) => {
      // Ignore taps on a notification's buttons: `onPress` handles them. Ignore messages that arrive while
      // the app is open: `onMessage` handles them.
      if ('actionIdentifier' in cause || AppState.currentState === 'active') return
      const { messageId, notification, data } = cause
      const isShownAlready = notification || data.title || data.message
      if (!isShownAlready) listener({ id: messageId, data: { body: data.body } })
    })
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => {})
  },

  /**
   * Calls the listener when the app returns to the foreground. While the app was in the background, Android
   * may have shown push messages without telling the app.
   */
  onMessagesMissed(listener: () => void) {
    onAppActive(listener)
  },

  /**
   * Calls the listener when the user taps a push message. Ignores notifications that the app itself created.
   */
  onOpened(listener: Listener) {
    onResponse(({ notification }) => {
      if (isPush(notification)) listener(toMessage(notification))
    })
  },

  /** Returns the message of the notification that the user tapped to start the app, if any. */
  getInitialMessage(): PushMessage | undefined {
    const response = Notifications.getLastNotificationResponse()
    if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return undefined
    const { notification } = response
    return isPush(notification) ? toMessage(notification) : getSourceMessage(notification)
  },
}

export const localNotifications = {
  async createChannel({ id, ...channel }: NotificationChannel): Promise<void> {
    await Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: Notifications.AndroidImportance.HIGH,
      enableVibrate: true,
      vibrationPattern: [0, 300],
    })
  },

  async show({ id, channelId, title, text, actions, data }: LocalNotification): Promise<void> {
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

  /**
   * Calls the listener when the user taps a notification created by `show`. `action` is the text of the
   * tapped button, if any.
   */
  onPress(listener: (message: PushMessage, action?: string) => void) {
    onResponse(({ notification, actionIdentifier }) => {
      if (isPush(notification)) return
      const isButton = actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER
      listener(getSourceMessage(notification), isButton ? actionIdentifier : undefined)
    })
  },
}
