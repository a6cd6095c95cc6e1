import { createContext, type ReactNode, use } from 'react'
import type { CommonItem, PermissionResource } from '#/api/loginTypes'
import { useAppSelector } from '#/store/hooks'

type CommonData = {
  getCommon: Record<string, CommonItem[]>
  /** Returns one of the server's lists of options, for example all contact positions. */
  listCommonByCode: (code: string) => CommonItem[] | undefined
  getRsId: PermissionResource[]
  /** Returns the user's permission with this exact name. */
  rsIdByName: (name: string) => PermissionResource | undefined
}

const CommonContext = createContext<CommonData | undefined>(undefined)

/** Provides the user's permissions and the server's lists of options, such as contact positions. */
export function AppCommonProvider({ children }: { children: ReactNode }) {
  const commons = useAppSelector(state => state.userSlice.commons)
  const permissions = useAppSelector(state => state.userSlice.userPermissions)
  const isLoaded = Object.keys(commons).length > 0
  const common: CommonData = {
    getCommon: commons,
    listCommonByCode: code => (isLoaded ? commons[code] : []),
    getRsId: permissions,
    rsIdByName: name => permissions.find(({ rsname }) => rsname === name),
  }
  return <CommonContext value={common}>{children}</CommonContext>
}

export function useCommon() {
  const common = use(CommonContext)
  if (!common) throw new Error('useCommon must be used inside AppCommonProvider')
  return common
}
