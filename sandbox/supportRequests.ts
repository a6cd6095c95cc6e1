/**
 * Sample data for onboarding support, which helps customers to register for online banking. These support
 * requests of the user `ha.nt` show special cases:
 *
 *   1001  documents that the RM has to check, with seven photos
 *   1002  documents rejected by the manager
 *   1003  documents approved, with a link for the customer
 *   1004  documents that the manager has to approve
 *   1005  registration that isn't filled in yet
 *   1006  registration that the manager has to approve. Two approval steps each fail twice before they succeed
 *   1007  registration of a company with a chief accountant
 *   1008  registration of a customer who is already identified
 *   1009  registration rejected. The RM can only close the support request
 *   1010  details can't be loaded
 *
 * Some of the other support requests contain `null`, or numbers instead of strings.
 */
import dayjs from 'dayjs'
import {
  type Company,
  contactsOf,
  customers,
  FAILING,
  industries,
  leadCompanies,
  randomFor,
} from './companies'
import { pdf } from './documents'
import { reject } from './helpers'
import { documentImage } from './pictures'
import { type Person, people, unitName } from './staff'

type Step = { name: number; status: boolean | number | null }
/**
 * `record` names only the fields that need a known type and admits the rest as unknown.
 */
export type SupportRequest = {
  company: Company
  /** The support request as the app receives it. */
  record: Record<string, unknown> & {
    id: number
    step: string
    status: string
    rmCode: string
    infoApproves: Step[]
  }
  /**
   * Kept apart from the record's `sla`, which varies in format and can be null, so that sorting
   * has a reliable time.
   */
  created: dayjs.Dayjs
  services: Record<string, unknown>
  /** Uploaded files by document type. */
  files: Map<string, { fileId: string; fileType: string; fileBase64: string }[]>
}

/**
 * The first person who manages units, which is Lan. The result can be undefined as far as the
 * types know, hence the optional access where it is used.
 */
const manager = people.find(({ manages }) => manages.length > 0)
/**
 * The update time is taken when the function is called, so for the sample data it is the time of
 * loading.
 */
export const decisionFields = (user: Person | undefined, reasonCbql: string) => ({
  rmCbql: user?.hrsCode,
  nameCbql: user?.fullName,
  updateDateCbql: Date.now(),
  reasonCbql,
})

let lastFile = 70_000
/**
 * The counter rises before use, so the first file is `ECM-70001` and no two files share an id.
 */
export const createFile = (fileType: string, content: Buffer) => ({
  fileId: `ECM-${++lastFile}`,
  fileType,
  fileBase64: content.toString('base64'),
})

const formatDay = (day: string) => dayjs(day).format('DD/MM/YYYY')

/**
 * Selects indexes 14, 21, 28 and so on, which are the ids 1015, 1022 and 1029. The special cases
 * at 0 to 9 stay regular.
 */
const isIrregular = (index: number) => index > 12 && index % 7 === 0

/**
 * The keys must match those in `requestOf`, because these values overwrite its defaults.
 * `turnover`, for example, changes from the text '2' to the number 2.
 */
