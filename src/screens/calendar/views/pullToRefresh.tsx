import { PullToRefresh } from '#/platform/pullToRefresh'
import { publish } from '#/utils/pubSub'

/** Pulling a view down loads the calendar anew. */
export const pullToRefresh = (
  <PullToRefresh onRefresh={() => publish('REFRESH_CALENDAR')} refreshing={false} />
)
