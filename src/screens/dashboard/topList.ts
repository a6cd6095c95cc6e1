import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit'
import { addStatusMatchers, type createLatestThunk, type LoadStatus } from './createLatestThunk'

/** Sort order of a list of top customers. `orderBy` is the sorted column, `sortBy` is "DESC" or "ASC". */
export type Order = { orderBy: string; sortBy: string }

/** A list of top customers. All rows are loaded at once and shown in pages. */
export type TopList<Row> = LoadStatus & {
  data: Row[]
  /** Number of the list's current page, starting at 1. */
  pageSelected: number
  order: Order
}

export const PAGE_SIZE = 10

export const emptyList: TopList<never> = {
  loading: true,
  data: [],
  pageSelected: 1,
  order: { orderBy: 'DAY', sortBy: 'DESC' },
}

/** Adds reducers that store the rows from `load`. */
export function addListMatchers<State, Row, Argument>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  load: ReturnType<typeof createLatestThunk<Row[], Argument>>,
  listOf: (state: Draft<State>, argument: Argument) => TopList<Row>,
) {
  builder
    .addMatcher(load.pending.match, (state, { meta }) => {
      Object.assign(listOf(state, meta.arg), { data: [], pageSelected: 1 })
    })
    .addMatcher(load.fulfilled.match, (state, { meta, payload }) => {
      listOf(state, meta.arg).data = payload
    })
  addStatusMatchers(builder, load, listOf)
}
