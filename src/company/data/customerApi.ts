/*
 * Sends the requests for customer and lead data and turns the answers into typed values. A
 * function typically passes its arguments to `apiClient` and hands the answer to a reader such as
 * `asCreditInformation`, which decides the type that callers get. If the promise from `apiClient`
 * rejects, the reader is skipped and the caller gets the rejection. Nothing is stored here and no
 * function relies on an earlier call, so caching and the decision whether to load at all belong to
 * the caller, as in `creditOf`.
 */
import { activityApi } from '#/activity/activityApi'
import { apiClient } from '#/api/apiClient'
import { ApiEndpoints } from '#/api/endpoints'
import { asCount, asList, asNothing, asPage, asRecord, asText, orEmpty } from '#/api/readers'
import { asBiddingRecord } from './biddingTypes'
import { asBusinessSituationRow, asCustomerSituation } from './businessSituationTypes'
import { asCostIncome, asToi } from './costIncomeTypes'
import { asCollateralInformation, asCreditInformation } from './creditTypes'
import { asCustomerDetail, asTaxStatus, asTurnover } from './customerDetailTypes'
import { asFinanceReportYear, asLeadFinanceReport } from './financeReportTypes'
import {
  asFurtherMiningInfo,
  asLeadCorpContact,
  type FurtherMiningInfoDTO,
  type LeadCorpContact,
} from './furtherMiningTypes'
import { asContractDetail, asProductGroupType, asServiceProductGroup } from './productTypes'
import { asCreditRating, asRiskCollateral } from './riskTypes'

const { MS_CATEGORY, MS_CUSTOMER, MS_CUSTOMER_ORG } = ApiEndpoints

/**
 * Server requests about customers and leads. Paths that end with "korvel" expect encrypted customer codes and
 * registration numbers.
 */
