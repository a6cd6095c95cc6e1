import type { BranchTreeNode } from '#/screens/saleManagement/customerlimitApi'
import { createListFilterSlice, type FilterOption } from '#/store/createListFilterSlice'
import type { OpportunityProduct } from './opportunityTypes'

const criteria = {
  /** The code of the opportunity. */
  taxCode: '',
  customerCode: '',
  customerName: '',
  businessRegistration: '',
  /** The block. */
  customerTypeMerge: 'SME',
  source: '',
  /** The status of the questionnaire. */
  statusZori: '',
  newParentProduct: '',
  newChildProducts: '',
  status: '',
  /** "0" for the user's own, "1" for those that can be taken over, "2" for those that the user has created. */
  view: '0',

  parentProduct: [] as FilterOption[],
  childProducts: [] as FilterOption[],
  /** The child products with their statuses. */
  listStatust: [] as OpportunityProduct[],
  /** The units that the user sees. */
  branch: [] as BranchTreeNode[],
}

/** What the list of opportunities is searched by. */
const saleOpportunityFilterSlice = createListFilterSlice(
  criteria,
  ({ set, take, resetBut }) => ({
    getResetSaleOpportunity: resetBut(
      'rsId',
      'customerTypeMerge',
      'parentProduct',
      'childProducts',
      'listStatust',
      'branch',
    ),
    getTaxCode: set('taxCode'),
    getCustomerCode: set('customerCode'),
    getCustomerName: set('customerName'),
    trimSeach: take('customerName', 'taxCode', 'customerCode'),
    getBusinessRegistrationSource: set('businessRegistration'),
    getCustomerTypeMerge: set('customerTypeMerge'),
    getSource: set('source'),
    getStatusZori: set('statusZori'),
    getNewParentProduct: set('newParentProduct'),
    getNewChildProducts: set('newChildProducts'),
    getMiningStatus: set('status'),
    getView: set('view'),
    getSale: set('checkSearch'),
    dataParentProduct: set('parentProduct'),
    dataChildProducts: set('childProducts'),
    dataListStatus: set('listStatust'),
    dataBranch: set('branch'),
  }),
  'saleOpportunityState',
)

export const {
  getResetSaleOpportunity,
  getTaxCode,
  getCustomerCode,
  getCustomerName,
  trimSeach,
  getBusinessRegistrationSource,
  getCustomerTypeMerge,
  getSource,
  getStatusZori,
  getNewParentProduct,
  getNewChildProducts,
  getMiningStatus,
  getView,
  getSale,
  dataParentProduct,
  dataChildProducts,
  dataListStatus,
  dataBranch,
} = saleOpportunityFilterSlice.actions
export const saleOpportunityFilterReducer = saleOpportunityFilterSlice.reducer
