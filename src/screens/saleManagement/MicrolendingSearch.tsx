/*
 * Renders the search panel of the small loans list and fills its pickers. Each field reads its
 * value from `microlendingSlice` and dispatches changes back to it, so the panel holds no state of
 * its own. The RM and branch options are loaded separately, put into the same slice, and reach the
 * pickers from there on a later render. Until then the pickers show whatever options the slice
 * already holds.
 */
import { fetchAllRms, organisationApi } from '#/api/organisationApi'
import { useLoad } from '#/api/useLoad'
import type { SearchCriterion } from '#/components/fields/SearchField'
import { useAppUser } from '#/session/AppUserProvider'
import { usePermission } from '#/session/usePermission'
import { branchOptions } from '#/store/branchOptions'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { rmOptions } from '#/store/rmOptions'
import { AppConstants } from '#/utils/constants'
import { convertString } from '#/utils/empty'
import { ListSearch } from './ListSearch'
import { dataBranch, dataRM, getBranch, getMiningStatus, getRmCode } from './microlendingSlice'

export function MicrolendingSearch() {
  const dispatch = useAppDispatch()
  // These are the picker options, not the chosen values. The chosen ones are read by the `value`
  // functions below.
  const { DataRM, DataBranch } = useAppSelector(state => state.microlendingSlice)
  useLoadPickerOptions()

  // The status values are strings here, while the rows of the list carry numbers. `convertString`
  // adapts the stored status to the menu.
  const quick: SearchCriterion[] = [
    {
      kind: 'menu',
      label: 'Trạng thái',
      options: [
        { text: 'Tất cả', value: null, key: 0 },
        { text: 'Hoàn thành', value: '900', key: 1 },
        { text: 'Đã huỷ', value: '901', key: 2 },
        { text: 'Đang thực hiện', value: '700', key: 3 },
      ],
      value: state => convertString(state.microlendingSlice.statusId),
      // An empty value is stored as null, which is also the value of the "Tất cả" option, so the
      // slice has one form for "no status chosen". '900' is stored unchanged.
      onChange: value => dispatch(getMiningStatus(value || null)),
    },
  ]
  const advanced: SearchCriterion[][] = [
    [
      {
        kind: 'picker',
        label: 'RM Quản lý',
        options: DataRM,
        value: state => convertString(state.microlendingSlice.RmCode),
        onChange: value => dispatch(getRmCode(value)),
      },
      {
        kind: 'picker',
        label: 'Chi nhánh quản lý',
        options: DataBranch,
        value: state => state.microlendingSlice.BranchCode,
        onChange: value => dispatch(getBranch(value)),
      },
    ],
  ]
  return <ListSearch advanced={advanced} list="microlendingSlice" quick={quick} />
}

/** Loads the options of the RM and branch pickers into the store. */
function useLoadPickerOptions() {
  const dispatch = useAppDispatch()
  // The options are loaded under the RM permission, not under the one that guards the list, so the
  // two `rsId` values can differ.
  const { rsId } = usePermission(AppConstants.RS_NAME.RM)
  const user = useAppUser().getBasiclUserLoginInfo()
  useLoad({
    key: ['microlendingRms', rsId],
    load: () => fetchAllRms(rsId),
    store: ({ content }) => {
      // An empty answer leaves the options in the store as they were. Without this check it would
      // replace them with a list built from no employees.
      if (content.length > 0)
        dispatch(dataRM(rmOptions({ employees: content, user, usesCoreNames: true, alwaysOffersAll: true })))
    },
  })
  useLoad({
    key: ['microlendingBranches', rsId],
    load: () => organisationApi.fetchAllBranchesByUser({ scope: 'VIEW', rsId }),
    // Unlike the RMs, the branches are stored even when the answer is empty.
    store: branches => dispatch(dataBranch(branchOptions(branches))),
  })
}
