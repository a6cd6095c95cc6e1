import { useEffect, useEffectEvent } from 'react'
import { subscribe, type Topic, type TopicHandler, unsubscribe } from '#/utils/pubSub'

/** Hears a topic for as long as the component is there; the handler always sees the latest state. */
export function usePubSub<T extends Topic>(topic: T, handler: TopicHandler<T>) {
  const onPublish = useEffectEvent(handler)
  useEffect(() => {
    const token = subscribe(topic, onPublish)
    return () => unsubscribe(token)
  }, [topic])
}
