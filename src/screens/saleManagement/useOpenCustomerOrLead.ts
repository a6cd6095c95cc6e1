import { useAppNavigation } from '#/utils/navigation'

type Row = Record<'customerCode' | 'leadCode' | 'segment' | 'businessRegistrationNumber', string>

/** Opens the customer of a row, and above it the lead, as far as the row has them. */
export function useOpenParty() {
  const navigation = useAppNavigation()
  return ({ customerCode, leadCode, segment, businessRegistrationNumber }: Row) => {
    if (customerCode) {
      navigation.navigate('CustomerDetail', {
        customerCode,
        identifiedNumber: businessRegistrationNumber,
        segment,
      })
    }
    if (leadCode) {
      navigation.navigate('PotentialCustomerDetail', {
        action: 'VIEW',
        leadCode,
        businessRegistrationNumber,
      })
    }
  }
}
