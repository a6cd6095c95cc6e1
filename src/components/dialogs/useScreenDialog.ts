import { useRef } from 'react'
import { useEffectOnce } from '#/utils/useEffectOnce'
import type { DialogDescriptor } from './AppDialog'
import { useDialog } from './AppDialogProvider'

/**
 * Shows dialogs that leave with their screen, such as a question about what lies open there. What a call returns closes
 * its dialog earlier.
 */
export function useScreenDialog() {
  const { showDialog } = useDialog()
  const close = useRef(() => {})
  useEffectOnce(() => () => close.current())
  return (descriptor: DialogDescriptor) => {
    close.current = showDialog(descriptor)
    return close.current
  }
}
