/**
 * Sample data for three lists: products with a due date, credit proposals with a deadline, and revenue that
 * customers have promised.
 */
import dayjs from 'dayjs'
import {
  type Company,
  customers,
  isVisibleTo,
  leadCompanies,
  ODD,
  RICH,
  randomFor,
  SPARSE,
} from './companies'
import { isOneOf, matches, paginate, type Sandbox } from './helpers'
import { people, unitName } from './staff'

const fullNameOf = (rm: string) => people.find(({ code }) => rm !== '' && code === rm)?.fullName ?? null

const matchesSearch = ({ code, name }: Company, search?: string) => matches(`${code} ${name}`, search)

/** Upper ends of the ranges for filtering by the days left until a due date. */
const dueDateRanges = [3, 5, 7, Number.POSITIVE_INFINITY]

/** Whether `days` lies in the range `term`. "1" stands for 1 to 3 days, "2" for 4 to 5 days. */
const isInRange = (days: number, term?: string) =>
  !term || (days > 0 && dueDateRanges.findIndex(end => days <= end) === Number(term) - 1)

/** Sample names for each product type. */
const products: Record<string, string[]> = {
  BL: ['Bảo lãnh thực hiện hợp đồng', 'Bảo lãnh dự thầu', 'Bảo lãnh tạm ứng'],
  TD: ['Vay vốn lưu động', 'Vay đầu tư tài sản cố định', 'Thấu chi doanh nghiệp'],
  TK: ['Tiền gửi có kỳ hạn 6 tháng', 'Tiền gửi có kỳ hạn 12 tháng'],
  TTTM: ['L/C nhập khẩu trả chậm', 'Chiết khấu bộ chứng từ xuất khẩu'],
  TTBH: ['Bảo hiểm cháy nổ nhà xưởng', 'Bảo hiểm vật chất xe tải'],
  DGTS: ['Quyền sử dụng đất 1.200 m²', 'Dây chuyền đóng gói'],
  BH: ['Bảo hiểm hàng hóa', 'Bảo hiểm sức khỏe nhân viên'],
}

const LARGEST = 125_480_500_000_000

/**
 * `index` is the position in the combined list of customers and leads, as passed by `flatMap`.
 * `RICH` gets 12 products, `SPARSE` and `ODD` get one, and other companies get the number drawn,
 * which can be 0.
 */
function productsOf(company: Company, index: number) {
  const random = randomFor(company, 'warnings')
  const count = company.code === RICH ? 12 : random.number(0, 2)
  return Array.from({ length: [SPARSE, ODD].includes(company.code) ? 1 : count }, () => {
    const type = random.pick(Object.keys(products))
    // Positions 3, 10, 17 and so on get amounts a hundred times larger: a draw of 250 becomes
    // 250,000,000,000 there and 2,500,000,000 elsewhere. Both draws also happen for `ODD`,
    // although its fixed values replace them.
    const usual = random.number(1, 900) * (index % 7 === 3 ? 1_000_000_000 : 10_000_000)
    const drawn = random.number(-8, 30)
    // The customer `ODD` has a product with a 15-digit amount.
    const [amount, days] = company.code === ODD ? [LARGEST, 25] : [usual, drawn]
    // Interest is 0.6% of the amount, and the penalty is 0.05% for each day overdue. An amount of
    // 1,000,000,000 with `days` at -4 has interest of 6,000,000 and a penalty of 2,000,000.
    return {
      company,
      isLead: leadCompanies.includes(company),
      type,
      days,
      /** "1" overdue, "2" due today, "3" due soon */
      status: days < 0 ? '1' : days === 0 ? '2' : '3',
      contract: `${type}${dayjs().subtract(random.number(30, 700), 'day').format('YYMMDD')}${index}`,
      product: random.pick(products[type] ?? ['']),
      amount,
      interest: Math.round(amount * 0.006),
      penalty: days < 0 ? Math.round(amount * 0.0005 * -days) : 0,
    }
  })
}

/**
 * Built once at load, with the longest overdue first. The route filters without sorting again, so
 * its pages keep this order.
 */
const dueProducts = [...customers, ...leadCompanies].flatMap(productsOf).sort((a, b) => a.days - b.days)

