/**
 * Accounts that are being opened for business customers. /SaleFlow?taxCode=… takes one up:
 *
 *   0109000010  nothing entered yet; so is every other tax code that no customer has
 *   0109000011  the enterprise is entered, its signatories come next
 *   0109000012  the signatories are entered, the signed papers come next
 *   0109000013  good for level 1 and signed; the screening holds it at first
 *   0109000014  good for level 3 with a beautiful number, to be signed
 *   0109000015  signed, but the screening is going to find something
 *   0109000016  to be opened; the bank has given its beautiful number to somebody else
 *   0109000017  waits for the approval code, which is 246810
 */
import dayjs from 'dayjs'
import { about, type Company, contactsOf, industries, prospects } from './companies'
import { pdf } from './documents'
import { paper } from './pictures'
import { people } from './staff'

export const APPROVAL_CODE = '246810'
export const TAKEN_NUMBER = '6868686868'

export type Holder = Record<string, unknown> & {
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

export type OpeningFile = {
  /** What the application gets to see. */
  account: Record<string, unknown> & { id: number; step: number; processDone: number; taxCode: string }
  holders: Holder[]
  files: StoredFile[]
  /** What the screening is going to say, one answer after the other; the last one stays. */
  verdicts: string[]
  /** The last screening, until something changes. */
  screened?: { status: string; applicationID: string; transactionID: string; isChanged: boolean }
}

export const openingFiles: OpeningFile[] = []
export const contents = new Map<string, Buffer>()

let lastId = 7000
let lastFile = 0

export function storeFile(fileType: number, name: string, type: string, content: Buffer): StoredFile {
  const attachmentId = ++lastFile
  const ecmFileId = `OPENING-${attachmentId}`
  contents.set(ecmFileId, content)
  return { attachmentId, ecmFileId, fileNameOriginal: name, fileType, type }
}

export function newFile(taxCode: string): OpeningFile {
  const account = { id: ++lastId, step: 1, processDone: 0, approvalLevel: 1, numSendCode: 0, taxCode }
  const unknown = {
    fullName: null,
    customerLevel: null,
    licenseType: null,
    accountNumber: null,
    smsPhone: null,
  }
  const file = { account: { ...unknown, ...account }, holders: [], files: [], verdicts: ['CLEAN'] }
  openingFiles.push(file)
  return file
}

/** The kinds under which the papers of each role are stored. */
export const paperKinds: Record<number, number> = { 1: 3, 2: 2, 3: 12, 4: 13, 5: 14 }

let lastHolder = 300
export const nextHolderId = () => ++lastHolder

const american = (day: string) => dayjs(day).format('MM/DD/YYYY')

function holderOf(company: Company, role: number): Holder {
  const random = about(company, `holder ${role}`)
  const person = contactsOf(company)[role === 1 ? 1 : 0]
  const name = person?.name ?? random.personName()
  const phone = person?.phone || random.mobile()
  return {
    id: nextHolderId(),
    role,
    isOcr: true,
    identityPaperType: 'CCCD',
    fullName: name.toUpperCase(),
    gender: random.number(0, 1),
    nationality: 'Việt Nam',
    dateOfBirth: american(random.date(1965, 1992)),
    address: company.address,
    residence: role === 1 ? 0 : '0',
    identityPaperNumber: `0${random.digits(11)}`,
    issuedAddress: 'Cục Cảnh sát QLHC về TTXH',
    issuedDate: american('2021-07-12'),
    expiryDate: american('2041-07-12'),
    email: person?.email || company.email,
    authorizationDoc: null,
    phone,
    qeltoUser: `qelto${random.digits(5)}`,
    digitalOTPPhone: phone,
    usbCASerial: null,
    attachmentOutputs: ['trước', 'sau'].map((side, index) =>
      storeFile(paperKinds[role] ?? 0, `CCCD mặt ${side}.png`, 'image/png', paper(480, 300, role + index)),
    ),
  }
}

function enter(file: OpeningFile, company: Company) {
  const rm = people[0]?.code
  const industry = industries.find(({ key }) => key === company.industry)
  const short = company.name.replace(/^Công ty (TNHH MTV|TNHH|Cổ phần) /, '')
  Object.assign(file.account, {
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

const papers = {
  business: [0, 'Giấy chứng nhận đăng ký doanh nghiệp.pdf'],
  contract: [7, 'Đơn đề nghị kiêm hợp đồng.pdf'],
  premises: [15, 'Trụ sở.png'],
} as const

function hand(file: OpeningFile, ...names: (keyof typeof papers)[]) {
  for (const paperName of names) {
    const [kind, name] = papers[paperName]
    const content = name.endsWith('.png') ? paper(640, 420, kind) : pdf(name, ['Velquin'])
    const type = name.endsWith('.png') ? 'image/png' : 'application/pdf'
    file.files.push(storeFile(kind, name, type, content))
  }
}

/** By the legal representative and by the RM. */
function sign(file: OpeningFile) {
  for (const kind of [4, 6]) {
    file.files.push(storeFile(kind, 'Chữ ký.png', 'image/png', paper(300, 148, kind)))
  }
}

const beautiful = (number: string) => ({
  accountNumberBeautiful: number,
  beautifulAccountNumber: number,
  accountPrice: 25_000_000,
  accountPriceInput: '20000000',
})

const stages: ((file: OpeningFile, company: Company) => void)[] = [
  file => Object.assign(file.account, { step: 2 }),
  (file, company) => {
    file.holders.push(holderOf(company, 2), holderOf(company, 1))
    Object.assign(file.account, { step: 3 })
  },
  (file, company) => {
    file.holders.push(holderOf(company, 2), holderOf(company, 1))
    hand(file, 'business')
    sign(file)
    Object.assign(file.account, { step: 4, customerLevel: 1 })
    file.verdicts = ['NW', 'CLEAN']
  },
  (file, company) => {
    file.holders.push(holderOf(company, 2))
    hand(file, 'business', 'contract', 'premises')
    Object.assign(file.account, { step: 4, customerLevel: 3, ...beautiful('1368136800') })
  },
  (file, company) => {
    file.holders.push(holderOf(company, 2))
    hand(file, 'business')
    sign(file)
    Object.assign(file.account, { step: 4, customerLevel: 1 })
    file.verdicts = ['CTMER']
  },
  (file, company) => {
    file.holders.push(holderOf(company, 2))
    hand(file, 'business')
    sign(file)
    Object.assign(file.account, { step: 5, customerLevel: 1, ...beautiful(TAKEN_NUMBER) })
    file.screened = {
      status: 'CLEAN',
      applicationID: '1',
      transactionID: `${file.account.id}`,
      isChanged: false,
    }
  },
  (file, company) => {
    file.holders.push(holderOf(company, 2))
    hand(file, 'business', 'contract', 'premises')
    const opened = { customerCode: '18990017', accountNumber: '1903271845517', qeltoActive: true }
    const sent = { numSendCode: 1, timeExpired: dayjs().add(4, 'hour').valueOf() }
    Object.assign(file.account, { step: 8, customerLevel: 3, ...opened, ...sent })
  },
]

for (const [index, stage] of stages.entries()) {
  const company = prospects[index + 40]
  if (!company) continue
  const file = newFile(`01090000${index + 11}`)
  enter(file, company)
  stage(file, company)
}
