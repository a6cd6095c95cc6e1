import { useEffect, useEffectEvent, useState } from 'react'
import { useLoad } from '#/api/useLoad'
import { usePagedList } from '#/api/usePagedList'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { useNow } from '#/utils/useNow'
import { usePubSub } from '#/utils/usePubSub'
import { calendarApi } from './calendarApi'
import { type CalendarFilter, initialFilter, rangeOf } from './calendarFilter'
import { getCalendarManagerFullData } from './calendarLoaders'
import { setCalendarFullData, setListCBQL } from './calendarSlice'
import type { ManagedRmEntry } from './calendarTypes'

const { CALENDAR_TYPE, OPTION_VIEW_CALENDAR, RS_NAME } = AppConstants

/** Loads the working calendar, and reloads it when a filter changes. */
export function useWorkingCalendar() {
  const dispatch = useAppDispatch()
  const permission = usePermission(RS_NAME.CALENDAR_SME)
  const ownCode = useAppUser().getBasiclUserLoginInfo()?.hrsCode ?? ''
  const block = useAppSelector(state => state.dashboardState.TypeDashboard)
  const [filter, setFilter] = useState(initialFilter)
  const { option, calendarType, status, rms } = filter
  const isPersonal = option === OPTION_VIEW_CALENDAR.PERSONAL

  const managedRms = useLoad({
    key: ['managedRms', permission.rsId],
    load: () => calendarApi.getListRMByCBQL(permission),
    store: answer => dispatch(setListCBQL(answer)),
  })

  const request = {
    ...permission,
    hrsCode: isPersonal ? [ownCode] : rms.map(({ hrsCode }) => hrsCode),
    pageSize: isPersonal ? 3 : 10,
    ...(calendarType !== CALENDAR_TYPE.ALL && { code: calendarType }),
    status,
    ...rangeOf(filter),
  }
  const now = useNow(5 * 60_000)
  const [loadedAt, setLoadedAt] = useState(now)
  const list = usePagedList({
    key: [request, option, block],
    load: async pageNumber => {
      // Don't reload the RMs during a background refresh, because the calendar would show an error if that
      // failed.
      if (isPersonal && list.loading && !managedRms.loading) managedRms.retryPress()
      const todoQuery = { search: '', page: 0, type: 'TD', ...permission } as const
      const data = await getCalendarManagerFullData({ ...request, pageNumber }, todoQuery)
      return { data, rows: data.calendarManagerData, pages: data.totalPages }
    },
    store: ({ data }) => {
      dispatch(setCalendarFullData(data))
      setLoadedAt(new Date())
    },
  })
  const reload = list.retryPress

  // The to-do panel lists the entries of the day on which it was loaded, and of the seven days before. After
  // midnight, try to update it every five minutes until that succeeds.
  const refreshOnNewDay = useEffectEvent((time: Date) => {
    if (dayjs(time).isAfter(loadedAt, 'day')) list.refresh()
  })
  useEffect(() => refreshOnNewDay(now), [now])

  const changeFilter = (changes: Partial<CalendarFilter>) => setFilter(old => ({ ...old, ...changes }))
  usePubSub('RELOAD_CALENDAR', () => {
    changeFilter({ rms: [] })
    reload()
  })
  usePubSub('REFRESH_CALENDAR', reload)
  usePubSub('EVENT_DELETED', list.refresh)

  return {
    ...list,
    filter,
    changeFilter,
    managedRms,
    /** Shows the month, week or day that contains `date`, and reloads the calendar. */
    showDate: (date: Date) => {
      changeFilter({ date })
      reload()
    },
    /**
     * Switches between the user's own calendar and those of the managed RMs. The week view then shows the
     * current week.
     */
    changeOption: (chosen: string) => {
      changeFilter({ option: chosen, ...(filter.period === 'week' && { date: new Date() }) })
      reload()
    },
    search: (chosen: ManagedRmEntry[]) => {
      changeFilter({ rms: chosen })
      reload()
    },
  }
}
