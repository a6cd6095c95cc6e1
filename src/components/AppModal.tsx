import type { ComponentProps } from 'react'
import { Modal } from 'react-native'

// React hands a click on to the parents of what opened the modal, such as a table row that opens a screen.
const keepClicks = { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() }

/** A layer over every screen; it reaches under the device's own bars, as the screens do. */
export function AppModal(props: ComponentProps<typeof Modal>) {
  return <Modal {...keepClicks} navigationBarTranslucent statusBarTranslucent {...props} />
}
