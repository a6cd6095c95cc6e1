/*
 * Maps each request to an endpoint, an HTTP method and the shape of its parameters, and returns
 * what `apiClient` gives back. Nothing is cached, converted or caught here, so callers deal with
 * failures and empty answers themselves. The type arguments describe the expected answers at
 * compile time only: a differing answer from the server isn't noticed at this point.
 */
import type { ActivityPage } from '#/activity/activityTypes'
import { apiClient, type Query } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import type { BiddingRecord } from './biddingTypes'
import type { BusinessSituationRowDTO, CustomerSituationDTO } from './businessSituationTypes'
import type { CostIncomeDTO, ToiDTO } from './costIncomeTypes'
import type { CollateralInformationDTO, CreditInformationDTO } from './creditTypes'
import type { CustomerDetailDTO, CustomerStatusDTO, TurnoverDTO } from './customerDetailTypes'
import type { FinanceReportYearDTO, LeadFinanceReportDTO } from './financeReportTypes'
import type { FurtherMiningInfoDTO, LeadCorpContact } from './furtherMiningTypes'
import type { ProductGroupTypeDTO, ServiceContractDetailDTO, ServiceProductGroupDTO } from './productTypes'
import type { CreditRatingDTO, RiskCollateralDTO } from './riskTypes'

/**
 * The three endpoint groups are picked once, when the module loads.
 */
const { MS_CATEGORY, MS_CUSTOMER, MS_CUSTOMER_ORG } = ApiEndpoints

/**
 * Every request of the customer view. The seven paths that end in "korvel" take codes encrypted by their
 * caller, all others take them plain.
 */
