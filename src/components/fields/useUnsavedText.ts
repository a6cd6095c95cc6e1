import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect, useId } from 'react'
import { unsavedFields } from '#/utils/unsavedFields'

/** Screens whose text is never saved, such as search criteria. The main tabs aren't listed. */
const searchScreens = [
  'CreateSalesOpportunities',
  'CustomerlimitList',
  'Login',
  'Region',
  'SaleManagerTab',
  'SearchAccount',
]

/**
 * Returns a function to call when the user changes the text of a field. Until the text is saved or the field
 * is unmounted, the browser asks for confirmation before closing the page.
 */
export function useUnsavedText(isToBeSaved: boolean) {
  const field = useId()
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  useEffect(() => {
    if (isToBeSaved) return () => void unsavedFields.delete(field)
  }, [field, isToBeSaved])
  return () => {
    // Only tabs have a parent navigator. Their fields are for searching, except in the KYC wizard, which uses
    // `useConfirmUnload`.
    const isInForm = navigation && !navigation.getParent() && !searchScreens.includes(route?.name ?? '')
    if (isToBeSaved && isInForm) unsavedFields.add(field)
  }
}
