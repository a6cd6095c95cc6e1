import { useLoad } from '#/api/useLoad'
import { usePermission } from '#/session/usePermission'
import { activityApi } from './activityApi'
import { partyOf } from './activityParty'
import type { ActivityOwner } from './activityTypes'

/** Loads the contact persons of a customer or a lead. Returns an empty list if loading fails. */
export function useContactPoints(owner: ActivityOwner, permission?: string, enabled = true) {
  const { rsId } = usePermission(permission ?? partyOf(owner).permission)
  const { data, loading } = useLoad({
    key: ['contactPoints', owner, rsId],
    load: () => activityApi.getAllEmail({ leadCode: '', customerCode: '', ...owner, rsId, scope: 'VIEW' }),
    enabled,
  })
  return { contactPoints: data ?? [], loading }
}
