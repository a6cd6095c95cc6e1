/** Generates detailed data about a company. */
import dayjs from 'dayjs'
import { nameFromCategory } from './commons'
import { type Company, contactsOf, industries, ODD, RICH, randomFor, SPARSE } from './companies'
import { rmName } from './customers'
import { unitName } from './staff'

const MILLION = 1_000_000

/** Upper limits for the random yearly turnover of a company, by customer segment, in millions of VND. */
const largestTurnover: Record<string, number> = {
  CIB: 9_000_000,
  VUA: 600_000,
  NHO: 100_000,
  SIEUNHO: 12_000,
}

/** Returns a company's yearly turnover in VND. Many of the company's other amounts are derived from it. */
function turnoverOf(company: Company) {
  // This fixed amount skips the random draw. It is below Number.MAX_SAFE_INTEGER, so it stays an
  // exact integer.
  if (company.code === ODD) return 987_654_321_098_000
  const percent = company.code === RICH ? 70 : randomFor(company, 'turnover').number(15, 100)
  // The percentage scales the segment's limit. A draw of 40 for an NHO company gives 100,000
  // million × 40 / 100, which is 40 billion VND. Segments without a limit above count as 50,000
  // million.
  return ((largestTurnover[company.segment] ?? 50_000) * MILLION * percent) / 100
}

/** Returns the given percentages of `base`. For example, `{ a: 50 }` of 200 is `{ a: 100 }`. */
function shares(base: number, percentages: Record<string, number>) {
  // Amounts are rounded to whole numbers. Negative percentages give negative amounts, and the
  // percentages don't have to add up to 100.
  return Object.fromEntries(
    Object.entries(percentages).map(([field, percent]) => [field, Math.round((base * percent) / 100)]),
  )
}

function sum<Row>(rows: Row[], amount: (row: Row) => number) {
  return rows.reduce((total, row) => total + amount(row), 0)
}

/**
 * Without the check, dayjs would turn an empty date into the text "Invalid Date".
 */
const formatDay = (date: string) => (date ? dayjs(date).format('DD/MM/YYYY') : '')

/** Returns the start of a day in Vietnam as an ISO string. */
export const midnightInVietnam = (date: string) => new Date(`${date}T00:00:00+07:00`).toISOString()

/**
 * dayjs shortens the day if a month is too short: 31 March minus one month is the last day of
 * February. The result therefore stays in the intended month.
 */
const monthEnd = (monthsAgo: number) => dayjs().subtract(monthsAgo, 'month').endOf('month')
const lastYearEnd = () => dayjs().subtract(1, 'year').endOf('year')

// Data for the customer record, tax status and foreign trade

const badges: Record<string, [description: string, color: string, textColor: string]> = {
  VUA: ['Doanh nghiệp vừa', '#CDF1DD', '#12754A'],
  NHO: ['Doanh nghiệp nhỏ', '#FFEBD6', '#8A4B00'],
  SIEUNHO: ['Doanh nghiệp siêu nhỏ', '#DFE6FD', '#2B46A8'],
  CIB: ['Doanh nghiệp lớn', '#D9DFEA', '#2F4166'],
}

/** One entry per contact role: the code of the role, then the names of the fields with the person's data. */
const representatives = [
  ['REP', 'legalRepresentative', 'repName', 'repBirthDay', 'repEmail', 'repPhone', 'repIdNum'],
  [
    'CHIEF',
    'chiefAccountant',
    'chiefAccName',
    'chiefAccBirth',
    'chiefAccMail',
    'chiefAccPhone',
    'chiefAccIdNum',
  ],
  ['TRADER', 'contactInfo', 'traderName', 'traderBirthDay', 'traderEmail', 'traderPhone', 'traderIdNum'],
  ['DIR', 'director', 'directorName', 'directorBirth', 'directorMail', 'directorPhone', 'directorIdNum'],
] as const

/**
 * Builds one list per role by filtering the company's contacts on the role's code. The field names
 * come from `representatives`, so the same kind of data gets different keys in each list. A role
 * without contacts keeps an empty list.
 */
