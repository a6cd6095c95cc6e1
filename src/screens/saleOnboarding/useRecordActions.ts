import { useState } from 'react'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { showToast } from '#/components/feedback/AppToastHost'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useIsOpen } from '#/utils/useIsMounted'
import { setSaleManageTab } from './saleOpportunitySlice'

const TOLD_AFTER = 2000
const CLOSED_AFTER = 4000

type LastChange = {
  /** Tells whether anything was done. */
  call: () => Promise<boolean>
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
  const showDialog = useScreenDialog()
  const { busy, save } = useSave()
  const isOpen = useIsOpen()
  const [done, setDone] = useState<'untold' | 'told'>()

  const run = <Answer>(call: () => Promise<Answer>, onAnswer: (answer: Answer) => void) =>
    save({ call, next: onAnswer })

  /** Sends what ends the visit: the veil lifts, a toast tells, and the lists come back. */
  const finish = ({ call, onDone, text, tab }: LastChange) =>
    run(call, isDone => {
      if (!isDone) return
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

  const ask = (message: string, cancel: 'cancel' | 'close', onAccept: () => void) =>
    showDialog({
      dialogType: 'info',
      title: translate('message'),
      // Some texts have blanks around their line breaks.
      message: message.replace(/ *\n */g, '\n'),
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: onAccept },
      buttonCancel: { label: translate(cancel), color: colors.clearBlue },
    })

  return { busy: busy || done === 'untold', isDone: !!done, run, finish, ask }
}

/** Goes back to the lists. */
export function useCloseRecord() {
  const navigation = useAppNavigation()
  return () => navigation.navigate('AppTab', { screen: 'SaleManager', params: { tabIndex: 2 } })
}

export const tellDone = (text1: string) => showToast({ type: 'success_create', text1, visibilityTime: 3000 })
