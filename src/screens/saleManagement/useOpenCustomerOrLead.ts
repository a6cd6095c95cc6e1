import { useAppNavigation } from '#/utils/navigation'

type Row = Record<'customerCode' | 'leadCode' | 'segment' | 'businessRegistrationNumber', string>

/**
 * Returns a function that opens the customer or lead of a row. If the row has a customer and a lead, opens
 * both screens, with the lead on top.
 */
export function useOpenCustomerOrLead() {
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
