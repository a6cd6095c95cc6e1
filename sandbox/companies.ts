/**
 * The companies that every feature tells of: the customers of the bank, and prospects that may become some.
 * What stands here is made once. The rest is made when it is asked for, from `about(company, 'topic')`, and
 * so is the same each time. Three customers of ha.nt show the extremes:
 *
 *   18203457  Công ty Cổ phần Thực phẩm Sông Xanh      fills every table and every list
 *   18234406  Công ty TNHH Vận tải Bắc Nam             of whom next to nothing is known
 *   18238915  Công ty Cổ phần Nhựa Kỹ thuật Gió Mới    of whom every detail fails with status 500
 */
import dayjs from 'dayjs'
import { plain, refuse } from './helpers'
import { seeded } from './random'
import { type Person, people, units, unitsOf } from './staff'

export const RICH = '18203457'
export const SPARSE = '18234406'
/** Comes from an older system: numbers for texts, members that are null, amounts of fifteen digits. */
export const ODD = '18226073'
export const FAILING = '18238915'

/** Dates are texts "YYYY-MM-DD" and phone numbers nothing but digits; what is not known is empty. */
export type Company = {
  /** The customer code, or the lead code of a prospect. */
  code: string
  name: string
  taxCode: string
  registrationNumber: string
  phone: string
  email: string
  address: string
  established: string
  /** The code of the unit that looks after the company, and of the RM there. */
  branch: string
  rm: string
  block: string
  industry: string
  /** Codes of the common categories for customers; a prospect has none. */
  segment: string
  status: string
  object: string
}

/** Industries by the words that name them in a company's name. */
const trades: Record<string, { key: string; value: string }> = {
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

export const industries = Object.values(trades).sort((a, b) => a.key.localeCompare(b.key))

const random = seeded('companies')
const haNt = people[0]
const rms = people.filter(({ code, active }) => code && active)

function company(code: string, given: Partial<Company> = {}): Company {
  const rm = random.chance(8) ? haNt : random.pick(rms)
  const name = given.name ?? random.companyName()
  const branch = rm && random.chance(70) ? rm.branch : random.pick(rm ? unitsOf(rm) : units).code
  const block = random.pick(rm?.blocks ?? ['SME'])
  return {
    code,
    name,
    taxCode: random.taxCode(),
    registrationNumber: random.taxCode(),
    phone: random.chance(50) ? random.landline() : random.mobile(),
    email: `lienhe@${plain(name).split(' ').slice(-2).join('')}.example`,
    address: random.address(),
    established: random.date(1994, 2024),
    branch,
    rm: random.chance(96) ? (rm?.code ?? '') : '',
    block,
    industry: Object.entries(trades).find(([trade]) => name.includes(trade))?.[1].key ?? '',
    segment: block === 'CIB' ? 'CIB' : random.pick(['VUA', 'NHO', 'NHO', 'SIEUNHO', 'SME_NOT_YET_RATE']),
    status: random.pick(['ACTIVE', 'ACTIVE', 'ACTIVE', 'INACTIVE', 'DORMANT', 'NEW']),
    object: random.pick(['TIN_DUNG', 'TIEN_GUI', 'TTTM', 'BAO_LANH', 'VIP', 'PRIVATE', 'THONG_THUONG']),
    ...given,
  }
}

const known: Record<string, Partial<Company>> = {
  [RICH]: {
    taxCode: '0107815926',
    registrationNumber: '0108472615',
    address: 'Số 18, ngõ 42 Láng Hạ, phường Đống Đa, Hà Nội',
    established: '2018-10-16',
  },
  [SPARSE]: { email: '', address: '', established: '', industry: '' },
}

/** Customers of ha.nt: code, name, phone number, then status, segment, object and branch. */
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
    return company(code, {
      name,
      phone,
      status,
      segment,
      object,
      branch,
      rm: haNt?.code,
      block: 'SME',
      ...known[code],
    })
  })

function row(count: number, firstCode: number) {
  let code = firstCode
  return Array.from({ length: count }, () => {
    code += random.number(900, 4800)
    return company(String(code))
  })
}

/** In the order of their codes. */
export const customers = [...firstCustomers, ...row(4000, Number(FAILING))]
export const prospects = row(800, 610_000).map(lead => ({ ...lead, segment: '', status: '', object: '' }))

export const isLead = (company: Company) => prospects.includes(company)

/** Whether a user may see a company: a manager all of the managed units, an RM the own ones. */
export function seenBy({ manages, code }: Person) {
  return ({ branch, rm }: Company) =>
    manages.length > 0 ? manages.includes(branch) : rm !== '' && rm === code
}

type Key = 'code' | 'taxCode' | 'registrationNumber'

/** The company that one of the keys names, if any; `ODD` has a number for its code. Here the requests about `FAILING` end. */
export function findCompany(value: string | number | null | undefined, ...keys: Key[]) {
  if (!value) return undefined
  const found = [...customers, ...prospects].find(company => keys.some(key => company[key] === `${value}`))
  if (found?.code === FAILING) refuse('Không lấy được dữ liệu của khách hàng. Vui lòng thử lại sau.')
  return found
}

/** The source of the made-up data on one topic of a company. */
export function about({ taxCode }: Company, topic: string) {
  return seeded(`${topic} ${taxCode}`)
}

/** A person of a company; `position` is a code of the contact positions. */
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
  const random = about(company, 'contacts')
  const isRich = company.code === RICH
  const positions = isRich
    ? ['REP', 'DIR', 'DIR', 'CHIEF', 'TRADER', 'TRADER', 'TRADER']
    : ['REP', 'DIR', 'CHIEF', 'TRADER'].slice(0, random.number(1, 4))
  const contacts = positions.map(position => {
    const gender = random.pick(['Nam', 'Nữ'])
    const name = random.personName(gender)
    const given = plain(name).split(' ').at(-1)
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
    // Somebody's birthday is always today.
    director.birthday = dayjs().subtract(48, 'year').format('YYYY-MM-DD')
  }
  return contacts
}
