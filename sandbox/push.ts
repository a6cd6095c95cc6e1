import type { SSEStreamingApi } from 'hono/streaming'
import { streamSSE } from 'hono/streaming'
import type { Sandbox } from './helpers'

/** A push message. `data.body` contains the type of the message and its details, such as a customer code. */
type PushMessage = {
  id?: string
  notification?: { title?: string; body?: string }
  data?: { body?: string | object }
}

const streams = new Set<SSEStreamingApi>()
let lastId = 0

/** Sends a push message to all browsers in which the app is open. */
export async function push({ id = `push-${++lastId}`, data, ...message }: PushMessage) {
  const body = typeof data?.body === 'object' ? JSON.stringify(data.body) : data?.body
  const text = JSON.stringify({ id, ...message, data: { ...data, body } })
  await Promise.all([...streams].map(stream => stream.writeSSE({ data: text })))
}

/**
 * Push messages for the browser. To send one by hand:
 *
 *   curl localhost:8100/push -H 'Content-Type: application/json' -d '{
 *     "notification": { "title": "Khách hàng mới", "body": "Bạn được phân giao một khách hàng" },
 *     "data": { "body": { "notifyType": "NOTIFICATION_ONBOARDING_QELTO", "costomerCode": "18203457",
 *                         "createdBy": "ha.nt" } } }'
 */
export function addPush(app: Sandbox) {
  app.get('/push/stream', c =>
    streamSSE(c, async stream => {
      streams.add(stream)
      await new Promise<void>(resolve => stream.onAbort(resolve))
      streams.delete(stream)
    }),
  )

  app.post('/push', async c => {
    const messages = [await c.req.json<PushMessage | PushMessage[]>()].flat()
    for (const message of messages) await push(message)
    return c.json({ sent: messages.length, listeners: streams.size })
  })
}