function representativeInfo(company: Company) {
  const contacts = contactsOf(company)
  return Object.fromEntries(
    representatives.map(([position, list, name, birthday, email, phone, idCard]) => [
      list,
      contacts
        .filter(contact => contact.position === position)
        .map(contact => ({
          [name]: contact.name,
          [birthday]: formatDay(contact.birthday),
          [email]: contact.email,
          [phone]: contact.phone,
          [idCard]: contact.idCard,
        })),
    ]),
  )
}

/**
 * Combines the company's own data with values drawn at random. Three companies are special cases:
 * RICH has fixed values where others may lack data, ODD has numbers where others have text, and
 * SPARSE has hardly any data.
 */
export function customerRecord(company: Company) {
  const { code, name, taxCode, branch } = company
  // This returns before the other sections are built, so there is no `otherInfo`, `remainingInfo`
  // or `representativeInfo`, and `businessInfo` is null.
  if (code === SPARSE) return { systemInfo: { code }, customerInfo: { fullName: name }, businessInfo: null }

  // The draws below share one generator, so adding or moving one can change the values that are
  // drawn after it.
  const random = randomFor(company, 'record')
  const industry = industries.find(({ key }) => key === company.industry)
  const [description, color, textColor] = badges[company.segment] ?? []
  // False for about a fifth of the companies other than RICH. Their `businessInfo.taxCode` is then
  // an empty string rather than missing.
  const hasTaxCode = code === RICH || random.chance(80)
  // The year after the founding, but not before 2013: 1998 gives max(1998, 2012) + 1 = 2013, and
  // 2019 gives 2020.
  const year = Math.max(dayjs(company.established).year(), 2012) + 1
  const isNew = company.status === 'NEW'
  const opened = isNew ? dayjs().subtract(random.number(5, 80), 'day') : dayjs(random.date(year, year))
  return {
    customerInfo: {
      fullName: name,
      registrationNumber: company.registrationNumber,
      registrationDate: formatDay(company.established),
      nationality: 'Việt Nam',
      employeesNo: code === RICH ? '186' : code === ODD ? 1250 : String(random.number(4, 900)),
      industryDes: industry?.value,
      mobileNumber: company.phone,
      email: company.email,
      website: `www.${company.email.split('@')[1]}`,
      address: company.address,
      openCodeDate: opened.format('DD/MM/YYYY'),
      segmentDescriptionDTO: description ? { description, color, textColor } : null,
    },
    systemInfo: {
      code: code === ODD ? Number(code) : code,
      branchCode: branch,
      branchName: unitName(branch),
      sectorName: name.match(/^Công ty (TNHH MTV|TNHH|Cổ phần)/)?.[0],
      accountType: 'Khách hàng doanh nghiệp',
      status: nameFromCategory('STATUS_CUSTOMER_CONFIG', company.status),
    },
    otherInfo: { korvelIndustry: industry?.key, korvelIndustryDesc: industry?.value },
    // Some customers have their tax code in `vatInvSerial` instead of `taxCode`.
    businessInfo: { taxCode: hasTaxCode ? taxCode : '', dateofbrith: formatDay(company.established) },
    remainingInfo: { vatInvSerial: hasTaxCode ? null : taxCode },
    representativeInfo: representativeInfo(company),
  }
}

export const classification = ({ object }: Company) =>
  nameFromCategory('CUSTOMER_OBJECT_CONFIG', object) ?? ''

const taxStatuses = [
  'NNT đang hoạt động (đã được cấp GCN ĐKT)',
  'NNT đang hoạt động (được cấp thông báo MST)',
  'NNT tạm nghỉ kinh doanh có thời hạn',
  'NNT không hoạt động tại địa chỉ đã đăng ký',
  'NNT ngừng hoạt động và đã hoàn thành thủ tục chấm dứt hiệu lực MST',
]

