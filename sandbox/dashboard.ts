/** Dashboard figures, calculated from the sample customers. */
import dayjs, { type Dayjs } from 'dayjs'
import { type Company, customers, randomFor, SPARSE } from './companies'
import type { Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, unitName, units, visibleUnits } from './staff'

const DATE = 'DD/MM/YYYY'
const DAY = 24 * 60 * 60 * 1000

/** Returns the customers of an RM, or of the comma-separated `branches` if `rm` is missing or "ALL". */
function customersOf(user: Person, filter: { block?: string; rm?: string; branches?: string }) {
  const seen = visibleUnits(user).map(({ code }) => code)
  const wanted = filter.branches ? filter.branches.split(',') : seen
  // A specific RM takes precedence, and `branches` is then ignored.
  const isWanted = ({ rm, branch }: Company) =>
    filter.rm && filter.rm !== 'ALL' ? rm === filter.rm : wanted.includes(branch)
  // The user's visible branches limit the result whatever the filter asks for. Without a block,
  // each company is compared with its own block, so the condition holds for all of them.
  return customers.filter(
    company =>
      seen.includes(company.branch) && company.block === (filter.block ?? company.block) && isWanted(company),
  )
}

// Customer figures

/**
 * Returns the days since a customer's last online banking transaction, or undefined if the customer isn't
 * registered for online banking.
 */
function daysSinceTransaction(company: Company) {
  // The fixed topic gives the same answer on each call, so `countCustomers` and
  // `onlineBankingUsage` agree on who is registered.
  const random = randomFor(company, 'e-banking')
  return random.chance(62) ? random.number(1, 130) : undefined
}

/** Counts customers by status, type, segment and more. */
function countCustomers(found: Company[]) {
  // Returns undefined instead of "0", which leaves the field out of the JSON.
  const count = (is: (company: Company) => boolean) => {
    const number = found.filter(is).length
    return number > 0 ? String(number) : undefined
  }
  // Counts the values that have no field of their own. New customers are therefore in
  // `nbrCstStOther` as well as in `nbrCstNew`.
  const other = (field: 'status' | 'object' | 'segment', named: string[]) =>
    count(company => !named.includes(company[field]))
  const countByDays = (from: number, to: number) =>
    count(company => {
      // Customers without online banking get 0 days. The ranges below start at 1, so they aren't
      // counted.
      const days = daysSinceTransaction(company) ?? 0
      return company.status === 'ACTIVE' && days >= from && days <= to
    })
  return {
    totalNbrCst: String(found.length),
    nbrCstStActive: count(({ status }) => status === 'ACTIVE'),
    nbrCstStInActive: count(({ status }) => status === 'INACTIVE'),
    nbrCstStDormant: count(({ status }) => status === 'DORMANT'),
    nbrCstStOther: other('status', ['ACTIVE', 'INACTIVE', 'DORMANT']),
    nbrCstTargertPremier: count(({ object }) => object === 'PRIVATE'),
    nbrCstTargertVip: count(({ object }) => object === 'VIP'),
    nbrCstTargertNormal: count(({ object }) => object === 'THONG_THUONG'),
    nbrCstTargertOther: other('object', ['PRIVATE', 'VIP', 'THONG_THUONG']),
    nbrCstSegVua: count(({ segment }) => segment === 'VUA'),
    nbrCstSegNho: count(({ segment }) => segment === 'NHO'),
    nbrCstSegSieuNho: count(({ segment }) => segment === 'SIEUNHO'),
    nbrCstSegOther: other('segment', ['VUA', 'NHO', 'SIEUNHO', 'CIB']),
    nbrCstSegCIB: count(({ segment }) => segment === 'CIB'),
    nbrCstOustnd: count(company => hasBalance(company, 'LOAN')),
    nbrCstQelto: count(company => daysSinceTransaction(company) !== undefined),
    nbrCstPayroll: count(company => randomFor(company, 'payroll').chance(24)),
    nbrCstNew: count(({ status }) => status === 'NEW') ?? null,
    nbrCstActiveQeltoF: countByDays(1, 1000),
    nbrCstActiveQelto30D: countByDays(1, 30),
    nbrCstActiveQelto60D: countByDays(31, 60),
    nbrCstActiveQelto90D: countByDays(61, 90),
  }
}

/**
 * For "08/2026", returns the online banking usage in the six months up to August 2026. For "2026", returns
 * the four years up to 2026.
 */
