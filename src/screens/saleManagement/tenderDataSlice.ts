import {
  createListFilterSlice,
  type DateBound,
  type FilterOption,
  type RmOption,
} from '#/store/createListFilterSlice'

const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  /** The inviting party. */
  contractor: '',
  /** Published from and to. */
  thoiGianDangTaiTu: '' as DateBound,
  thoiGianDangTaiDen: '' as DateBound,
  /** Assigned from and to. */
  thoiGianNhanDuLieuTu: '' as DateBound,
  thoiGianNhanDuLieuDen: '' as DateBound,
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
  DataBranch: [] as FilterOption[],
  /** A list until a branch is chosen. */
  BranchCode: [] as string | string[],
}

/** What the list of tender data is searched by; the customer tab reads its RMs and branches here, too. */
const tenderDataSlice = createListFilterSlice(criteria, ({ set, own, take, resetBut }) => ({
  getAllListTender: resetBut('DataRM', 'DataBranch'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  getContractor: own('contractor'),
  trimSeach: take('customerName', 'taxCode', 'customerCode'),
  getStartAllotmentDate: set('thoiGianDangTaiTu'),
  getsndAllotmentDate: set('thoiGianDangTaiDen'),
  getStartApproachDate: set('thoiGianNhanDuLieuTu'),
  getEndApproachDate: set('thoiGianNhanDuLieuDen'),
  getListResOnboard: set('checkSearch'),
  dataRM: set('DataRM'),
  dataBranch: set('DataBranch'),
  getRmCode: set('RmCode'),
  getBranch: set('BranchCode'),
  getValueRmCode: set('valueRmCode'),
  getnameRm: set('nameRm'),
}))

export const {
  getAllListTender,
  getCustomerCode,
  getCustomerName,
  getTaxCode,
  getContractor,
  trimSeach,
  getStartAllotmentDate,
  getsndAllotmentDate,
  getStartApproachDate,
  getEndApproachDate,
  getListResOnboard,
  dataRM,
  dataBranch,
  getRmCode,
  getBranch,
  getValueRmCode,
  getnameRm,
} = tenderDataSlice.actions
export const tenderDataReducer = tenderDataSlice.reducer