export function taxStatus(company: Company) {
  const status = company.code === RICH ? taxStatuses[0] : randomFor(company, 'tax status').pick(taxStatuses)
  return [{ NOIDUNGTRANGTHAI: status }]
}

export function foreignTrade(company: Company) {
  const random = randomFor(company, 'trade')
  const rows = [2, 1].map(yearsAgo => {
    // Both amounts are drawn in hundredths and divided by 100 below, which leaves at most two
    // decimals. A draw of 123,456,789 becomes 1,234,567.89.
    const [exports, imports] = [random.number(1e8, 9e8), random.number(1e7, 4e8)]
    const year = String(dayjs().year() - yearsAgo)
    return {
      year,
      totalTvrAmt: (exports + imports) / 100,
      exportTvrAmt: exports / 100,
      importTvrAmt: imports / 100,
    }
  })
  // About half of the companies other than RICH have no trade data. They return an empty list, not
  // a missing one.
  return { data: company.code === RICH || random.chance(50) ? rows : [] }
}

// The customer's business with the bank: loans, deposits, guarantees and the bank's income

export function costIncome(company: Company) {
  const random = randomFor(company, 'income')
  // The income of a full year is 0.5 percent of the turnover: 40 billion VND gives 200 million.
  const year = turnoverOf(company) / 200
  // Splits a base amount into lines. `dtttrrI` equals the base, and the others are fixed
  // percentages of it, negative for costs. With a base of 200 million, `thulaiTindungA1` is 360
  // million and `chiftpTindungB1` is -240 million.
  const period = (date: dayjs.Dayjs, base: number) => ({
    transactionDate: date.format('YYYY-MM-DDT00:00:00.000+0700'),
    toi: random.number(80, 420) / 100,
    ...shares(base, {
      dtttrrI: 100,
      dttsrrI: 91,
      thulaiTindungA1: 180,
      chiftpTindungB1: -120,
      thuLaiKhacA2: 2,
      thulaiTraiphieuA3: 0,
      thuftpHuydongD1: 30,
      chilaiHuydongC1: -18,
      dvBaolanhE1: 8,
      dvTtqtE2: 10,
      thuKhac: 3,
      fxNteE14: 5,
    }),
    thuBatThuong: null,
  })
  return {
    n1: period(lastYearEnd(), year),
    t1: period(monthEnd(1), (year * random.number(6, 11)) / 100),
    t2: period(monthEnd(2), (year * random.number(6, 11)) / 100),
  }
}

export const lastTwelveMonths = (company: Company) => ({
  DTTTRR: String(Math.round(turnoverOf(company) / 190)),
  TOI: randomFor(company, 'toi').number(8, 42) / 1000,
})

/**
 * Returns a company's figures for one month. Each figure has two field names: one for the customer screen
 * (`relation`) and one for the phone book (`map`).
 */
