/*
 * Connects the working calendar hook to the screen: the hook supplies the filter, the load state
 * and the handlers, and the period and option in the filter decide which view is drawn. Changes
 * from the filter bar, the views and the option switch all go back to the hook, so the parts never
 * talk to each other directly. The to-do list stands beside the calendar sheet and gets the same
 * loading and error state.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { getValueE } from '#/session/evaluateSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch } from '#/store/hooks'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { CalendarFilterBar } from './CalendarFilterBar'
import { CalendarOption } from './CalendarOption'
import { TodolistV2 } from './todos/TodolistV2'
import { useWorkingCalendar } from './useWorkingCalendar'
import { DayView } from './views/DayView'
import { ManagerWeekView } from './views/ManagerWeekView'
import { MonthView } from './views/MonthView'
import { PersonalWeekView } from './views/PersonalWeekView'

/**
 * Keyed by the period of the filter. The managers' week grid isn't listed, because it needs more
 * props than these views share.
 */
const views = { month: MonthView, week: PersonalWeekView, day: DayView }

/** Calendar with the user's own events, or the events of the RMs whom the user manages. */
export function CalendarV2() {
  const calendar = useWorkingCalendar()
  const { filter, loading, errorString } = calendar
  const { rsId } = usePermission(AppConstants.RS_NAME.CALENDAR_SME)
  const dispatch = useAppDispatch()
  // Requested once per mount, with the resource id of the calendar permission.
  useEffectOnce(() => {
    dispatch(getValueE(rsId))
  })

  // Built here and handed to the views as an element, so each view can place the switch without
  // knowing about options or managed RMs.
  const option = (
    <CalendarOption
      managedRms={calendar.managedRms}
      onChoose={calendar.changeOption}
      option={filter.option}
    />
  )
  // The props that all views share, including the managers' grid.
  const period = { date: filter.date, loading, onChangeDate: calendar.showDate, option }
  // Both conditions are needed. For example, week with the RM option gives the grid, week with the
  // personal option gives PersonalWeekView, and month uses MonthView with either option.
  const isGrid = filter.period === 'week' && filter.option === AppConstants.OPTION_VIEW_CALENDAR.RM
  // The capital letter matters: JSX would take a lowercase name for a built-in element and not for
  // this variable.
  const View = views[filter.period]
  return (
    <AppView style={styles.screen}>
      <AppViewWithErrorAndLoading
        errorString={errorString}
        // Retry with today, because the server may have rejected the selected date.
        retryPress={() => calendar.showDate(new Date())}
        style={styles.sheet}
        styleError={[styles.sheet, styles.error]}
      >
        <CalendarFilterBar filter={filter} onChange={calendar.changeFilter} />
        {isGrid ? (
          <ManagerWeekView
            {...period}
            handleSearch={calendar.search}
            more={calendar.more}
            rms={filter.rms}
            rows={calendar.rows}
          />
        ) : (
          <View {...period} />
        )}
      </AppViewWithErrorAndLoading>
      <TodolistV2 errorString={errorString} loading={loading} />
    </AppView>
  )
}

/**
 * The sheet style is applied to the error state as well, so the card keeps its look when a load
 * fails.
 */
const styles = StyleSheet.create({
  error: { justifyContent: 'center' },
  screen: { flex: 1, marginBottom: spacing.normal, marginHorizontal: spacing.normal },
  sheet: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flex: 1,
    gap: spacing.sm,
    padding: spacing.normal,
  },
})
