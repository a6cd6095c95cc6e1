import { useLoad } from '#/api/useLoad'
import { customerApi } from '#/company/data/customerApi'
import { getdataTTLH } from '#/company/data/furtherMiningInformationSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'

/** The contact persons of a customer, undefined until a load has succeeded; the panel and its dialogs share it. */
export function useContacts(taxCode: string) {
  const dispatch = useAppDispatch()
  const contacts = useAppSelector(state => state.furtherMiningInformationSlice.dataTTLH[taxCode])
  const { loading, errorString, retryPress } = useLoad({
    key: ['contacts', taxCode],
    load: () => customerApi.contactInfo(taxCode),
    enabled: taxCode !== '',
    store: answer => dispatch(getdataTTLH({ taxCode, contacts: answer })),
  })
  return { contacts, loading, errorString, retryPress }
}