const formatAmount = (amount: number) => amount.toLocaleString('en-US')

type ProductSearch = {
  page?: number
  size?: number
  searchAdvanced?: string
  typeWarning?: string
  status?: string | null
  dueDate?: string
  listBranch?: string[]
  listRm?: string[]
}

/**
 * Leads and customers use different keys for their codes. The due date is worked out from `days`
 * at each request, so it agrees with `sla` even when the server has been running since an earlier
 * day.
 */
function toProductRow({ company, isLead, days, ...warning }: (typeof dueProducts)[number]) {
  const { code, name, registrationNumber, taxCode, segment, branch, rm } = company
  // The customer `SPARSE` has a product without a name, an amount or a due date.
  const isSparse = code === SPARSE
  // A penalty of 0 stays the number 0, because `&&` stops there. Other penalties become text such
  // as "2,000,000".
  return {
    ...(isLead
      ? { leadCode: code, businessRegistrationNumber: registrationNumber }
      : { customerCode: isSparse ? Number(code) : code, taxCode, segment }),
    customerName: name,
    typeName: warning.type,
    sla: days,
    contractNo: isSparse ? null : warning.contract,
    productName: isSparse ? null : warning.product,
    amount: isSparse ? null : formatAmount(warning.amount),
    chgAmt: isSparse ? null : formatAmount(warning.interest),
    penalty: warning.penalty && formatAmount(warning.penalty),
    dueDate: isSparse ? null : dayjs().add(days, 'day').format('YYYY-MM-DD'),
    branchName: unitName(branch),
    rmName: fullNameOf(rm),
  }
}

// `branchCodecap2` and `rmCode` can contain several codes, separated by commas.
type ReportSearch = {
  page?: number
  size?: number
  status?: string
  findCustomer?: string
  customerInf?: string
  dueTime?: string
  branchCodecap2?: string
  rmCode?: string
}

/**
 * Empty parts are dropped because an empty text would otherwise split into one empty code. "A,,B"
 * gives A and B, and a missing text gives an empty list.
 */
const splitCodes = (text = '') => text.split(',').filter(Boolean)

/**
 * Proposals and commitments are both built from these companies, so a customer with one also has
 * the other. `RICH` and `ODD` need no draw, but they too must be in the SME block.
 */
const borrowers = customers.filter(
  company =>
    company.block === 'SME' &&
    ([RICH, ODD].includes(company.code) || randomFor(company, 'borrower').chance(40)),
)

/**
 * `left` is the target time minus the time used: a target of 10 with 13 used gives -3 and an
 * `END_DT` three days ago. It stands beside `row`, like `company`, for filtering; the route sends
 * just `row`.
 */
const proposals = borrowers.map(company => {
  const random = randomFor(company, 'proposal')
  const target = random.number(8, 20)
  const used = random.number(0, target + 4)
  const left = target - used
  return {
    company,
    left,
    row: {
      CUSTOMER_ID: company.code,
      CUSTOMER_NM: company.name,
      RMAN_TIME: String(left),
      LOANID: `BPM${random.digits(8)}`,
      LOAN_TYPE_CHILD_NM: random.pick(['Cấp mới hạn mức', 'Tái cấp hạn mức', 'Cấp khoản vay theo món']),
      LIMIT_TYPE: random.pick(['Vốn lưu động', 'Bảo lãnh', 'Trung dài hạn', null]),
      TIME_USED: used,
      TAT_ETE: String(target),
      END_DT: dayjs().add(left, 'day').format('YYYY/MM/DD 17:00:00'),
      NOTI: random.pick(['1', '2', 3, '4']),
      RM_NAME: fullNameOf(company.rm),
      BRANCH_NAME_CAP2: unitName(company.branch),
    },
  }
})