function onlineBankingUsage(found: Company[], time: string) {
  const registered = found.filter(company => daysSinceTransaction(company) !== undefined).length
  if (registered === 0) return []
  // Reversing puts the year first in both formats: "08/2026" gives 2026 and 08, while "2026"
  // leaves `month` undefined.
  const [year = '', month] = time.split('/').reverse()
  const unit = month ? 'month' : 'year'
  const end = dayjs(`${year}-${month ?? '01'}-01`)
  return Array.from({ length: month ? 6 : 4 }, (_, past) => {
    const start = end.subtract(past, unit)
    const random = seeded(`e-banking ${start}`)
    // Usage falls by 4 points per month or 20 per year into the past. With 50 registered
    // customers, two months back and a draw of 90, it is 50 × 0.92 × 0.9 = 41.4, rounded up to 42.
    // Rounding up keeps the number at 1 or more.
    const Cst = Math.ceil(registered * (1 - past * (month ? 0.04 : 0.2)) * (random.number(88, 100) / 100))
    const Txn = Cst * random.number(4, 7) * (month ? 1 : 11)
    return month
      ? { month: start.format('YYYYMM'), nbrCstQeltoMTD: String(Cst), nbrTxnQeltoMTD: String(Txn) }
      : { year: start.format('YYYY'), nbrCstQeltoYTD: String(Cst), nbrTxnQeltoYTD: String(Txn) }
  })
}

// Amounts over time

/** Returns a function that calculates an amount, such as a balance, for any day. */
function amountOverTime(
  company: Company,
  topic: string,
  mean: (random: ReturnType<typeof seeded>) => number,
) {
  const random = randomFor(company, topic)
  const middle = mean(random)
  const phase = random.number(0, 90)
  // The amount swings by up to 25 percent around its mean, so a mean of 100 moves between 75 and
  // 125. One full wave takes 2π × 97 days, about 609. The random phase keeps companies from rising
  // and falling together.
  return (day: Dayjs) => middle * (1 + 0.25 * Math.sin((day.valueOf() / DAY + phase) / 97))
}

type Balance = 'LOAN' | 'DEPO' | 'MD'

const balancePercentages = { LOAN: 45, DEPO: 90, MD: 18 }
const hasBalance = (company: Company, balance: Balance) =>
  randomFor(company, `has ${balance}`).chance(balancePercentages[balance])

/** Returns a function that calculates a company's balance on any day, in VND. */
const balanceOf = (company: Company, balance: Balance) =>
  amountOverTime(company, balance, random => random.number(40, 9000) * 10_000_000)

/** Returns a function that calculates a company's income on any day, in millions of VND. */
const incomeOf = (company: Company) => amountOverTime(company, 'income', random => random.number(5, 900) / 10)

/**
 * Returns a filter option's share of the total, such as 0.3. The number is invented, but always the same for
 * the same option.
 */
const shareOf = (choice?: string) =>
  !choice || choice === 'ALL' ? 1 : seeded(`part ${choice}`).number(15, 45) / 100

/**
 * Returns yesterday and the last day of each earlier period. On 15 May, `periodEnds(3, 'month')` returns 14
 * May, 30 April and 31 March.
 */
function periodEnds(count: number, unit: 'day' | 'week' | 'month' | 'year') {
  // `endOf` returns the last millisecond of a period, so `startOf('day')` brings the result back
  // to midnight, like yesterday's date. On 1 May, yesterday is 30 April and the next entry is 31
  // March, so no month appears twice.
  const yesterday = dayjs().startOf('day').subtract(1, 'day')
  return Array.from({ length: count }, (_, past) =>
    past === 0 ? yesterday : yesterday.subtract(past, unit).endOf(unit).startOf('day'),
  )
}

type Ranked = { [column: string]: unknown }

/** Sorts rows by a column, in descending order by default, and returns the first 100. */
function topRows<Row extends Ranked>(rows: Row[], column: string, direction?: string) {
  const sign = direction === 'ASC' ? 1 : -1
  // Sorting comes before the cut, or the highest rows could be lost. It changes the given array,
  // so callers pass one they have just created.
  return rows.sort((a, b) => sign * (Number(a[column]) - Number(b[column]))).slice(0, 100)
}

const customerFields = (company: Company, day?: Dayjs) => {
  // SPARSE has a numeric ID and null for its branch and segment, and lacks the remaining fields.
  if (company.code === SPARSE) {
    return {
      CUSTOMER_ID: Number(SPARSE),
      CST_NM: company.name,
      BRANCH_NAME_CAP1: null,
      D_SNAPSHOT_DT: day?.format(DATE),
      segment: null,
    }
  }
  const unit = units.find(({ code }) => code === company.branch)
  return {
    CUSTOMER_ID: company.code,
    CST_NM: company.name,
    BRANCH_NAME_CAP1: unitName(unit?.branch ?? ''),
    BRANCH_NAME_CAP2: unit?.name,
    D_SNAPSHOT_DT: day?.format(DATE),
    businessRegistrationNumber: company.registrationNumber,
    segment: company.segment || undefined,
    taxCode: company.taxCode,
    branchCode: company.branch,
  }
}

