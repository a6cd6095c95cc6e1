import { organisationApi, type UserBranch } from '#/api/organisationApi'
import { useLoad } from '#/api/useLoad'
import type { RmRow } from '#/components/menus/RmMultiPickerV2'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { useRmOptions } from '#/session/useRmOptions'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { AppConstants } from '#/utils/constants'
import { withCode } from '#/utils/withCode'
import { dataBranch, dataRM } from './warningSliceV2'

/** Loads the branch and RM options of the search panel into the store. */
export function useWarningOptions() {
  const dispatch = useAppDispatch()
  const permission = usePermission(AppConstants.RS_NAME.RM)
  const user = useAppUser().getBasiclUserLoginInfo()
  useRmOptions({
    branches: useAppSelector(state => state.warningSliceV2.BranchCode),
    // Set an empty `code` for "All RMs", the option without an `hrsCode`. The picker then deselects "All RMs"
    // when the user selects an RM.
    onChange: rms => dispatch(dataRM(rms.map(rm => (rm.hrsCode ? rm : { ...rm, code: '' })))),
  })

  const own = branchRow({ code: user?.branch ?? '', name: user?.branchName ?? '' })
  useLoad({
    key: ['warningBranches', permission],
    load: () =>
      organisationApi
        .fetchAllBranchesByUser(permission)
        .then(branches => branches.map(branchRow))
        // If loading fails, the user's own branch is the only option.
        .catch(() => []),
    store: branches => dispatch(dataBranch(branches.length > 1 ? [all, ...branches] : [own])),
  })
}

const all: RmRow = { fullName: 'Tất cả', hrsCode: null, code: '' }

const branchRow = ({ code, name }: UserBranch): RmRow => ({
  fullName: withCode(code, name),
  hrsCode: code,
  code,
})