function monthlyFigures(company: Company, month: string): [relation: string, map: string, value: number][] {
  // The month is part of the seed, so a company's figures differ between months but can be
  // reproduced. `relation` and `situation` agree on a month only if both write it the same way;
  // `situation` uses "MM/YYYY".
  const random = randomFor(company, `month ${month}`)
  const limit = turnoverOf(company) / 4
  const percent = (from: number, to: number) => random.number(from * 100, to * 100) / 100
  const share = (base: number, percentage: number) => Math.round((base * percentage) / 100)
  // Long and short loans can reach 30 and 65 percent, so their sum in `limitRate` is at most 95
  // percent of the limit.
  const [longLoan, shortLoan, guarantee] = [percent(5, 30), percent(20, 65), percent(5, 45)]
  // Both ranges start above zero, so `casaPct` never divides by zero. With 9 percent for `deposit`
  // and 3 for `account`, it is 100 × 3 / 12 = 25.
  const [deposit, account] = [percent(2, 20), percent(1, 12)]
  // Guarantees have their own limit, a fifth of the credit limit. `preprvNetRev` divides by 1,200
  // to apply a percentage and take a twelfth in one step: 2.4 percent of 10 billion VND a year is
  // 20 million a month.
  return [
    ['mdlLoanAmt', 'argtLoanMedmLongAmtLcyYtd', share(limit, longLoan)],
    ['shrLoanAmt', 'argtLoanShrAmtLcyYtd', share(limit, shortLoan)],
    ['limitAmt', 'limitAmt', limit],
    ['limitRate', 'limitRate', longLoan + shortLoan],
    ['mdlNim', 'nimBQTHD', percent(2, 4)],
    ['shrNim', 'nimBQNH', percent(1, 3)],
    ['depAmt', 'argtDepoAmtLcyYtd', share(limit, deposit)],
    ['casaAmt', 'argtCasaAmtLcyYtd', share(limit, account)],
    ['casaPct', 'rateArgt', (100 * account) / (deposit + account)],
    ['grtAmtYtd', 'argtGuaranteeAmtLcyYtd', share(limit / 5, guarantee)],
    ['grtLmt', 'guaranteeLimitAmt', limit / 5],
    ['grtRate', 'guamanteeLimitRate', guarantee],
    ['grtAmtMtd', 'argtGuaranteeAmtLcyMtd', share(limit, percent(0, 3))],
    ['tfAmt', 'argtRevenueTfAmtLcyYtd', random.number(0, 900_000)],
    ['nbrPd', 'nbrOfPrdLvl4', random.number(1, 14)],
    ['nbrTxnDep', 'frequencyOfRemTransactions', random.number(0, 240)],
    ['walletShare', 'walletShare', percent(5, 80)],
    ['walletKorvel', 'walletSize', percent(5, 60)],
    ['nbrPdHolding', 'nbrPdHolding', random.number(0, 6)],
    ['preprvNetRev', 'dtttrrP', (limit * percent(1, 3)) / 1200],
  ]
}

/**
 * Keeps one row per distinct month, in the order of first appearance. The rows use the field names
 * of the customer screen and leave the values as plain numbers.
 */
export function relation(company: Company, months: string[]) {
  return [...new Set(months)].map(month => ({
    transactionDateFormat: month,
    cstStatus: nameFromCategory('STATUS_CUSTOMER_CONFIG', company.status),
    cstTarget: nameFromCategory('CUSTOMER_OBJECT_CONFIG', company.object),
    ...Object.fromEntries(monthlyFigures(company, month).map(([field, , value]) => [field, value])),
  }))
}

export function situation(company: Company) {
  // Puts each figure under both of its names. If the two names are the same, as for `limitAmt`,
  // the second entry wins, so the field holds the text with thousands separators.
  const period = (date: dayjs.Dayjs) => ({
    dataDate: date.format('YYYY-MM-DD'),
    ...Object.fromEntries(
      monthlyFigures(company, date.format('MM/YYYY')).flatMap(([relation, map, value]) => [
        [relation, String(value)],
        [map, value.toLocaleString('en-US')],
      ]),
    ),
  })
  const [lastMonth, monthBefore] = [1, 2].map(ago => period(monthEnd(ago)))
  // `dataY1` is for December of last year. In January, that is also last month, so `dataY1` and
  // `dataT1` then hold the same figures.
  return {
    dataY1: period(lastYearEnd()),
    dataT1: lastMonth,
    dataT2: monthBefore,
    dataM1: lastMonth,
    dataM2: monthBefore,
  }
}

// Loans and collateral at other credit institutions

const institutions = [
  'Ngân hàng TMCP Sao Khuê',
  'Ngân hàng TMCP Hải Đăng',
  'Ngân hàng TMCP Lúa Vàng',
  'Công ty Tài chính Tín Phát',
  'Ngân hàng TMCP Trường Sơn',
]

/**
 * Takes names from the start of the list, so only RICH gets the fourth and fifth.
 * `creditInformation` and `collateralInformation` both call this, and the shared seed makes them
 * list the same institutions for a company.
 */
function institutionsOf(company: Company) {
  const count = company.code === RICH ? institutions.length : randomFor(company, 'institutions').number(0, 3)
  return institutions.slice(0, count)
}

