import { useRef, useState } from 'react'
import { useDialog } from '#/components/AppDialogProvider'
import { showToast } from '#/components/AppToastHost'
import { errorDialog } from '#/components/errorDialog'
import { useSave } from '#/components/useSave'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsOpen } from '#/utils/useIsOpen'
import { setSaleManageTab } from './saleOpportunitySlice'

const TOLD_AFTER = 2000
const CLOSED_AFTER = 4000

type LastChange = {
  /** Answers null when it is done; anything else means that nothing was done. */
  call: () => Promise<unknown>
  /** Lets the list below know. */
  onDone: () => void
  text: string
  /** The tab where the record is to be found now. */
  tab?: number
}

/** What can be done with the open record, one thing at a time. */
export function useRecordActions() {
  const dispatch = useAppDispatch()
  const close = useCloseRecord()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const isOpen = useIsOpen()
  const [done, setDone] = useState<'untold' | 'told'>()

  // A question goes with the record that it is about.
  const closeQuestion = useRef(() => {})
  useEffectOnce(() => () => closeQuestion.current())

  /** Asks whether something may be done. Nothing comes of it once the record is closed. */
  const check = <Answer>(call: () => Promise<Answer>, onGranted: (answer: Answer) => void) =>
    save({
      call,
      leave: answer => isOpen() && onGranted(answer),
      failure: message => isOpen() && showDialog(errorDialog(message)),
    })

  /** Does it; a failure is told wherever the user is by then. */
  const send = (call: () => Promise<void>, onSent?: () => void) =>
    save({ call, leave: () => isOpen() && onSent?.() })

  /** Sends what ends the visit: the veil lifts, a toast tells, and the lists come back. */
  const finish = ({ call, onDone, text, tab }: LastChange) =>
    send(async () => {
      if ((await call()) !== null) return
      onDone()
      setDone('untold')
      setTimeout(() => {
        setDone('told')
        tellDone(text)
      }, TOLD_AFTER)
      setTimeout(() => {
        if (!isOpen()) return
        close()
        if (tab !== undefined) dispatch(setSaleManageTab(tab))
      }, CLOSED_AFTER)
    })

  const ask = (message: string, cancel: 'cancel' | 'close', onAccept: () => void) => {
    closeQuestion.current = showDialog({
      dialogType: 'info',
      title: translate('message'),
      message,
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: onAccept },
      buttonCancel: { label: translate(cancel), color: colors.clearBlue },
    })
  }

  return { busy: busy || done === 'untold', isDone: !!done, check, send, finish, ask }
}

/** Goes back to the lists. */
export function useCloseRecord() {
  const navigation = useAppNavigation()
  return () => navigation.navigate('SaleManager', { tabIndex: 2 })
}

export const tellDone = (text1: string) => showToast({ type: 'success_create', text1, visibilityTime: 3000 })
