import { getDeviceInfo } from '#/platform/device/device'
import { buildConfig } from '#/platform/runtime/buildConfig'
import { pageNotifications } from './pageNotifications'
import type { LocalNotification, PushMessage } from './push'

type Listener = (message: PushMessage) => void

let stream: Promise<EventSource> | undefined

async function openStream() {
  const token = await push.getToken()
  return new EventSource(`${buildConfig.BASE_URL}push/stream?token=${encodeURIComponent(token)}`)
}

/** Calls the listener for push messages that arrive while the web page is in the given visibility state. */
async function listen(state: DocumentVisibilityState, listener: Listener) {
  stream ??= openStream()
  const source = await stream
  source.addEventListener('message', ({ data }) => {
    if (document.visibilityState === state) listener(JSON.parse(data))
  })
}

/** In the browser, push messages only come from the stand-in server in the folder `sandbox`. */
export const push = {
  hasPermission: async () => true,
  requestPermission: async () => true,
  getToken: async () => (await getDeviceInfo()).deviceId,
  onMessage: (listener: Listener) => void listen('visible', listener),
  onBackgroundMessage: (listener: Listener) => void listen('hidden', listener),
  // In the browser, the app shows no system notifications, so these functions do nothing.
  onOpened(_listener: Listener) {},
  onMessagesMissed(_listener: () => void) {},
  getInitialMessage: (): PushMessage | undefined => undefined,
}

export const localNotifications = {
  async createChannel() {},
  show: async (notice: LocalNotification) => pageNotifications.show(notice),
  remove: async (ids: string[]) => pageNotifications.remove(ids),
  onPress: pageNotifications.onPress,
}
