/**
 * Warnings: products that come due, credit proposals on their way through the approval, and the revenue that
 * customers have promised in return for their loans. The reports give their fields in capitals.
 */
import dayjs from 'dayjs'
import { about, type Company, customers, ODD, prospects, RICH, SPARSE, seenBy } from './companies'
import { fits, isOneOf, page, type Sandbox } from './helpers'
import { people, unitName } from './staff'

const fullNameOf = (rm: string) => people.find(({ code }) => rm !== '' && code === rm)?.fullName ?? null

const isFound = ({ code, name }: Company, search?: string) => fits(`${code} ${name}`, search)

/** The upper ends of "1-3 ngày" and the terms after it. */
const terms = [3, 5, 7, Number.POSITIVE_INFINITY]

/** Whether so many days fall into a term, counted from 1; an empty one takes all. */
const isWithin = (days: number, term?: string) =>
  !term || (days > 0 && terms.findIndex(end => days <= end) === Number(term) - 1)

// Products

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

function productsOf(company: Company, index: number) {
  const random = about(company, 'warnings')
  const count = company.code === RICH ? 12 : random.number(0, 2)
  return Array.from({ length: [SPARSE, ODD].includes(company.code) ? 1 : count }, () => {
    const type = random.pick(Object.keys(products))
    const usual = random.number(1, 900) * (index % 7 === 3 ? 1_000_000_000 : 10_000_000)
    const drawn = random.number(-8, 30)
    // Far down the list stands an amount of fifteen digits.
    const [amount, days] = company.code === ODD ? [LARGEST, 25] : [usual, drawn]
    return {
      company,
      isLead: prospects.includes(company),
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

const dueProducts = [...customers, ...prospects].flatMap(productsOf).sort((a, b) => a.days - b.days)

const grouped = (amount: number) => amount.toLocaleString('en-US')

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

function listedProduct({ company, isLead, days, ...warning }: (typeof dueProducts)[number]) {
  const { code, name, registrationNumber, taxCode, segment, branch, rm } = company
  // Of this customer the record tells nothing that it need not.
  const isSparse = code === SPARSE
  return {
    ...(isLead
      ? { leadCode: code, businessRegistrationNumber: registrationNumber }
      : { customerCode: isSparse ? Number(code) : code, taxCode, segment }),
    customerName: name,
    typeName: warning.type,
    sla: days,
    contractNo: isSparse ? null : warning.contract,
    productName: isSparse ? null : warning.product,
    amount: isSparse ? null : grouped(warning.amount),
    chgAmt: isSparse ? null : grouped(warning.interest),
    penalty: warning.penalty && grouped(warning.penalty),
    dueDate: isSparse ? null : dayjs().add(days, 'day').format('YYYY-MM-DD'),
    branchName: unitName(branch),
    rmName: fullNameOf(rm),
  }
}

// Reports: numbers may come as text, and lists of codes are separated by commas.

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

const codes = (text = '') => text.split(',').filter(Boolean)

const borrowers = customers.filter(
  company =>
    company.block === 'SME' && ([RICH, ODD].includes(company.code) || about(company, 'borrower').chance(40)),
)

const proposals = borrowers.map(company => {
  const random = about(company, 'proposal')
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
  const random = about(company, 'commitment')
  const usual = random.number(10, 600) * 50_000_000
  const loan = company.code === ODD ? LARGEST : usual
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

export function addWarnings(app: Sandbox) {
  app.post('/customer-org/v1.0/warning-product/get-list-warning', async c => {
    const asked = await c.req.json<ProductSearch>()
    const isSeen = seenBy(c.var.user)
    const found = dueProducts.filter(
      ({ company, type, status, days }) =>
        isSeen(company) &&
        isFound(company, asked.searchAdvanced) &&
        type === (asked.typeWarning || type) &&
        status === (asked.status || status) &&
        isWithin(days, asked.dueDate) &&
        isOneOf(company.branch, asked.listBranch) &&
        isOneOf(company.rm, asked.listRm),
    )
    return c.json(page(found.map(listedProduct), asked.page, asked.size))
  })

  app.post('/report/v1.0/dashboard/tablet/get-pcs-cr-sme', async c => {
    const asked = await c.req.json<ReportSearch>()
    const isSeen = seenBy(c.var.user)
    const found = proposals.filter(
      ({ company, left }) =>
        isSeen(company) &&
        isFound(company, asked.findCustomer) &&
        isWithin(left, asked.dueTime) &&
        isOneOf(company.branch, codes(asked.branchCodecap2)) &&
        isOneOf(company.rm, codes(asked.rmCode)),
    )
    return c.json({ content: page(found, asked.page, asked.size).content.map(({ row }) => row) })
  })

  app.post('/report/v1.0/dashboard/tablet/get-commt-tfr-rev-rm-dtl', async c => {
    const asked = await c.req.json<ReportSearch>()
    const isSeen = seenBy(c.var.user)
    const found = commitments.filter(
      ({ company, isKept }) =>
        isSeen(company) &&
        isFound(company, asked.customerInf) &&
        isKept === (asked.status === '01') &&
        isOneOf(company.branch, codes(asked.branchCodecap2)) &&
        isOneOf(company.rm, codes(asked.rmCode)),
    )
    return c.json({ content: page(found, asked.page, asked.size).content.map(({ row }) => row) })
  })
}
