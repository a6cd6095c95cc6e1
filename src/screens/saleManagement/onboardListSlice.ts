/*
 * Holds the search criteria of the onboarding list in the Redux store. Each field starts with the
 * value in `criteria`, and the actions either set one field, treat the three customer text fields
 * together, or reset the search. Screens change the criteria through the exported actions, and the
 * root store takes the reducer.
 */
import { createListFilterSlice, type DateBound, type RmOption } from '#/store/createListFilterSlice'

/**
 * These values also fix the types of the state. Fields that start as an empty string, null or an
 * empty array need a cast, or TypeScript would infer a type too narrow for later values.
 */
const criteria = {
  customerCode: '',
  customerName: '',
  taxCode: '',
  startApproachDate: '' as DateBound,
  endApproachDate: '' as DateBound,
  startAllotmentDate: '' as DateBound,
  endAllotmentDate: '' as DateBound,
  miningStatus: null as number | null,
  /** Status of the onboarding, despite the name of the field. */
  sector: null as string | null,
  /** 1 finds only customers with a customer code, 0 only those without one, and null finds all. */
  typeCustomer: null as number | null,
  DataRM: [] as RmOption[],
  RmCode: [] as string | string[],
  valueRmCode: [] as RmOption[],
  nameRm: '',
}

/**
 * `getAllListOnboard` keeps `typeCustomer` and `DataRM`, so a new search still covers the same
 * kind of customer. A field added to `criteria` is reset too, unless it is named here.
 */
const onboardListSlice = createListFilterSlice(criteria, ({ set, setOnlyHere, setFields, resetExcept }) => ({
  getAllListOnboard: resetExcept('typeCustomer', 'DataRM'),
  getCustomerCode: set('customerCode'),
  getCustomerName: set('customerName'),
  getTaxCode: set('taxCode'),
  trimSeach: setFields('customerName', 'taxCode', 'customerCode'),
  getStartApproachDate: set('startApproachDate'),
  getEndApproachDate: set('endApproachDate'),
  getStartAllotmentDate: set('startAllotmentDate'),
  getsndAllotmentDate: set('endAllotmentDate'),
  getMiningStatus: setOnlyHere('miningStatus'),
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
