import { useRef } from 'react'
import { useEffectOnce } from '#/utils/useEffectOnce'
import type { DialogDescriptor } from './AppDialog'
import { useDialog } from './AppDialogProvider'

/** Returns a function like `showDialog`, but the dialog also closes when the calling component unmounts. */
export function useScreenDialog() {
  const { showDialog } = useDialog()
  const close = useRef(() => {})
  useEffectOnce(() => () => close.current())
  return (descriptor: DialogDescriptor) => {
    close.current = showDialog(descriptor)
    return close.current
  }
}
