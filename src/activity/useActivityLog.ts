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

/** What each chip asks for; "Tất cả" asks for every kind. */
const kinds: Record<string, ActivityKind> = {
  'Cuộc gọi': 'CALL',
  'Tin nhắn': 'SMS',
  Email: 'EMAIL',
  'Lịch hẹn': 'CALENDAR',
}

/**
 * The activities of a customer or a lead, by kind, and the notes that are written into them. A reload or a failure
 * takes the place of the rows, so those that the user has not asked for wait while a note is being typed.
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
  /** Changed texts that were refused, by entry. They come back with their rows, until their fields are left. */
  const [refusedTexts, setRefusedTexts] = useState<Record<string, string | undefined>>({})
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
    // Pulling the list down leaves the focus in a row.
    endEditing()
    setSaveError('')
    load()
  }

  useBeforeLeave(() => {
    // The back key is no button of ours.
    if (isTyping) endEditing()
    return true
  })

  const isSignalled = useAppSelector(state => state.potentialCustomerState[party.reloadFlag])
  const markStale = () => setIsStale(true)
  useFlagEffect(isSignalled, () => dispatch(party.setReload({ loadActivity: false })), markStale)
  // A refused text stays told, whatever is saved after it.
  useFlagEffect(isStale && !isTyping && !changing.busy, () => setIsStale(false), load)

  // The answer to a save may come when the log has been put away, and its error view with it.
  const canTell = useRef(false)
  useLayoutEffect(() => {
    canTell.current = isShown
    return () => {
      canTell.current = false
    }
  }, [isShown])

  // A lead's entry names its lead by itself.
  const ownerOf = (entry?: CustomerActivityLog) =>
    'leadCode' in owner && entry?.leadCode ? { leadCode: entry.leadCode } : owner
  const setRefusedText = ({ id }: CustomerActivityLog, text?: string) =>
    setRefusedTexts(held => ({ ...held, [id]: text }))
  const saving = (content: string, entry?: CustomerActivityLog) => ({
    call: () => activityApi.createNewNote({ ...ownerOf(entry), content, logId: entry?.id, ...permission }),
    toast: translate('create_note_success'),
    toastTime: motion.toastShort,
    failure: (message: string) => {
      if (entry) setRefusedText(entry, content)
      if (canTell.current) setSaveError(message)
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
    refusedTexts,
    /** `entry` is the one whose text it is; a new note has none. */
    setIsTyping: (typing: boolean, entry?: CustomerActivityLog) => {
      setIsTyping(typing)
      if (entry && !typing) setRefusedText(entry)
    },
    addNote: (content: string, onSaved: () => void) => {
      // The field goes before it can tell that it has lost the focus.
      setIsTyping(false)
      adding.save({ ...saving(content), onSaved })
    },
    changeText: (entry: CustomerActivityLog, content: string) =>
      changing.save({ ...saving(content, entry), id: `${entry.id} ${content}` }),
  }
}
