/*
 * Builds a search criterion whose date range is read from and written to the Redux store. The
 * caller supplies a selector and an action creator for each end, so the same field serves
 * different slices.
 */
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit'
import { DateRangeField } from '#/components/dates/DateRangeField'
import type { SearchCriterion } from '#/components/fields/SearchField'
import type { DateBound } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { RootState } from '#/store/store'

type Range = {
  label: string
  start: (state: RootState) => DateBound
  setStart: ActionCreatorWithPayload<DateBound>
  end: (state: RootState) => DateBound
  setEnd: ActionCreatorWithPayload<DateBound>
}

/** Returns a search criterion that keeps its date range in the Redux store. */
export function dateRangeCriterion(range: Range): SearchCriterion {
  // The field is a component element, not a direct call, because its hooks must run during render.
  // Callers can therefore build the criterion outside a component, as a constant.
  return { kind: 'other', label: range.label, span: 2, field: <StoredDateRange {...range} /> }
}

function StoredDateRange({ label, start, setStart, end, setEnd }: Range) {
  const dispatch = useAppDispatch()
  return (
    <DateRangeField
      end={useAppSelector(end)}
      name={label}
      onEnd={day => dispatch(setEnd(day))}
      onStart={day => dispatch(setStart(day))}
      start={useAppSelector(start)}
    />
  )
}
