import type { Load } from '#/api/useLoad'
import type { CollateralInformationDTO, CreditInformationDTO } from '#/company/data/creditTypes'
import { customerApi } from '#/company/data/customerApi'

/** How to load a company's loans and collateral, and how to display them. */
export type CreditSource = {
  credit: Load<CreditInformationDTO>
  collateral: Load<CollateralInformationDTO>
  /** If true, the panels have no title, because the screen already shows one. */
  untitled?: boolean
  /** If true, pull-to-refresh is disabled, because the panels are inside a scrolling form. */
  isInForm?: boolean
  /** If true, the debt panels show how recent their data is. */
  datesCredit?: boolean
  /** If true, the collateral panel shows how recent its data is. */
  datesCollateral?: boolean
  /** If true, `OtherDutyInfo` leaves out rows whose three amounts are all 0. */
  hidesEmptyDuties?: boolean
  /** Height of a panel while it is loading, has an error or has no data. */
  boxHeight?: number
}

/** Returns the settings with which `CreditPanels` loads a company's loans and collateral. */
export function creditOf(identifiedNumber: string): CreditSource {
  const enabled = identifiedNumber !== ''
  return {
    credit: {
      key: ['creditInformation2', identifiedNumber],
      load: () => customerApi.creditInfomation2(identifiedNumber),
      enabled,
    },
    collateral: {
      key: ['collateralInformation2', identifiedNumber],
      load: () => customerApi.collateralInfo2(identifiedNumber),
      enabled,
    },
    hidesEmptyDuties: true,
  }
}
