/**
 * The lists of the sale management: customers and leads being onboarded, credit limits, small loans and public
 * tenders. The newest onboardings began minutes before the start, so that their time is still running.
 */
import dayjs from 'dayjs'
import { about, type Company, customers, isLead, ODD, prospects, RICH, SPARSE, seenBy } from './companies'
import { tenders } from './customerDetails'
import { rmName } from './customers'
import { fits, isOneOf, page, type Sandbox } from './helpers'
import { type Person, unitName } from './staff'

/** What all four lists are searched by. */
type Search = { customerCode?: string; customerName?: string; taxCode?: string }

const isFound = (company: Company, { customerCode, customerName, taxCode }: Search) =>
  fits(isLead(company) ? '' : company.code, customerCode) &&
  fits(company.name, customerName) &&
  (fits(company.taxCode, taxCode) || fits(company.registrationNumber, taxCode))

/** Whether a moment lies between two days, both included; an empty one leaves its side open. */
function isWithin(moment: string | undefined, from?: string, to?: string) {
  const isOpen = !from && !to
  if (!moment) return isOpen
  return !(from && dayjs(moment).isBefore(from, 'day')) && !(to && dayjs(moment).isAfter(to, 'day'))
}

const codes = (company: Company) =>
  isLead(company)
    ? { leadCode: company.code, businessRegistrationNumber: company.registrationNumber }
    : {
        customerCode: company.code === ODD ? Number(ODD) : company.code,
        segment: company.segment,
        businessRegistrationNumber: company.registrationNumber,
      }

/** Of the companies with a record in a list, those that the user sees. */
function seenIn<Row extends { company: Company }>(rows: Row[], user: Person) {
  const isSeen = seenBy(user)
  return rows.filter(({ company }) => isSeen(company))
}

// Onboarding

type Onboarding = {
  company: Company
  step: string
  status: string
  sector: string
  hasPaid: boolean | null
  assigned: string
  approached?: string
}

const steps = ['OCR giấy ĐKKD', 'eKYC', 'Ký CA', 'Tạo Corp QELTO', 'Tạo User QELTO']

function onboardingOf(company: Company): Onboarding {
  const random = about(company, 'onboarding')
  const assigned = dayjs().subtract(random.number(60, 200_000), 'minute')
  return {
    company,
    step: random.pick(steps),
    status: random.pick(['SUCCESS', 'SUCCESS', 'SUCCESS', 'ERROR', 'PENDING']),
    sector: random.pick(['1906', '1907', 'Hoàn thành định danh']),
    hasPaid: random.pick([true, false, null]),
    assigned: assigned.toISOString(),
    approached: random.chance(65) ? assigned.add(random.number(1, 55), 'minute').toISOString() : undefined,
  }
}

const onboardings = [...customers, ...prospects]
  .filter(company => about(company, 'onboards').chance(60))
  .map(onboardingOf)

/** Minutes since the newest of each RM. */
const running = [2, 9, 21, 28, 44]
for (const rm of new Set(onboardings.map(({ company }) => company.rm))) {
  const own = onboardings.filter(({ company }) => company.rm === rm)
  running.forEach((minutes, index) => {
    const newest = own[index * 3]
    if (newest) {
      Object.assign(newest, {
        assigned: dayjs().subtract(minutes, 'minute').toISOString(),
        approached: undefined,
      })
    }
  })
}
onboardings.sort((a, b) => b.assigned.localeCompare(a.assigned))

type OnboardSearch = Search & {
  pageNumber?: number
  pageSize?: number
  startApproachDate?: string
  endApproachDate?: string
  startAllotmentDate?: string
  endAllotmentDate?: string
  miningStatus?: number | null
  sector?: string | null
  rmCodes?: string[]
  branches?: string[]
  customerType?: number | null
}

const isAsked = <Value>(value: Value, wanted: Value | null | undefined) => (wanted ?? value) === value

const findOnboardings = (user: Person, asked: OnboardSearch) =>
  seenIn(onboardings, user).filter(
    ({ company, sector, assigned, approached }) =>
      isFound(company, asked) &&
      isAsked(isLead(company) ? 0 : 1, asked.customerType) &&
      isAsked(approached ? 1 : 0, asked.miningStatus) &&
      isAsked(sector, asked.sector) &&
      isOneOf(company.rm, asked.rmCodes) &&
      isOneOf(company.branch, asked.branches) &&
      isWithin(assigned, asked.startAllotmentDate, asked.endAllotmentDate) &&
      isWithin(approached, asked.startApproachDate, asked.endApproachDate),
  )

