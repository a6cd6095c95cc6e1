import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { newestOnly } from '#/api/newestOnly'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'

type Loader<Result, Argument> = Parameters<typeof createAppAsyncThunk<Result, Argument>>[1]
type Load<Result, Argument> = ReturnType<typeof createAppAsyncThunk<Result, Argument>>

/**
 * An asynchronous action that fills a slice. When several are under way for the same argument, only the newest
 * counts: an older one ends as aborted, whatever it brought.
 */
export function createLoad<Result, Argument = void>(
  type: string,
  load: Loader<Result, Argument>,
): Load<Result, Argument> {
  const turns = new Map<Argument, ReturnType<typeof newestOnly>>()
  return createAppAsyncThunk<Result, Argument>(type, (argument, api) => {
    const takeTurn = turns.get(argument) ?? newestOnly()
    turns.set(argument, takeTurn)
    const isNewest = takeTurn()
    return load(argument, api).finally(() => isNewest() || api.abort())
  })
}

/** What a slice knows of a load besides its data. */
export type LoadStatus = { loading: boolean; error?: AppError }

/** Keeps the status of a load. What becomes of its answer the slice says in cases of its own, before this. */
export function keepStatus<State, Result, Argument>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  load: Load<Result, Argument>,
  statusOf: (state: Draft<State>, argument: Argument) => LoadStatus,
) {
  builder
    .addMatcher(load.pending.match, (state, { meta }) => {
      Object.assign(statusOf(state, meta.arg), { loading: true, error: undefined })
    })
    .addMatcher(load.fulfilled.match, (state, { meta }) => {
      statusOf(state, meta.arg).loading = false
    })
    .addMatcher(load.rejected.match, (state, { meta, error }) => {
      if (!meta.aborted) Object.assign(statusOf(state, meta.arg), { loading: false, error })
    })
}
