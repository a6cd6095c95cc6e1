import type { BasicUserInfo } from '#/api/loginTypes'
import { dayjs } from '#/utils/dates'
import { isValidEmail } from '#/utils/email'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import type { LeadArea, LeadDTO, LeadRecord } from './leadTypes'

// How a lead gets into its form, and out of it again.

type LeadForm = { potentialGeneralInfo: LeadRecord; codeAddress: LeadArea }

/** The fields of a lead that its form keeps and sends back. */
const kept = [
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

export function formOfLead(lead: LeadDTO): LeadForm {
  const { wardNm, districtNm, townCityNm, wardCode, districtCode, townCityCode } = lead
  return {
    potentialGeneralInfo: {
      ...Object.fromEntries(kept.map(field => [field, lead[field]])),
      address: streetOf(lead),
      areaAddress: wardNm ? [wardNm, districtNm, townCityNm].map(convertString).join(' - ') : '',
      dateOfBirth: instantOf(lead.dateOfBirth),
      vnCapAmtV2: amountText(lead.vnCapAmt),
      frgCapAmtV2: amountText(lead.frgCapAmt),
      totalInvestCapAmtV2: amountText(lead.totalInvestCapAmt),
    },
    codeAddress: { wardCode, districtCode, townCityCode, wardNm, districtNm, townCityNm },
  }
}

/** The address without the names of its area at the end; a street may hold " - " as well. */
export function streetOf({ address, wardNm, districtNm, townCityNm }: LeadDTO) {
  const text = address ?? ''
  const area = [wardNm, districtNm, townCityNm].flatMap(name => name?.trim() || [])
  if (area.length === 0) return text
  const ends = [area, area.slice(0, 2)].map(names => ` - ${names.join(' - ')}`)
  const end = ends.find(names => text.endsWith(names)) ?? ''
  return text.slice(0, text.length - end.length)
}

/** "DD/MM/YYYY" as the instant at which that day begins here; what is no such date stays as it is. */
function instantOf(text: LeadDTO['dateOfBirth']) {
  const date = dayjs(text, 'DD/MM/YYYY', true)
  return date.isValid() ? date.toISOString() : (text ?? '')
}

/** The day that an instant shows here, as the instant at which it begins in Viet Nam, where the server reads it. */
function bankDay(text: LeadDTO['dateOfBirth']) {
  const date = dayjs(text)
  const isInstant = date.isValid() && date.toISOString() === text
  return isInstant ? new Date(`${date.format('YYYY-MM-DD')}T00:00:00+07:00`).toISOString() : text
}

const amountText = (amount: LeadDTO['vnCapAmt']) => (amount ? String(amount) : '')

/** What creating and updating send of the form. */
export function leadOfForm(form: LeadForm, user: BasicUserInfo | undefined, rsId: string): LeadRecord {
  const { potentialGeneralInfo: lead, codeAddress: area } = form
  return {
    ...lead,
    ...systemInfoOf(lead, user),
    address: lead.address ?? '',
    // An empty date is taken back, one that was never touched is not told.
    dateOfBirth: lead.dateOfBirth === '' ? null : bankDay(lead.dateOfBirth),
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

/** Who looks after the lead: the user, unless somebody does already. */
export function systemInfoOf(lead: LeadRecord, user: BasicUserInfo | undefined) {
  const codeOf = (text: LeadDTO['rmCode']) => text?.split(' ')[0]
  return {
    createdDate: lead.createdDate || dayjs().format('DD/MM/YYYY'),
    branchCode: codeOf(lead.branchCode) || convertString(user?.branch),
    rmCode: codeOf(lead.rmCode) || convertString(user?.code),
    customerTypeName: 'Khách hàng doanh nghiệp',
    customerType: '1',
  }
}

/** Which fields keep a lead from being saved. */
export function errorsOf({ fullName, taxCode, businessRegistrationNumber, email }: LeadRecord) {
  return {
    fullName: checkNullOrEmpty(fullName),
    taxCode: checkNullOrEmpty(taxCode),
    businessRegistrationNumber: checkNullOrEmpty(businessRegistrationNumber),
    email: !!email && !isValidEmail(email),
  }
}
