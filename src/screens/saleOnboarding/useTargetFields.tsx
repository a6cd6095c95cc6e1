import { translate } from '#/i18n/translate'
import { useCommon } from '#/session/AppCommonProvider'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { ChoiceField } from './CodePicker'
import type { TargetUpdateRequest } from './saleTypes'
import { setUpdateRequest } from './sellTargetSlice'
import { useBranchRm } from './useBranchRm'

/** What of the open target can be changed, while it is being changed. Only the lack of an RM has a save refused. */
export function useTargetFields(isRefused: boolean) {
  const dispatch = useAppDispatch()
  const request = useAppSelector(state => state.sellTargetState.updateRequest)
  const { branches, rmsOf, firstRmOf } = useBranchRm()
  const statuses = useCommon().listCommonByCode(AppConstants.COMMON_CODE.TARGET_STATUS) ?? []
  if (!request) return undefined

  const change = (part: Partial<TargetUpdateRequest>) => dispatch(setUpdateRequest({ ...request, ...part }))
  return {
    branch: (
      <ChoiceField
        isHaveSearch
        isUntitled
        label={translate('target_branch')}
        onChange={branch => change({ targetBranchCode: branch, targetRMCode: firstRmOf(branch) })}
        options={branches}
        value={request.targetBranchCode}
      />
    ),
    rm: (
      <ChoiceField
        error={isRefused && !request.targetRMCode ? translate('required_select') : undefined}
        isHaveSearch
        isUntitled
        label={translate('target_rm')}
        onChange={rm => change({ targetRMCode: rm })}
        options={rmsOf(request.targetBranchCode)}
        value={request.targetRMCode}
      />
    ),
    status: (
      <ChoiceField
        isUntitled
        label={translate('customer_status')}
        onChange={status => change({ targetStatus: status })}
        // Only the switch to sale gives the third.
        options={statuses.filter(({ code }) => code === '1' || code === '2')}
        value={request.targetStatus}
      />
    ),
  }
}
