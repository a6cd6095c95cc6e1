/**
 * Requests for help with a customer's way into the online channel. Those of ha.nt show each case:
 *
 *   1001  papers to check, with seven pictures        1006  registration to approve; two of its steps fail at first
 *   1002  papers refused, with corrections            1007  registration to complete, with a chief accountant
 *   1003  papers approved, with a link                1008  registration of a customer who is identified already
 *   1004  papers to approve                           1009  registration refused, which can only be completed
 *   1005  registration to complete, from nothing      1010  fails when it is opened
 *
 * Every seventh of the later ones has holes, and numbers for texts.
 */
import dayjs from 'dayjs'
import { about, type Company, contactsOf, customers, FAILING, industries, prospects } from './companies'
import { pdf } from './documents'
import { refuse } from './helpers'
import { paper } from './pictures'
import { type Person, people, unitName } from './staff'

type Step = { name: number; status: boolean | number | null }
export type SupportRequest = {
  company: Company
  /** What the application gets to see. */
  record: Record<string, unknown> & {
    id: number
    step: string
    status: string
    rmCode: string
    infoApproves: Step[]
  }
  created: dayjs.Dayjs
  services: Record<string, unknown>
  /** By kind of document. */
  files: Map<string, { fileId: string; fileType: string; fileBase64: string }[]>
}

const manager = people.find(({ manages }) => manages.length > 0)
export const decision = (user: Person | undefined, reasonCbql: string) => ({
  rmCbql: user?.hrsCode,
  nameCbql: user?.fullName,
  updateDateCbql: Date.now(),
  reasonCbql,
})

let lastFile = 70_000
export const storedFile = (fileType: string, content: Buffer) => ({
  fileId: `ECM-${++lastFile}`,
  fileType,
  fileBase64: content.toString('base64'),
})

const vietnamese = (day: string) => dayjs(day).format('DD/MM/YYYY')

const isRough = (index: number) => index > 12 && index % 7 === 0

const roughMembers = {
  email: null,
  sla: null,
  errorDKKD: null,
  rmCbtn: 10412,
  nameCbtn: null,
  gtttOcr: 186_204_511,
  dateKhdt: null,
  idCode: 186_204_511,
  codeBusinessTypeLst: 1903,
  turnover: 2,
  branchInfoName: null,
}

function requestOf(company: Company, index: number, given: Record<string, unknown> = {}): SupportRequest {
  const random = about(company, 'onboarding support')
  const [person] = contactsOf(company)
  const rm = people.find(({ code }) => code !== '' && code === company.rm)
  const created = dayjs().subtract(index < 12 ? index * 4 + 3 : random.number(60, 60_000), 'minute')
  const number = company.registrationNumber
  const birthday = vietnamese(person?.birthday ?? '1980-05-17')
  const step = random.pick(['01', '01', '02', '03', '04', '05', '06', '07', '07'])
  const status = String(given.status ?? random.pick(['01', '01', '01', '02', '02', '03', '04', '05']))
  const industry = industries.find(({ key }) => key === company.industry)
  const record = {
    id: 1001 + index,
    mstInfo: number,
    nameInfo: person?.name ?? random.personName(),
    phone: person?.phone || random.mobile(),
    email: person?.email || company.email,
    step,
    status,
    // Half of the records count the milliseconds.
    sla: index % 2 ? created.valueOf() : created.toISOString(),
    errorDKKD: random.pick(['01', '02', '03', '99']),
    rmCbtn: manager?.hrsCode,
    nameCbtn: manager?.fullName,
    rmCode: company.rm,
    nameRm: rm?.fullName ?? null,
    infoApproves: [] as Step[],

    mstOcr: `${number.slice(0, -1)}${(Number(number.slice(-1)) + 3) % 10}`,
    mstKhdt: number,
    nameOcr: person?.name.toUpperCase(),
    nameKhdt: person?.name,
    gtttOcr: person?.idCard,
    gtttKhdt: person?.idCard,
    dateOcr: birthday,
    dateKhdt: birthday,

    sector: random.pick(['1906', '1906', null]),
    vietnameseName: company.name,
    englishName: `${company.email.split(/[@.]/)[1]} Company Limited`,
    shortName: null,
    registrationNo: number,
    establishDate: company.established && vietnamese(company.established),
    registrationPlace: 'Sở Kế hoạch và Đầu tư Thành phố Hà Nội',
    fullAddress: company.address,
    phoneNo: company.phone,
    emailAddress: company.email,
    representName: person?.name,
    gender: person?.gender === 'Nữ' ? 'FEMALE' : 'MALE',
    dateOfBirth: birthday,
    nationality: null,
    idType: 'CCCD',
    idCode: person?.idCard,
    dateOfIssue: '12/06/2021',
    placeOfIssue: 'Cục Cảnh sát quản lý hành chính về trật tự xã hội',
    title: 'GD',
    codeBusinessTypeLst: '1903',
    turnover: '2',
    codeIndustry: industry?.key.slice(0, 2) ?? '',
    codeIndustrySub: industry?.key ?? '',
    infoChfAccountant: '3',
    branchInfoCode: company.branch,
    branchInfoName: unitName(company.branch),
    relationshipManagerId: company.rm,
    relationshipManagerName: rm?.fullName ?? null,
    ...(status === '03' && decision(manager, 'Hồ sơ không hợp lệ')),
    ...((status === '04' || status === '05') && decision(manager, '')),
    ...(status === '05' && { updateFinishDate: created.add(1, 'day').toISOString(), reason: 'Đã hỗ trợ' }),
    ...(isRough(index) && roughMembers),
    ...given,
  }
  const services = {
    codePackageService: random.pick(['BASIC', 'PLUS', null]),
    lstCorpUserInfo: contactsOf(company)
      .slice(0, 3)
      .map(({ name, phone, email }, place) => ({
        userId: `${company.taxCode}${String(place + 1).padStart(2, '0')}`,
        userName: name,
        email,
        phone,
        roleCode: place === 0 ? 'APPROVER' : 'MAKER',
      })),
    infoAccountNumbers: [
      {
        accountNumber: `19${random.digits(10)}`,
        phone: [record.phone],
        email: random.chance(50) ? [record.email] : null,
      },
    ],
    receiveFrequency: random.pick(['D', 'M', '']),
    startDate: dayjs().add(3, 'day').startOf('day').valueOf(),
  }
  const files: SupportRequest['files'] = new Map()
  if (record.step === '07' && record.status !== '01') {
    files.set('16', [storedFile('application/pdf', pdf('HOP DONG DICH VU', [company.name]))])
    files.set('19', [storedFile('image/png', paper(600, 850, index))])
  }
  const noServices = { lstCorpUserInfo: null, infoAccountNumbers: null, startDate: null }
  return { company, record, created, services: isRough(index) ? noServices : services, files }
}

