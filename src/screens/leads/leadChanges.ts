import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { convertString } from '#/utils/empty'
import type { LeadBusinessInfoDTO, LeadDetailChanges } from './leadTypes'
import { mapRequestData, type potentialCustomerReducer } from './potentialCustomerSlice'

export type LeadForm = ReturnType<typeof potentialCustomerReducer>

/** Builds the request that saves a lead's contact persons, yearly results and credit data. */
export function getDetailChanges(form: LeadForm, rsId: string): LeadDetailChanges {
  const { leadCode } = form.potentialGeneralInfo
  const { debtCIC, amountLoanAndBonds, numberTCTDLoan } = form.cicObject
  const { mapContact, mapBusinessInfo } = mapRequestData(
    form.leadCorpContacts.map(toUpdatedContact),
    form.removeBusinessInfo,
    form.businessInfoDTOS.map(toUpdatedYear),
    leadCode,
  )
  return {
    businessInfoDTOS: mapBusinessInfo,
    leadCorpContacts: mapContact,
    leadCode: Number(leadCode),
    debtCIC: debtCIC ?? '',
    numberYearOperation: null,
    amountLoanAndBonds: amountLoanAndBonds ?? '',
    authorizedCapital: null,
    suggestProduct: null,
    cicCheckTime: null,
    numberTCTDLoan: numberTCTDLoan ?? '',
    rsId,
    scope: 'VIEW',
  }
}

const emptyContact = {
  position: '',
  positionName: '',
  name: '',
  email: '',
  phone: '',
  gender: '',
  idCard: '',
  isDecisionMaker: false,
}

function toUpdatedContact({ birthday, leadCode, taxCode, ...contact }: LeadCorpContact): LeadCorpContact {
  return { ...emptyContact, ...contact, action: contact.action === 'DELETE' ? 'DELETE' : 'UPDATE' }
}

function toUpdatedYear({ id, year, revenues, profitBeforeTax }: LeadBusinessInfoDTO): LeadBusinessInfoDTO {
  const toPlainNumber = (value: unknown) => convertString(value).replaceAll(',', '')
  return {
    id,
    year: convertString(year),
    revenues: toPlainNumber(revenues),
    profitBeforeTax: toPlainNumber(profitBeforeTax),
    action: 'UPDATE',
  }
}
