import type { Permission } from '#/api/loginTypes'
import { useAppSelector } from '#/store/hooks'
import { rsIdOf } from '#/store/selectRsId'

/** The permission for an area, by one of the names in `AppConstants.RS_NAME`. */
export function usePermission(name: string): Permission {
  return { rsId: useAppSelector(state => rsIdOf(state, name)), scope: 'VIEW' }
}
