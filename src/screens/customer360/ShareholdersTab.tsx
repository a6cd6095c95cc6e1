/*
 * Passes the customer's tax code to the shareholder table and does nothing else.
 */
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { ShareholderTable } from '#/company/ShareholderTable'

export function ShareholdersTab({ taxCode }: CustomerKeys) {
  return <ShareholderTable taxCode={taxCode} />
}