const listedOnboarding = ({ company, step, status, hasPaid, assigned, approached }: Onboarding) => ({
  ...codes(company),
  customerName: company.name,
  taxCode: company.taxCode,
  stepChannel: step,
  statusChannel: status,
  transactionStatus: hasPaid,
  assignedDate: assigned,
  approachDate: approached,
  branchName: unitName(company.branch),
  manageRM: rmName(company.rm),
  phoneT24: company.phone || null,
  emailT24: company.email || null,
})

// Limits, in millions

type LimitSearch = Search & {
  dkkd?: string
  loaiLimit?: string
  thoiGianHetHanHanMucTu?: string
  thoiGianHetHanHanMucDen?: string
  thoiGianHetHieuLucActiveTBTu?: string
  thoiGianHetHieuLucActiveTBDen?: string
  cacLoaiHanMuc?: string[]
  tyLeKhaiThacHanMuc?: string
  rmCodes?: string[]
  branchCodes?: string[]
}

/** The upper ends of the bands of use, in the order of their codes. */
const bands = [30, 50, 80, Number.POSITIVE_INFINITY]

function limitsOf(company: Company) {
  const random = about(company, 'limits')
  const line = (isUsed: boolean) => {
    const step = company.code === ODD ? 123_456_789.12 : 50
    const value = isUsed ? random.number(4, 900) * step : 0
    const used = Math.round(value * random.number(0, 100)) / 100
    return { value, used, left: value - used, share: value ? Math.round((used / value) * 10_000) / 100 : 0 }
  }
  const isRich = company.code === RICH
  const parts = [line(true), line(isRich || random.chance(50)), line(isRich || random.chance(30))]
  const sum = (member: 'value' | 'used') => parts.reduce((total, part) => total + part[member], 0)
  const [value, used] = [sum('value'), sum('used')]
  const all = { value, used, left: value - used, share: Math.round((used / value) * 10_000) / 100 }
  const expires = dayjs().add(random.number(-20, 360), 'day').startOf('day')
  return {
    company,
    lines: [all, ...parts],
    kind: random.pick(['MOI', 'CU']),
    expires: expires.toISOString(),
    noticeExpires: random.chance(80)
      ? expires.subtract(random.number(5, 60), 'day').toISOString()
      : undefined,
    status: expires.isAfter(dayjs()) ? 'ACTIVE' : random.pick(['EXPIRED', 'Chờ ký lại']),
  }
}

const limits = customers
  .filter(company => company.object !== 'TIEN_GUI' && company.code !== SPARSE)
  .map(limitsOf)

const findLimits = (user: Person, asked: LimitSearch) =>
  seenIn(limits, user).filter(({ company, lines, kind, expires, noticeExpires }) => {
    const share = lines[Number(asked.cacLoaiHanMuc?.[0] ?? 0)]?.share ?? 0
    return (
      isFound(company, asked) &&
      fits(company.registrationNumber, asked.dkkd) &&
      isAsked(kind, asked.loaiLimit || null) &&
      isAsked(String(bands.findIndex(end => share <= end)), asked.tyLeKhaiThacHanMuc || null) &&
      isOneOf(company.rm, asked.rmCodes) &&
      isOneOf(company.branch, asked.branchCodes) &&
      isWithin(expires, asked.thoiGianHetHanHanMucTu, asked.thoiGianHetHanHanMucDen) &&
      isWithin(noticeExpires, asked.thoiGianHetHieuLucActiveTBTu, asked.thoiGianHetHieuLucActiveTBDen)
    )
  })

function listedLimits({ company, lines, kind, expires, noticeExpires, status }: ReturnType<typeof limitsOf>) {
  const [all, credit, guarantee, letters] = lines
  return {
    ...codes(company),
    customerName: company.name,
    loaiLimit: kind === 'MOI' ? 'Mới' : 'Cũ',
    lmBalTongRoll: all?.value,
    tongDuNghiaVu: all?.used,
    tongHmConlai: all?.left,
    lmBalTongRollTyleKt: all?.share,
    lmBalDuNoRoll: credit?.value,
    loanBalRoll: credit?.used,
    hmTindungConlai: credit?.left,
    lmBalDuNoRollTyleKt: credit?.share,
    lmBalBaoLanhRoll: guarantee?.value,
    blBalRoll: guarantee?.used,
    hmBaolanhConlai: guarantee?.left,
    lmBalBaoLanhRollTyleKt: guarantee?.share,
    lmBalLcRoll: letters?.value,
    lcBalRoll: letters?.used,
    hmLcConlai: letters?.left,
    lmBalLcRollTyleKt: letters?.share,
    thoiGianHetHieuLucHM: expires,
    // Older records give the milliseconds.
    thoiGianHetHieuLucActiveTB: kind === 'CU' && noticeExpires ? Date.parse(noticeExpires) : noticeExpires,
    rm: rmName(company.rm),
    branchName: unitName(company.branch),
    trangThaiHM: status,
  }
}

