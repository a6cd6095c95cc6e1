import type { BasicUserInfo } from '#/api/loginTypes'
import { dayjs } from '#/utils/dates'
import { isValidEmail } from '#/utils/email'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import type { LeadArea, LeadDTO, LeadRecord } from './leadTypes'

// These functions convert a lead between the server's format and the values of the lead form.

type LeadForm = { potentialGeneralInfo: LeadRecord; codeAddress: LeadArea }

/** Fields that are copied from a lead to its form. */
const formFields = [
  'leadCode',
  'fullName',
  'customerType',
  'businessRegistrationNumber',
  'taxCode',
  'dateOfBirth',
  'nationCode',
  'address',
  'phone',
  'sourceLead',
  'industry',
  'numberOfEmployees',
  'typeOfBusiness',
  'branchCode',
  'createdDate',
  'customerTypeName',
  'id',
  'website',
  'status',
  'email',
  'rmCode',
  'result',
  'totalInvestCapAmt',
  'frgCapAmt',
  'vnCapAmt',
  'wardNm',
  'districtNm',
  'townCityNm',
  'industryOther',
  'wardCode',
  'districtCode',
  'townCityCode',
] satisfies (keyof LeadDTO)[]

export function leadToForm(lead: LeadDTO): LeadForm {
  const { wardNm, districtNm, townCityNm, wardCode, districtCode, townCityCode } = lead
  return {
    potentialGeneralInfo: {
      ...Object.fromEntries(formFields.map(field => [field, lead[field]])),
      address: getStreet(lead),
      areaAddress: wardNm ? [wardNm, districtNm, townCityNm].map(convertString).join(' - ') : '',
      dateOfBirth: dayToIsoTime(lead.dateOfBirth),
      vnCapAmtV2: amountText(lead.vnCapAmt),
      frgCapAmtV2: amountText(lead.frgCapAmt),
      totalInvestCapAmtV2: amountText(lead.totalInvestCapAmt),
    },
    codeAddress: { wardCode, districtCode, townCityCode, wardNm, districtNm, townCityNm },
  }
}

/** Removes the area from an address: "1 - 3 Trần Phú - Phường 1 - Quận 3" becomes "1 - 3 Trần Phú". */
export function getStreet({ address, wardNm, districtNm, townCityNm }: LeadDTO) {
  const text = address ?? ''
  const area = [wardNm, districtNm, townCityNm].flatMap(name => name?.trim() || [])
  if (area.length === 0) return text
  const ends = [area, area.slice(0, 2)].map(names => ` - ${names.join(' - ')}`)
  const end = ends.find(names => text.endsWith(names)) ?? ''
  return text.slice(0, text.length - end.length)
}

/** Converts "DD/MM/YYYY" to an ISO time: midnight in the device's time zone. Other texts stay unchanged. */
function dayToIsoTime(text: LeadDTO['dateOfBirth']) {
  const date = dayjs(text, 'DD/MM/YYYY', true)
  return date.isValid() ? date.toISOString() : (text ?? '')
}

/** Keeps the day, but sets the time to midnight in Vietnam, as the server expects. */
function toStartOfDayInVietnam(text: LeadDTO['dateOfBirth']) {
  const date = dayjs(text)
  const isInstant = date.isValid() && date.toISOString() === text
  return isInstant ? new Date(`${date.format('YYYY-MM-DD')}T00:00:00+07:00`).toISOString() : text
}

const amountText = (amount: LeadDTO['vnCapAmt']) => (amount ? String(amount) : '')

/** Builds the record that is sent to create or update a lead. */
export function formToLead(form: LeadForm, user: BasicUserInfo | undefined, rsId: string): LeadRecord {
  const { potentialGeneralInfo: lead, codeAddress: area } = form
  return {
    ...lead,
    ...getSystemInfo(lead, user),
    // The server compares codes exactly. Spaces around them would hide that the company already exists.
    taxCode: lead.taxCode?.trim(),
    businessRegistrationNumber: lead.businessRegistrationNumber?.trim(),
    phone: lead.phone?.trim() ?? lead.phone,
    address: lead.address ?? '',
    dateOfBirth: lead.dateOfBirth === '' ? null : toStartOfDayInVietnam(lead.dateOfBirth),
    wardNm: area.wardNm ?? '',
    districtNm: area.districtNm ?? '',
    townCityNm: area.townCityNm ?? '',
    wardCode: area.wardCode ?? '',
    districtCode: area.districtCode ?? '',
    townCityCode: area.townCityCode ?? '',
    vnCapAmt: Number(lead.vnCapAmtV2),
    frgCapAmt: Number(lead.frgCapAmtV2),
    totalInvestCapAmt: Number(lead.totalInvestCapAmtV2),
    rsId,
    scope: 'VIEW',
  }
}

/** Returns the form's read-only values, such as the RM. If a lead has no RM, the user becomes its RM. */
export function getSystemInfo(lead: LeadRecord, user: BasicUserInfo | undefined) {
  const codeOf = (text: LeadDTO['rmCode']) => text?.split(' ')[0]
  return {
    createdDate: lead.createdDate || dayjs().format('DD/MM/YYYY'),
    branchCode: codeOf(lead.branchCode) || convertString(user?.branch),
    rmCode: codeOf(lead.rmCode) || convertString(user?.code),
    customerTypeName: 'Khách hàng doanh nghiệp',
    customerType: '1',
  }
}

export const MAX_EMAIL_LENGTH = 50

/** Returns which fields have a validation error. */
export function validateLead({ fullName, taxCode, businessRegistrationNumber, email }: LeadRecord) {
  return {
    fullName: checkNullOrEmpty(fullName),
    taxCode: checkNullOrEmpty(taxCode?.trim()),
    businessRegistrationNumber: checkNullOrEmpty(businessRegistrationNumber?.trim()),
    email: !!email && !isValidEmail(email, MAX_EMAIL_LENGTH),
  }
}
