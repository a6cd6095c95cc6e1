import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/screens/customer360/customerApi'
import type { furtherMiningInformationSlice } from '#/screens/customer360/furtherMiningInformationSlice'
import type { furtherMiningInformationKHTNSlice } from '#/screens/leads/furtherMiningInformationKHTNSlice'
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
