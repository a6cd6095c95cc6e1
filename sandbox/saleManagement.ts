/** Four lists on the sale management tab: onboardings, credit limits, small loans and public tenders. */
import dayjs from 'dayjs'
import {
  type Company,
  customers,
  isLead,
  isVisibleTo,
  leadCompanies,
  ODD,
  RICH,
  randomFor,
  SPARSE,
} from './companies'
import { tenders } from './customerDetails'
import { rmName } from './customers'
import { isOneOf, matches, paginate, type Sandbox } from './helpers'
import { type Person, unitName } from './staff'

/** Users can search all lists in this file by these fields. */
type Search = { customerCode?: string; customerName?: string; taxCode?: string }

/**
 * A lead has no customer code, so an empty text is compared instead of its lead code. The
 * `taxCode` criterion is tried on both the tax code and the registration number, and one match is
 * enough.
 */
const matchesSearch = (company: Company, { customerCode, customerName, taxCode }: Search) =>
  matches(isLead(company) ? '' : company.code, customerCode) &&
  matches(company.name, customerName) &&
  (matches(company.taxCode, taxCode) || matches(company.registrationNumber, taxCode))

/** Whether a date lies in a period, including the first and the last day. */
function isBetweenDays(moment: string | undefined, from?: string, to?: string) {
  // Empty bounds count as missing, like undefined ones. A row without a date passes only while
  // both bounds are missing: an onboarding that was never approached drops out as soon as either
  // approach date is set.
  const isOpen = !from && !to
  if (!moment) return isOpen
  return !(from && dayjs(moment).isBefore(from, 'day')) && !(to && dayjs(moment).isAfter(to, 'day'))
}

/**
 * The row builders spread this first. A lead gets `leadCode` and has no `customerCode` or
 * `segment`, while the customer `ODD` gets a number as its code, so readers of the rows must
 * accept both types.
 */
const codesOf = (company: Company) =>
  isLead(company)
    ? { leadCode: company.code, businessRegistrationNumber: company.registrationNumber }
    : {
        customerCode: company.code === ODD ? Number(ODD) : company.code,
        segment: company.segment,
        businessRegistrationNumber: company.registrationNumber,
      }

/** Returns the rows of the companies that the user can see. */
function visibleRows<Row extends { company: Company }>(rows: Row[], user: Person) {
  // The check is built once for the user and then applied to each row. The searches start from
  // this result, so their criteria can only narrow what the user may see.
  const isSeen = isVisibleTo(user)
  return rows.filter(({ company }) => isSeen(company))
}

// Onboarding: companies register for online banking

