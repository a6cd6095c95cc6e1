import { type RouteProp, useRoute } from '@react-navigation/native'
import { useHandedOver } from '#/components/fields/useStateFromProp'
import { uuid } from '#/platform/runtime/random'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch } from '#/store/hooks'
import { logUsage } from '#/store/usageLog'
import type { TabRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useSupportPermission } from '../useSupportPermission'
import { SearchedRequests } from './SearchedRequests'
import { ownRequests, requestsToApprove, type SupportList } from './supportLists'

/** The requests that the RM works on. */
export function OnboardSupportList() {
  return <RequestList list={ownRequests} />
}

/** The requests that wait for the manager's approval. */
export function OnboardSupportListManage() {
  return <RequestList list={requestsToApprove} />
}

function RequestList({ list }: { list: SupportList }) {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<TabRoutes, 'SaleManager'>>()
  const { rsId } = useSupportPermission()
  // Whoever is sent here, from a notification or a request just settled, finds a list that starts anew.
  const [visit] = useHandedOver(params, uuid)
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
    logUsage(list.usageCode, list.usageName)
  })
  return <SearchedRequests key={visit} list={list} />
}