/** Returns yesterday, and the dates one day, one month and one year before it. */
function comparisonDates() {
  const [day = dayjs()] = periodEnds(1, 'day')
  // `topBalances` and `incomeTable` read these dates by position, so the order must stay:
  // yesterday, then one day, month and year earlier.
  return [day, ...(['day', 'month', 'year'] as const).map(unit => day.subtract(1, unit))]
}

// Balances of loans, deposits and guarantees

type BusinessBody = {
  branchCodecap2?: string
  rmCode?: string
  lobNM?: string
  lineCustomer?: string
  timeType?: 'DAY' | 'WEEK' | 'MONTH' | 'YEAR'
  pdType?: string
  pdTerm?: string
  debtGroup?: string
  productCode?: string
  orderBy?: string
  sortBy?: string
}

function customersWithBalance(user: Person, body: BusinessBody, balance: Balance) {
  const scope = { block: body.lobNM, rm: body.rmCode, branches: body.branchCodecap2 }
  return customersOf(user, scope).filter(company => hasBalance(company, balance))
}

const periods = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year' } as const

/** Returns the balances of the latest five days, or of the latest six weeks, months or years. */
function balances(user: Person, body: BusinessBody, balance: Balance) {
  const found = customersWithBalance(user, body, balance).map(company => balanceOf(company, balance))
  if (found.length === 0) return []
  // Each chosen option reduces the total by its own share. Two options with shares of 0.3 and 0.2
  // leave 0.06 of it, while missing options and "ALL" change nothing.
  const choices = [body.pdType, body.pdTerm, body.debtGroup, body.productCode, body.lineCustomer]
  const part = choices.reduce((rest, choice) => rest * shareOf(choice), 1)
  // Seven dates are one more than the rows to return. The oldest has no predecessor, so its net
  // change would be its whole balance; the final `slice` removes it.
  const ends = periodEnds(7, periods[body.timeType ?? 'DAY']).reverse()
  const totals = ends.map(day => found.reduce((sum, amountOn) => sum + amountOn(day), 0) * part)
  const rows = ends.map((day, index) => ({
    D_SNAPSHOT_DT: day.format(DATE),
    [`BAL_${balance}_T`]: Math.round(totals[index] ?? 0),
    [`NET_${balance}`]: Math.round((totals[index] ?? 0) - (totals[index - 1] ?? 0)),
  }))
  return rows.slice(body.timeType === 'DAY' ? 2 : 1)
}

function topBalances(user: Person, body: BusinessBody, balance: Balance) {
  const days = comparisonDates()
  const rows = customersWithBalance(user, body, balance).map(company => {
    // Balances are rounded before they are subtracted, so each net change is exactly the
    // difference between the two balances in the row.
    const [now = 0, day = 0, month = 0, year = 0] = days.map(balanceOf(company, balance)).map(Math.round)
    return {
      ...customerFields(company, days[0]),
      [`BAL_${balance}`]: now,
      [`BAL_${balance}_D_1`]: day,
      [`BAL_${balance}_M_1`]: month,
      [`BAL_${balance}_Y_1`]: year,
      [`NET_BAL_${balance}_D`]: now - day,
      [`NET_BAL_${balance}_M`]: now - month,
      [`NET_BAL_${balance}_Y`]: now - year,
    }
  })
  // Maps the order of the request to the ending of a net change column. Other values, or none,
  // sort by the balance itself.
  const columns: Record<string, string> = { NET_DAY: '_D', NET_MON: '_M', NET_YEAR: '_Y' }
  const change = columns[body.orderBy ?? '']
  return topRows(rows, change ? `NET_BAL_${balance}${change}` : `BAL_${balance}`, body.sortBy)
}

// Income

/** Each type of income as a fraction of `DTTTRR`, the income before risk provisions. */
const incomes = {
  DTTTRR: 1,
  DTTSRR: 0.82,
  'DTTTRR-TBT': 0.93,
  'TDV-KDNT': 0.23,
  TBL: 0.08,
  TTTQT: 0.06,
  TKDNT: 0.05,
  KHAC: 0.04,
}

type IncomeQuery = Record<string, string | undefined>

/**
 * Unlike `customersWithBalance`, this doesn't filter any further: each customer in scope has an
 * income.
 */
const customersWithIncome = (user: Person, { divisionCode, rmCode, branchCode }: IncomeQuery) =>
  customersOf(user, { block: divisionCode, rm: rmCode, branches: branchCode })

