import { createContext, type ReactNode, use, useState } from 'react'
import { AppBottomSheet, type BottomSheetDescriptor } from './AppBottomSheet'
import { AppDialog, type DialogDescriptor } from './AppDialog'

type Dialogs = {
  /**
   * Shows a dialog above everything else, replacing the current one. Returns a function that closes only this
   * dialog.
   */
  showDialog: (descriptor: DialogDescriptor) => () => void
  hideDialog: () => void
  openBottomSheet: (descriptor: BottomSheetDescriptor) => void
  closeBottomSheet: () => void
}

const DialogContext = createContext<Dialogs | undefined>(undefined)

let lastKey = 0
const newKey = () => ++lastKey

export function AppDialogProvider({ children }: { children: ReactNode }) {
  const [dialog, setDialog] = useState<{ key: number; descriptor: DialogDescriptor }>()
  const [sheet, setSheet] = useState<BottomSheetDescriptor>()

  const close = (key: number) => setDialog(shown => (shown?.key === key ? undefined : shown))
  const dialogs: Dialogs = {
    showDialog: descriptor => {
      // The new key makes React create a new modal, which appears above the modals that are already open.
      const key = newKey()
      setDialog({ key, descriptor })
      return () => close(key)
    },
    hideDialog: () => setDialog(undefined),
    openBottomSheet: setSheet,
    closeBottomSheet: () => setSheet(undefined),
  }

  return (
    <DialogContext value={dialogs}>
      {children}
      {sheet && <AppBottomSheet descriptor={sheet} onClose={dialogs.closeBottomSheet} />}
      {dialog && (
        <AppDialog
          descriptor={dialog.descriptor}
          key={dialog.key}
          // Close only this dialog, because a button's `onPress` may have opened another one.
          onClose={() => close(dialog.key)}
        />
      )}
    </DialogContext>
  )
}

export function useDialog() {
  const dialogs = use(DialogContext)
  if (!dialogs) throw new Error('useDialog must be used inside AppDialogProvider')
  return dialogs
}
