/**
 * The sample companies: customers and leads. Use `randomFor(company, 'topic')` to generate more data about a
 * company. This data is the same each time.
 *
 * These customers of the sample user "ha.nt" show special cases:
 *   18203457  Công ty Cổ phần Thực phẩm Sông Xanh            has a lot of data
 *   18226073  Công ty Cổ phần Xây dựng và Hạ tầng Bình Minh  has unusual data, such as 15-digit amounts
 *   18234406  Công ty TNHH Vận tải Bắc Nam                   has hardly any data
 *   18238915  Công ty Cổ phần Nhựa Kỹ thuật Gió Mới          can't be loaded: requests fail with status 500
 */
import dayjs from 'dayjs'
import { normaliseText, reject } from './helpers'
import { seeded } from './random'
import { type Person, people, units, visibleUnits } from './staff'

export const RICH = '18203457'
export const SPARSE = '18234406'
/** A customer with unusual data: numbers instead of strings, missing fields and 15-digit amounts. */
export const ODD = '18226073'
export const FAILING = '18238915'

/** A customer or lead. Unknown values are empty strings. */
export type Company = {
  /** The customer code, or the lead code if the company is a lead. */
  code: string
  name: string
  taxCode: string
  registrationNumber: string
  phone: string
  email: string
  address: string
  established: string
  /** Codes of the branch and the RM that manage the company. */
  branch: string
  rm: string
  block: string
  industry: string
  /** A code from `SEGMENT_CUSTOMER_CONFIG` in commons.ts. Empty for leads. */
  segment: string
  /** A code from `STATUS_CUSTOMER_CONFIG` in commons.ts. Empty for leads. */
  status: string
  /** A code from `CUSTOMER_OBJECT_CONFIG` in commons.ts. Empty for leads. */
  object: string
}

/** Maps a keyword in company names to the company's industry. */
const industriesByKeyword: Record<string, { key: string; value: string }> = {
  'Thực phẩm': { key: '1030', value: 'Chế biến và bảo quản rau quả' },
  'Cơ khí Chính xác': { key: '2592', value: 'Gia công cơ khí; xử lý và tráng phủ kim loại' },
  'Dệt may': { key: '1410', value: 'May trang phục (trừ trang phục từ da lông thú)' },
  'Nông sản': { key: '4620', value: 'Bán buôn nông, lâm sản nguyên liệu và động vật sống' },
  'Điện lạnh': { key: '4322', value: 'Lắp đặt hệ thống cấp, thoát nước, sưởi và điều hòa không khí' },
  'Bao bì': { key: '1702', value: 'Sản xuất giấy nhăn, bìa nhăn, bao bì từ giấy và bìa' },
  'In ấn': { key: '1811', value: 'In ấn' },
  'Xây dựng và Hạ tầng': { key: '4212', value: 'Xây dựng công trình đường bộ' },
  'Dược phẩm': { key: '2100', value: 'Sản xuất thuốc, hóa dược và dược liệu' },
  'Vật liệu Xây dựng': { key: '4663', value: 'Bán buôn vật liệu, thiết bị lắp đặt khác trong xây dựng' },
  'Vận tải': { key: '4933', value: 'Vận tải hàng hóa bằng đường bộ' },
  'Thiết bị Y tế': { key: '3250', value: 'Sản xuất thiết bị, dụng cụ y tế' },
  'Nội thất': { key: '3100', value: 'Sản xuất giường, tủ, bàn, ghế' },
  'Thủy sản': { key: '1020', value: 'Chế biến, bảo quản thủy sản' },
  Nhựa: { key: '2220', value: 'Sản xuất sản phẩm từ plastic' },
  'Thương mại Dịch vụ': { key: '4690', value: 'Bán buôn tổng hợp' },
  'Công nghệ': { key: '6201', value: 'Lập trình máy vi tính' },
  'Hóa chất': { key: '2011', value: 'Sản xuất hóa chất cơ bản' },
  'Da giày': { key: '1520', value: 'Sản xuất giày, dép' },
  'Năng lượng': { key: '3511', value: 'Sản xuất điện' },
  'Chế biến Gỗ': { key: '1610', value: 'Cưa, xẻ, bào gỗ và bảo quản gỗ' },
  'Sắt thép': { key: '2410', value: 'Sản xuất sắt, thép, gang' },
}

export const industries = Object.values(industriesByKeyword).sort((a, b) => a.key.localeCompare(b.key))

const random = seeded('companies')
const haNt = people[0]
const rms = people.filter(({ code, active }) => code && active)

function createCompany(code: string, given: Partial<Company> = {}): Company {
  const rm = random.chance(8) ? haNt : random.pick(rms)
  const name = given.name ?? random.companyName()
  const branch = rm && random.chance(70) ? rm.branch : random.pick(rm ? visibleUnits(rm) : units).code
  const block = random.pick(rm?.blocks ?? ['SME'])
  return {
    code,
    name,
    taxCode: random.taxCode(),
    registrationNumber: random.taxCode(),
    phone: random.chance(50) ? random.landline() : random.mobile(),
    email: `lienhe@${normaliseText(name).split(' ').slice(-2).join('')}.example`,
    address: random.address(),
    established: random.date(1994, 2024),
    branch,
    rm: random.chance(96) ? (rm?.code ?? '') : '',
    block,
    industry: Object.entries(industriesByKeyword).find(([trade]) => name.includes(trade))?.[1].key ?? '',
    segment: block === 'CIB' ? 'CIB' : random.pick(['VUA', 'NHO', 'NHO', 'SIEUNHO', 'SME_NOT_YET_RATE']),
    status: random.pick(['ACTIVE', 'ACTIVE', 'ACTIVE', 'INACTIVE', 'DORMANT', 'NEW']),
    object: random.pick(['TIN_DUNG', 'TIEN_GUI', 'TTTM', 'BAO_LANH', 'VIP', 'PRIVATE', 'THONG_THUONG']),
    ...given,
  }
}

