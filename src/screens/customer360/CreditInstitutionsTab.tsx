import { CreditPanels } from '#/company/CreditPanels'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'
import { customerApi } from './customerApi'
import type { CustomerKeys } from './customerDetailTypes'
import { setCacheCollateralInfo, setCacheCreditInfo } from './customerSlice'

const { encryptCustomerCode } = aesHelper

/** The customer's relations with other credit institutions. */
export function CreditInstitutionsTab({ customerCode, identifiedNumber }: CustomerKeys) {
  const dispatch = useAppDispatch()
  const { creditInfomation, collateralCollection } = useAppSelector(state => state.customerState)
  // The answer for no number would be kept as this customer's.
  const enabled = identifiedNumber !== ''
  return (
    <CreditPanels
      source={{
        credit: {
          key: ['creditInformation', customerCode],
          load: () =>
            customerApi.creditInfomation(encryptCustomerCode(identifiedNumber), encryptCustomerCode('SME')),
          enabled,
          cached: creditInfomation.listData[customerCode],
          store: creditInfo => dispatch(setCacheCreditInfo({ customerCode, creditInfo })),
        },
        collateral: {
          key: ['collateralInformation', customerCode],
          load: () => customerApi.collateralInfo(encryptCustomerCode(identifiedNumber)),
          enabled,
          cached: collateralCollection.listData[customerCode],
          store: collateralInfo => dispatch(setCacheCollateralInfo({ customerCode, collateralInfo })),
        },
        datesCredit: true,
        datesCollateral: true,
      }}
    />
  )
}