export function creditInformation(company: Company) {
  const random = randomFor(company, 'credit')
  const snapshot = monthEnd(1).format('DD/MM/YYYY')
  const rows = institutionsOf(company).map((creditOrgName, index) => {
    // `share` is in thousandths of the turnover. For 40 billion VND, `debt(90)` is at most 3.6
    // billion.
    const debt = (share: number) => Math.round((turnoverOf(company) * random.number(0, share)) / 1000)
    // Bad debt can occur only at the fourth institution. If it is above 0, `gprDebitLoan` becomes
    // 3 instead of 1.
    const [short, mediumLong, other, bad] = [debt(90), debt(60), debt(4), index === 3 ? debt(2) : 0]
    const dollars = index === 1 ? random.number(10_000, 400_000) : 0
    const hasDuties = index % 2 === 0
    return {
      creditOrgName,
      gprDebitLoan: bad > 0 ? 3 : 1,
      debtShortVnd: short,
      debtShortUsd: dollars,
      debtMediumLongVnd: mediumLong,
      debtMediumLongUsd: 0,
      debtOtherVnd: other,
      debtOtherUsd: 0,
      debtBadVnd: bad,
      debtBadUsd: 0,
      totalLoanVND: short + mediumLong + other + bad,
      totalLoanUSD: dollars,
      cardAmt: hasDuties ? random.number(20, 900) : 0,
      bondAmt: hasDuties ? random.number(0, 5_000) : 0,
      commtAmt: hasDuties ? random.number(100, 20_000) : 0,
      cicDate: snapshot,
    }
  })
  return {
    dsnapShotDt: snapshot,
    customerCICDTOS: rows,
    totalCardAmt: sum(rows, row => row.cardAmt),
    totalBondAmt: sum(rows, row => row.bondAmt),
    totalCommtAmt: sum(rows, row => row.commtAmt),
  }
}

const collateralKinds = [
  'RealEstate',
  'Transport',
  'Machine',
  'Inventories',
  'Payable',
  'PaperValuation',
  'OtherAssets',
]

export function collateralInformation(company: Company) {
  const random = randomFor(company, 'pledges')
  // The callback below adds to this object while it creates the rows, so the totals are complete
  // only after the `map` call. Without institutions the object stays empty, and the total fields
  // are missing rather than 0.
  const totals: Record<string, number> = {}
  const listCollateralBusiness = institutionsOf(company).map(creditOrgName => {
    const figures: Record<string, number> = {}
    for (const kind of collateralKinds) {
      const amount = random.chance(60) ? random.number(1, 9) : 0
      // A factor is drawn even if the amount is 0, and the value is then 0 as well. An amount of 3
      // and a factor of 500 give 1,500.
      const value = amount * random.number(200, 9_000)
      figures[`amount${kind}`] = amount
      figures[`value${kind}`] = value
      totals[`totalAmount${kind}`] = (totals[`totalAmount${kind}`] ?? 0) + amount
      totals[`totalValue${kind}`] = (totals[`totalValue${kind}`] ?? 0) + value
    }
    return { creditOrgName, dsnapShotDt: monthEnd(1).format('DD-MMM-YY'), ...figures }
  })
  return { listCollateralBusiness, ...totals }
}

// Products and contracts

export const productGroups = [
  {
    groupCode: 'HDV',
    groupName: 'Huy động vốn',
    products: ['TGTT Tiền gửi thanh toán', 'TGCKH Tiền gửi có kỳ hạn'],
  },
  { groupCode: 'TD', groupName: 'Tín dụng', products: ['VLD Vay vốn lưu động', 'DTTS Vay đầu tư tài sản'] },
  {
    groupCode: 'BL',
    groupName: 'Bảo lãnh',
    products: ['BLDT Bảo lãnh dự thầu', 'BLTH Bảo lãnh thực hiện hợp đồng'],
  },
  { groupCode: 'THE', groupName: 'Thẻ', products: ['TTD Thẻ tín dụng doanh nghiệp'] },
  { groupCode: 'SPS', groupName: 'Sản phẩm số', products: ['QELTO Qelto'] },
  { groupCode: 'BH', groupName: 'Bảo hiểm', products: ['BHCN Bảo hiểm cháy nổ'] },
  { groupCode: 'TTTM', groupName: 'Tài trợ thương mại', products: ['LCNK L/C nhập khẩu'] },
]

