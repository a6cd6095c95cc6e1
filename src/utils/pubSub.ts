type KpiLoadRequest = {
  /** End of the window, "DD/MM/YYYY" or "MM/YYYY" */
  toDate: string
  rmCode: string
  period: 'monthly' | 'daily'
}

/** The topics with what is published under them. One that carries a feature's type is added by that feature. */
export interface Topics {
  RELOAD_CALENDAR: []
  REFRESH_CALENDAR: []
  GET_DATA_SUMMARY_CHART: [request: KpiLoadRequest]
  GET_DATA_SUMMARY_4MONTH_CHART: [request: KpiLoadRequest]
  GET_DATA_AVG_CHART: [request: KpiLoadRequest]
  GET_DATA_DETAIL_CHART: [request: KpiLoadRequest]
  CHANGE_CHART_DETAIL_CHART: [choice: { type: 'percent' | 'value' }]
  NEXT_TO_UPLOAD: []
  CHOOSE_ACCOUNT_AGAIN: []
  /** Who has something to save first adds the promise of it. */
  COVER_SUPPORT_REQUEST: [waits: Promise<void>[]]
}
export type Topic = keyof Topics
export type TopicHandler<T extends Topic> = (topic: T, ...payload: Topics[T]) => void

const handlers: { [T in Topic]?: Map<symbol, TopicHandler<T>> } = {}

/** Calls every handler of the topic before it returns; one that fails does not stop the others. */
export function publish<T extends Topic>(topic: T, ...payload: Topics[T]) {
  handlers[topic]?.forEach(handler => {
    try {
      handler(topic, ...payload)
    } catch (error) {
      console.error(error)
    }
  })
}

/** Gives the token to unsubscribe with. Components take usePubSub, which releases itself. */
export function subscribe<T extends Topic>(topic: T, handler: TopicHandler<T>): symbol {
  const token = Symbol(topic)
  handlers[topic] ??= new Map()
  handlers[topic].set(token, handler)
  return token
}

export function unsubscribe(token: symbol) {
  for (const subscribers of Object.values(handlers)) subscribers.delete(token)
}
