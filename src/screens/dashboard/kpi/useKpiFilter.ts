import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { organisationApi } from '#/api/organisationApi'
import { showToast } from '#/components/feedback/AppToastHost'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { publish } from '#/utils/pubSub'
import { withCode } from '#/utils/withCode'
import { dashboardApi } from '../dashboardApi'
import { toChoices } from '../filterChoices'
import { parseReportDate } from '../parseReportDate'

const DAY = 'DD/MM/YYYY'

type Rm = { value: string; text: string }

/** State of the KPI dashboard's filter: end date and RM. Each change makes the charts reload. */
export function useKpiFilter() {
  const { TypeDashboard: block, kpiPeriod } = useAppSelector(state => state.dashboardState)
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const { code = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const own: Rm = { value: code, text: withCode(code, fullName) }
  const period = kpiPeriod === 'monthly' ? 'monthly' : 'daily'

  const [openedAt] = useState(() => new Date())
  const [end, setEnd] = useState<Date>()
  // The end date for the next request. `end` can be empty, but this date is always set.
  const newestEnd = useRef(openedAt)
  const [latest, setLatest] = useState(openedAt)
  const [rms, setRms] = useState([own])
  const [rm, setRm] = useState(own)
  const filterKey = `${block} ${period}`
  const [loadedKey, setLoadedKey] = useState('')
  const [takeTurn] = useState(newestOnly)

  const publishRequest = (toDate: string, rmCode: string) => {
    const request = { toDate, rmCode, period } as const
    publish('GET_DATA_SUMMARY_CHART', request)
    publish('GET_DATA_SUMMARY_4MONTH_CHART', request)
    publish('GET_DATA_AVG_CHART', request)
    publish('GET_DATA_DETAIL_CHART', request)
  }

  const loadForRm = (chosen: Rm) => publishRequest(dayjs(newestEnd.current).format(DAY), chosen.value)
  // An effect event gets the current `rm`, because the user may have changed it while the RMs were loading.
  const loadForSelectedRm = useEffectEvent(() => loadForRm(rm))
  const addRmOptions = useEffectEvent((found: Rm[]) =>
    setRms([own, ...found.filter(({ value }) => value !== own.value)]),
  )
  useEffect(() => {
    const isNewest = takeTurn()
    const loadOptions = async () => {
      const last = await fetchLastDay(block, period)
      if (!last || !isNewest()) return
      newestEnd.current = last
      setEnd(last)
      setLatest(last)
      const found = await fetchManagedRms(block, rsId)
      if (!isNewest()) return
      if (found.length > 0) addRmOptions(found)
      loadForSelectedRm()
    }
    loadOptions()
      .catch(error => isNewest() && showToast({ type: 'error', text1: toAppError(error).message }))
      .finally(() => isNewest() && setLoadedKey(filterKey))
    // Ignore responses that arrive after the division or period has changed, or after unmounting.
    return () => void takeTurn()
  }, [block, period, rsId, filterKey, takeTurn])

  return {
    /** True while the latest selectable date and the list of RMs are being loaded. */
    isFilterLoading: loadedKey !== filterKey,
    end,
    latest,
    rm,
    rms: toChoices(rms),
    chooseEnd(date: Date) {
      newestEnd.current = date
      setEnd(date)
      publishRequest(dayjs(date).format(period === 'monthly' ? 'MM/YYYY' : DAY), rm.value)
    },
    chooseRm(chosen: Rm) {
      setRm(chosen)
      loadForRm(chosen)
    },
  }
}

/** Returns the last day that has figures, or undefined if there is none. */
async function fetchLastDay(block: string, period: 'monthly' | 'daily') {
  if (period === 'daily') return dayjs().subtract(1, 'day').toDate()
  const { value } = await dashboardApi.fetchKPITimePoint({ divisionCode: block })
  return parseReportDate(value)?.toDate()
}

/** Loads the RMs whom the user manages. The list is empty if the user manages no branches. */
async function fetchManagedRms(block: string, rsId: string): Promise<Rm[]> {
  const branches = await dashboardApi.fetchBranchesByUser({ rsId, scope: 'VIEW' })
  if (branches.length === 0) return []
  const { content } = await organisationApi.fetchAllRM({
    crmIsActive: 'true',
    page: 0,
    rmBlock: block,
    rsId,
    scope: 'VIEW',
    search: '',
    size: 10_000,
  })
  return content.flatMap(({ t24Employee, hrisEmployee }) => {
    const code = t24Employee?.employeeCode
    return code ? { value: code, text: withCode(code, hrisEmployee?.fullName) } : []
  })
}
