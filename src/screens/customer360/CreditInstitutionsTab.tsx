import { CreditPanels } from '#/company/CreditPanels'
import { customerApi } from '#/company/data/customerApi'
import type { CustomerKeys } from '#/company/data/customerDetailTypes'
import { setCacheCollateralInfo, setCacheCreditInfo } from '#/company/data/customerSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { aesHelper } from '#/utils/aesHelper'

const { encryptCustomerCode } = aesHelper

/** Tab with the customer's credit and collateral at other credit institutions. */
export function CreditInstitutionsTab({ customerCode, identifiedNumber }: CustomerKeys) {
  const dispatch = useAppDispatch()
  const { creditInfomation, collateralCollection } = useAppSelector(state => state.customerState)
  // Credit and collateral can only be loaded with the registration number.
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