const commitments = borrowers.map(company => {
  const random = randomFor(company, 'commitment')
  const usual = random.number(10, 600) * 50_000_000
  const loan = company.code === ODD ? LARGEST : usual
  // The target is 120% of the loan, and the actual revenue is a drawn percentage of the target.
  // With a loan of 1,000,000,000 and a draw of 90, the target is 1,200,000,000, the revenue is
  // 1,080,000,000 and `ADL_REQ_REV` is 120,000,000.
  const target = loan * 1.2
  const real = Math.round(target * random.number(20, 130)) / 100
  const isKept = real >= target
  const evaluated = dayjs().add(random.number(3, 85), 'day')
  return {
    company,
    isKept,
    row: {
      CST_CODE: company.code,
      CST_NAME: company.name,
      RMAN_TIME: evaluated.diff(dayjs(), 'day'),
      LOAN_ID: `PA${random.digits(6)}`,
      ID_TYPE: random.pick(['Tái cấp hạn mức', 'Cấp mới hạn mức']),
      FRST_DSBR_DT: evaluated.subtract(random.number(6, 18), 'month').format('DD/MM/YYYY'),
      FREQUENCY: random.pick(['3 tháng', '6 tháng']),
      CMMT_TYPE: 'Doanh thu chuyển về tài khoản',
      CMMT_TYPE_VAL: '120%',
      DSBR_REV: loan,
      REAL_REV: String(real),
      TARGET_REV: target,
      ADL_REQ_REV: isKept ? 0 : target - real,
      REV_END_DT: evaluated.format('DD/MM/YYYY'),
      FAIL_PRD_NBR: isKept ? 0 : random.number(1, 4),
      RM_CODE: company.rm || null,
      RM_NAME: fullNameOf(company.rm),
      BRANCH_CODE_CAP2: company.branch,
      BRANCH_NAME_CAP2: unitName(company.branch),
    },
  }
})

/**
 * Each route filters a list that was built at load, and a company must be visible to the user as
 * well as match the criteria. The product route returns the whole result of `paginate`, the two
 * reports just its `content`.
 */
export function addWarnings(app: Sandbox) {
  app.post('/customer-org/v1.0/warning-product/get-list-warning', async c => {
    const criteria = await c.req.json<ProductSearch>()
    const isSeen = isVisibleTo(c.var.user)
    // A missing or empty type or status is replaced by the product's own value, so the comparison
    // holds and nothing is filtered out. Choosing a `dueDate` range leaves out products that are
    // overdue or due today, because `isInRange` needs `days` above 0.
    const found = dueProducts.filter(
      ({ company, type, status, days }) =>
        isSeen(company) &&
        matchesSearch(company, criteria.searchAdvanced) &&
        type === (criteria.typeWarning || type) &&
        status === (criteria.status || status) &&
        isInRange(days, criteria.dueDate) &&
        isOneOf(company.branch, criteria.listBranch) &&
        isOneOf(company.rm, criteria.listRm),
    )
    return c.json(paginate(found.map(toProductRow), criteria.page, criteria.size))
  })

  app.post('/report/v1.0/dashboard/tablet/get-pcs-cr-sme', async c => {
    const criteria = await c.req.json<ReportSearch>()
    const isSeen = isVisibleTo(c.var.user)
    const found = proposals.filter(
      ({ company, left }) =>
        isSeen(company) &&
        matchesSearch(company, criteria.findCustomer) &&
        isInRange(left, criteria.dueTime) &&
        isOneOf(company.branch, splitCodes(criteria.branchCodecap2)) &&
        isOneOf(company.rm, splitCodes(criteria.rmCode)),
    )
    return c.json({ content: paginate(found, criteria.page, criteria.size).content.map(({ row }) => row) })
  })

  app.post('/report/v1.0/dashboard/tablet/get-commt-tfr-rev-rm-dtl', async c => {
    const criteria = await c.req.json<ReportSearch>()
    const isSeen = isVisibleTo(c.var.user)
    // Status "01" selects the kept promises. Any other value, or none, selects the ones that were
    // not kept, so one request can't return both.
    const found = commitments.filter(
      ({ company, isKept }) =>
        isSeen(company) &&
        matchesSearch(company, criteria.customerInf) &&
        isKept === (criteria.status === '01') &&
        isOneOf(company.branch, splitCodes(criteria.branchCodecap2)) &&
        isOneOf(company.rm, splitCodes(criteria.rmCode)),
    )
    return c.json({ content: paginate(found, criteria.page, criteria.size).content.map(({ row }) => row) })
  })
}
