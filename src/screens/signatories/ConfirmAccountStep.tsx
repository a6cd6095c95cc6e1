import { type Ref, useImperativeHandle } from 'react'
import { AppView } from '#/components/AppView'
import type { ConfirmAccountHandle } from '#/screens/accountOpening/wizardPages'

/** The whole opening file, to be checked and signed. */
export function ConfirmAccountStep({ ref }: { ref: Ref<ConfirmAccountHandle> }) {
  useImperativeHandle(ref, () => ({ nextStep: () => true, completedSignature: async () => true }))
  return <AppView />
}
