import { convertString } from '#/utils/empty'
import type { OpportunityDraft } from './opportunityDraftSlices'
import type { OpportunityAddBody, OpportunityCustomer, RuleBranchRecord, RuleRmRecord } from './saleTypes'

type Scope = { listBranch: RuleBranchRecord[]; listRm: RuleRmRecord[] }

/** An opportunity for a customer, as the server takes it. */
export function newOpportunity(
  { customerInfo, systemInfo }: OpportunityCustomer,
  draft: OpportunityDraft,
  rmCode: string,
  { listBranch, listRm }: Scope,
): OpportunityAddBody {
  const block = convertString(systemInfo?.accountType)
  return {
    fullName: convertString(customerInfo?.fullName),
    registrationDate: convertString(customerInfo?.registrationDate).split('/').reverse().join('-'),
    nationality: convertString(customerInfo?.nationality),
    mobileNumber: convertString(customerInfo?.mobileNumber),
    registrationNumber: convertString(customerInfo?.registrationNumber),
    employeesNo: customerInfo?.employeesNo ?? '',
    customerCode: convertString(systemInfo?.code),
    accountType: block,
    divisionCode: block,
    address: convertString(customerInfo?.address),
    sectorName: convertString(systemInfo?.sectorName),
    industryCode: convertString(customerInfo?.industryCode),
    segment: convertString(systemInfo?.sector),
    branchCode: convertString(systemInfo?.branchCode),
    rmCode,
    opportunityBranch: draft.oppBranchValue,
    opportunityBranchName: listBranch.find(({ code }) => code === draft.oppBranchValue)?.name ?? undefined,
    assignTo: draft.oppRmValue,
    assignToName: listRm.find(({ rmCode }) => rmCode === draft.oppRmValue)?.rmName ?? undefined,
    productDTOList: draft.listProductView.map(product => ({ ...product, selected: true })),
  }
}
