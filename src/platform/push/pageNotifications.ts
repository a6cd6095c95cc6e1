import type { LocalNotice, PushMessage } from './push'

type PressListener = (message: PushMessage, action?: string) => void

let notices: LocalNotice[] = []
let onPress: PressListener = () => {}
const viewers = new Set<() => void>()

function change(next: LocalNotice[]) {
  notices = next
  for (const update of viewers) update()
}

/** The notifications of a page, which draws them itself: the newest first. */
export const pushNotices = {
  current: () => notices,
  subscribe(viewer: () => void) {
    viewers.add(viewer)
    return () => viewers.delete(viewer)
  },
  show: (notice: LocalNotice) => change([notice, ...notices]),
  remove: (ids: string[]) => change(notices.filter(({ id }) => !ids.includes(id))),
  onPress(listener: PressListener) {
    onPress = listener
  },
  press(notice: LocalNotice, action?: string) {
    pushNotices.remove([notice.id])
    onPress(notice.data, action)
  },
}
