import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { publish } from '#/utils/pubSub'

/** Pulling a view down loads the calendar anew. */
export const pullToRefresh = (
  <PullToRefresh onRefresh={() => publish('REFRESH_CALENDAR')} refreshing={false} />
)