// Small loans

const loans = customers
  .filter(company => about(company, 'borrows').chance(45))
  .map(company => {
    const random = about(company, 'small loan')
    return {
      company,
      qeltoId: `QT${random.digits(7)}`,
      loanId: `BPM${random.digits(6)}`,
      createdDate: dayjs().subtract(random.number(30, 400_000), 'minute').toISOString(),
      purpose: random.pick(['Bổ sung vốn lưu động', 'Thanh toán tiền hàng', 'Trả lương cuối năm', null]),
      proposalAmount: random.number(2, 100) * 50_000_000,
      statusId: random.pick([700, 700, 900, 900, 901]),
    }
  })
  .sort((a, b) => b.createdDate.localeCompare(a.createdDate))

type LoanSearch = Search & { pageNumber?: number; pageSize?: number; statusId?: string | null }

function listedLoan({ company, ...loan }: (typeof loans)[number]) {
  return {
    ...codes(company),
    ...loan,
    customerName: company.name,
    taxCode: company.taxCode,
    branchCode: `${company.branch} - ${unitName(company.branch)}`,
    rmCode: rmName(company.rm),
  }
}

// Tenders

type TenderSearch = Search & {
  tenBenMoiThau?: string
  thoiGianDangTaiTu?: string
  thoiGianDangTaiDen?: string
  thoiGianNhanDuLieuTu?: string
  thoiGianNhanDuLieuDen?: string
  rmCode?: string[]
  branchCode?: string[]
}

const notices = [...customers, ...prospects]
  .flatMap(company => {
    const random = about(company, 'published tenders')
    return tenders(company).map(tender => {
      const [day, month, year] = tender.thoiDiemDangTai.split(/[ /]/)
      const published = dayjs(`${year}-${month}-${day}T09:00:00+07:00`)
      return {
        company,
        tender,
        published: published.toISOString(),
        received: published.add(random.number(1, 72), 'hour').toISOString(),
      }
    })
  })
  .sort((a, b) => b.published.localeCompare(a.published))

const findTenders = (user: Person, asked: TenderSearch) =>
  seenIn(notices, user).filter(
    ({ company, tender, published, received }) =>
      isFound(company, asked) &&
      fits(tender.tenMoiThau, asked.tenBenMoiThau) &&
      isOneOf(company.rm, asked.rmCode) &&
      isOneOf(company.branch, asked.branchCode) &&
      isWithin(published, asked.thoiGianDangTaiTu, asked.thoiGianDangTaiDen) &&
      isWithin(received, asked.thoiGianNhanDuLieuTu, asked.thoiGianNhanDuLieuDen),
  )

const listedTender = ({ company, tender, published }: (typeof notices)[number]) => ({
  ...codes(company),
  customerName: company.name,
  taxCode: company.taxCode,
  soTBMT: tender.soTBMT,
  tenGoiThau: tender.tenGoiThau,
  benMoiThau: tender.tenMoiThau,
  thoiDiemDangTai: published,
  giaTrungThau: tender.loaiDanhSach === 'FULL' ? Number(tender.giatriGoiThau) : null,
  branch: unitName(company.branch),
  rm: rmName(company.rm),
})

export function addSaleManagement(app: Sandbox) {
  app.post('/customer-org/v1.0/leads/count-customer-onboarding', async c =>
    c.json(findOnboardings(c.var.user, await c.req.json()).length),
  )

  app.post('/customer-org/v1.0/leads/get-customer-onboarding', async c => {
    const asked = await c.req.json<OnboardSearch>()
    const found = page(findOnboardings(c.var.user, asked), asked.pageNumber, asked.pageSize)
    return c.json({ content: found.content.map(listedOnboarding) })
  })

  app.post('/customer-org/v1.0/limit-customer/search-limit', async c => {
    const found = findLimits(c.var.user, await c.req.json())
    return c.json(page(found.map(listedLimits), c.req.query('page'), c.req.query('size')))
  })

  app.post('/customer-org/v1.0/customers/get-info-microlending', async c => {
    const asked = await c.req.json<LoanSearch>()
    const found = seenIn(loans, c.var.user).filter(
      ({ company, statusId }) => isFound(company, asked) && isAsked(String(statusId), asked.statusId),
    )
    return c.json(page(found.map(listedLoan), asked.pageNumber, asked.pageSize))
  })

  app.post('/customer-org/v1.0/bidding/get-bidding-list', async c => {
    const found = findTenders(c.var.user, await c.req.json())
    return c.json(page(found.map(listedTender), c.req.query('page'), c.req.query('size')))
  })
}
