/*
 * Shows the search criteria of the tender list, each backed by the `tenderDataSlice` state in the
 * Redux store. `ListSearch` gets a quick text criterion plus two groups of advanced ones. The
 * quick criterion is built during render because its `onChange` needs `dispatch`, while the
 * advanced fields get at the store themselves and can be a module constant.
 */
import type { SearchCriterion } from '#/components/fields/SearchField'
import { useAppDispatch } from '#/store/hooks'
import { BranchField } from './BranchField'
import { dateRangeCriterion } from './dateRangeCriterion'
import { ListSearch } from './ListSearch'
import { RmField } from './RmField'
import {
  getContractor,
  getEndApproachDate,
  getStartAllotmentDate,
  getStartApproachDate,
  getsndAllotmentDate,
} from './tenderDataSlice'

export function TenderSearch() {
  const dispatch = useAppDispatch()
  const quick: SearchCriterion[] = [
    {
      kind: 'text',
      label: 'Tên bên mời thầu',
      maxLength: 300,
      value: state => state.tenderDataSlice.contractor,
      onChange: text => dispatch(getContractor(text)),
    },
  ]
  return <ListSearch advanced={advanced} list="tenderDataSlice" quick={quick} taxCodeLabel="MST/DKKD" />
}

const advanced: SearchCriterion[][] = [
  [
    dateRangeCriterion({
      label: 'Thời gian đăng tải',
      // The action names don't match the fields: here the `Allotment` actions write the
      // publication range (`thoiGianDangTai…`), and the `Approach` actions below write the
      // assignment range (`thoiGianNhanDuLieu…`).
      start: state => state.tenderDataSlice.thoiGianDangTaiTu,
      setStart: getStartAllotmentDate,
      end: state => state.tenderDataSlice.thoiGianDangTaiDen,
      setEnd: getsndAllotmentDate,
    }),
    dateRangeCriterion({
      label: 'Thời gian phân giao',
      start: state => state.tenderDataSlice.thoiGianNhanDuLieuTu,
      setStart: getStartApproachDate,
      end: state => state.tenderDataSlice.thoiGianNhanDuLieuDen,
      setEnd: getEndApproachDate,
    }),
  ],
  [
    { kind: 'other', label: 'Chi nhánh quản lý', field: <BranchField /> },
    { kind: 'other', label: 'RM Quản lý', field: <RmField list="tenderDataSlice" /> },
  ],
]
