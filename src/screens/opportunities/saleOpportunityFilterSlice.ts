import type { BranchTreeNode } from '#/screens/saleManagement/customerlimitApi'
import { createListFilterSlice, type FilterOption } from '#/store/createListFilterSlice'
import type { OpportunityProduct } from './opportunityTypes'

const criteria = {
  /** Code of the opportunity, despite the name. */
  taxCode: '',
  customerCode: '',
  customerName: '',
  businessRegistration: '',
  /** The bank's division that serves the customer, such as "SME". */
  customerTypeMerge: 'SME',
  source: '',
  /** Status of the lending questionnaire. */
  statusZori: '',
  newParentProduct: '',
  newChildProducts: '',
  status: '',
  /** The list's filter: "0" (my opportunities), "1" (available to take over) or "2" (created by me). */
  view: '0',

  parentProduct: [] as FilterOption[],
  childProducts: [] as FilterOption[],
  /** The products to choose from, each with its statuses for the status filter. */
  listStatust: [] as OpportunityProduct[],
  /** Branches that the user has access to. */
  branch: [] as BranchTreeNode[],
}

/** Search criteria of the opportunity list. */
const saleOpportunityFilterSlice = createListFilterSlice(
  criteria,
  ({ set, setFields, resetExcept }) => ({
    getResetSaleOpportunity: resetExcept(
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
    trimSeach: setFields('customerName', 'taxCode', 'customerCode'),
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
