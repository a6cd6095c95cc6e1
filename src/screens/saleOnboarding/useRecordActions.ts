import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDialog } from '#/components/AppDialogProvider'
import { showToast } from '#/components/AppToastHost'
import { errorDialog } from '#/components/errorDialog'
import { useSave } from '#/components/useSave'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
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

/** What can be done with the open record, one thing at a time. Nothing comes of it once the record is closed. */
export function useRecordActions() {
  const dispatch = useAppDispatch()
  const close = useCloseRecord()
  const { showDialog } = useDialog()
  const { busy, save } = useSave()
  const [done, setDone] = useState<LastChange>()
  const [isTold, setIsTold] = useState(false)

  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const leave = useEffectEvent((tab: number | undefined) => {
    close()
    if (tab !== undefined) dispatch(setSaleManageTab(tab))
  })
  useEffect(() => {
    if (!done) return
    const tell = setTimeout(() => {
      setIsTold(true)
      tellDone(done.text)
    }, TOLD_AFTER)
    const end = setTimeout(() => leave(done.tab), CLOSED_AFTER)
    return () => {
      clearTimeout(tell)
      clearTimeout(end)
    }
  }, [done])

  const run = <Answer>(call: () => Promise<Answer>, onAnswer: (answer: Answer) => void) =>
    save({
      call,
      leave: answer => isOpen.current && onAnswer(answer),
      failure: message => isOpen.current && showDialog(errorDialog(message)),
    })

  /** Sends what ends the visit: the veil lifts, a toast tells, and the lists come back. */
  const finish = (change: LastChange) =>
    run(
      async () => {
        const isDone = (await change.call()) === null
        if (isDone) change.onDone()
        return isDone
      },
      isDone => isDone && setDone(change),
    )

  const ask = (message: string, cancel: 'cancel' | 'close', onAccept: () => void) =>
    showDialog({
      dialogType: 'info',
      title: translate('message'),
      message,
      buttonAccept: { label: translate('accept'), color: colors.primaryBlue, onPress: onAccept },
      buttonCancel: { label: translate(cancel), color: colors.clearBlue },
    })

  return { busy: busy || (!!done && !isTold), isDone: !!done, run, finish, ask }
}

/** Goes back to the lists. */
export function useCloseRecord() {
  const navigation = useAppNavigation()
  return () => navigation.navigate('SaleManager', { tabIndex: 2 })
}

export const tellDone = (text1: string) => showToast({ type: 'success_create', text1, visibilityTime: 3000 })
