import type { PayloadAction } from '@reduxjs/toolkit'
import { createListFilterSlice, type FilterOption, type RmOption } from '#/store/createListFilterSlice'
import type { IndustryDTO } from './customerTypes'

const criteria = {
  customerCode360: '',
  taxCode360: '',
  customerName360: '',
  numberPhone: '',
  /** The number of the business registration. */
  contractor: '',
  /** The block, for the list and for the customer view. */
  customerType360: '',
  segment: '',
  /** Codes, separated by commas. */
  customerObjects: '',
  career: '',
  RmCode: '',
  hrsCode: '',
  miningStatus: '',

  // Other lists write these as well, each in its own form.
  BranchCode: '' as string | string[],
  sector: null as string | null,
  typeCustomer: 1 as number | null,

  DataRM: [] as RmOption[],
  DataBranch: [] as FilterOption[],
  DataCareer: [] as IndustryDTO[],
}

type Criteria = typeof criteria

const customerSliceV2 = createListFilterSlice(criteria, ({ set, own, take, resetBut }) => ({
  getAllListTender: resetBut('rsId', 'customerType360', 'DataRM', 'DataBranch', 'DataCareer'),
  getSaerchOnboard: take(
    'pageNumber',
    'rsId',
    'customerCode360',
    'customerName360',
    'taxCode360',
    'miningStatus',
    'sector',
    'contractor',
    'segment',
    'typeCustomer',
    'career',
    'numberPhone',
    'hrsCode',
    'customerObjects',
    'customerType360',
  ),
  getCustomerCode360: set('customerCode360'),
  getTaxCode360: set('taxCode360'),
  getCustomerName360: set('customerName360'),
  getNumberPhone: set('numberPhone'),
  getContractor: own('contractor'),
  getCustomerType360: set('customerType360'),
  getMiningStatus: own('miningStatus'),
  getSegment: set('segment'),
  getCustomerObjects: set('customerObjects'),
  getCareer: set('career'),
  /**
   * Customers are searched by one RM or by none, which several RMs of another list come to. The personnel key of
   * the RM chosen before goes; that of the new one follows where it is known.
   */
  getRmCode: (state: Criteria, { payload }: PayloadAction<string | string[]>) => {
    const [code = '', ...others] = [payload].flat()
    state.RmCode = others.length === 0 ? code : ''
    state.hrsCode = ''
  },
  getHrsCode: set('hrsCode'),
  getBranch: set('BranchCode'),
  getSector: set('sector'),
  setTypeCustomer: set('typeCustomer'),
  getListResOnboard: set('checkSearch'),
  trimSeach: take('customerName360', 'taxCode360', 'customerCode360', 'contractor', 'numberPhone'),
  dataRM: set('DataRM'),
  dataBranch: set('DataBranch'),
  dataCareer: set('DataCareer'),
}))

export const {
  getAllListTender,
  getSaerchOnboard,
  getCustomerCode360,
  getTaxCode360,
  getCustomerName360,
  getNumberPhone,
  getContractor,
  getCustomerType360,
  getMiningStatus,
  getSegment,
  getCustomerObjects,
  getCareer,
  getRmCode,
  getHrsCode,
  getBranch,
  getSector,
  setTypeCustomer,
  getListResOnboard,
  trimSeach,
  dataRM,
  dataBranch,
  dataCareer,
} = customerSliceV2.actions
export const customerV2Reducer = customerSliceV2.reducer
