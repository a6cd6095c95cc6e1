import { configureStore } from '@reduxjs/toolkit'
import { rootreducer } from './rootReducer'

export const store = configureStore({
  reducer: rootreducer,
  // Redux Toolkit's development checks are disabled. Search criteria can contain `Date` objects, and checking
  // thousands of rows after each action is slow.
  middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
})

export type RootState = ReturnType<typeof rootreducer>
export type AppDispatch = typeof store.dispatch
