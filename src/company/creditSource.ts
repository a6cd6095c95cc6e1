import type { Load } from '#/api/useLoad'
import type { CollateralInformationDTO, CreditInformationDTO } from '#/company/data/creditTypes'
import { customerApi } from '#/company/data/customerApi'

/** Where a screen has a company's relations with other credit institutions from, and how it shows them. */
export type CreditSource = {
  credit: Load<CreditInformationDTO>
  collateral: Load<CollateralInformationDTO>
  /** Leaves out the titles, where the screen around the panels names them already. */
  untitled?: boolean
  /** In a form that scrolls, a pull belongs to the form. */
  isInForm?: boolean
  /** Titles tell which day the data are of. */
  datesCredit?: boolean
  datesCollateral?: boolean
  /** Leaves out institutions to which nothing but loans is owed. */
  hidesEmptyDuties?: boolean
  /** Of what stands in for rows. */
  boxHeight?: number
}

/** For companies that no cache knows: each panel asks when it opens. Without a number there is nothing to ask. */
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
