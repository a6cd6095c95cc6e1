import { useLayoutEffect, useRef, useState } from 'react'
import { usePagedList } from '#/api/usePagedList'
import { showToast } from '#/components/feedback/AppToastHost'
import { useSave } from '#/components/feedback/useSave'
import { translate } from '#/i18n/translate'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { motion } from '#/theme/tokens'
import { endEditing } from '#/utils/editing'
import { useBeforeLeave } from '#/utils/useBeforeLeave'
import { activityApi } from './activityApi'
import { partyOf } from './activityParty'
import type { ActivityKind, ActivityOwner, CustomerActivityLog } from './activityTypes'

/** Maps filter labels to activity types. "Tất cả" (all) has no entry, so it doesn't filter. */
const kinds: Record<string, ActivityKind> = {
  'Cuộc gọi': 'CALL',
  'Tin nhắn': 'SMS',
  Email: 'EMAIL',
  'Lịch hẹn': 'CALENDAR',
}

/**
 * Loads the activity log of a customer or a lead, and saves notes. Automatic reloads wait while the user is
 * typing.
 */
export function useActivityLog(owner: ActivityOwner, isShown: boolean) {
  const party = partyOf(owner)
  const dispatch = useAppDispatch()
  const permission = usePermission(party.permission)
  const [kind, setKind] = useState('Tất cả')
  const [isWanted, setIsWanted] = useState(false)
  const [isStale, setIsStale] = useState(false)
  const [isTyping, setIsTyping] = useState(false)
  const [saveError, setSaveError] = useState('')
  /** Maps the id of a log entry to a changed text that couldn't be saved. */
  const [rejectedTexts, setRejectedTexts] = useState<Record<string, string | undefined>>({})
  const adding = useSave()
  const changing = useSave()

  const list = usePagedList({
    key: [owner],
    enabled: isWanted,
    load: async page => {
      const query = { ...owner, page, size: 10, ...permission, type: kinds[kind] }
      const { content, totalPages } = await activityApi.getListActivityHistory(query)
      return { rows: content, pages: totalPages }
    },
  })
  const load = () => {
    setIsWanted(true)
    setIsTyping(false)
    list.retryPress()
  }
  const reload = () => {
    // Saves the entry that the user is editing, because reloading the log would discard the changed text.
    endEditing()
    setSaveError('')
    load()
  }

  useBeforeLeave(() => {
    // The back key doesn't end the editing, so end it here to save the entry.
    if (isTyping) endEditing()
    return true
  })

  const hasReloadFlag = useAppSelector(state => state.potentialCustomerState[party.reloadFlag])
  const markStale = () => setIsStale(true)
  useFlagEffect(hasReloadFlag, () => dispatch(party.setReload({ loadActivity: false })), markStale)
  // Load the log again when the user has finished typing and saving. Don't call `reload` here, because it
  // also removes the error message of a failed save.
  useFlagEffect(isStale && !isTyping && !changing.busy, () => setIsStale(false), load)

  // True while the activity log is open. If saving fails after the log was closed, the error is shown as a
  // toast.
  const isVisible = useRef(false)
  useLayoutEffect(() => {
    isVisible.current = isShown
    return () => {
      isVisible.current = false
    }
  }, [isShown])

  // Editing a log entry must not change its lead code.
  const ownerOf = (entry?: CustomerActivityLog) =>
    'leadCode' in owner && entry?.leadCode ? { leadCode: entry.leadCode } : owner
  const setRejectedText = ({ id }: CustomerActivityLog, text?: string) =>
    setRejectedTexts(held => ({ ...held, [id]: text }))
  const saving = (content: string, entry?: CustomerActivityLog) => ({
    call: () => activityApi.createNewNote({ ...ownerOf(entry), content, logId: entry?.id, ...permission }),
    toast: translate('create_note_success'),
    toastTime: motion.toastShort,
    onError: (message: string) => {
      if (entry) setRejectedText(entry, content)
      if (isVisible.current) setSaveError(message)
      else showToast({ type: 'error', text1: message })
    },
    next: markStale,
  })
  return {
    ...list,
    loading: list.loading || adding.busy,
    errorString: (!isTyping && saveError) || list.errorString,
    reload,
    kind,
    chooseKind: (name: string) => {
      setKind(name)
      reload()
    },
    rejectedTexts,
    /** `entry` is the log entry that the user is editing. Omit `entry` if the user is writing a new one. */
    setIsTyping: (typing: boolean, entry?: CustomerActivityLog) => {
      setIsTyping(typing)
      if (entry && !typing) setRejectedText(entry)
    },
    addNote: (content: string, onSaved: () => void) => {
      // The text field unmounts before its blur event, so reset `isTyping` here.
      setIsTyping(false)
      adding.save({ ...saving(content), onSaved })
    },
    changeText: (entry: CustomerActivityLog, content: string) =>
      changing.save({ ...saving(content, entry), id: `${entry.id} ${content}` }),
  }
}