const irregularFields = {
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

/**
 * Fills a complete support request from the company and its first contact, then lets `given`
 * override the result. Beyond the special cases `given` is undefined and falls back to an empty
 * object.
 */
function requestOf(company: Company, index: number, given: Record<string, unknown> = {}): SupportRequest {
  const random = randomFor(company, 'onboarding support')
  const [person] = contactsOf(company)
  // The check for an empty code prevents a company without an RM from matching a person without an
  // RM code, such as the manager.
  const rm = people.find(({ code }) => code !== '' && code === company.rm)
  // The first 12 requests are 3, 7, 11 and up to 47 minutes old. All others are at least an hour
  // old, so the special cases come first in the sorted list.
  const created = dayjs().subtract(index < 12 ? index * 4 + 3 : random.number(60, 60_000), 'minute')
  const number = company.registrationNumber
  const birthday = formatDay(person?.birthday ?? '1980-05-17')
  const step = random.pick(['01', '01', '02', '03', '04', '05', '06', '07', '07'])
  // The given status is read here already, because the decision fields below depend on it. The
  // step can wait until `given` is spread.
  const status = String(given.status ?? random.pick(['01', '01', '01', '02', '02', '03', '04', '05']))
  const industry = industries.find(({ key }) => key === company.industry)
  // Later spreads win: decision fields replace defaults, irregular values replace those, and
  // `given` has the last word. `mstOcr` imitates a misread digit by adding 3 to the last one and
  // dropping any carry, so a number ending in 8 ends in 1.
  const record = {
    id: 1001 + index,
    mstInfo: number,
    nameInfo: person?.name ?? random.personName(),
    phone: person?.phone || random.mobile(),
    email: person?.email || company.email,
    step,
    status,
    // `sla` is a date and time, either in milliseconds or as ISO text.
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
    establishDate: company.established && formatDay(company.established),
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
    ...(status === '03' && decisionFields(manager, 'Hồ sơ không hợp lệ')),
    ...((status === '04' || status === '05') && decisionFields(manager, '')),
    ...(status === '05' && { updateFinishDate: created.add(1, 'day').toISOString(), reason: 'Đã hỗ trợ' }),
    ...(isIrregular(index) && irregularFields),
    ...given,
  }
  // Up to three contacts become users, numbered by tax code plus "01", "02" and "03". The first
  // one approves and the others are makers. The account uses the record's phone and email, so
  // overrides reach it too.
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
  // Reads the finished record, since `given` may have replaced the drawn step and status. Request
  // 1006 gets both files, while 1005 has status '01' and gets none.
  if (record.step === '07' && record.status !== '01') {
    files.set('16', [createFile('application/pdf', pdf('HOP DONG DICH VU', [company.name]))])
    files.set('19', [createFile('image/png', documentImage(600, 850, index))])
  }
  const noServices = { lstCorpUserInfo: null, infoAccountNumbers: null, startDate: null }
  return { company, record, created, services: isIrregular(index) ? noServices : services, files }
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
/**
 * The nulls are needed because a field left out would keep the default from `requestOf`.
 */
const emptyRegistration = {
  infoChfAccountant: null,
  codeBusinessTypeLst: '1906',
  turnover: null,
  codeIndustry: null,
  codeIndustrySub: null,
  title: null,
}

/** Support requests with the ids 1001 to 1010. `requestOf` adds the missing fields. */
const specialCases: Record<string, unknown>[] = [
  { step: '01', status: '01', errorDKKD: '02' },
  {
    step: '01',
    status: '03',
    updateMst: '0108472610',
    updateName: 'Phạm Quốc Việt',
    ...decisionFields(manager, ''),
  },
  {
    step: '01',
    status: '04',
    deepLink: `https://qelto.example/tiep-tuc?ma=9F3K-22&token=${'eyJhbGciOiJIUzI1NiJ9'.repeat(12)}`,
    ...decisionFields(manager, ''),
  },
  { step: '01', status: '02', updateName: 'Trần Minh Anh' },
  { step: '07', status: '01', sector: null, ...emptyRegistration },
  { step: '07', status: '02', sector: '1906' },
  { step: '07', status: '01', sector: '1906', ...chiefAccountant },
  { step: '07', status: '01', sector: '1904' },
  {
    step: '07',
    status: '03',
    sector: '1906',
    approve: true,
    ...decisionFields(manager, 'RM nhập sai thông tin'),
  },
  { step: '01', status: '01' },
]
/**
 * Equals 1001 plus index 5 in `specialCases`, so it has to change if the entries before that one
 * do.
 */
export const FAILING_REGISTRATION = 1006

/**
 * Relies on Hà being the first entry in the staff list.
 */
const [haNt] = people
/**
 * Lead companies come before customers and so take the lower ids. The failing company is left out
 * here because it needs a fixed place at the end.
 */
const companiesOfHaNt = [...leadCompanies, ...customers].filter(
  ({ rm, registrationNumber, code }) => rm === haNt?.code && registrationNumber && code !== FAILING,
)
const failing = customers.filter(({ code }) => code === FAILING)
/**
 * Nine companies followed by the failing one give it index 9 and id 1010. With fewer than nine, it
 * would move up and receive another special case.
 */
const sampleCompanies = [...companiesOfHaNt.slice(0, specialCases.length - 1), ...failing]
const otherCompanies = leadCompanies.filter(
  company => !sampleCompanies.includes(company) && randomFor(company, 'supported').chance(60),
)

/**
 * Ids and special cases are assigned by position before the sort, which puts the newest first and
 * changes no id.
 */
export const requests = [...sampleCompanies, ...otherCompanies]
  .map((company, index) => requestOf(company, index, specialCases[index]))
  .sort((a, b) => b.created.valueOf() - a.created.valueOf())

/**
 * Compares ids as text because the parameter is text, so an undefined id finds nothing. `reject`
 * doesn't return, so callers always receive a request.
 */
export function findRequest(id: string | undefined) {
  const found = requests.find(({ record }) => String(record.id) === id)
  if (!found) reject('Không tìm thấy yêu cầu hỗ trợ')
  // The failing company's request stays in `requests` and can be listed, but looking it up by id
  // ends in this error.
  if (found.company.code === FAILING) reject('Không lấy được dữ liệu của yêu cầu. Vui lòng thử lại sau.')
  return found
}
