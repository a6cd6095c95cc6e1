import { useAppNavigation } from '#/utils/navigation'

type Row = {
  customerCode?: string | null
  leadCode?: string | null
  segment?: string | null
  businessRegistrationNumber?: string | null
}

/** Opens the customer of a row, and above it the lead, as far as the row has them. */
export function useOpenParty() {
  const navigation = useAppNavigation()
  return ({ customerCode, leadCode, segment, businessRegistrationNumber }: Row) => {
    const number = businessRegistrationNumber ?? ''
    if (customerCode) {
      navigation.navigate('CustomerDetail', {
        customerCode,
        identifiedNumber: number,
        segment: segment ?? '',
      })
    }
    if (leadCode) {
      navigation.navigate('PotentialCustomerDetail', {
        action: 'VIEW',
        leadCode,
        businessRegistrationNumber: number,
      })
    }
  }
}
