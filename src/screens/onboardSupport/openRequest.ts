import { store } from '#/store/store'
import { setDetailInfo } from './onboardSupportSlice'
import type { ApprovalStep, OnboardSupportRequest } from './onboardSupportTypes'

/** Changes the open request as it is by now. An answer about one that has been left changes nothing. */
export function patchRequest(
  id: OnboardSupportRequest['id'],
  change: (request: OnboardSupportRequest) => Partial<OnboardSupportRequest>,
) {
  const { requestSupportInfo } = store.getState().onboardSupportState
  if (requestSupportInfo.id !== id) return
  store.dispatch(setDetailInfo({ ...requestSupportInfo, ...change(requestSupportInfo) }))
}

export const sortSteps = (steps: ApprovalStep[] | null | undefined) =>
  [...(steps ?? [])].sort((a, b) => Number(a.name) - Number(b.name))

/** Only customers whom the bank has not identified yet need a registration. */
export const isIdentified = ({ sector }: OnboardSupportRequest) => !!sector && sector !== '1906'
