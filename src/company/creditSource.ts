import type { Load } from '#/api/useLoad'
import type { CollateralInformationDTO, CreditInformationDTO } from '#/company/data/creditTypes'
import { customerApi } from '#/company/data/customerApi'

/** Requests for a company's loans and collateral at other banks, and options for displaying them. */
export type CreditSource = {
  credit: Load<CreditInformationDTO>
  collateral: Load<CollateralInformationDTO>
  /** If true, the panels have no title, because the screen already shows one. */
  untitled?: boolean
  /** If true, pull-to-refresh is disabled, because the panels are inside a scrolling form. */
  isInForm?: boolean
  /**
   * If true, the panels with loans and other debts show the date of their data beside the title.
   * `datesCollateral` does the same for the collateral panel.
   */
  datesCredit?: boolean
  datesCollateral?: boolean
  /**
   * If true, `OtherDutyInfo` leaves out institutions where the company has no credit card debts, bonds or
   * commitments.
   */
  hidesEmptyDuties?: boolean
  /** Height of a panel while it is loading, has an error or has no data. */
  boxHeight?: number
}

/**
 * Returns a source that loads a company's loans and collateral each time a panel opens, without a cache. If
 * `identifiedNumber` is empty, nothing is loaded.
 */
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
