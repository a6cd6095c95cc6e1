/**
 * Sample requests to open an account for a business customer, by tax code. A request is at level 3 if its
 * documents are complete, and at level 1 if some are missing. To see a request, go to /SaleFlow?taxCode=…
 *
 *   0109000010  no request yet
 *   0109000011  company information entered, signatories come next
 *   0109000012  signatories entered, documents come next
 *   0109000013  at level 1 and signed. The first screening will put it on hold, the second will let it pass
 *   0109000014  at level 3 with a chosen account number, signatures come next
 *   0109000015  signed, but the screening will find the company on a list of banned customers
 *   0109000016  screening passed, but the chosen account number has been taken by somebody else
 *   0109000017  waiting for the approval code, which is 246810
 */
import dayjs from 'dayjs'
import { type Company, contactsOf, industries, leadCompanies, randomFor } from './companies'
import { pdf } from './documents'
import { documentImage } from './pictures'
import { people } from './staff'

export const APPROVAL_CODE = '246810'
export const TAKEN_NUMBER = '6868686868'

export type Signatory = Record<string, unknown> & {
  id?: number
  role: number
  attachmentOutputs?: StoredFile[]
}

export type StoredFile = {
  attachmentId: number
  ecmFileId: string
  fileNameOriginal: string
  fileType: number
  type: string
}

export type OpeningRequest = {
  /** The company's request to open an account, in the format that the server sends to the app. */
  account: Record<string, unknown> & { id: number; step: number; processDone: number; taxCode: string }
  signatories: Signatory[]
  files: StoredFile[]
  /** Results of the next screenings for financial crime, in order. The last result is repeated. */
  nextScreeningResults: string[]
  /**
   * The latest screening for financial crime. `isChanged` is true if the account-opening request was edited
   * later.
   */
  lastScreening?: { status: string; applicationID: string; transactionID: string; isChanged: boolean }
}

export const openingRequests: OpeningRequest[] = []
export const contents = new Map<string, Buffer>()

let lastId = 7000
let lastFile = 0

export function storeFile(fileType: number, name: string, type: string, content: Buffer): StoredFile {
  const attachmentId = ++lastFile
  const ecmFileId = `OPENING-${attachmentId}`
  contents.set(ecmFileId, content)
  return { attachmentId, ecmFileId, fileNameOriginal: name, fileType, type }
}

export function createOpeningRequest(taxCode: string): OpeningRequest {
  const account = { id: ++lastId, step: 1, processDone: 0, approvalLevel: 1, numSendCode: 0, taxCode }
  const unknown = {
    fullName: null,
    customerLevel: null,
    licenseType: null,
    accountNumber: null,
    smsPhone: null,
  }
  const request = {
    account: { ...unknown, ...account },
    signatories: [],
    files: [],
    nextScreeningResults: ['CLEAN'],
  }
  openingRequests.push(request)
  return request
}

/** The `fileType` of the photos of a signatory's identity document. The keys are signatory roles. */
export const identityFileTypes: Record<number, number> = { 1: 3, 2: 2, 3: 12, 4: 13, 5: 14 }

let lastSignatoryId = 300
export const nextSignatoryId = () => ++lastSignatoryId

const formatAmericanDate = (day: string) => dayjs(day).format('MM/DD/YYYY')

function signatoryOf(company: Company, role: number): Signatory {
  const random = randomFor(company, `holder ${role}`)
  const person = contactsOf(company)[role === 1 ? 1 : 0]
  const name = person?.name ?? random.personName()
  const phone = person?.phone || random.mobile()
  return {
    id: nextSignatoryId(),
    role,
    isOcr: true,
    identityPaperType: 'CCCD',
    fullName: name.toUpperCase(),
    gender: random.number(0, 1),
    nationality: 'Việt Nam',
    dateOfBirth: formatAmericanDate(random.date(1965, 1992)),
    address: company.address,
    residence: role === 1 ? 0 : '0',
    identityPaperNumber: `0${random.digits(11)}`,
    issuedAddress: 'Cục Cảnh sát QLHC về TTXH',
    issuedDate: formatAmericanDate('2021-07-12'),
    expiryDate: formatAmericanDate('2041-07-12'),
    email: person?.email || company.email,
    authorizationDoc: null,
    phone,
    qeltoUser: `qelto${random.digits(5)}`,
    digitalOTPPhone: phone,
    usbCASerial: null,
    attachmentOutputs: ['trước', 'sau'].map((side, index) =>
      storeFile(
        identityFileTypes[role] ?? 0,
        `CCCD mặt ${side}.png`,
        'image/png',
        documentImage(480, 300, role + index),
      ),
    ),
  }
}

