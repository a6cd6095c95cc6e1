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
  /** Name of the party that invites bids, not of a bidder. */
  contractor: '',
  /** Range for the date on which the tender was published. */
  thoiGianDangTaiTu: '' as DateBound,
  thoiGianDangTaiDen: '' as DateBound,
  /** These two dates belong to the search field "Thời gian phân giao" (assignment date). */
  thoiGianNhanDuLieuTu: '' as DateBound,
  thoiGianNhanDuLieuDen: '' as DateBound,
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
  DataBranch: [] as FilterOption[],
  /** Only the customer search uses this field. */
  BranchCode: [] as string | string[],
}

/** Search criteria of the tender list. The customer search also uses some of these fields. */
const tenderDataSlice = createListFilterSlice(criteria, ({ set, setOnlyHere, setFields, resetExcept }) => ({
  getAllListTender: resetExcept('DataRM', 'DataBranch'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  getContractor: setOnlyHere('contractor'),
  trimSeach: setFields('customerName', 'taxCode', 'customerCode'),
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
