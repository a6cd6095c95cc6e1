import type { EnterpriseInfo } from '../saleFlowTypes'

/** What every section of the page draws and changes. */
export type SectionProps = {
  info: EnterpriseInfo
  /** `isOneAddress` false parts the current address from the registered one. */
  onChange: (patch: Partial<EnterpriseInfo>, isOneAddress?: boolean) => void
}
