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
import { reportDay } from '../parseReportDate'

const DAY = 'DD/MM/YYYY'

type Rm = { value: string; text: string }

/** Up to when and for which RM the KPI are shown. The charts hear of every choice through their topics. */
export function useKpiWindow() {
  const { TypeDashboard: block, kpiPeriod } = useAppSelector(state => state.dashboardState)
  const { rsId } = usePermission(AppConstants.RS_NAME.KH360)
  const { code = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const own: Rm = { value: code, text: withCode(code, fullName) }
  const period = kpiPeriod === 'monthly' ? 'monthly' : 'daily'

  const [opened] = useState(() => new Date())
  const [end, setEnd] = useState<Date>()
  // The RMs can be there before a new end is drawn.
  const newestEnd = useRef(opened)
  const [latest, setLatest] = useState(opened)
  const [rms, setRms] = useState([own])
  const [rm, setRm] = useState(own)
  const asked = `${block} ${period}`
  const [settled, setSettled] = useState('')
  const [takeTurn] = useState(newestOnly)

  const load = (toDate: string, rmCode: string) => {
    const request = { toDate, rmCode, period } as const
    publish('GET_DATA_SUMMARY_CHART', request)
    publish('GET_DATA_SUMMARY_4MONTH_CHART', request)
    publish('GET_DATA_AVG_CHART', request)
    publish('GET_DATA_DETAIL_CHART', request)
  }

  const loadOf = (chosen: Rm) => load(dayjs(newestEnd.current).format(DAY), chosen.value)
  // What was picked while the RMs were loading counts.
  const loadChosen = useEffectEvent(() => loadOf(rm))
  const offerRms = useEffectEvent((found: Rm[]) =>
    setRms([own, ...found.filter(({ value }) => value !== own.value)]),
  )
  useEffect(() => {
    const isNewest = takeTurn()
    const open = async () => {
      const last = await lastDay(block, period)
      if (!last || !isNewest()) return
      newestEnd.current = last
      setEnd(last)
      setLatest(last)
      const found = await managedRms(block, rsId)
      if (!isNewest()) return
      if (found.length > 0) offerRms(found)
      loadChosen()
    }
    open()
      .catch(error => isNewest() && showToast({ type: 'error', text1: toAppError(error).message }))
      .finally(() => isNewest() && setSettled(asked))
    // Nor does it count once the page has gone.
    return () => void takeTurn()
  }, [block, period, rsId, asked, takeTurn])

  return {
    /** Whether it is still to be found out what there is to show. */
    isSettling: settled !== asked,
    end,
    latest,
    rm,
    rms: toChoices(rms),
    chooseEnd(date: Date) {
      newestEnd.current = date
      setEnd(date)
      load(dayjs(date).format(period === 'monthly' ? 'MM/YYYY' : DAY), rm.value)
    },
    chooseRm(chosen: Rm) {
      setRm(chosen)
      loadOf(chosen)
    },
  }
}

/** The last day that there are figures for, if any. */
async function lastDay(block: string, period: 'monthly' | 'daily') {
  if (period === 'daily') return dayjs().subtract(1, 'day').toDate()
  const { value } = await dashboardApi.fetchKPITimePoint({ divisionCode: block })
  return reportDay(value)?.toDate()
}

/** The RMs below a manager; an RM has none. */
async function managedRms(block: string, rsId: string): Promise<Rm[]> {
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
