import { asRecord, asSent, asText } from '#/api/readers'
import type { PushMessage } from '#/platform/push/push'

/** What a push message is about; the names are the server's. */
const asPushMessageBody = asRecord({
  notifyType: asText,
  notifyId: asText,
  /** Of a repeating series, the series' id. */
  calendarId: asText,
  createdDate: asText,
  campaignId: asSent,
  /** A customer's code, or a lead's. */
  costomerCode: asText,
  createdBy: asText,
})

export type PushMessageBody = ReturnType<typeof asPushMessageBody>

/** Nothing for a message without a body, or with one that is no JSON record. */
export function readMessageBody(message: PushMessage): PushMessageBody | undefined {
  try {
    return asPushMessageBody(JSON.parse(message.data?.body ?? ''))
  } catch {
    return undefined
  }
}
