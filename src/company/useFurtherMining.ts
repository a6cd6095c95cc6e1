import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { furtherMiningInformationKHTNSlice } from '#/company/data/furtherMiningInformationKHTNSlice'
import type { furtherMiningInformationSlice } from '#/company/data/furtherMiningInformationSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'

/** Store slice with additional information about customers, or about leads. */
export type FurtherMiningSlice =
  typeof furtherMiningInformationSlice | typeof furtherMiningInformationKHTNSlice

/** Loads the additional information that employees have collected about a company. */
export function useFurtherMining(slice: FurtherMiningSlice, businessRegistrationNumber: string) {
  const dispatch = useAppDispatch()
  const record = useAppSelector(slice.selectSlice).data[businessRegistrationNumber]
  const { loading, errorString, retryPress } = useLoad({
    key: [slice.name, businessRegistrationNumber],
    load: () => customerApi.furtherMiningInformation(businessRegistrationNumber),
    enabled: businessRegistrationNumber !== '',
    store: record => dispatch(slice.actions.getDataDetailInfo({ businessRegistrationNumber, record })),
  })
  return { record, loading, errorString, retryPress }
}
