import type { EnterpriseInfo } from '../saleFlowTypes'

/** Props that all sections of the enterprise form share. */
export type SectionProps = {
  info: EnterpriseInfo
  /** `isSameAddress` sets whether the registered address is copied to the current address. */
  onChange: (patch: Partial<EnterpriseInfo>, isSameAddress?: boolean) => void
}
