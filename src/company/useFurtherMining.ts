import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import type { furtherMiningInformationKHTNSlice } from '#/company/data/furtherMiningInformationKHTNSlice'
import type { furtherMiningInformationSlice } from '#/company/data/furtherMiningInformationSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'

/** That of the customers or that of the leads. */
export type FurtherMiningSlice =
  typeof furtherMiningInformationSlice | typeof furtherMiningInformationKHTNSlice

/**
 * What is known of a company, undefined until a load has succeeded. The editor above the panel asks for the same
 * load and is served by the panel's.
 */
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
