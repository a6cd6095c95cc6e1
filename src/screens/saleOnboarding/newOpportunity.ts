/*
 * Combines the customer's data, the draft and an RM code into one request body. Missing customer
 * values become empty strings, whereas a branch or RM name that isn't in the lists becomes
 * undefined.
 */
import { isSameText } from '#/utils/empty'
import type { OpportunityDraft } from './opportunityDraftSlices'
import type { OpportunityAddBody, OpportunityCustomer, RuleBranchRecord, RuleRmRecord } from './saleTypes'

type Scope = { listBranch: RuleBranchRecord[]; listRm: RuleRmRecord[] }

/** Returns the request body for creating an opportunity. */
export function newOpportunity(
  { customerInfo, systemInfo }: OpportunityCustomer,
  draft: OpportunityDraft,
  rmCode: string,
  { listBranch, listRm }: Scope,
): OpportunityAddBody {
  // The customer's account type is also sent as the division code, so both fields always match.
  const block = systemInfo?.accountType ?? ''
  // The registration date is turned around by splitting at the slashes: 'dd/mm/yyyy' becomes
  // 'yyyy-mm-dd', and an empty string stays empty. In the RM lookup, the callback's `rmCode` is
  // that of the list entry and hides the parameter, which is sent separately from `assignTo`.
  return {
    fullName: customerInfo?.fullName ?? '',
    registrationDate: (customerInfo?.registrationDate ?? '').split('/').reverse().join('-'),
    nationality: customerInfo?.nationality ?? '',
    mobileNumber: customerInfo?.mobileNumber ?? '',
    registrationNumber: customerInfo?.registrationNumber ?? '',
    employeesNo: customerInfo?.employeesNo ?? '',
    customerCode: systemInfo?.code ?? '',
    accountType: block,
    divisionCode: block,
    address: customerInfo?.address ?? '',
    sectorName: systemInfo?.sectorName ?? '',
    industryCode: customerInfo?.industryCode ?? '',
    segment: systemInfo?.sector ?? '',
    branchCode: systemInfo?.branchCode ?? '',
    rmCode,
    opportunityBranch: draft.oppBranchValue,
    opportunityBranchName:
      listBranch.find(({ code }) => isSameText(code, draft.oppBranchValue))?.name ?? undefined,
    assignTo: draft.oppRmValue,
    assignToName: listRm.find(({ rmCode }) => isSameText(rmCode, draft.oppRmValue))?.rmName ?? undefined,
    productDTOList: draft.listProductPush,
  }
}