const chiefAccountant = {
  infoChfAccountant: '2',
  isFix: true,
  representNameChfAccountant: 'Tran Thi Hanh',
  genderChfAccountant: 'FEMALE',
  dateOfBirthChfAccountant: '21/03/1985',
  idTypeChfAccountant: 'CCCD',
  idCodeChfAccountant: '001185012345',
  dateOfIssueChfAccountant: '12/06/2021',
  placeOfIssueChfAccountant: 'Hà Nội',
  addressChfAccountant: 'Số 18 Láng Hạ',
  phoneNoChfAccountant: '0912640385',
  emailChfAccountant: 'hanh.ktt@songxanh.example',
}
const untouched = {
  infoChfAccountant: null,
  codeBusinessTypeLst: '1906',
  turnover: null,
  codeIndustry: null,
  codeIndustrySub: null,
  title: null,
}

/** The cases of ha.nt, from 1001 on. */
const cases: Record<string, unknown>[] = [
  { step: '01', status: '01', errorDKKD: '02' },
  {
    step: '01',
    status: '03',
    updateMst: '0108472610',
    updateName: 'Phạm Quốc Việt',
    ...decision(manager, ''),
  },
  {
    step: '01',
    status: '04',
    deepLink: `https://qelto.example/tiep-tuc?ma=9F3K-22&token=${'eyJhbGciOiJIUzI1NiJ9'.repeat(12)}`,
    ...decision(manager, ''),
  },
  { step: '01', status: '02', updateName: 'Trần Minh Anh' },
  { step: '07', status: '01', sector: null, ...untouched },
  { step: '07', status: '02', sector: '1906' },
  { step: '07', status: '01', sector: '1906', ...chiefAccountant },
  { step: '07', status: '01', sector: '1904' },
  { step: '07', status: '03', sector: '1906', approve: true, ...decision(manager, 'RM nhập sai thông tin') },
  { step: '01', status: '01' },
]
export const STUMBLING = 1006

const [haNt] = people
const ofHaNt = [...prospects, ...customers].filter(
  ({ rm, registrationNumber, code }) => rm === haNt?.code && registrationNumber && code !== FAILING,
)
const failing = customers.filter(({ code }) => code === FAILING)
const shown = [...ofHaNt.slice(0, cases.length - 1), ...failing]
const others = prospects.filter(company => !shown.includes(company) && about(company, 'supported').chance(60))

export const requests = [...shown, ...others]
  .map((company, index) => requestOf(company, index, cases[index]))
  .sort((a, b) => b.created.valueOf() - a.created.valueOf())

export function find(id: string | undefined) {
  const found = requests.find(({ record }) => String(record.id) === id)
  if (!found) refuse('Không tìm thấy yêu cầu hỗ trợ')
  if (found.company.code === FAILING) refuse('Không lấy được dữ liệu của yêu cầu. Vui lòng thử lại sau.')
  return found
}
