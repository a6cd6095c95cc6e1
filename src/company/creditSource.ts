import type { Load } from '#/api/useLoad'
import type { CollateralInformationDTO, CreditInformationDTO } from '#/screens/customer360/creditTypes'

/** Where a screen has a company's relations with other credit institutions from, and how it shows them. */
export type CreditSource = {
  credit: Load<CreditInformationDTO>
  collateral: Load<CollateralInformationDTO>
  /** Leaves out the titles, where the screen around the panels names them already. */
  untitled?: boolean
  /** Titles tell which day the data are of. */
  datesCredit?: boolean
  datesCollateral?: boolean
  /** Leaves out institutions to which nothing but loans is owed. */
  hidesEmptyDuties?: boolean
  /** Of what stands in for rows. */
  boxHeight?: number
}
