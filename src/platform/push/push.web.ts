import { getDeviceInfo } from '#/platform/device/device'
import { buildConfig } from '#/platform/runtime/buildConfig'
import { pushNotices } from './pageNotifications'
import type { LocalNotice, PushMessage } from './push'

type Listener = (message: PushMessage) => void

let stream: Promise<EventSource> | undefined

async function openStream() {
  const token = await push.getToken()
  return new EventSource(`${buildConfig.BASE_URL}push/stream?token=${encodeURIComponent(token)}`)
}

/** A server without the stream sends nothing; that is no error. */
async function listen(state: DocumentVisibilityState, listener: Listener) {
  stream ??= openStream()
  const source = await stream
  source.addEventListener('message', ({ data }) => {
    if (document.visibilityState === state) listener(JSON.parse(data))
  })
}

/** The server itself sends the messages of a page, for as long as the page is open. */
export const push = {
  hasPermission: async () => true,
  requestPermission: async () => true,
  getToken: async () => (await getDeviceInfo()).deviceId,
  onMessage: (listener: Listener) => void listen('visible', listener),
  onBackgroundMessage: (listener: Listener) => void listen('hidden', listener),
  // Only a tablet shows messages while the application is closed.
  onOpened(_listener: Listener) {},
  onMessagesMissed(_listener: () => void) {},
  getInitialMessage: (): PushMessage | undefined => undefined,
}

export const localNotices = {
  async createChannel() {},
  show: async (notice: LocalNotice) => pushNotices.show(notice),
  remove: async (ids: string[]) => pushNotices.remove(ids),
  onPress: pushNotices.onPress,
}