const DONG_PER_DOLLAR = 25_300

/**
 * Picks the groups that a company holds, then creates contracts for each product in them.
 * `contractDetail` calls this again to find a contract by its number, so the same company must
 * give the same draws in the same order. A draw that varied between calls would break that lookup.
 */
export function productsOf(company: Company) {
  const random = randomFor(company, 'products')
  const isRich = company.code === RICH
  const contract = (product: string) => {
    // The first word is the product's code and the rest is its name. 'VLD Vay vốn lưu động' gives
    // the code VLD, the name 'Vay vốn lưu động' and the type VL.
    const productCode = product.split(' ')[0] ?? ''
    const currency = productCode === 'LCNK' || random.chance(15) ? 'USD' : 'VND'
    const dollars = random.number(100_000, 90_000_000) / 100
    const balance = currency === 'USD' ? dollars : Math.round(dollars * DONG_PER_DOLLAR)
    const opened = dayjs(random.date(2021, dayjs().year() - 1))
    // TGTT contracts have no term, so their `expiredDate` is null. The others run for 6 to 60
    // months from their opening and may already have ended.
    return {
      contractNumber: `${productCode}${random.digits(10)}`,
      productCode,
      productName: product.slice(productCode.length + 1),
      productTypeCode: productCode.slice(0, 2),
      currency,
      balance,
      balanceQD: Math.round(dollars * DONG_PER_DOLLAR),
      openDate: opened.format('YYYY-MM-DD'),
      expiredDate:
        productCode === 'TGTT' ? null : opened.add(random.number(6, 60), 'month').format('YYYY-MM-DD'),
      bussinessDate: dayjs().subtract(1, 'day').format('YYYY-MM-DD'),
    }
  }
  const held = productGroups.filter(() => isRich || random.chance(45))
  return held.map(({ groupCode, groupName, products }) => {
    const data = products.flatMap(product =>
      Array.from({ length: isRich ? random.number(3, 9) : random.number(1, 2) }, () => contract(product)),
    )
    // `balance` can be in dollars or VND, so the group's total adds up `balanceQD`, which is in
    // VND for both.
    return { groupCode, groupName, balance: sum(data, ({ balanceQD }) => balanceQD), data }
  })
}

export function contractDetail(company: Company, contractNumber: string) {
  const found = productsOf(company)
    .flatMap(({ data }) => data)
    .find(contract => contract.contractNumber === contractNumber)
  // An unknown number gives an empty object, without `name` and `data`.
  if (!found) return {}
  const random = randomFor(company, contractNumber)
  // The keys are the labels, and their order becomes the order of the rows. A missing manager or
  // due date is null and not undefined, because JSON leaves out undefined fields and the row would
  // lose its `value`.
  const data = {
    'Số hợp đồng': found.contractNumber,
    'Loại tiền tệ': found.currency,
    'Số dư': found.balance.toLocaleString('en-US'),
    'Lãi suất (%/năm)': random.number(30, 110) / 10,
    'Kỳ hạn (tháng)': random.pick([3, 6, 12, 24, 36]),
    'Ngày mở': formatDay(found.openDate),
    'Ngày đáo hạn': found.expiredDate && formatDay(found.expiredDate),
    'Chi nhánh': unitName(company.branch),
    'Cán bộ quản lý': rmName(company.rm) ?? null,
    'Ghi chú': '',
  }
  return { name: found.productName, data: Object.entries(data).map(([key, value]) => ({ key, value })) }
}

// Credit rating, pledged assets and financial reports

