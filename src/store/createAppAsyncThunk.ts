import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit'
import type { AppError } from '#/api/appError'
import { toAppError } from '#/api/createAppError'
import type { RootState } from './store'

interface Config {
  state: RootState
  serializedErrorType: AppError
}

/** An asynchronous action whose `error`, when it fails, is the record that its call rejected with. */
export function createAppAsyncThunk<Result, Argument = void>(
  type: string,
  load: (argument: Argument, api: GetThunkAPI<Config>) => Promise<Result>,
) {
  return createAsyncThunk<Result, Argument, Config>(type, load, {
    serializeError: toAppError,
  })
}
