import { useDispatch, useSelector, useStore } from 'react-redux'
import type { AppDispatch, RootState } from './store'

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()

/**
 * Returns a function that reads the current state. Use it in event handlers, where a selector would cause
 * unnecessary renders.
 */
export const useGetState = () => useStore<RootState>().getState
