import { useState } from 'react'
import { usePagedList } from '#/api/usePagedList'
import { useSave } from '#/components/useSave'
import { translate } from '#/i18n/translate'
import { potentialCustomerApi } from '#/screens/leads/potentialCustomerApi'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useReloadFlag } from '#/store/useReloadFlag'
import { motion } from '#/theme/tokens'
import { partyOf } from './activityParty'
import type { ActivityKind, ActivityOwner } from './activityTypes'

/** What each chip asks for; "Tất cả" asks for every kind. */
const kinds: Record<string, ActivityKind> = {
  'Cuộc gọi': 'CALL',
  'Tin nhắn': 'SMS',
  Email: 'EMAIL',
  'Lịch hẹn': 'CALENDAR',
}

/** The activities of a customer or a lead, by kind, and the notes that are written into them. */
export function useActivityLog(owner: ActivityOwner) {
  const { permission, reloadFlag, setReload } = partyOf(owner)
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(permission)?.rsid ?? ''
  const [kind, setKind] = useState('Tất cả')
  const [isWanted, setIsWanted] = useState(false)
  const [saveError, setSaveError] = useState('')
  const { busy, save } = useSave()

  const list = usePagedList({
    enabled: isWanted,
    load: async page => {
      const query = { ...owner, page, size: 10, rsId, scope: 'VIEW', type: kinds[kind] }
      const { content, totalPages } = await potentialCustomerApi.getListActivityHistory(query)
      return { rows: content ?? [], pages: totalPages }
    },
  })
  const reload = () => {
    setIsWanted(true)
    setSaveError('')
    list.retryPress()
  }

  const mustReload = useAppSelector(state => state.potentialCustomerState[reloadFlag])
  useReloadFlag(mustReload, () => dispatch(setReload({ loadActivity: false })), reload)

  return {
    ...list,
    errorString: saveError || list.errorString,
    reload,
    kind,
    chooseKind: (name: string) => {
      setKind(name)
      reload()
    },
    isSaving: busy,
    /** Adds a note, or rewrites the text of the entry `logId`. */
    saveNote: (content: string, onSaved: () => void, logId?: string) =>
      save({
        call: () => potentialCustomerApi.createNewNote({ ...owner, content, logId, rsId, scope: 'VIEW' }),
        toast: translate('create_note_success'),
        toastTime: motion.toastShort,
        failure: setSaveError,
        onSaved,
        leave: reload,
      }),
  }
}
