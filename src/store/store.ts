import { configureStore } from '@reduxjs/toolkit'
import { rootreducer } from './rootReducer'

export const store = configureStore({
  reducer: rootreducer,
  // Criteria may hold date values, and lists of thousands of rows are too many to check at each action.
  middleware: getDefault => getDefault({ serializableCheck: false, immutableCheck: false }),
})

export type RootState = ReturnType<typeof rootreducer>
export type AppDispatch = typeof store.dispatch
