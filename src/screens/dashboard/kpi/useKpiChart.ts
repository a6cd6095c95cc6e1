/*
 * Connects one KPI chart to the dashboard's filter. A message on the chart's topic starts a
 * request, the answer goes to the store through the given action, and loading and error state stay
 * local to the chart. Both new requests and retries go through send, which lets only the newest
 * one change anything.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { useState } from 'react'
import { toAppError } from '#/api/createAppError'
import { newestOnly } from '#/api/newestOnly'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import type { Topic } from '#/utils/pubSub'
import { usePubSub } from '#/utils/usePubSub'
import type { KpiPeriod, KpiQuery } from './kpiTypes'

type KpiChart<Answer> = {
  /**
   * Limits the topics to those that carry a chart request, so 'CHANGE_CHART_DETAIL_CHART' is
   * rejected by the compiler.
   */
  topic: Extract<Topic, `GET_DATA_${string}`>
  load: (query: KpiQuery, period: KpiPeriod | '') => Promise<Answer>
  store: (answer: Answer) => UnknownAction
}

/** Loads the data of a KPI chart each time the dashboard's filter changes. */
export function useKpiChart<Answer>({ topic, load, store }: KpiChart<Answer>) {
  const dispatch = useAppDispatch()
  const permission = usePermission(AppConstants.RS_NAME.DASHBOARD)
  const { TypeDashboard: divisionCode, kpiPeriod } = useAppSelector(state => state.dashboardState)
  // useState calls newestOnly once and keeps the function it returns, so all requests of this
  // chart share one sequence.
  const [takeTurn] = useState(newestOnly)
  const [lastRequest, setLastRequest] = useState({ rmCode: '', toDate: '' })
  const [status, setStatus] = useState({ loading: false, errorString: '' })

  const send = ({ rmCode, toDate }: typeof lastRequest, period: KpiPeriod | '') => {
    const isNewest = takeTurn()
    // Remembered for retryPress, which has no message to take the RM and date from.
    setLastRequest({ rmCode, toDate })
    setStatus({ loading: true, errorString: '' })
    load({ rmCode, toDate, ...permission, divisionCode }, period).then(
      answer => {
        // A slow answer for an earlier filter is dropped here, before it can overwrite newer
        // figures or end their loading state.
        if (!isNewest()) return
        dispatch(store(answer))
        setStatus({ loading: false, errorString: '' })
      },
      error => isNewest() && setStatus({ loading: false, errorString: toAppError(error).message }),
    )
  }
  usePubSub(topic, (_, request) => send(request, request.period))

  return { ...status, retryPress: () => send(lastRequest, kpiPeriod) }
}
