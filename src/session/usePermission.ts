import type { Permission } from '#/api/loginTypes'
import { useAppSelector } from '#/store/hooks'
import { selectRsId } from '#/store/selectRsId'

/** Returns the permission parameters for requests. `name` is one of `AppConstants.RS_NAME`. */
export function usePermission(name: string): Permission {
  return { rsId: useAppSelector(state => selectRsId(state, name)), scope: 'VIEW' }
}
