import { createListFilterSlice, type FilterOption, type RmOption } from '#/store/createListFilterSlice'

const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  statusId: null as string | null,
  DataRM: [] as RmOption[],
  RmCode: '' as string | string[],
  DataBranch: [] as FilterOption[],
  BranchCode: '',
}

/** What the list of microlending files is searched by. */
const microlendingSlice = createListFilterSlice(criteria, ({ set, own, take, resetBut }) => ({
  getAllListMicrolending: resetBut('DataRM', 'DataBranch'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: take('customerName', 'taxCode', 'customerCode'),
  getMiningStatus: own('statusId'),
  getListResOnboard: set('checkSearch'),
  dataRM: set('DataRM'),
  dataBranch: set('DataBranch'),
  getRmCode: set('RmCode'),
  getBranch: set('BranchCode'),
}))

export const {
  getAllListMicrolending,
  getCustomerCode,
  getCustomerName,
  getTaxCode,
  trimSeach,
  getMiningStatus,
  getListResOnboard,
  dataRM,
  dataBranch,
  getRmCode,
  getBranch,
} = microlendingSlice.actions
export const microlendingReducer = microlendingSlice.reducer
