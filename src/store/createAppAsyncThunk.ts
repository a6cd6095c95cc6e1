import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import type { RootState } from './store'

interface Config {
  state: RootState
  serializedErrorType: AppError
}

/** Like `createAsyncThunk`, but a rejected action contains an `AppError` as its `error`. */
export function createAppAsyncThunk<Result, Argument = void>(
  type: string,
  load: (argument: Argument, api: GetThunkAPI<Config>) => Promise<Result>,
) {
  return createAsyncThunk<Result, Argument, Config>(type, load, {
    serializeError: toAppError,
  })
}
