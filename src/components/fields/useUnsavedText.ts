import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { useContext, useEffect, useId, useRef } from 'react'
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
export function useUnsavedText(text: string, isToBeSaved: boolean) {
  const field = useId()
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const isTyped = useRef(false)
  useEffect(() => () => void unsavedFields.delete(field), [field])
  // The app may refuse a typed character, or clear the field itself. Then there is nothing to save.
  useEffect(() => {
    if (!text) unsavedFields.delete(field)
    else if (isTyped.current) unsavedFields.add(field)
    isTyped.current = false
  }, [field, text])
  return () => {
    // Only tabs have a parent navigator. Their fields are for searching, except in the KYC wizard, which uses
    // `useConfirmUnload`.
    const isInForm = navigation && !navigation.getParent() && !searchScreens.includes(route?.name ?? '')
    isTyped.current = isToBeSaved && !!isInForm
  }
}
