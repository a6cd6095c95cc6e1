import type { Expo } from './expo'

/** The data of a push message, whose `body` is a JSON text. */
export type PushData = Record<string, string>

const withoutAnswers = [
  'ExpoBadgeModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoTopicSubscriptionModule',
]

/** NotificationSerializer.java: of a message that the system has shown, only the data come back, not its texts. */
function responseTo(data: PushData) {
  const content = { title: data.title ?? null, body: data.message ?? null, dataString: data.body }
  return {
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    // Each message has an id of its own.
    notification: { date: 0, request: { identifier: data.body, trigger: { type: 'push' }, content } },
  }
}

/** expo-notifications. `startedBy` is the message whose tap has started the application. */
export function playNotifications(expo: Expo, startedBy?: PushData) {
  const granted = async () => ({ granted: true, status: 'granted' })
  const done = async () => ({})
  /** The notifications that the application has raised itself. */
  const raised: object[] = []
  let taskName: string | undefined

  for (const name of withoutAnswers) expo.addModule(name)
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
    scheduleNotificationAsync: async (_id: string, content: object) => raised.push(content),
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
    raised,
    /** FirebaseMessagingDelegate.kt: in the background, a message of data alone reaches only the registered task. */
    sendInBackground: (data: PushData) =>
      tasks.emit('TaskManager.executeTask', {
        data: { messageId: 'message-2', notification: null, data },
        executionInfo: { eventId: '1', taskName },
      }),
    /** The user taps a message that the system has shown while the application was in the background. */
    tapInTray: (data: PushData) => emitter.emit('onDidReceiveNotificationResponse', responseTo(data)),
  }
}