const fixedFields: Record<string, Partial<Company>> = {
  [RICH]: {
    taxCode: '0107815926',
    registrationNumber: '0108472615',
    address: 'Số 18, ngõ 42 Láng Hạ, phường Đống Đa, Hà Nội',
    established: '2018-10-16',
  },
  [SPARSE]: { email: '', address: '', established: '', industry: '' },
}

/** Customers of the sample user "ha.nt": code | name | phone | status | segment | customer type | branch */
const firstCustomers = `
  ${RICH} | Công ty Cổ phần Thực phẩm Sông Xanh | 02437652180 | ACTIVE | VUA | TIN_DUNG | VN0010214
  18207112 | Công ty TNHH Cơ khí Chính xác Đại Lộc | 02435560914 | ACTIVE | NHO | TIN_DUNG | VN0010214
  18211690 | Công ty Cổ phần Dệt may Phú Yên Thịnh | 0912640385 | DORMANT | VUA | TIEN_GUI | VN0010215
  18214028 | Công ty TNHH Xuất nhập khẩu Nông sản Tây Nguyên Ngọc | 0936118702 | ACTIVE | VUA | TTTM | VN0010214
  18219855 | Công ty TNHH Kỹ thuật Điện lạnh Ánh Dương | 02432217746 | ACTIVE | SIEUNHO | TIEN_GUI | VN0010215
  18223340 | Công ty Cổ phần Bao bì Hưng Thịnh | 0904275631 | ACTIVE | NHO | TIN_DUNG | VN0010214
  ${ODD} | Công ty Cổ phần Xây dựng và Hạ tầng Bình Minh | 02439745502 | ACTIVE | VUA | BAO_LANH | VN0010214
  18230519 | Công ty TNHH Dược phẩm Tâm Khang | 0983407126 | NEW | NHO | TIEN_GUI | VN0010215
  ${SPARSE} | Công ty TNHH Vận tải Bắc Nam | | NEW | | | VN0010214
  ${FAILING} | Công ty Cổ phần Nhựa Kỹ thuật Gió Mới | 0977215408 | ACTIVE | NHO | TIN_DUNG | VN0010214`
  .trim()
  .split('\n')
  .map(line => {
    const [code = '', name, phone, status, segment, object, branch] = line.split('|').map(cell => cell.trim())
    return createCompany(code, {
      name,
      phone,
      status,
      segment,
      object,
      branch,
      rm: haNt?.code,
      block: 'SME',
      ...fixedFields[code],
    })
  })

function generateCompanies(count: number, firstCode: number) {
  let code = firstCode
  return Array.from({ length: count }, () => {
    code += random.number(900, 4800)
    return createCompany(String(code))
  })
}

/** The sample customers, sorted by code. */
export const customers = [...firstCustomers, ...generateCompanies(4000, Number(FAILING))]
export const leadCompanies = generateCompanies(800, 610_000).map(lead => ({
  ...lead,
  segment: '',
  status: '',
  object: '',
}))

export const isLead = (company: Company) => leadCompanies.includes(company)

/**
 * Returns a filter for the companies that a user can see. Managers see the companies of their units, and RMs
 * see their own.
 */
export function isVisibleTo({ manages, code }: Person) {
  return ({ branch, rm }: Company) =>
    manages.length > 0 ? manages.includes(branch) : rm !== '' && rm === code
}

type Key = 'code' | 'taxCode' | 'registrationNumber'

/** Finds the customer or lead that has this value in one of the given fields. */
export function findCompany(value: string | number | null | undefined, ...keys: Key[]) {
  if (!value) return undefined
  const found = [...customers, ...leadCompanies].find(company =>
    keys.some(key => company[key] === `${value}`),
  )
  if (found?.code === FAILING) reject('Không lấy được dữ liệu của khách hàng. Vui lòng thử lại sau.')
  return found
}

/** Returns a random generator that always produces the same data for a company and a topic. */
export function randomFor({ taxCode }: Company, topic: string) {
  return seeded(`${topic} ${taxCode}`)
}

/** A contact person of a company. `position` is a code from `CONTACT_POSITION`, such as "DIR". */
export type Contact = {
  position: string
  name: string
  gender: string
  birthday: string
  idCard: string
  phone: string
  email: string
}

export function contactsOf(company: Company): Contact[] {
  if (company.code === SPARSE) return []
  const random = randomFor(company, 'contacts')
  const isRich = company.code === RICH
  const positions = isRich
    ? ['REP', 'DIR', 'DIR', 'CHIEF', 'TRADER', 'TRADER', 'TRADER']
    : ['REP', 'DIR', 'CHIEF', 'TRADER'].slice(0, random.number(1, 4))
  const contacts = positions.map(position => {
    const gender = random.pick(['Nam', 'Nữ'])
    const name = random.personName(gender)
    const given = normaliseText(name).split(' ').at(-1)
    return {
      position,
      name,
      gender,
      birthday: random.date(1962, 1998),
      idCard: `0${random.digits(11)}`,
      phone: isRich || random.chance(90) ? random.mobile() : '',
      email: isRich || random.chance(80) ? `${given}@${company.email.split('@')[1]}` : '',
    }
  })
  const [representative, director] = contacts
  if (isRich && representative && director) {
    representative.name = 'Phạm Quốc Việt'
    representative.gender = 'Nam'
    representative.birthday = '1976-07-04'
    representative.email = 'viet@songxanh.example'
    // This contact's birthday is always today.
    director.birthday = dayjs().subtract(48, 'year').format('YYYY-MM-DD')
  }
  return contacts
}
