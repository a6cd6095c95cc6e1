import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { changesLeft, contactTexts } from '#/company/unsavedChanges'
import { convertString } from '#/utils/empty'
import type { LeadBusinessInfoDTO, LeadDetailChanges, LeadDTO } from './leadTypes'
import { mapRequestData, type potentialCustomerReducer } from './potentialCustomerSlice'

type LeadForm = ReturnType<typeof potentialCustomerReducer>

/** What an update sends of the form beside the lead's own record. */
export function changesOfForm(form: LeadForm, rsId: string): LeadDetailChanges {
  const { leadCode } = form.potentialGeneralInfo
  const { debtCIC, amountLoanAndBonds, numberTCTDLoan } = form.cicObject
  const { mapContact, mapBusinessInfo } = mapRequestData(
    form.leadCorpContacts.map(editedContact),
    form.removeBusinessInfo,
    form.businessInfoDTOS.map(editedYear),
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

/** The same for a further try, when the one before may have reached the lead. */
export function changesLeftFor(lead: LeadDTO, changes: LeadDetailChanges): LeadDetailChanges {
  const { leadCorpContacts, leadBusinessInfoDTOS } = lead
  const yearFields = ['year', 'revenues', 'profitBeforeTax'] as const
  return {
    ...changes,
    leadCorpContacts: changesLeft(changes.leadCorpContacts, leadCorpContacts ?? [], contactTexts),
    businessInfoDTOS: changesLeft(changes.businessInfoDTOS, leadBusinessInfoDTOS ?? [], yearFields),
  }
}

const blank = {
  position: '',
  positionName: '',
  name: '',
  email: '',
  phone: '',
  gender: '',
  idCard: '',
  isDecisionMaker: false,
}

/** A contact as the form knows it. All that are not removed are told, touched or not. */
function editedContact({ birthday, leadCode, taxCode, ...contact }: LeadCorpContact): LeadCorpContact {
  return { ...blank, ...contact, action: contact.action === 'DELETE' ? 'DELETE' : 'UPDATE' }
}

function editedYear({ id, year, revenues, profitBeforeTax }: LeadBusinessInfoDTO): LeadBusinessInfoDTO {
  const figure = (value: unknown) => convertString(value).replaceAll(',', '')
  return {
    id,
    year: convertString(year),
    revenues: figure(revenues),
    profitBeforeTax: figure(profitBeforeTax),
    action: 'UPDATE',
  }
}
