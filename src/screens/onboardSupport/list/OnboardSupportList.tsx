import { type RouteProp, useRoute } from '@react-navigation/native'
import { useStateFromProp } from '#/components/fields/useStateFromProp'
import { uuid } from '#/platform/runtime/random'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch } from '#/store/hooks'
import { logUsage } from '#/store/usageLog'
import type { TabRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useSupportPermission } from '../useSupportPermission'
import { SearchedRequests } from './SearchedRequests'
import { ownRequests, requestsToApprove, type SupportList } from './supportLists'

/** The RM's list of support requests. */
export function OnboardSupportList() {
  return <RequestList list={ownRequests} />
}

/** The manager's list of support requests. At first, it shows the requests that are waiting for approval. */
export function OnboardSupportListManage() {
  return <RequestList list={requestsToApprove} />
}

function RequestList({ list }: { list: SupportList }) {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<TabRoutes, 'SaleManager'>>()
  const { rsId } = useSupportPermission()
  // New route parameters, for example from a notification, change `visit` and reset the list.
  const [visit] = useStateFromProp(params, uuid)
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
    logUsage(list.usageCode, list.usageName)
  })
  return <SearchedRequests key={visit} list={list} />
}
