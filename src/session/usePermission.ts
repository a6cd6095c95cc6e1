import type { Permission } from '#/api/loginTypes'
import { useCommon } from './AppCommonProvider'

/** What most calls are sent with; whether it suffices is for the server to say. */

/** The permission for an area, by one of the names in `AppConstants.RS_NAME`. */
export function usePermission(name: string): Permission {
  return { rsId: useCommon().rsIdByName(name)?.rsid ?? '', scope: 'VIEW' }
}
