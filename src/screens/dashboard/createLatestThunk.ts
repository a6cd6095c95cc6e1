import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { newestOnly } from '#/api/newestOnly'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'

type Loader<Result, Argument> = Parameters<typeof createAppAsyncThunk<Result, Argument>>[1]
type Load<Result, Argument> = ReturnType<typeof createAppAsyncThunk<Result, Argument>>

/** Creates a thunk. If calls with the same argument overlap, only the result of the last one is used. */
export function createLatestThunk<Result, Argument = void>(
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

/** Loading state and error of a request, as kept in a slice. */
export type LoadStatus = { loading: boolean; error?: AppError }

/**
 * Adds reducers that update `loading` and `error` for the thunk `load`. Call this after all `addCase` calls.
 */
export function addStatusMatchers<State, Result, Argument>(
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
