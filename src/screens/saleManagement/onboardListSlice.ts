import { createListFilterSlice, type DateBound, type RmOption } from '#/store/createListFilterSlice'

const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  startApproachDate: '' as DateBound,
  endApproachDate: '' as DateBound,
  startAllotmentDate: '' as DateBound,
  endAllotmentDate: '' as DateBound,
  miningStatus: null as number | null,
  /** The status of the onboarding. */
  sector: null as string | null,
  /** 1 for customers with a code at the bank, 0 for those without. */
  typeCustomer: null as number | null,
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
}

/** What the list of customers being onboarded is searched by. */
const onboardListSlice = createListFilterSlice(criteria, ({ set, own, take, resetBut }) => ({
  getAllListOnboard: resetBut('typeCustomer', 'DataRM'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: take('customerName', 'taxCode', 'customerCode'),
  getStartApproachDate: set('startApproachDate'),
  getEndApproachDate: set('endApproachDate'),
  getStartAllotmentDate: set('startAllotmentDate'),
  getsndAllotmentDate: set('endAllotmentDate'),
  getMiningStatus: own('miningStatus'),
  getSector: set('sector'),
  setTypeCustomer: set('typeCustomer'),
  getListResOnboard: set('checkSearch'),
  dataRM: set('DataRM'),
  getRmCode: set('RmCode'),
  getValueRmCode: set('valueRmCode'),
  getnameRm: set('nameRm'),
}))

export const {
  getAllListOnboard,
  getCustomerCode,
  getCustomerName,
  getTaxCode,
  trimSeach,
  getStartApproachDate,
  getEndApproachDate,
  getStartAllotmentDate,
  getsndAllotmentDate,
  getMiningStatus,
  getSector,
  setTypeCustomer,
  getListResOnboard,
  dataRM,
  getRmCode,
  getValueRmCode,
  getnameRm,
} = onboardListSlice.actions
export const onboardListReducer = onboardListSlice.reducer
