import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit'
import { type createLoad, keepStatus, type LoadStatus } from './createLatestThunk'

/** How the server ranks: the largest balances of the day or the largest changes, from the top or from the bottom. */
export type Order = { orderBy: string; sortBy: string }

/** The first customers of a ranking, of which the device shows a page at a time. */
export type TopList<Row> = LoadStatus & {
  data: Row[]
  /** Counted from 1. */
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

/** Lets a load fill its list, which begins on the first page each time. */
export function keepList<State, Row, Argument>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  load: ReturnType<typeof createLoad<Row[], Argument>>,
  listOf: (state: Draft<State>, argument: Argument) => TopList<Row>,
) {
  builder
    .addMatcher(load.pending.match, (state, { meta }) => {
      Object.assign(listOf(state, meta.arg), { data: [], pageSelected: 1 })
    })
    .addMatcher(load.fulfilled.match, (state, { meta, payload }) => {
      listOf(state, meta.arg).data = payload
    })
  keepStatus(builder, load, listOf)
}
