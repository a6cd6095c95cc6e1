import type { PayloadAction } from '@reduxjs/toolkit'
import { createListFilterSlice, type FilterOption, type RmOption } from '#/store/createListFilterSlice'
import type { IndustryDTO } from './customerTypes'

const criteria = {
  customerCode360: '',
  taxCode360: '',
  customerName360: '',
  numberPhone: '',
  /** Business registration number, despite the name of the field. */
  contractor: '',
  /** Selected division of the bank, such as "SME". */
  customerType360: '',
  segment: '',
  /** Selected customer category. May consist of several codes, separated by commas. */
  customerObjects: '',
  career: '',
  RmCode: '',
  hrsCode: '',
  miningStatus: '',

  BranchCode: '' as string | string[],
  sector: null as string | null,
  typeCustomer: 1 as number | null,

  DataRM: [] as RmOption[],
  DataBranch: [] as FilterOption[],
  DataCareer: [] as IndustryDTO[],
}

type Criteria = typeof criteria

const customerSliceV2 = createListFilterSlice(criteria, ({ set, setOnlyHere, setFields, resetExcept }) => ({
  getAllListTender: resetExcept('rsId', 'customerType360', 'DataRM', 'DataBranch', 'DataCareer'),
  getSaerchOnboard: setFields(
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
  getContractor: setOnlyHere('contractor'),
  getCustomerType360: set('customerType360'),
  getMiningStatus: setOnlyHere('miningStatus'),
  getSegment: set('segment'),
  getCustomerObjects: set('customerObjects'),
  getCareer: set('career'),
  /**
   * Several lists use the same RM selection, but the customer list can only be filtered by one RM. If several
   * RMs are selected, the customer list isn't filtered by RM.
   */
  getRmCode: (state: Criteria, { payload }: PayloadAction<string | string[]>) => {
    const [code = '', ...others] = [payload].flat()
    state.RmCode = others.length === 0 ? code : ''
    // Clear the previous RM's employee number. `getHrsCode` sets the new one.
    state.hrsCode = ''
  },
  getHrsCode: set('hrsCode'),
  getBranch: set('BranchCode'),
  getSector: set('sector'),
  setTypeCustomer: set('typeCustomer'),
  getListResOnboard: set('checkSearch'),
  trimSeach: setFields('customerName360', 'taxCode360', 'customerCode360', 'contractor', 'numberPhone'),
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
