import { useDispatch, useSelector, useStore } from 'react-redux'
import type { AppDispatch, RootState } from './store'

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()

/** Reads the state when something happens, never while drawing: a selector would draw anew with every key typed. */
export const useGetState = () => useStore<RootState>().getState
