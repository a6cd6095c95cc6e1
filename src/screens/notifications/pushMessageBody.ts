import { asRecord, asText, asTextOrNumber } from '#/api/readers'
import type { PushMessage } from '#/platform/push/push'

/** Data of a push message. The field names are the server's, including the misspelled ones. */
const asPushMessageBody = asRecord({
  notifyType: asText,
  notifyId: asText,
  /** ID of a calendar event, or of a whole series of events. */
  calendarId: asText,
  createdDate: asText,
  campaignId: asTextOrNumber,
  /** Code of a customer or lead. */
  costomerCode: asText,
  createdBy: asText,
})

export type PushMessageBody = ReturnType<typeof asPushMessageBody>

/** Returns the data of a push message, or undefined if it can't be read. */
export function parseMessageBody(message: PushMessage): PushMessageBody | undefined {
  try {
    return asPushMessageBody(JSON.parse(message.data?.body ?? ''))
  } catch {
    return undefined
  }
}
