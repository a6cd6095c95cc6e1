import { dayjs } from '#/utils/dates'
import type { NotificationItem } from './notificationApi'
import { notificationKinds } from './notificationKinds'

export type ParsedNotification = {
  /** The text to show to the user. */
  text: string
  /** Code of a customer or lead. */
  code?: string
  /** For a repeating event, `start` and `end` identify one occurrence. Otherwise, they are "". */
  event?: { id: string; start: string; end: string }
}

/** Time limit for responding to a customer, in minutes. */
const RESPONSE_MINUTES = 30

/** Separates the text of a notification from the codes that the server writes into it. */
export function parseNotification(
  item: Pick<NotificationItem, 'notificationType' | 'content' | 'sendDate'>,
  now: Date,
): ParsedNotification {
  const { content } = item
  switch (notificationKinds.get(item.notificationType)?.opens) {
    case 'customer':
    case 'lead':
      return parseOnboarding(content, item.sendDate, now)
    case 'event':
    case 'dayOfSeries':
      return parseEvent(content)
    case 'supportRequest':
      return { text: content.match(/^.*?yêu cầu/s)?.[0] ?? content }
    default:
      return { text: content }
  }
}

/**
 * Extracts the customer code from a string such as "http://18203457-Name …: 30 phút". Replaces "30" with the
 * minutes that are left to respond.
 */
function parseOnboarding(content: string, sendDate: string, now: Date): ParsedNotification {
  const [, before = '', code, after = ''] = content.match(/^(.*?)http:\/\/([^-]+)-(.*)$/s) ?? []
  if (!code) return { text: content }
  const colon = after.lastIndexOf(':')
  if (colon < 0 || content.includes('Bạn còn 5 phút')) return { text: before + after, code }
  const passed = Math.abs(dayjs(now).diff(sendDate, 'minute'))
  const left = passed < RESPONSE_MINUTES ? RESPONSE_MINUTES - 1 - passed : 0
  return { text: `${before}${after.slice(0, colon + 1)} ${left} phút.`, code }
}

/** Parses a string such as "Meeting. idCalendar:12", which contains the ID of a calendar event. */
function parseEvent(content: string): ParsedNotification {
  const found = content.match(/^(.*?)idCalendar:(.+?)(?:.startTime.(.+).endTime.(.+))?$/s)
  if (!found) return { text: content }
  const [, text = '', id = '', start = '', end = ''] = found
  return { text, event: { id, start, end } }
}
