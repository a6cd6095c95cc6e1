import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { publish } from '#/utils/pubSub'

/** Reloads the calendar when the user pulls a view down. */
export const pullToRefresh = (
  <PullToRefresh onRefresh={() => publish('REFRESH_CALENDAR')} refreshing={false} />
)
