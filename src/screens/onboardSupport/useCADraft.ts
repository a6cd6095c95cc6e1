import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { store } from '#/store/store'
import { setUpdateParamCARequest } from './onboardSupportSlice'
import type { CADraft } from './onboardSupportTypes'

/** What has been changed of the open CA registration; every card adds its own to what is there at that moment. */
export function useCADraft() {
  const dispatch = useAppDispatch()
  return {
    draft: useAppSelector(state => state.onboardSupportState.updateParamCARequest),
    patch: (changes: CADraft) => {
      const { updateParamCARequest } = store.getState().onboardSupportState
      dispatch(setUpdateParamCARequest({ ...updateParamCARequest, ...changes }))
    },
  }
}
