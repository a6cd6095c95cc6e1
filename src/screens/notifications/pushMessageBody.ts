import type { PushMessage } from '#/platform/push'

/** What a push message is about. A member may be missing; the names are the server's. */
export type PushMessageBody = {
  notifyType?: string
  notifyId?: string | number
  /** Of a repeating series, the series' id. */
  calendarId?: string
  createdDate?: string
  campaignId?: string
  /** A customer's code, or a lead's. */
  costomerCode?: string
  createdBy?: string
}

/** Nothing for a message without a body, or with one that is no JSON record. */
export function readMessageBody(message: PushMessage): PushMessageBody | undefined {
  try {
    const body: unknown = JSON.parse(message.data?.body ?? '')
    return typeof body === 'object' && body !== null ? body : undefined
  } catch {
    return undefined
  }
}
