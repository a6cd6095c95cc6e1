/*
 * Fetches the contacts by tax code but returns them from the store, so a later change to the
 * stored list reaches the caller too. An empty tax code disables the load.
 */
import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { getdataTTLH } from '#/company/data/furtherMiningInformationSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'

/** Loads a customer's contact persons into the store. */
export function useContacts(taxCode: string) {
  const dispatch = useAppDispatch()
  const contacts = useAppSelector(state => state.furtherMiningInformationSlice.dataTTLH[taxCode])
  const { loading, errorString, retryPress } = useLoad({
    key: ['contacts', taxCode],
    load: () => customerApi.contactInfo(taxCode),
    enabled: taxCode !== '',
    // Stored under the same tax code that the selector above reads.
    store: response => dispatch(getdataTTLH({ taxCode, contacts: response })),
  })
  return { contacts, loading, errorString, retryPress }
}
