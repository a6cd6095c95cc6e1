import { useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { usePagedList } from '#/api/usePagedList'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { usePubSub } from '#/utils/usePubSub'
import { calendarApi } from './calendarApi'
import { type CalendarFilter, firstFilter, rangeOf } from './calendarFilter'
import { getCalendarManagerFullData } from './calendarLoaders'
import {
  resetCalendarManagerFullData,
  setCalendarFullData,
  setCalendarManagerFullData,
  setListCBQL,
} from './calendarSlice'
import type { ManagedRmEntry } from './calendarTypes'

const { CALENDAR_TYPE, OPTION_VIEW_CALENDAR, RS_NAME } = AppConstants

/** What the working calendar shows, and its load: anew whenever something else is asked for. */
export function useWorkingCalendar() {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(RS_NAME.CALENDAR_SME)?.rsid ?? ''
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.hrsCode ?? ''
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const rows = useAppSelector(state => state.calendarState.calendarManagerData)
  const [filter, setFilter] = useState(firstFilter)
  const { option, calendarType, status, rms } = filter
  const isPersonal = option === OPTION_VIEW_CALENDAR.PERSONAL

  const managedRms = useLoad({
    key: ['managedRms', rsId],
    load: () => calendarApi.getListRMByCBQL({ scope: 'VIEW', rsId }),
    store: answer => dispatch(setListCBQL(answer)),
  })

  const request = {
    rsId,
    scope: 'VIEW' as const,
    hrsCode: isPersonal ? [ownCode] : rms.map(({ hrsCode }) => hrsCode),
    pageSize: isPersonal ? 3 : 10,
    ...(calendarType !== CALENDAR_TYPE.ALL && { code: calendarType }),
    status,
    ...rangeOf(filter),
  }
  const list = usePagedList({
    key: [request, option, block],
    load: async pageNumber => {
      if (isPersonal && !managedRms.loading) managedRms.retryPress()
      const todoQuery = { search: '', page: 0, type: 'TD', rsId, scope: 'VIEW' } as const
      const data = await getCalendarManagerFullData({ ...request, pageNumber }, todoQuery)
      return { data, rows: data.calendarManagerData, pages: data.totalPages }
    },
    rows,
    store: ({ data, rows: more }, page) => {
      if (isPersonal) dispatch(setCalendarFullData(data))
      else {
        const calendarManagerData = page > 0 ? [...rows, ...more] : more
        dispatch(setCalendarManagerFullData({ ...data, calendarManagerData }))
      }
    },
  })
  const reload = list.retryPress

  const change = (changes: Partial<CalendarFilter>) => setFilter(old => ({ ...old, ...changes }))
  usePubSub('RELOAD_CALENDAR', () => {
    change({ rms: [] })
    reload()
  })
  usePubSub('REFRESH_CALENDAR', reload)

  return {
    ...list,
    filter,
    change,
    managedRms,
    /** Loads also when the date lies in the shown period. */
    show: (date: Date) => {
      change({ date })
      reload()
    },
    /** Another week view begins with this week. */
    choose: (chosen: string) => {
      change({ option: chosen, ...(filter.period === 'week' && { date: new Date() }) })
      reload()
    },
    search: (chosen: ManagedRmEntry[]) => {
      dispatch(resetCalendarManagerFullData())
      change({ rms: chosen })
      reload()
    },
  }
}
