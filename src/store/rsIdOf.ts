import type { RootState } from './store'

/** The id of a permission by its name; "" for a user who lacks it. */
export const rsIdOf = ({ userSlice }: RootState, name: string): string =>
  userSlice.userPermissions.find(({ rsname }) => rsname === name)?.rsid ?? ''