export const customerApi = {
  // Only `customerCode` is declared for the rows. A caller that needs another field must add it to
  // this record first.
  fetchCustomer: (filter: object) =>
    apiClient.post(MS_CUSTOMER_ORG.FIND_CUSTOMER, filter).then(asList(asRecord({ customerCode: asText }))),

  countCustomer: (filter: object) => apiClient.post(MS_CUSTOMER_ORG.COUNT_CUSTOMER, filter).then(asCount),

  // Shares its reader with `fetchBasicInforKHHH` in the phone book, so a change to
  // `asCustomerDetail` affects both.
  customerDetail: (id: string) =>
    apiClient.post(MS_CUSTOMER_ORG.CUSTOMER_DETAIL, { id }).then(asCustomerDetail),

  rmManagement: (customerCode: string) =>
    apiClient.post(MS_CUSTOMER.RM_MANAGEMENT, { customerCode }).then(asText),

  costCollection: (customerCode: string) =>
    apiClient.post(MS_CUSTOMER_ORG.COST_COLLECTION, { customerCode }).then(asCostIncome),

  // Without a division, the key is left out of the body altogether. An empty string counts as no
  // division: `creditInfomation('123', '')` posts only `identifiedNumber`.
  creditInfomation: (identifiedNumber: string, division?: string) =>
    apiClient
      .post(
        MS_CUSTOMER_ORG.CREDIT_INFORMATION,
        division ? { identifiedNumber, division } : { identifiedNumber },
      )
      .then(asCreditInformation),

  // Gives the same type as `creditInfomation`, but takes no division. It doesn't check for an
  // empty number itself. `creditOf` does that with `enabled`.
  creditInfomation2: (identifiedNumber: string) =>
    apiClient.get(MS_CUSTOMER_ORG.CREDIT_INFORMATION2, { identifiedNumber }).then(asCreditInformation),

  collateralInfo: (identifiedNumber: string) =>
    apiClient.post(MS_CUSTOMER_ORG.COLLATERAL_INFOMATION, { identifiedNumber }).then(asCollateralInformation),

  collateralInfo2: (identifiedNumber: string) =>
    apiClient.get(MS_CUSTOMER_ORG.COLLATERAL_INFOMATION2, { identifiedNumber }).then(asCollateralInformation),

  // The scope is fixed, so callers supply only the resource id and the block code along with the
  // customer.
  servicesProduct: (customerCode: string, rsId: string, blockCode: string) =>
    apiClient
      .post(MS_CUSTOMER_ORG.PRODUCT_GROUP_CUSTOMER, {
        customerCode,
        rsId,
        scope: 'VIEW',
        blockCode,
      })
      .then(asList(asServiceProductGroup)),

  serviceProductType: (blockCode: string) =>
    apiClient.get(MS_CATEGORY.PRODUCT_GROUP_TYPE, { blockCode }).then(asList(asProductGroupType)),

  // The timeout applies to this request alone. The other requests written out in this object pass
  // none.
  serviceProductDetail: (query: { customerCode: string; contractNumber: string; type: string }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.PRODUCT_DETAIL_COMMON, query, {
        timeout: 10_000,
      })
      .then(asContractDetail),

  riskManagementCollateral: (id: string) =>
    apiClient.post(MS_CUSTOMER.RISK_COLLATERAL, { id }).then(asList(asRiskCollateral)),

  // These rows have their year in `years`, while those of `financeReportKHNT` have it in `year`.
  // `YearTable` accepts both and tells them apart by the presence of `years`, so that key must not
  // appear in the other type.
  financeReport: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER.FINANCE_REPORT, { customerCode }).then(asList(asFinanceReportYear)),

  financeReportKHNT: (taxCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.FIND_KHTN, { taxCode }).then(asList(asLeadFinanceReport)),

  furtherMiningInformation: (businessRegistrationNumber: string) =>
    apiClient
      .get(MS_CUSTOMER_ORG.FUR_THER_MINING_INFOR, {
        businessRegistrationNumber,
      })
      .then(asFurtherMiningInfo),

  // The number that identifies the company is sent inside the record. The answer is not read, so a
  // caller that wants to show the stored state must load it again with `furtherMiningInformation`.
  furtherMiningInformationUpdate: (record: FurtherMiningInfoDTO & { businessRegistrationNumber: string }) =>
    apiClient.post(MS_CUSTOMER_ORG.FUR_THER_MINING_INFOR_UPDATE, record).then(asNothing),

  contactInfo: (taxCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.CONTAC_360, { taxCode }).then(asList(asLeadCorpContact)),

  // Sends all rows in one request and reads nothing from the answer. If the answer is lost, the
  // rows may be stored already. `changesLeft` can then compare them with a fresh list, so that a
  // new row isn't created twice.
  creatNLH360: (rows: LeadCorpContact[]) =>
    apiClient.put(MS_CUSTOMER_ORG.CREAT_NLH_360, rows).then(asNothing),

  history360: activityApi.getListActivityHistory,

  // Loads a single page. The caller keeps track of the page number and joins the pages.
  fetchBidding: (query: { taxCode: string; pageNo: number; pageSize: number }) =>
    apiClient.get(MS_CUSTOMER_ORG.BIDDING_INFO, query).then(asPage(asBiddingRecord)),

  creditRatings: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.CREDIT_RATING, { customerCode }).then(asNothing),

  creditRatingsV2: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.CREDIT_RATINGV2, { customerCode }).then(asList(asFinanceReportYear)),

  // Uses `CREDIT_RATING_V2`, whereas `creditRatingsV2` uses `CREDIT_RATINGV2`. The two constants
  // are easy to mix up, and their answers go to different readers. The request is sent even if no
  // customer code is given.
  creditRatingsV3: (customerCode = '') =>
    apiClient
      .post(MS_CUSTOMER_ORG.CREDIT_RATING_V2, {
        customerCode,
        businessRegistrationNumber: '',
        loanId: '',
      })
      .then(asCreditRating),

  businessStatus: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.BUSINESS_STATUS, { customerCode }).then(asCustomerSituation),

  /** Loads a customer's business figures for the months in `listDate`. */
  businessStatusV2: (query: { listDate: string; customerCode: string; branchCode: string }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.BUSINESS_STATUSV2, query)
      .then(answer => (Array.isArray(answer) ? asList(asBusinessSituationRow)(answer) : undefined)),

  // Has the same result type as `businessStatus`, with fixed periods such as `dataY1`.
  // `businessStatusV2` differs: it gives a list of monthly rows, or undefined if the answer is not
  // a list.
  businessStatusV3: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.BUSINESS_STATUSV3, { customerCode }).then(asCustomerSituation),

  getCustomerClassification: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.CLASSIFICATION, { customerCode }).then(asText),

  // The rows per year are inside `data`, not at the top level of the answer.
  getTurnoverAmount: (query: { taxCode: string; year: number }) =>
    apiClient
      .get(MS_CUSTOMER_ORG.AMOUNT_TURNOVER_XNK, query)
      .then(orEmpty(asRecord({ data: asList(asTurnover) }))),

  getStatusKHTN: (query: { taxCode: string }) =>
    apiClient.get(MS_CUSTOMER_ORG.GET_STATUS, query).then(asList(asTaxStatus)),

  // `TOI` is a fraction here, but `toi` from `costCollection` is a percentage. To compare them,
  // multiply this one by 100: 0.035 becomes 3.5.
  getToiCurrent: (customerCode: string) =>
    apiClient.get(MS_CUSTOMER_ORG.GET_TOI_CURRENT, { customerCode }).then(asToi),
}