export function creditRating(company: Company) {
  const random = randomFor(company, 'rating')
  const plans = Array.from({ length: company.code === RICH ? 8 : random.number(0, 3) }, () => ({
    loanId: `PA${random.digits(8)}`,
    loaiPhuongAn: random.pick(['Cấp mới hạn mức', 'Tái cấp hạn mức', 'Vay theo món']),
    ngayTaoPhuongAn: formatDay(random.date(2023, dayjs().year() - 1)),
    scoreValue: random.pick([random.number(500, 950) / 10, String(random.number(50, 95)), null]),
  }))
  // The random IDs have the same prefix and length, so sorting them as text also sorts them by
  // number. The rating is drawn on its own and doesn't depend on the scores.
  return {
    ketQuaXhtd: random.pick(['AA', 'A', 'BBB', 'BB']),
    listLoanInfoByLoanId: plans.sort((a, b) => a.loanId.localeCompare(b.loanId)),
  }
}

/**
 * Group, type and description of pledged assets. "KHO" is an example of a type without a name in commons.ts.
 */
const assets = [
  ['BDS', 'QSDD', 'Quyền sử dụng đất và nhà xưởng gắn liền với đất tại khu công nghiệp'],
  ['BDS', 'CHCC', 'Căn hộ chung cư của người đại diện pháp luật'],
  ['PTVT', 'OTO', 'Xe tải thùng kín 8 tấn'],
  ['MMTB', 'DCSX', 'Dây chuyền đóng gói tự động'],
  ['GTCG', 'TTK', 'Thẻ tiết kiệm kỳ hạn 12 tháng'],
  ['MMTB', 'KHO', null],
]

export function pledgedAssets(company: Company) {
  const random = randomFor(company, 'assets')
  return Array.from({ length: company.code === RICH ? 14 : random.number(0, 3) }, () => {
    const [cltCd, cltType, description] = random.pick(assets)
    return {
      cltId: `TS${random.digits(9)}`,
      cltCd,
      cltType,
      balFcy: String(random.number(200, 40_000) * MILLION),
      currency: 'VND',
      arId: `HD${random.digits(8)}`,
      percent: random.pick([70, '80', 100, null]),
      matDt: random.chance(85) ? random.date(dayjs().year() + 1, dayjs().year() + 6) : null,
      description,
    }
  })
}

export function financeReports(company: Company) {
  const random = randomFor(company, 'reports')
  const lastYear = dayjs().year() - 1
  // The app only shows the first four reports, so the latest four years come first.
  const years = [3, 2, 1, 0, 4, 5].map(ago => lastYear - ago)
  // If last year is 2025, the order is 2022, 2023, 2024, 2025, 2021, 2020. RICH gets the whole
  // list, and other companies get the first one to four years.
  return years.slice(0, company.code === RICH ? 6 : random.number(1, 4)).map(year => {
    // Each year further back takes off 8 points. Two years back, a draw of 100 leaves 84 percent,
    // so 40 billion VND becomes 33.6 billion. Five years back, at least 50 percent remain, so the
    // turnover stays positive.
    const turnover = (turnoverOf(company) * (random.number(90, 110) - 8 * (lastYear - year))) / 100
    // The asset lines must add up: `ttsnh` (55) and `ttsdh` (27) make `tongTaiSan` (82).
    const amounts = shares(turnover, {
      dtbhvccdv: 100,
      dttbhvccdv: 98.4,
      lng: 18.2,
      hdkd: 7.1,
      lntt: 6.9,
      lnst: 5.5,
      cphdtc: 2.3,
      dthdtc: 0.4,
      tongTaiSan: 82,
      ttsnh: 55,
      ttsdh: 27,
      vcsh: 36,
      lctsxkdtt: 4.2,
      lctdttt: -3.1,
      lcttctt: 0.7,
    })
    const texts = Object.fromEntries(Object.entries(amounts).map(([field, value]) => [field, String(value)]))
    return { year, listFinanceReportDTO: [{ ...texts, dsxnk: year % 2 ? String(turnover / 90_000) : null }] }
  })
}

