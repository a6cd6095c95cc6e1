import { ShareholderTable } from '#/company/ShareholderTable'
import type { CustomerKeys } from './customerDetailTypes'

export function ShareholdersTab({ taxCode }: CustomerKeys) {
  return <ShareholderTable taxCode={taxCode} />
}
