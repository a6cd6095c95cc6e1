import { type Ref, useImperativeHandle } from 'react'
import { AppView } from '#/components/AppView'
import type { SelectRoleHandle } from '#/screens/accountOpening/wizardPages'
import { publish } from '#/utils/pubSub'

/** Who acts for the customer, and how many of them approve a payment. */
export function SelectRoleStep({ ref }: { ref: Ref<SelectRoleHandle> }) {
  useImperativeHandle(ref, () => ({ nextStep: () => publish('NEXT_TO_UPLOAD') }))
  return <AppView />
}
