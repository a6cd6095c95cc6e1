import { useState } from 'react'
import { useAppSelector } from '#/store/hooks'

/** Panels beside the utility drawer, named by the translation key of their title. "" if no panel is open. */
export type SidePanel = '' | 'exchange_rate' | 'interbank_rate' | 'list_of_customers'

/**
 * Returns the panel beside the utility drawer, and a function to change it. If the user selects a
 * notification about several customers, the panel changes to the list of these customers.
 */
export function useSidePanel() {
  const headerList = useAppSelector(state => state.notificationState.headerList)
  const notificationPanel = headerList ? 'list_of_customers' : ''
  const [panel, setPanel] = useState<SidePanel>(notificationPanel)
  const [lastHeader, setLastHeader] = useState(headerList)
  if (lastHeader !== headerList) {
    setLastHeader(headerList)
    setPanel(notificationPanel)
  }
  return [panel, setPanel] as const
}
