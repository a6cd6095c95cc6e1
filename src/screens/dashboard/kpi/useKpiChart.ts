import type { UnknownAction } from '@reduxjs/toolkit'
import { createContext, use, useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import type { Topic } from '#/utils/pubSub'
import { usePubSub } from '#/utils/usePubSub'
import type { KpiPeriod, KpiQuery } from './kpiTypes'

type KpiChart<Answer> = {
  topic: Extract<Topic, `GET_DATA_${string}`>
  load: (query: KpiQuery, period: KpiPeriod | '') => Promise<Answer>
  store: (answer: Answer) => UnknownAction
}

/** Whether the charts have yet to hear what they are to show. */
export const KpiSettling = createContext(false)

/** The load of one KPI chart: whenever its topic asks for an RM and a time, and again after a failure. */
export function useKpiChart<Answer>({ topic, load, store }: KpiChart<Answer>) {
  const dispatch = useAppDispatch()
  const rsId = useCommon().rsIdByName(AppConstants.RS_NAME.DASHBOARD)?.rsid ?? ''
  const { TypeDashboard: divisionCode, kpiPeriod } = useAppSelector(state => state.dashboardState)
  const [newest] = useState(newestOnly)
  const [last, setLast] = useState({ rmCode: '', toDate: '' })
  const [status, setStatus] = useState({ loading: false, errorString: '' })
  const isSettling = use(KpiSettling)

  const ask = async ({ rmCode, toDate }: typeof last, period: KpiPeriod | '') => {
    setLast({ rmCode, toDate })
    setStatus({ loading: true, errorString: '' })
    let errorString = ''
    try {
      const query: KpiQuery = { rmCode, toDate, rsId, scope: 'VIEW', divisionCode }
      dispatch(store(await newest(load(query, period))))
    } catch (error) {
      errorString = toAppError(error).message
    }
    setStatus({ loading: false, errorString })
  }
  usePubSub(topic, (_, request) => {
    ask(request, request.period)
  })

  return { ...status, loading: status.loading || isSettling, retryPress: () => ask(last, kpiPeriod) }
}
