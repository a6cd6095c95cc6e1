import { store } from '#/store/store'
import { setDetailInfo, setUpdateParamCARequest } from './onboardSupportSlice'
import type { ApprovalStep, CADraft, Corrections, OnboardSupportRequest } from './onboardSupportTypes'

const readRequest = () => store.getState().onboardSupportState.requestSupportInfo

/** For an answer that may come after its request has been left. */
export const isOpenRequest = (id: OnboardSupportRequest['id']) => readRequest().id === id

/** Changes the open request as it is by now. An answer about one that has been left changes nothing. */
export function patchRequest(
  id: OnboardSupportRequest['id'],
  change: (request: OnboardSupportRequest) => Partial<OnboardSupportRequest>,
) {
  const request = readRequest()
  if (isOpenRequest(id)) store.dispatch(setDetailInfo({ ...request, ...change(request) }))
}

/** What has been changed of its CA registration. It changes with every letter, so no tab is drawn from it. */
export const readDraft = () => store.getState().onboardSupportState.updateParamCARequest

export function patchDraft(changes: CADraft) {
  store.dispatch(setUpdateParamCARequest({ ...readDraft(), ...changes }))
}

export const noCorrections: Corrections = { mst: '', name: '', gttt: '', date: '' }

/** Those of its papers that have passed their tests. */
export const readCorrections = () => store.getState().onboardSupportState.updateRequestSupportParams

export const sortSteps = (steps: ApprovalStep[]) => [...steps].sort((a, b) => Number(a.name) - Number(b.name))

/** Only customers whom the bank has not identified yet need a registration. */
export const isIdentified = ({ sector }: OnboardSupportRequest) => !!sector && sector !== '1906'
