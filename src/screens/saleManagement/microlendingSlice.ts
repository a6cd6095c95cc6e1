/*
 * Holds the search criteria of the microlending list in the Redux store. Other slices in this
 * folder export actions with the same names, such as `getCustomerCode`, so the import path decides
 * which list is changed.
 */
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

/**
 * `getAllListMicrolending` resets the criteria but keeps `DataRM` and `DataBranch`. The `get…`
 * names are misleading: these actions write to the store and return no data.
 */
const microlendingSlice = createListFilterSlice(criteria, ({ set, setOnlyHere, setFields, resetExcept }) => ({
  getAllListMicrolending: resetExcept('DataRM', 'DataBranch'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: setFields('customerName', 'taxCode', 'customerCode'),
  getMiningStatus: setOnlyHere('statusId'),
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
