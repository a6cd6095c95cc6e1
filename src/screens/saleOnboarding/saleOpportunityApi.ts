import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { BodyRuleTitle, EmployeeAccountType, RuleTitle } from '#/api/loginTypes'
import { rewrapped } from './rewrapped'
import type {
  BranchLookupBody,
  OpportunityAddBody,
  OpportunityCustomer,
  OpportunityDetail,
  OpportunityProduct,
  OpportunityRow,
  OpportunitySearchBody,
  OpportunityUpdateBody,
  ProductQuery,
  RecordId,
  RecordPage,
  RmLookupBody,
  RuleBranchRecord,
  RuleRmRecord,
} from './saleTypes'

const { MS_CATEGORY, MS_CUSTOMER_ORG, MS_RM_PROFILE, MS_SALE } = ApiEndpoints

type Products = { content?: OpportunityProduct[] | null }

const short = { timeout: 10_000 }
const long = { timeout: 20_000 }

/** What changes something, and the check before it, is done when the answer is null. */
export const saleOpportunityApi = {
  fetchOpportunities: ({ page }: { page: number }, body: OpportunitySearchBody) =>
    rewrapped(
      apiClient.post<RecordPage<OpportunityRow>>(`${MS_SALE.SEARCH_OPPORTUNITIES}&page=${page}`, body, {
        timeout: 30_000,
      }),
    ),

  fetchEmployeeAccountTypes: (query: { isActive: boolean; hrsCode: string; page: number; size: number }) =>
    rewrapped(
      apiClient.get<{ content: EmployeeAccountType[] }>(MS_RM_PROFILE.EMPLOYEE_ACCOUNT_TYPE, query, long),
    ),

  fetchTitle: (body: BodyRuleTitle[]) =>
    rewrapped(apiClient.post<RuleTitle[]>(MS_SALE.GET_TITLE, body, long)),

  fetchBranchesByUser: (body: BranchLookupBody) =>
    rewrapped(apiClient.post<RuleBranchRecord[] | null>(MS_CATEGORY.GET_BRANCHES_BY_USER, body, long)),

  fetchRmsByUser: (body: RmLookupBody) =>
    rewrapped(apiClient.post<RuleRmRecord[] | null>(MS_RM_PROFILE.FIND_RM_BY_LEVEL_CODE, body, long)),

  fetchCustomerSegment: (customerCode: string) =>
    rewrapped(
      apiClient.get<string | null>(
        `${MS_CUSTOMER_ORG.GET_SEGMENT}/${encodeURIComponent(customerCode)}`,
        undefined,
        short,
      ),
    ),

  fetchProducts: (query: ProductQuery) =>
    rewrapped(apiClient.get<Products>(MS_CATEGORY.OPP_PRODUCT_RULE, query, short)),

  /** Fails with the server's status, by which callers tell an unknown customer. */
  customerDetail: (customerCode: string) =>
    apiClient.get<OpportunityCustomer | null>(
      `${MS_CUSTOMER_ORG.OPP_CUSTOMER_DETAIL}/${encodeURIComponent(customerCode)}`,
      undefined,
      long,
    ),

  addNewOpportunity: (body: OpportunityAddBody) =>
    rewrapped(apiClient.post<unknown>(MS_SALE.ADD_OR_UPDATE_OPPOTUNITY, body, short)),

  fetchDataDetail: (query: { opportunityCode: string }) =>
    rewrapped(apiClient.get<OpportunityDetail>(MS_SALE.OPPORTUNITY_DETAIL_BY_CODE, query, short)),

  /** The query says it all, but the server wants a body. */
  fetchDataProductsById: (opportunityId: RecordId, page: number, size: number) =>
    rewrapped(
      apiClient.post<Products>(
        MS_SALE.PRODUCTS_BY_OPPORTUNITY,
        { timeout: 10_000 },
        { ...short, params: { opportunityId, page, size } },
      ),
    ),

  convertOppotunity: (query: { opportunityId: RecordId; rsId: string; scope: 'UPDATE' }) =>
    rewrapped(apiClient.get<unknown>(MS_SALE.OPPORTUNITY_CONVERT_TO_TARGET, query, long)),

  checkRuleUpdate: (query: {
    rsId: string
    scope: 'VIEW'
    divisionCode: string
    opportunityId: RecordId
    isUpdate: true
  }) => rewrapped(apiClient.get<unknown>(MS_SALE.OPPORTUNITY_CHECK_RULE_UPDATE, query, long)),

  updateOppotunity: (body: OpportunityUpdateBody) =>
    rewrapped(apiClient.put<unknown>(MS_SALE.ADD_OR_UPDATE_OPPOTUNITY, body, short)),
}
