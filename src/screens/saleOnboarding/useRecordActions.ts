import { useState } from 'react'
import { useScreenDialog } from '#/components/dialogs/useScreenDialog'
import { showToast } from '#/components/feedback/AppToastHost'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { useIsMounted } from '#/utils/useIsMounted'
import { setSaleManageTab } from './saleOpportunitySlice'

const TOAST_DELAY = 2000
const CLOSE_DELAY = 4000

type FinalChange = {
  /** Sends a change to the server. Resolves with true if the change was saved. */
  call: () => Promise<boolean>
  /** Called after the change has been saved, to make the list reload. */
  onDone: () => void
  toastText: string
  /** Tab to open after the change has been saved, such as `saleTabs.targets`. */
  tab?: number
}

/** Runs actions on a record, such as saving it. Ignores an action while another one is running. */
export function useRecordActions() {
  const dispatch = useAppDispatch()
  const close = useCloseRecord()
  const showDialog = useScreenDialog()
  const { busy, save } = useSave()
  const isOpen = useIsMounted()
  /** "untold" means that a change was saved, but the success toast hasn't appeared yet. */
  const [done, setDone] = useState<'untold' | 'told'>()

  const run = <Result>(call: () => Promise<Result>, onResult: (result: Result) => void) =>
    save({ call, next: onResult })

  /**
   * Sends a change to the server. If this succeeds, shows a toast and goes back to the lists of
   * opportunities, targets and sales.
   */
  const finish = ({ call, onDone, toastText, tab }: FinalChange) =>
    run(call, isDone => {
      if (!isDone) return
      onDone()
      setDone('untold')
      setTimeout(() => {
        setDone('told')
        showSuccessToast(toastText)
      }, TOAST_DELAY)
      setTimeout(() => {
        if (!isOpen()) return
        close()
        if (tab !== undefined) dispatch(setSaleManageTab(tab))
      }, CLOSE_DELAY)
    })

  const askToConfirm = (message: string, cancel: 'cancel' | 'close', onAccept: () => void) =>
    showDialog({
      dialogType: 'info',
      title: translate('message'),
      // Remove the spaces that some translations have around line breaks.
      message: message.replace(/ *\n */g, '\n'),
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: onAccept },
      buttonCancel: { label: translate(cancel), color: colors.clearBlue },
    })

  return { busy: busy || done === 'untold', isDone: !!done, run, finish, askToConfirm }
}

/** Returns a function that goes back to the lists of opportunities, targets and sales. */
export function useCloseRecord() {
  const navigation = useAppNavigation()
  return () => navigation.navigate('AppTab', { screen: 'SaleManager', params: { tabIndex: 2 } })
}

export const showSuccessToast = (text1: string) =>
  showToast({ type: 'success_create', text1, visibilityTime: 3000 })
