import { useLoad } from '#/api/useLoad'
import { potentialCustomerApi } from '#/screens/leads/potentialCustomerApi'
import { useCommon } from '#/session/AppCommonProvider'
import { partyOf } from './activityParty'
import type { ActivityOwner } from './activityTypes'

/** The contact persons of a customer or a lead. */
export function useContactPoints(owner: ActivityOwner, permission: string = partyOf(owner).permission) {
  const rsId = useCommon().rsIdByName(permission)?.rsid ?? ''
  const { data, loading } = useLoad({
    key: ['contactPoints', owner, rsId],
    load: () =>
      potentialCustomerApi.getAllEmail({ leadCode: '', customerCode: '', ...owner, rsId, scope: 'VIEW' }),
  })
  return { contactPoints: data ?? [], loading }
}