/** Number of days from the start of the month ("MONTH") or year ("MONTH_LK") up to and including `end`. */
const daysInPeriod: Record<string, (end: Dayjs) => number> = {
  MONTH: end => end.date(),
  // The difference leaves out the first day, hence the 1. For 14 May in a year that isn't a leap
  // year, it is 133 + 1 = 134.
  MONTH_LK: end => end.diff(end.startOf('year'), 'day') + 1,
}

function incomeChart(user: Person, query: IncomeQuery) {
  const found = customersWithIncome(user, query).map(incomeOf)
  if (found.length === 0) return []
  const days = periodEnds(5, query.type === 'DAY' ? 'day' : 'month')
  const part = shareOf(query.lineCustomer)
  // `incomeOf` gives the income of a single day, and this factor extends it to the period. In a
  // "MONTH" chart, 2 million on 30 April becomes 2 × 30 = 60 million. Types without an entry keep
  // the single day's amount.
  const lengthOf = daysInPeriod[query.type ?? ''] ?? (() => 1)
  return Object.entries(incomes).map(([REVENUE_TYPE, share]) => {
    const row: Record<string, string> = { REVENUE_TYPE }
    days.forEach((day, past) => {
      const total = found.reduce((sum, amountOn) => sum + amountOn(day), 0) * share * part * lengthOf(day)
      // The newest period is `T`, and the earlier ones are `T1` to `T4`.
      const period = past === 0 ? 'T' : `T${past}`
      row[`BAL_${period}`] = total.toFixed(4)
      row[`DAY_${period}`] = day.format(DATE)
    })
    return row
  })
}

function incomeTable(user: Person, query: IncomeQuery) {
  const days = comparisonDates()
  // Only `DTTSRR` reduces the amounts. Any other type shows the full income.
  const share = query.revenueType === 'DTTSRR' ? incomes.DTTSRR : 1
  const rows = customersWithIncome(user, query).map(company => {
    const amounts = days.map(incomeOf(company)).map(amount => Number((amount * share).toFixed(2)))
    const [now = 0, day = 0, month = 0, year = 0] = amounts
    // Subtracting decimals can leave tiny errors, such as 0.19999999999999998 for 0.3 - 0.1.
    // Rounding again gives 0.2.
    const change = (before: number) => Number((now - before).toFixed(2))
    return {
      ...customerFields(company, days[0]),
      BAL_D: now,
      BAL_D1: day,
      BAL_T1: month,
      BAL_Y1: year,
      NET_DAY: change(day),
      NET_MON: change(month),
      NET_YEAR: change(year),
    }
  })
  const column = query.orderBy === 'DAY' ? 'BAL_D' : (query.orderBy ?? 'BAL_D')
  // `STT` is added after sorting and cutting, so it is the row's rank, starting at 1.
  return topRows(rows, column, query.sortBy).map((row, index) => ({ STT: index + 1, ...row }))
}

export function addDashboard(app: Sandbox) {
  app.get('/customer-org/v1.0/customers/get-cst-profile-info', c => {
    const { blockCode: block, rmCode: rm, branchCodeCap2: branches } = c.req.query()
    const found = customersOf(c.var.user, { block, rm, branches })
    // Groups the customers by branch, in the order of `units`. Branches without matching customers
    // are dropped in the response, so each entry counts at least one customer.
    const byBranch = units.map(({ code }) => found.filter(({ branch }) => branch === code))
    return c.json(byBranch.filter(some => some.length > 0).map(countCustomers))
  })

  app.get('/customer-org/v1.0/customers/get-digital-transform', c => {
    const { blockCode: block, rmCode: rm, branchCodeCap2: branches, transactionDate = '' } = c.req.query()
    return c.json(onlineBankingUsage(customersOf(c.var.user, { block, rm, branches }), transactionDate))
  })

  // Registers two routes per balance, with its name in lower case in the path, such as
  // `business-dashboard-top-loan`. The first wraps its rows in `data` twice and the second only
  // once.
  for (const balance of ['LOAN', 'DEPO', 'MD'] as const) {
    const name = balance.toLowerCase()
    app.post(`/report/v1.0/dashboard/sme-business-${name}-dashboard`, async c =>
      c.json({ data: { data: balances(c.var.user, await c.req.json(), balance) } }),
    )
    app.post(`/report/v1.0/dashboard/business-dashboard-top-${name}`, async c =>
      c.json({ data: topBalances(c.var.user, await c.req.json(), balance) }),
    )
  }

  app.get('/report/v1.0/dashboard/sme/revenue/chart', c => c.json(incomeChart(c.var.user, c.req.query())))
  app.get('/report/v1.0/dashboard/sme/revenue/table', c => c.json(incomeTable(c.var.user, c.req.query())))
}
