/*
 * Reads the route's parameters, loads the contact persons by tax code and hands both to the entry
 * screen of the matching customer group. The entry is keyed by all parameters, so opening another
 * business mounts a fresh one without the old state.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useLoad } from '#/api/useLoad'
import { contactListApi } from '#/company/data/contactListApi'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useScreenBackKey } from '#/utils/useScreenBackKey'
import { customerGroups } from './customerGroups'

/** Screen of one business in the phone book. */
export function DeailCustomer() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'DeailCustomer'>>()
  const { taxCode = '', id = '', customerCode = '' } = params
  const navigation = useAppNavigation()
  useScreenBackKey(() => {
    navigation.goBack()
    return true
  })
  const contacts = useLoad({
    key: ['infoContact', taxCode],
    load: () => contactListApi.fetchInfoContact(taxCode),
    enabled: taxCode !== '',
  })
  // `customerType` may be missing in a URL, so derive it from the customer code.
  const customerType = params.customerType ?? (customerCode === '' ? 0 : 1)
  // `Number` lets the string "1" from a URL count like the number 1. Any other value, such as "2"
  // or "abc", selects group 0.
  const { Entry } = customerGroups[Number(customerType) === 1 ? 1 : 0]
  return (
    <Entry
      key={JSON.stringify(params)}
      contacts={contacts}
      customerCode={customerCode}
      id={id}
      taxCode={taxCode}
    />
  )
}
