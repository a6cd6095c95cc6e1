/*
 * Holds the end date and RM chosen for the KPI charts and publishes them to four chart topics.
 * When the hook mounts, and when the block, period or `rsId` changes, the effect finds the last
 * day with figures, then the RMs to offer, and then publishes a request. The two choose functions
 * store a choice and publish it at once. They pass the new value straight to `load`, because state
 * set in a handler is visible only in the next render.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { AppError } from '#/api/appError'
import { showToast } from '#/components/AppToastHost'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { dayjs } from '#/utils/dates'
import { publish } from '#/utils/pubSub'
import { dashboardApi } from '../dashboardApi'
import { toChoices } from '../filterChoices'

const DAY = 'DD/MM/YYYY'

type Rm = { value: string; text: string }

/** Up to when and for which RM the KPI are shown. The charts hear of every choice through their topics. */
export function useKpiWindow() {
  const { TypeDashboard: block, kpiPeriod } = useAppSelector(state => state.dashboardState)
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.KH360)?.rsid ?? ''
  const { code = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const own: Rm = { value: code, text: `${code} - ${fullName}` }
  const period = kpiPeriod === 'monthly' ? 'monthly' : 'daily'

  // Fixed at mount, so that `endText` doesn't drift between renders while `end` is still unset.
  const [opened] = useState(() => new Date())
  const [end, setEnd] = useState<Date>()
  const [latest, setLatest] = useState(opened)
  const [rms, setRms] = useState([own])
  const [rm, setRm] = useState(own)
  // Changes in the same render as the block or period, so `isSettling` turns true at once, before
  // the effect has run. It always contains a space, so it never equals the initial ''.
  const asked = `${block} ${period}`
  const [settled, setSettled] = useState('')

  const load = (toDate: string, rmCode: string) => {
    const request = { toDate, rmCode, period } as const
    publish('GET_DATA_SUMMARY_CHART', request)
    publish('GET_DATA_SUMMARY_4MONTH_CHART', request)
    publish('GET_DATA_AVG_CHART', request)
    publish('GET_DATA_DETAIL_CHART', request)
  }

  const endText = dayjs(end ?? opened).format(DAY)
  // What was picked while the RMs were loading counts.
  const loadChosen = useEffectEvent(() => load(endText, rm.value))
  // `own` is a new object in each render. Reading it in an effect event keeps it out of the
  // effect's dependencies, where it would restart the loading after every render.
  const offerRms = useEffectEvent((found: Rm[]) =>
    setRms([own, ...found.filter(({ value }) => value !== own.value)]),
  )
  useEffect(() => {
    let isCurrent = true
    const open = async () => {
      const last = await lastDay(block, period)
      // Without a last day nothing is published here, but `finally` still ends the settling.
      if (!last || !isCurrent) return
      setEnd(last)
      setLatest(last)
      const found = await managedRms(block, rsId)
      if (!isCurrent) return
      if (found.length > 0) offerRms(found)
      loadChosen()
    }
    open()
      .catch((error: AppError) => isCurrent && showToast({ type: 'error', text1: error.message }))
      .finally(() => isCurrent && setSettled(asked))
    // Late replies for an earlier block or period must neither replace newer state nor show their
    // error.
    return () => {
      isCurrent = false
    }
  }, [block, period, rsId, asked])

  return {
    /** Whether it is still to be found out what there is to show. */
    isSettling: settled !== asked,
    end,
    latest,
    rm,
    rms: toChoices(rms),
    chooseEnd(date: Date) {
      setEnd(date)
      load(dayjs(date).format(period === 'monthly' ? 'MM/YYYY' : DAY), rm.value)
    },
    chooseRm(chosen: Rm) {
      setRm(chosen)
      load(endText, chosen.value)
    },
  }
}

/** The last day that there are figures for, if any. */
async function lastDay(block: string, period: 'monthly' | 'daily') {
  // Needs no request: on 10 March, the result is 9 March.
  if (period === 'daily') return dayjs().subtract(1, 'day').toDate()
  const { value } = await dashboardApi.fetchKPITimePoint({ divisionCode: block })
  return value ? dayjs(value, DAY).toDate() : undefined
}

/** The RMs below a manager; an RM has none. */
async function managedRms(block: string, rsId: string): Promise<Rm[]> {
  const branches = await dashboardApi.fetchBranchesByUser({ rsId, scope: 'VIEW' })
  if (!branches?.length) return []
  const { content } = await dashboardApi.fetchAllRM({
    crmIsActive: 'true',
    page: 0,
    rmBlock: block,
    rsId,
    scope: 'VIEW',
    search: '',
    size: 10_000,
  })
  return (content ?? []).flatMap(({ t24Employee, hrisEmployee }) => {
    const code = t24Employee?.employeeCode
    // The empty array makes `flatMap` drop an employee who has no code.
    return code ? { value: code, text: `${code} - ${hrisEmployee?.fullName ?? ''}` } : []
  })
}