// Shareholders, tenders and further information

export function shareholders(company: Company) {
  const random = randomFor(company, 'shareholders')
  const capital = turnoverOf(company) / 10
  // Each set of percentages adds up to 100, so the shareholders' parts make up the whole capital.
  const parts =
    company.code === RICH ? [35, 20, 15, 10, 8, 7.5, 4.5] : random.pick([[100], [60, 40], [51, 30, 19]])
  return parts.map((percent, index) => {
    // The second shareholder is a firm, with a tax code and a founding date instead of a 12-digit
    // number and a date of birth. A sole shareholder is therefore a person.
    const isFirm = index === 1
    const person = {
      tenTvCd: isFirm ? random.companyName() : random.personName(),
      soChungThuc: isFirm ? random.taxCode() : `0${random.digits(11)}`,
      diaChi: random.chance(85) ? random.address() : null,
      ngaysinhThanhlap: midnightInVietnam(isFirm ? random.date(1996, 2018) : random.date(1958, 1994)),
      tyLePhantram: percent,
      vonGop: String((capital * percent) / 100),
    }
    // ODD has the date as DD/MM/YYYY text instead of an ISO string, and no percentage. `vonGop`
    // keeps its amount.
    return company.code === ODD ? { ...person, ngaysinhThanhlap: '05/03/1980', tyLePhantram: null } : person
  })
}

export function tenders(company: Company) {
  const random = randomFor(company, 'tenders')
  const goods = ['suất ăn học đường', 'thiết bị văn phòng', 'vật tư bảo trì', 'máy phát điện dự phòng']
  return Array.from({ length: company.code === RICH ? 34 : random.number(0, 4) }, () => {
    const owner = `Ban Quản lý dự án ${random.pick(['Đống Đa', 'Cầu Giấy', 'Hải Châu', 'Thủ Đức'])}`
    return {
      soTBMT: `IB${random.digits(10)}`,
      tenChuDauTu: owner,
      tenMoiThau: random.chance(50) ? owner : random.companyName(),
      tenGoiThau: `Gói thầu số ${random.number(1, 20)}: Cung cấp ${random.pick(goods)}`,
      giatriGoiThau: random.pick([
        random.number(200, 90_000) * MILLION,
        String(random.number(3, 900) * MILLION),
        null,
      ]),
      thoiDiemDangTai: `${formatDay(random.date(2024, dayjs().year() - 1))} 09:00`,
      thoiGianThucHien: `${random.number(30, 365)} ngày`,
      loaiDanhSach: random.pick(['FULL', 'JOIN', null]),
    }
  })
}

/** Returns the information that RMs have collected about a company, or undefined if there is none yet. */
export function furtherInformation(company: Company) {
  const random = randomFor(company, 'further information')
  const industry = industries.find(({ key }) => key === company.industry)?.value
  const basics = { operator: `Giám đốc ${random.personName()}`, industry, address: company.address }
  // About 40 percent of the other companies return undefined. `totalEmployees` is text here but a
  // number for RICH.
  if (company.code !== RICH) return random.chance(60) ? { ...basics, totalEmployees: '35' } : undefined
  return {
    ...basics,
    operatorExp: '18',
    accountingStaff: '4',
    mainProduct: 'Rau củ cấp đông, nước ép đóng chai',
    marketDistribution: 'Miền Bắc và xuất khẩu sang Nhật Bản',
    seasonalFactors: 'Cao điểm từ tháng 10 đến Tết Nguyên đán',
    enterpriseCapacity: '(Công suất 40 tấn mỗi ngày);(Hai dây chuyền cấp đông nhanh)',
    competitiveCriteria: '(Chất lượng ổn định);(Giao hàng trong 24 giờ)',
    otherInfo: '(Đang xin chứng nhận xuất khẩu sang châu Âu)',
    infrastructure: '(Nhà xưởng 6.000 m²);(Kho lạnh 1.200 tấn);(Đội xe 14 chiếc)',
    totalEmployees: 186,
  }
}
