import type { PermissionResource } from '#/api/loginTypes'
import type { RootState } from './store'

/** The id of a permission by its name; "" for a user who lacks it. */
export const rsIdAmong = (permissions: PermissionResource[], name: string): string =>
  permissions.find(({ rsname }) => rsname === name)?.rsid ?? ''

export const rsIdOf = (state: RootState, name: string) => rsIdAmong(state.userSlice.userPermissions, name)
