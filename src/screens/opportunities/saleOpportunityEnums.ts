/** Status codes of an opportunity. The names that the user sees are loaded from the server. */
export enum EStatusSaleOpportunity {
  NEW = 'NEW',
  CLOSING_SALES = 'CLOSING_SALES',
  HANDLING_RECORDS = 'HANDLING_RECORDS',
  WON = 'WON',
  LOST = 'LOST',
  CANCELED = 'CANCELED',
  WORKING = 'WORKING',
}

/** Opportunities from these sources can have a lending questionnaire. */
export enum ESourceSaleOpportunity {
  ZORI = 'ZORI',
  PRE_APPROVE = 'PRE_APPROVE',
  SCF_PRE = 'SCF_PRE',
  HOA_DON_QELTO = 'HOA_DON_QELTO',
}

type Code = string | null | undefined

const sourcesWithQuestionnaire: Code[] = Object.values(ESourceSaleOpportunity)

export const isZoriOrPreApproveOrScfPre = (source: Code) => sourcesWithQuestionnaire.includes(source)

export const isPreApproveOrScfPre = (source: Code) =>
  isZoriOrPreApproveOrScfPre(source) && source !== ESourceSaleOpportunity.ZORI

export const isCanceledPreApproveOrScfPre = (status: Code, source: Code) =>
  status === EStatusSaleOpportunity.CANCELED && isPreApproveOrScfPre(source)
