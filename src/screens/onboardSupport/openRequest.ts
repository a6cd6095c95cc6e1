import { store } from '#/store/store'
import { setDetailInfo, setUpdateParamCARequest } from './onboardSupportSlice'
import type { ApprovalStep, CADraft, Corrections, OnboardSupportRequest } from './onboardSupportTypes'

const readRequest = () => store.getState().onboardSupportState.requestSupportInfo

/**
 * Whether the store still contains this support request. Check this before using a response that may arrive
 * late.
 */
export const isOpenRequest = (id: OnboardSupportRequest['id']) => readRequest().id === id

/** Updates the support request with this ID in the store. Does nothing if the store no longer contains it. */
export function patchRequest(
  id: OnboardSupportRequest['id'],
  change: (request: OnboardSupportRequest) => Partial<OnboardSupportRequest>,
) {
  const request = readRequest()
  if (isOpenRequest(id)) store.dispatch(setDetailInfo({ ...request, ...change(request) }))
}

/**
 * Returns the RM's changes to the online banking registration. Don't call this while rendering: the component
 * wouldn't update after the next change.
 */
export const readDraft = () => store.getState().onboardSupportState.updateParamCARequest

export function patchDraft(changes: CADraft) {
  store.dispatch(setUpdateParamCARequest({ ...readDraft(), ...changes }))
}

export const noCorrections: Corrections = { mst: '', name: '', gttt: '', date: '' }

/** Returns the RM's corrections of the OCR data. The store contains only valid ones. */
export const readCorrections = () => store.getState().onboardSupportState.updateRequestSupportParams

export const sortSteps = (steps: ApprovalStep[]) => [...steps].sort((a, b) => Number(a.name) - Number(b.name))

/** Whether the bank has already identified the customer. */
export const isIdentified = ({ sector }: OnboardSupportRequest) => !!sector && sector !== '1906'
