/*
 * Builds the pickers for the branch, RM and status of the target being edited. They hold no state
 * of their own: values come from `updateRequest` in the store, and each choice is dispatched back
 * as a whole new request.
 */
import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { CodePicker } from './CodePicker'
import type { TargetUpdateRequest } from './saleTypes'
import { setUpdateRequest } from './sellTargetSlice'
import { useBranchRm } from './useBranchRm'

/** Returns the input fields for editing a target, or undefined while no target is being edited. */
export function useTargetFields(showsErrors: boolean) {
  const dispatch = useAppDispatch()
  const request = useAppSelector(state => state.sellTargetState.updateRequest)
  const { branches, rmsOf, firstRmOf } = useBranchRm()
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.TARGET_STATUS) ?? []
  // This return has to stay below the hooks, because React needs the same hooks to run in every
  // render.
  if (!request) return undefined

  // Starts from the request of this render, so a second call in the same handler would undo the
  // first. The branch picker therefore passes the new branch and its first RM in one call, which
  // also keeps an RM of the old branch from staying selected.
  const change = (part: Partial<TargetUpdateRequest>) => dispatch(setUpdateRequest({ ...request, ...part }))
  return {
    branch: (
      <CodePicker
        isHaveSearch
        hasNoTitle
        label={translate('target_branch')}
        onChange={branch => change({ targetBranchCode: branch, targetRMCode: firstRmOf(branch) })}
        options={branches}
        value={request.targetBranchCode}
      />
    ),
    rm: (
      <CodePicker
        error={showsErrors && !request.targetRMCode ? translate('required_select') : undefined}
        isHaveSearch
        hasNoTitle
        label={translate('target_rm')}
        onChange={rm => change({ targetRMCode: rm })}
        options={rmsOf(request.targetBranchCode)}
        value={request.targetRMCode}
      />
    ),
    status: (
      <CodePicker
        hasNoTitle
        label={translate('customer_status')}
        onChange={status => change({ targetStatus: status })}
        // The user can't select status 3, which means "converted into a sale".
        options={statuses.filter(({ code }) => code === '1' || code === '2')}
        value={request.targetStatus}
      />
    ),
  }
}
