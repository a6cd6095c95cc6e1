type KpiLoadRequest = {
  /** The last day or month to show, as "DD/MM/YYYY" or "MM/YYYY". */
  toDate: string
  rmCode: string
  period: 'monthly' | 'daily'
}

/**
 * Maps each topic to the data that its subscribers receive. Features can add topics by module augmentation.
 */
export interface Topics {
  /** Reloads the working calendar and clears its filter by RM. */
  RELOAD_CALENDAR: []
  /** Reloads the working calendar with its current filter. */
  REFRESH_CALENDAR: []
  /** The server no longer has an event or to-do. The working calendar then reloads in the background. */
  EVENT_DELETED: []
  GET_DATA_SUMMARY_CHART: [request: KpiLoadRequest]
  GET_DATA_SUMMARY_4MONTH_CHART: [request: KpiLoadRequest]
  GET_DATA_AVG_CHART: [request: KpiLoadRequest]
  GET_DATA_DETAIL_CHART: [request: KpiLoadRequest]
  CHANGE_CHART_DETAIL_CHART: [choice: { type: 'percent' | 'value' }]
  NEXT_TO_UPLOAD: []
  CHOOSE_ACCOUNT_AGAIN: []
  /**
   * Published before a notification opens a support request. To delay the opening, subscribers add a promise
   * to `waits`.
   */
  COVER_SUPPORT_REQUEST: [waits: Promise<void>[]]
}
export type Topic = keyof Topics
export type TopicHandler<T extends Topic> = (topic: T, ...payload: Topics[T]) => void

const handlers: { [T in Topic]?: Map<symbol, TopicHandler<T>> } = {}

/** Calls all handlers of a topic synchronously. An error in one handler doesn't affect the others. */
export function publish<T extends Topic>(topic: T, ...payload: Topics[T]) {
  handlers[topic]?.forEach(handler => {
    try {
      handler(topic, ...payload)
    } catch (error) {
      console.error(error)
    }
  })
}

/**
 * Adds a handler and returns a token for `unsubscribe`. In components, use `usePubSub`, which unsubscribes
 * automatically.
 */
export function subscribe<T extends Topic>(topic: T, handler: TopicHandler<T>): symbol {
  const token = Symbol(topic)
  handlers[topic] ??= new Map()
  handlers[topic].set(token, handler)
  return token
}

export function unsubscribe(token: symbol) {
  for (const subscribers of Object.values(handlers)) subscribers.delete(token)
}
