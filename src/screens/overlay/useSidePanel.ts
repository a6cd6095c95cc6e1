import { useState } from 'react'
import { useAppSelector } from '#/store/hooks'

/** The panel that is open beside the utility drawer. "" means that none is open. */
export type SidePanel = '' | 'exchange_rate' | 'interbank_rate' | 'list_of_customers'

/**
 * Returns the panel beside the utility drawer, and a function to change it. Selecting a notification about
 * several customers or leads also changes the panel.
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
