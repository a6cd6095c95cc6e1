import type { PermissionResource } from '#/api/loginTypes'
import type { RootState } from './store'

/** Returns the id of a permission, or "" if the user doesn't have it. */
export const findRsId = (permissions: PermissionResource[], name: string): string =>
  permissions.find(({ rsname }) => rsname === name)?.rsid ?? ''

export const selectRsId = (state: RootState, name: string) => findRsId(state.userSlice.userPermissions, name)
