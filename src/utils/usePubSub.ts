import { useEffect, useEffectEvent } from 'react'
import { subscribe, type Topic, type TopicHandler, unsubscribe } from '#/utils/pubSub'

/**
 * Subscribes to a topic while the component is mounted. The handler always uses the latest props and state.
 */
export function usePubSub<T extends Topic>(topic: T, handler: TopicHandler<T>) {
  const onPublish = useEffectEvent(handler)
  useEffect(() => {
    const token = subscribe(topic, onPublish)
    return () => unsubscribe(token)
  }, [topic])
}
