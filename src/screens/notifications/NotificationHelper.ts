import { handleException } from '#/api/createAppError'
import { storage } from '#/platform/device/storage'
import { type PushMessage, push } from '#/platform/push/push'
import { store } from '#/store/store'
import { countUnread } from './countUnread'
import { LocalNotifyService } from './LocalNotifyService'
import { increaseCountUnreadNotification, setRemoteMessage } from './notificationSlice'
import { readMessageBody } from './pushMessageBody'
import { actionNavigationNotify } from './pushRouter'

const LONGEST_TEXT = 60

/** Android may create the screens anew within one process, whose listeners are still there. */
let isListening = false

function receive(message: PushMessage) {
  store.dispatch(increaseCountUnreadNotification())
  NotificationHelper.displayLocalNotification(message)
}

const FIRST_MESSAGE = 'FIRST_MESSAGE'

/** Android hands over the message that started the application again whenever it makes the activity anew. */
async function openOnce(message: PushMessage, open: (message: PushMessage) => void) {
  const opened = await storage.getItem(FIRST_MESSAGE).catch(() => null)
  if (message.id !== opened) open(message)
}

/** It stays in the store until its user is logged in. */
function waitForUser(message: PushMessage) {
  store.dispatch(setRemoteMessage(message))
  storage.setItem(FIRST_MESSAGE, message.id).catch(handleException)
}

function countAnew() {
  if (store.getState().userSlice.detailUserInfo) countUnread().catch(handleException)
}

/** A device may lack one of the services; the others are used all the same. */
function attempt(install: () => void) {
  try {
    install()
  } catch {}
}

/** The device's push messages: counted and shown as they arrive, opened when they are tapped. */
export const NotificationHelper = {
  checkPermission: () => push.hasPermission(),

  /** The device's address for push messages, "" without one. */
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
    attempt(() => push.onMessage(receive))
    attempt(() => push.onOpened(message => openOnce(message, actionNavigationNotify)))
    attempt(() => push.onMessagesMissed(countAnew))
    attempt(() => {
      const message = push.getInitialMessage()
      if (message) openOnce(message, waitForUser)
    })
  },

  handleBackgroundMessage() {
    attempt(() => push.onBackgroundMessage(receive))
  },

  displayLocalNotification(message: PushMessage) {
    const { title, body } = message.notification ?? {}
    const isLong = body !== undefined && body.length >= LONGEST_TEXT
    const notice = { title, message: isLong ? `${body.slice(0, LONGEST_TEXT)}...` : body, payload: message }
    if (readMessageBody(message)?.notifyType === 'CALENDAR_DUE_DATE_EVENT') {
      LocalNotifyService.localAlertNotif(notice)
    } else {
      LocalNotifyService.localNotif(notice)
    }
  },
}
