import { useState } from 'react'
import { useAppSelector } from '#/store/hooks'

/** Each panel by the key of its title; "" for none. */
export type SidePanel = '' | 'exchange_rate' | 'interbank_rate' | 'list_of_customers'

/** A tool's panel, until a group notification is chosen: then its customers take the place. */
export function useSidePanel() {
  const headerList = useAppSelector(state => state.notificationState.headerList)
  const ofNotification = headerList ? 'list_of_customers' : ''
  const [panel, setPanel] = useState<SidePanel>(ofNotification)
  const [lastHeader, setLastHeader] = useState(headerList)
  if (lastHeader !== headerList) {
    setLastHeader(headerList)
    setPanel(ofNotification)
  }
  return [panel, setPanel] as const
}
