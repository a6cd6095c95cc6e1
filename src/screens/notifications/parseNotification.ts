import { dayjs } from '#/utils/dates'
import type { NotificationItem } from './notificationApi'
import { notificationKinds } from './notificationKinds'

export type Reading = {
  /** What the user reads. */
  text: string
  /** Of a customer or a lead. */
  code?: string
  /** A calendar event; of a series also which of its days. */
  event?: { id: string; start: string; end: string }
}

/** How long a new customer may wait for an answer, in minutes. */
const ANSWER_TIME = 30

/** Takes the codes that the server writes into a notification's text out of it. */
export function readNotification(
  item: Pick<NotificationItem, 'notificationType' | 'content' | 'sendDate'>,
  now: Date,
): Reading {
  const { content } = item
  switch (notificationKinds.get(item.notificationType)?.opens) {
    case 'customer':
    case 'lead':
      return readOnboarding(content, item.sendDate, now)
    case 'event':
    case 'dayOfSeries':
      return readEvent(content)
    case 'supportRequest':
      return { text: content.match(/^.*?yêu cầu/s)?.[0] ?? content }
    default:
      return { text: content }
  }
}

/** "… http://18203457-Name …: 30 phút"; the time left is told anew, unless the text is about its end. */
function readOnboarding(content: string, sendDate: string, now: Date): Reading {
  const [, before = '', code, after = ''] = content.match(/^(.*?)http:\/\/([^-]+)-(.*)$/s) ?? []
  if (!code) return { text: content }
  const colon = after.lastIndexOf(':')
  if (colon < 0 || content.includes('Bạn còn 5 phút')) return { text: before + after, code }
  const passed = Math.abs(dayjs(now).diff(sendDate, 'minute'))
  const left = passed < ANSWER_TIME ? ANSWER_TIME - 1 - passed : 0
  return { text: `${before}${after.slice(0, colon + 1)} ${left} phút.`, code }
}

/** "… idCalendar:12", for a day of a series followed by " startTime:… endTime:…". */
function readEvent(content: string): Reading {
  const found = content.match(/^(.*?)idCalendar:(.+?)(?:.startTime.(.+).endTime.(.+))?$/s)
  if (!found) return { text: content }
  const [, text = '', id = '', start = '', end = ''] = found
  return { text, event: { id, start, end } }
}