export const customerApi = {
  // Rows are `unknown`, so the caller must narrow them before reading a field. The filter may be
  // any object, and the compiler doesn't check its fields.
  fetchCustomer: (filter: object) => apiClient.post<unknown[]>(MS_CUSTOMER_ORG.FIND_CUSTOMER, filter),

  countCustomer: (filter: object) => apiClient.post<number>(MS_CUSTOMER_ORG.COUNT_CUSTOMER, filter),

  customerDetail: (id: string) => apiClient.post<CustomerDetailDTO>(MS_CUSTOMER_ORG.CUSTOMER_DETAIL, { id }),

  rmManagement: (customerCode: string) => apiClient.post<string>(MS_CUSTOMER.RM_MANAGEMENT, { customerCode }),

  costCollection: (customerCode: string) =>
    apiClient.post<CostIncomeDTO>(MS_CUSTOMER_ORG.COST_COLLECTION, { customerCode }),

  // `division` is sent only if it isn't empty. Without it the body is just `{ identifiedNumber }`,
  // with no `division` key at all.
  creditInfomation: (identifiedNumber: string, division?: string) =>
    apiClient.post<CreditInformationDTO>(
      MS_CUSTOMER_ORG.CREDIT_INFORMATION,
      division ? { identifiedNumber, division } : { identifiedNumber },
    ),

  // Declares the same answer type as `creditInfomation`, so one display can serve both, but it is
  // a GET and takes no division.
  creditInfomation2: (identifiedNumber: string) =>
    apiClient.get<CreditInformationDTO>(MS_CUSTOMER_ORG.CREDIT_INFORMATION2, { identifiedNumber }),

  collateralInfo: (identifiedNumber: string) =>
    apiClient.post<CollateralInformationDTO>(MS_CUSTOMER_ORG.COLLATERAL_INFOMATION, { identifiedNumber }),

  // Relates to `collateralInfo` in the same way: another endpoint and method, the same answer
  // type.
  collateralInfo2: (identifiedNumber: string) =>
    apiClient.get<CollateralInformationDTO>(MS_CUSTOMER_ORG.COLLATERAL_INFOMATION2, { identifiedNumber }),

  // `scope` is fixed to 'VIEW' here, so callers supply only the other three values.
  servicesProduct: (customerCode: string, rsId: string, blockCode: string) =>
    apiClient.post<ServiceProductGroupDTO[]>(MS_CUSTOMER_ORG.PRODUCT_GROUP_CUSTOMER, {
      customerCode,
      rsId,
      scope: 'VIEW',
      blockCode,
    }),

  serviceProductType: (blockCode: string) =>
    apiClient.get<ProductGroupTypeDTO[]>(MS_CATEGORY.PRODUCT_GROUP_TYPE, { blockCode }),

  // Sets a timeout of its own, which the other requests don't.
  serviceProductDetail: (query: { customerCode: string; contractNumber: string; type: string }) =>
    apiClient.get<ServiceContractDetailDTO>(MS_CUSTOMER_ORG.PRODUCT_DETAIL_COMMON, query, {
      timeout: 10_000,
    }),

  riskManagementCollateral: (id: string) =>
    apiClient.post<RiskCollateralDTO[]>(MS_CUSTOMER.RISK_COLLATERAL, { id }),

  financeReport: (customerCode: string) =>
    apiClient.get<FinanceReportYearDTO[]>(MS_CUSTOMER.FINANCE_REPORT, { customerCode }),

  // Looks up by tax code instead of customer code, and its rows have another type than those of
  // `financeReport`.
  financeReportKHNT: (taxCode: string) =>
    apiClient.get<LeadFinanceReportDTO[]>(MS_CUSTOMER_ORG.FIND_KHTN, { taxCode }),

  /** Empty when the server holds no record. */
  furtherMiningInformation: (businessRegistrationNumber: string) =>
    apiClient.get<FurtherMiningInfoDTO | null | ''>(MS_CUSTOMER_ORG.FUR_THER_MINING_INFOR, {
      businessRegistrationNumber,
    }),

  // The intersection type makes the registration number mandatory, even where a record alone would
  // do for the compiler.
  furtherMiningInformationUpdate: (record: FurtherMiningInfoDTO & { businessRegistrationNumber: string }) =>
    apiClient.post(MS_CUSTOMER_ORG.FUR_THER_MINING_INFOR_UPDATE, record),

  contactInfo: (taxCode: string) => apiClient.get<LeadCorpContact[]>(MS_CUSTOMER_ORG.CONTAC_360, { taxCode }),

  // Sends the whole list in one PUT. The rows have the type that `contactInfo` returns, so loaded
  // rows can be edited and passed back.
  creatNLH360: (rows: LeadCorpContact[]) => apiClient.put(MS_CUSTOMER_ORG.CREAT_NLH_360, rows),

  history360: (query: Query) => apiClient.get<ActivityPage>(MS_CUSTOMER_ORG.LIST_ACTIVITY_HISTORY, query),

  // The answer is one page with `totalPages` beside it. Callers keep track of `pageNo` and decide
  // when to stop.
  fetchBidding: (query: { taxCode: string; pageNo: number; pageSize: number }) =>
    apiClient.get<{ content: BiddingRecord[]; totalPages: number }>(MS_CUSTOMER_ORG.BIDDING_INFO, query),

  // The answer is untyped, unlike those of V2 and V3, so it has to be checked before use.
  creditRatings: (customerCode: string) =>
    apiClient.get<unknown>(MS_CUSTOMER_ORG.CREDIT_RATING, { customerCode }),

  // Returns the same row type as `financeReport`, not a `CreditRatingDTO`.
  creditRatingsV2: (customerCode: string) =>
    apiClient.get<FinanceReportYearDTO[]>(MS_CUSTOMER_ORG.CREDIT_RATINGV2, { customerCode }),

  // Mind the endpoint names: this one uses `CREDIT_RATING_V2`, while `creditRatingsV2` uses
  // `CREDIT_RATINGV2`. The default for the code applies to undefined, not to null.
  creditRatingsV3: (customerCode = '') =>
    apiClient.post<CreditRatingDTO>(MS_CUSTOMER_ORG.CREDIT_RATING_V2, {
      customerCode,
      businessRegistrationNumber: '',
      loanId: '',
    }),

  businessStatus: (customerCode: string) =>
    apiClient.get<CustomerSituationDTO>(MS_CUSTOMER_ORG.BUSINESS_STATUS, { customerCode }),

  // `listDate` is a single string, so a caller that wants several months must join them first.
  businessStatusV2: (query: { listDate: string; customerCode: string; branchCode: string }) =>
    apiClient.get<BusinessSituationRowDTO[]>(MS_CUSTOMER_ORG.BUSINESS_STATUSV2, query),

  // Has the answer type of `businessStatus`, so a caller can choose between the two without
  // changing what follows.
  businessStatusV3: (customerCode: string) =>
    apiClient.get<CustomerSituationDTO>(MS_CUSTOMER_ORG.BUSINESS_STATUSV3, { customerCode }),

  getCustomerClassification: (customerCode: string) =>
    apiClient.get<string>(MS_CUSTOMER_ORG.CLASSIFICATION, { customerCode }),

  // The rows are wrapped in an object whose `data` may be missing, so callers have to unwrap it
  // and allow for undefined.
  getTurnoverAmount: (query: { taxCode: string; year: number }) =>
    apiClient.get<{ data?: TurnoverDTO[] }>(MS_CUSTOMER_ORG.AMOUNT_TURNOVER_XNK, query),

  // Returns a list even though it asks about one tax code.
  getStatusKHTN: (query: { taxCode: string }) =>
    apiClient.get<CustomerStatusDTO[]>(MS_CUSTOMER_ORG.GET_STATUS, query),

  getToiCurrent: (customerCode: string) =>
    apiClient.get<ToiDTO>(MS_CUSTOMER_ORG.GET_TOI_CURRENT, { customerCode }),
}