type Onboarding = {
  /**
   * `assigned` and `approached` are ISO strings in UTC, which the sorting below relies on. A
   * missing `approached` means that nobody has contacted the company yet, and `hasPaid` has null
   * as a third state.
   */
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
  const random = randomFor(company, 'onboarding')
  // The assignment is at least 60 minutes old and the approach follows at most 55 minutes later,
  // so an approach is never in the future. Raising 55 above 60 would break this.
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

/**
 * The choice of companies uses a different `randomFor` key from `onboardingOf`, which keeps the
 * draw for being listed apart from the draws for the values.
 */
const onboardings = [...customers, ...leadCompanies]
  .filter(company => randomFor(company, 'onboards').chance(60))
  .map(onboardingOf)

/** Each RM has one onboarding assigned 2 minutes ago, one assigned 9 minutes ago, and so on. */
const assignedMinutesAgo = [2, 9, 21, 28, 44]
// This loop changes the onboardings in place, and it has to run before the list is sorted because
// it replaces the dates that the sorting compares.
for (const rm of new Set(onboardings.map(({ company }) => company.rm))) {
  const own = onboardings.filter(({ company }) => company.rm === rm)
  assignedMinutesAgo.forEach((minutes, index) => {
    // Every third onboarding of the RM is taken: positions 0, 3, 6, 9 and 12. An RM with 4
    // onboardings has only positions 0 and 3, so just the ones of 2 and 9 minutes ago are made.
    const newest = own[index * 3]
    if (newest) {
      // The approach is cleared along with the new date, because the old approach would lie before
      // the new assignment.
      Object.assign(newest, {
        assigned: dayjs().subtract(minutes, 'minute').toISOString(),
        approached: undefined,
      })
    }
  })
}
// ISO strings in UTC have a fixed width, so comparing them as text puts the newest assignment
// first.
onboardings.sort((a, b) => b.assigned.localeCompare(a.assigned))

type OnboardSearch = Search & {
  pageNumber?: number
  pageSize?: number
  startApproachDate?: string
  endApproachDate?: string
  startAllotmentDate?: string
  endAllotmentDate?: string
  /**
   * 1 finds approached companies and 0 finds those not approached yet. Null or a missing value
   * turns the filter off.
   */
  miningStatus?: number | null
  sector?: string | null
  rmCodes?: string[]
  branches?: string[]
  /**
   * 1 finds customers and 0 finds leads.
   */
  customerType?: number | null
}

/**
 * A null or missing criterion is replaced by the value itself and so always matches. Zero and the
 * empty string remain real criteria: `miningStatus` 0 filters, and callers whose criterion may be
 * an empty string pass `|| null`. The comparison is strict, so both sides need the same type.
 */
const matchesCriterion = <Value>(value: Value, wanted: Value | null | undefined) =>
  (wanted ?? value) === value

/**
 * Both the count and the list call this function with the same criteria, which keeps the number in
 * step with the rows.
 */
const findOnboardings = (user: Person, criteria: OnboardSearch) =>
  visibleRows(onboardings, user).filter(
    ({ company, sector, assigned, approached }) =>
      matchesSearch(company, criteria) &&
      matchesCriterion(isLead(company) ? 0 : 1, criteria.customerType) &&
      matchesCriterion(approached ? 1 : 0, criteria.miningStatus) &&
      matchesCriterion(sector, criteria.sector) &&
      isOneOf(company.rm, criteria.rmCodes) &&
      isOneOf(company.branch, criteria.branches) &&
      isBetweenDays(assigned, criteria.startAllotmentDate, criteria.endAllotmentDate) &&
      isBetweenDays(approached, criteria.startApproachDate, criteria.endApproachDate),
  )

/**
 * Empty phone numbers and email addresses become null. A missing approach date stays undefined, so
 * the JSON has no `approachDate` for that row.
 */
const toOnboardingRow = ({ company, step, status, hasPaid, assigned, approached }: Onboarding) => ({
  ...codesOf(company),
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

// Credit limits, in millions of VND

type LimitSearch = Search & {
  dkkd?: string
  loaiLimit?: string
  thoiGianHetHanHanMucTu?: string
  thoiGianHetHanHanMucDen?: string
  thoiGianHetHieuLucActiveTBTu?: string
  thoiGianHetHieuLucActiveTBDen?: string
  /**
   * Only the first entry is read. It is a position in `lines`: 0 for the total, 1 for credit, 2
   * for guarantees and 3 for letters of credit.
   */
  cacLoaiHanMuc?: string[]
  /**
   * This is a position in `usageRanges` sent as text, from "0" to "3". An empty string turns the
   * filter off.
   */
  tyLeKhaiThacHanMuc?: string
  rmCodes?: string[]
  branchCodes?: string[]
}

/** Upper ends of the ranges for filtering credit limits by the percentage used. */
const usageRanges = [30, 50, 80, Number.POSITIVE_INFINITY]

/**
 * The result holds four lines in a fixed order: the total, then the three parts. `findLimits`
 * picks a line by its position and `toLimitRow` unpacks them in the same order, so a new line can
 * only go at the end.
 */
function limitsOf(company: Company) {
  const random = randomFor(company, 'limits')
  const line = (isUsed: boolean) => {
    // The large fractional step gives `ODD` long amounts with decimals, while other companies get
    // multiples of 50.
    const step = company.code === ODD ? 123_456_789.12 : 50
    const value = isUsed ? random.number(4, 900) * step : 0
    // The draw is a percentage, and dividing by 100 after rounding keeps two decimals. For a value
    // of 200 and a draw of 37, `used` is 7400 / 100 = 74, `left` is 126 and `share` is 37.
    const used = Math.round(value * random.number(0, 100)) / 100
    // An unused line has the value 0, and the check avoids dividing by it, which would give NaN.
    return { value, used, left: value - used, share: value ? Math.round((used / value) * 10_000) / 100 : 0 }
  }
  const isRich = company.code === RICH
  // The first part is always used, so the total is never 0 and its share needs no check. `RICH`
  // has all three parts in use.
  const parts = [line(true), line(isRich || random.chance(50)), line(isRich || random.chance(30))]
  const sum = (member: 'value' | 'used') => parts.reduce((total, part) => total + part[member], 0)
  const [value, used] = [sum('value'), sum('used')]
  // The total share is worked out from the sums, not from the shares of the parts. With 100 used
  // of 200 and 60 used of 600, it is 160 / 800 = 20%, although the average of 50% and 10% is 30%.
  const all = { value, used, left: value - used, share: Math.round((used / value) * 10_000) / 100 }
  // The day is cut to midnight, so a limit that expires today is no longer after the current time
  // and doesn't get the status `ACTIVE`.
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

/**
 * Customers of the type `TIEN_GUI` and the customer `SPARSE` have no credit limits at all, so they
 * never appear in this list.
 */
const limits = customers
  .filter(company => company.object !== 'TIEN_GUI' && company.code !== SPARSE)
  .map(limitsOf)

const findLimits = (user: Person, criteria: LimitSearch) =>
  visibleRows(limits, user).filter(({ company, lines, kind, expires, noticeExpires }) => {
    // The share of the chosen line is sorted into the first range whose end it doesn't exceed: 30
    // gives "0", 30.01 gives "1" and 95 gives "3". The infinite last end means that a range is
    // always found. Without a chosen line the total is used.
    const share = lines[Number(criteria.cacLoaiHanMuc?.[0] ?? 0)]?.share ?? 0
    return (
      matchesSearch(company, criteria) &&
      matches(company.registrationNumber, criteria.dkkd) &&
      matchesCriterion(kind, criteria.loaiLimit || null) &&
      matchesCriterion(
        String(usageRanges.findIndex(end => share <= end)),
        criteria.tyLeKhaiThacHanMuc || null,
      ) &&
      isOneOf(company.rm, criteria.rmCodes) &&
      isOneOf(company.branch, criteria.branchCodes) &&
      isBetweenDays(expires, criteria.thoiGianHetHanHanMucTu, criteria.thoiGianHetHanHanMucDen) &&
      isBetweenDays(
        noticeExpires,
        criteria.thoiGianHetHieuLucActiveTBTu,
        criteria.thoiGianHetHieuLucActiveTBDen,
      )
    )
  })

/**
 * Amounts are passed on as numbers, and the expiry of the limit stays an ISO string for both
 * kinds. Only the expiry of the notice changes its type with the kind.
 */
function toLimitRow({ company, lines, kind, expires, noticeExpires, status }: ReturnType<typeof limitsOf>) {
  const [all, credit, guarantee, letters] = lines
  return {
    ...codesOf(company),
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
    // For old credit limits ("CU"), `thoiGianHetHieuLucActiveTB` is a timestamp in milliseconds.
    thoiGianHetHieuLucActiveTB: kind === 'CU' && noticeExpires ? Date.parse(noticeExpires) : noticeExpires,
    rm: rmName(company.rm),
    branchName: unitName(company.branch),
    trangThaiHM: status,
  }
}

// The list of small loans

const loans = customers
  .filter(company => randomFor(company, 'borrows').chance(45))
  .map(company => {
    // The draws depend on their order here, so a new field that needs a random value is best added
    // after the others to leave theirs alone.
    const random = randomFor(company, 'small loan')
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

/**
 * The status arrives as text but the loans store a number, so the handler converts the stored
 * number before the strict comparison.
 */
type LoanSearch = Search & { pageNumber?: number; pageSize?: number; statusId?: string | null }

/**
 * Taking `company` out of the rest keeps the whole company object out of the answer. Only the
 * fields named here and the loan's own fields are sent.
 */
function toLoanRow({ company, ...loan }: (typeof loans)[number]) {
  return {
    ...codesOf(company),
    ...loan,
    customerName: company.name,
    taxCode: company.taxCode,
    branchCode: `${company.branch} - ${unitName(company.branch)}`,
    rmCode: rmName(company.rm),
  }
}

// The list of public tenders

type TenderSearch = Search & {
  tenBenMoiThau?: string
  thoiGianDangTaiTu?: string
  thoiGianDangTaiDen?: string
  thoiGianNhanDuLieuTu?: string
  thoiGianNhanDuLieuDen?: string
  rmCode?: string[]
  branchCode?: string[]
}

const tenderNotices = [...customers, ...leadCompanies]
  .flatMap(company => {
    const random = randomFor(company, 'published tenders')
    return tenders(company).map(tender => {
      // The date is split at spaces and slashes, and parts after the year are ignored. "05/03/2026
      // 14:20" gives 05, 03 and 2026, which becomes 09:00 on 5 March at UTC+7, stored as 02:00
      // UTC.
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

/**
 * The received date is used only for filtering here, because `toTenderRow` leaves it out.
 */
const findTenders = (user: Person, criteria: TenderSearch) =>
  visibleRows(tenderNotices, user).filter(
    ({ company, tender, published, received }) =>
      matchesSearch(company, criteria) &&
      matches(tender.tenMoiThau, criteria.tenBenMoiThau) &&
      isOneOf(company.rm, criteria.rmCode) &&
      isOneOf(company.branch, criteria.branchCode) &&
      isBetweenDays(published, criteria.thoiGianDangTaiTu, criteria.thoiGianDangTaiDen) &&
      isBetweenDays(received, criteria.thoiGianNhanDuLieuTu, criteria.thoiGianNhanDuLieuDen),
  )

/**
 * Only tenders of the list type `FULL` show a price, converted from its stored form to a number.
 * Others get null, which differs from a price of 0.
 */
const toTenderRow = ({ company, tender, published }: (typeof tenderNotices)[number]) => ({
  ...codesOf(company),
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

/**
 * The lists are built once when the module loads, and these handlers only read them. Dates such as
 * "2 minutes ago" therefore count from the start of the sandbox, not from the request.
 */
export function addSaleManagement(app: Sandbox) {
  app.post('/customer-org/v1.0/leads/count-customer-onboarding', async c =>
    c.json(findOnboardings(c.var.user, await c.req.json()).length),
  )

  // The answer has only the rows of one page. The total comes from the count request above.
  app.post('/customer-org/v1.0/leads/get-customer-onboarding', async c => {
    const criteria = await c.req.json<OnboardSearch>()
    const found = paginate(findOnboardings(c.var.user, criteria), criteria.pageNumber, criteria.pageSize)
    return c.json({ content: found.content.map(toOnboardingRow) })
  })

  // The criteria come from the body but the page and size come from the query, unlike the
  // onboarding and loan lists, which read both from the body.
  app.post('/customer-org/v1.0/limit-customer/search-limit', async c => {
    const found = findLimits(c.var.user, await c.req.json())
    return c.json(paginate(found.map(toLimitRow), c.req.query('page'), c.req.query('size')))
  })

  app.post('/customer-org/v1.0/customers/get-info-microlending', async c => {
    const criteria = await c.req.json<LoanSearch>()
    const found = visibleRows(loans, c.var.user).filter(
      ({ company, statusId }) =>
        matchesSearch(company, criteria) && matchesCriterion(String(statusId), criteria.statusId),
    )
    return c.json(paginate(found.map(toLoanRow), criteria.pageNumber, criteria.pageSize))
  })

  app.post('/customer-org/v1.0/bidding/get-bidding-list', async c => {
    const found = findTenders(c.var.user, await c.req.json())
    return c.json(paginate(found.map(toTenderRow), c.req.query('page'), c.req.query('size')))
  })
}
