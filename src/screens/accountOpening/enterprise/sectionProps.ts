import type { EnterpriseInfo } from '../saleFlowTypes'

/** Props of every section of the enterprise form. */
export type SectionProps = {
  info: EnterpriseInfo
  /** `isSameAddress` sets whether the registered address is copied to the current address. */
  onChange: (patch: Partial<EnterpriseInfo>, isSameAddress?: boolean) => void
}
