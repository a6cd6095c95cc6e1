import { expect, test, vi } from 'vitest'
import { publish, subscribe, unsubscribe } from '#/utils/pubSub'

test('every subscriber of a topic is called until it unsubscribes, even if another one fails', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {})
  const failing = subscribe('CHANGE_CHART_DETAIL_CHART', () => {
    throw new Error('broken')
  })
  const chart = vi.fn()
  const calendar = vi.fn()
  const chartToken = subscribe('CHANGE_CHART_DETAIL_CHART', chart)
  const calendarToken = subscribe('RELOAD_CALENDAR', calendar)

  publish('CHANGE_CHART_DETAIL_CHART', { type: 'percent' })
  expect(chart.mock.calls).toEqual([['CHANGE_CHART_DETAIL_CHART', { type: 'percent' }]])
  expect(report).toHaveBeenCalledOnce()
  expect(calendar).not.toHaveBeenCalled()

  unsubscribe(chartToken)
  unsubscribe(failing)
  publish('CHANGE_CHART_DETAIL_CHART', { type: 'value' })
  publish('RELOAD_CALENDAR')
  expect(chart).toHaveBeenCalledOnce()
  expect(calendar.mock.calls).toEqual([['RELOAD_CALENDAR']])
  unsubscribe(calendarToken)
})
