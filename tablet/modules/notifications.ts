import type { Expo } from './expo'

/** Data of a push message, for example `{ body: '{"notifyId":1}' }`. */
export type PushData = Record<string, string>

const emptyModules = ['ExpoBadgeModule', 'ExpoNotificationChannelGroupManager', 'ExpoTopicSubscriptionModule']

/**
 * Creates the object that the app gets from Expo when the user taps a notification. See
 * NotificationSerializer.java.
 */
function responseTo(data: PushData) {
  const content = { title: data.title ?? null, body: data.message ?? null, dataString: data.body }
  return {
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    // The app needs the `identifier` to recognise a tap that Android reports twice.
    notification: { date: 0, request: { identifier: data.body, trigger: { type: 'push' }, content } },
  }
}

/** Simulates expo-notifications. `startedBy` is the push message that the user tapped to start the app. */
export function simulateNotifications(expo: Expo, startedBy?: PushData) {
  const granted = async () => ({ granted: true, status: 'granted' })
  const done = async () => ({})
  /** Notifications that the app itself has created. */
  const created: object[] = []
  let taskName: string | undefined

  for (const name of emptyModules) expo.addModule(name)
  expo.addModule('ExpoNotificationPermissionsModule', {
    getPermissionsAsync: granted,
    requestPermissionsAsync: granted,
  })
  expo.addModule('ExpoPushTokenManager', { getDevicePushTokenAsync: async () => 'push-token' })
  expo.addModule('NotificationsServerRegistrationModule', { getRegistrationInfoAsync: async () => null })
  expo.addModule('ExpoNotificationsHandlerModule', { handleNotificationAsync: done })
  expo.addModule('ExpoNotificationChannelManager', { setNotificationChannelAsync: done })
  expo.addModule('ExpoNotificationCategoriesModule', { setNotificationCategoryAsync: done })
  expo.addModule('ExpoNotificationScheduler', {
    scheduleNotificationAsync: async (_id: string, content: object) => created.push(content),
  })
  expo.addModule('ExpoNotificationPresenter', { dismissNotificationAsync: done })
  expo.addModule('ExpoBackgroundNotificationTasksModule', {
    async registerTaskAsync(name: string) {
      taskName = name
    },
  })
  const tasks = expo.addModule('ExpoTaskManager', {
    EVENT_NAME: 'TaskManager.executeTask',
    notifyTaskFinishedAsync: done,
  })
  const emitter = expo.addModule('ExpoNotificationsEmitter', {
    getLastNotificationResponse: () => (startedBy ? responseTo(startedBy) : null),
  })

  return {
    created,
    /** Sends a data-only push message to the app's background task. */
    sendInBackground: (data: PushData) =>
      tasks.emit('TaskManager.executeTask', {
        data: { messageId: 'message-2', notification: null, data },
        executionInfo: { eventId: '1', taskName },
      }),
    /** Simulates a tap on a push message that Android showed while the app was in the background. */
    tapInTray: (data: PushData) => emitter.emit('onDidReceiveNotificationResponse', responseTo(data)),
  }
}
