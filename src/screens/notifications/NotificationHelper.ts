import { handleException } from '#/api/createAppError'
import { storage } from '#/platform/device/storage'
import { type PushMessage, push } from '#/platform/push/push'
import { store } from '#/store/store'
import { countUnread } from './countUnread'
import { LocalNotifyService } from './LocalNotifyService'
import { increaseCountUnreadNotification, setRemoteMessage } from './notificationSlice'
import { parseMessageBody } from './pushMessageBody'
import { actionNavigationNotify } from './pushRouter'

const MAX_TEXT_LENGTH = 60

/** Prevents the push message listeners from being registered again when Android recreates the UI. */
let isListening = false

function receive(message: PushMessage) {
  store.dispatch(increaseCountUnreadNotification())
  NotificationHelper.displayLocalNotification(message)
}

const FIRST_MESSAGE = 'FIRST_MESSAGE'

/** Opens a push message. The message that launched the app may arrive twice, but is only opened once. */
async function openOnce(message: PushMessage, open: (message: PushMessage) => void) {
  const opened = await storage.getItem(FIRST_MESSAGE).catch(() => null)
  if (message.id !== opened) open(message)
}

/** Keeps a push message in the store until its recipient has logged in. */
function keepUntilLogin(message: PushMessage) {
  store.dispatch(setRemoteMessage(message))
  storage.setItem(FIRST_MESSAGE, message.id).catch(handleException)
}

function reloadUnreadCount() {
  if (store.getState().userSlice.detailUserInfo) countUnread().catch(handleException)
}

/** Runs a setup step. Ignores errors, so that the other steps still run. */
function tryToRun(install: () => void) {
  try {
    install()
  } catch {}
}

/** Handles the device's push messages. New messages are counted and shown. Tapping a message opens it. */
export const NotificationHelper = {
  checkPermission: () => push.hasPermission(),

  /** Returns the device's push token, or "" if none is available. */
  async getFcmToken(): Promise<string> {
    try {
      const isPermitted = (await push.hasPermission()) || (await push.requestPermission())
      return isPermitted ? await push.getToken() : ''
    } catch {
      return ''
    }
  },

  addListenerNotification() {
    if (isListening) return
    isListening = true
    tryToRun(() => push.onMessage(receive))
    tryToRun(() => push.onOpened(message => openOnce(message, actionNavigationNotify)))
    tryToRun(() => push.onMessagesMissed(reloadUnreadCount))
    tryToRun(() => {
      const message = push.getInitialMessage()
      if (message) openOnce(message, keepUntilLogin)
    })
  },

  handleBackgroundMessage() {
    tryToRun(() => push.onBackgroundMessage(receive))
  },

  displayLocalNotification(message: PushMessage) {
    const { title, body } = message.notification ?? {}
    const isLong = body !== undefined && body.length >= MAX_TEXT_LENGTH
    const options = {
      title,
      message: isLong ? `${body.slice(0, MAX_TEXT_LENGTH)}...` : body,
      payload: message,
    }
    if (parseMessageBody(message)?.notifyType === 'CALENDAR_DUE_DATE_EVENT') {
      LocalNotifyService.localAlertNotif(options)
    } else {
      LocalNotifyService.localNotif(options)
    }
  },
}
