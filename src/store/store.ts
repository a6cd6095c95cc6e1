import { configureStore } from '@reduxjs/toolkit'
import { rootreducer } from './rootReducer'

export const store = configureStore({
  reducer: rootreducer,
  // Redux Toolkit's development checks warn about `Date` objects, and are slow with thousands of rows.
  middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
})

export type RootState = ReturnType<typeof rootreducer>
export type AppDispatch = typeof store.dispatch