function fillCompanyInfo(request: OpeningRequest, company: Company) {
  const rm = people[0]?.code
  const industry = industries.find(({ key }) => key === company.industry)
  const short = company.name.replace(/^Công ty (TNHH MTV|TNHH|Cổ phần) /, '')
  Object.assign(request.account, {
    fullName: company.name.toUpperCase(),
    shortName: short.toUpperCase(),
    accountName: short.toUpperCase(),
    registrationAddProvince: '01',
    registrationAddDistrict: '',
    registrationAddVillage: '0103',
    registrationAddressFull: 'Hà Nội - Phường Đống Đa',
    registrationAddress: 'SỐ 18 LÁNG HẠ',
    currentAddProvince: '01',
    currentAddDistrict: '',
    currentAddVillage: '0103',
    currentAddressFull: 'Hà Nội - Phường Đống Đa',
    currentAddress: 'SỐ 18 LÁNG HẠ',
    registrationNumber: company.registrationNumber,
    registrationIssuedDate: `${company.established}T00:00:00.000Z`,
    registrationIssuedAddress: 'SỞ KẾ HOẠCH VÀ ĐẦU TƯ HÀ NỘI',
    registrationIssuedFirstDate: `${company.established}T00:00:00.000Z`,
    residenceAddress: 'VN',
    licenseType: 1,
    email: company.email.slice(0, 34),
    parentBusiness: '1',
    parentBusinessName: 'Công nghiệp chế biến, chế tạo',
    business: industry?.key ?? '1030',
    businessName: industry?.value ?? 'Chế biến và bảo quản rau quả',
    blockCode: 'SME',
    customerSegment: 'SME-MICRO',
    segmentByRevenue: '2',
    rmCode: rm,
    rmCrossSelling: rm,
    qeltoPackage: 'QELTO_BASIC',
    smsPhone: '2',
    smsOtherPhone: null,
    addressTypeNum: 1,
  })
}

const sampleDocuments = {
  business: [0, 'Giấy chứng nhận đăng ký doanh nghiệp.pdf'],
  contract: [7, 'Đơn đề nghị kiêm hợp đồng.pdf'],
  premises: [15, 'Trụ sở.png'],
} as const

function attachDocuments(request: OpeningRequest, ...names: (keyof typeof sampleDocuments)[]) {
  for (const documentName of names) {
    const [kind, name] = sampleDocuments[documentName]
    const content = name.endsWith('.png') ? documentImage(640, 420, kind) : pdf(name, ['Velquin'])
    const type = name.endsWith('.png') ? 'image/png' : 'application/pdf'
    request.files.push(storeFile(kind, name, type, content))
  }
}

/** Adds the signatures of the legal representative and the RM. */
function addSignatures(request: OpeningRequest) {
  for (const kind of [4, 6]) {
    request.files.push(storeFile(kind, 'Chữ ký.png', 'image/png', documentImage(300, 148, kind)))
  }
}

const chosenNumber = (number: string) => ({
  accountNumberBeautiful: number,
  beautifulAccountNumber: number,
  accountPrice: 25_000_000,
  accountPriceInput: '20000000',
})

const stages: ((request: OpeningRequest, company: Company) => void)[] = [
  request => Object.assign(request.account, { step: 2 }),
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2), signatoryOf(company, 1))
    Object.assign(request.account, { step: 3 })
  },
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2), signatoryOf(company, 1))
    attachDocuments(request, 'business')
    addSignatures(request)
    Object.assign(request.account, { step: 4, customerLevel: 1 })
    request.nextScreeningResults = ['NW', 'CLEAN']
  },
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2))
    attachDocuments(request, 'business', 'contract', 'premises')
    Object.assign(request.account, { step: 4, customerLevel: 3, ...chosenNumber('1368136800') })
  },
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2))
    attachDocuments(request, 'business')
    addSignatures(request)
    Object.assign(request.account, { step: 4, customerLevel: 1 })
    request.nextScreeningResults = ['CTMER']
  },
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2))
    attachDocuments(request, 'business')
    addSignatures(request)
    Object.assign(request.account, { step: 5, customerLevel: 1, ...chosenNumber(TAKEN_NUMBER) })
    request.lastScreening = {
      status: 'CLEAN',
      applicationID: '1',
      transactionID: `${request.account.id}`,
      isChanged: false,
    }
  },
  (request, company) => {
    request.signatories.push(signatoryOf(company, 2))
    attachDocuments(request, 'business', 'contract', 'premises')
    const opened = { customerCode: '18990017', accountNumber: '1903271845517', qeltoActive: true }
    const sent = { numSendCode: 1, timeExpired: dayjs().add(4, 'hour').valueOf() }
    Object.assign(request.account, { step: 8, customerLevel: 3, ...opened, ...sent })
  },
]

for (const [index, stage] of stages.entries()) {
  const company = leadCompanies[index + 40]
  if (!company) continue
  const request = createOpeningRequest(`01090000${index + 11}`)
  fillCompanyInfo(request, company)
  stage(request, company)
}
