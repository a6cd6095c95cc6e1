/**
 * The figures of the dashboards, counted from the customers that the lists hold as well. A balance or an income
 * swings around its mean, so that neighbouring days are alike and a net change is the difference of two days.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { about, type Company, customers, SPARSE } from './companies'
import type { Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, unitName, units, unitsOf } from './staff'

const DATE = 'DD/MM/YYYY'
const DAY = 24 * 60 * 60 * 1000

/** The customers of an RM, or of branches whose codes are joined by ","; "ALL" and nothing name everybody. */
function customersOf(user: Person, asked: { block?: string; rm?: string; branches?: string }) {
  const seen = unitsOf(user).map(({ code }) => code)
  const wanted = asked.branches ? asked.branches.split(',') : seen
  const isWanted = ({ rm, branch }: Company) =>
    asked.rm && asked.rm !== 'ALL' ? rm === asked.rm : wanted.includes(branch)
  return customers.filter(
    company =>
      seen.includes(company.branch) && company.block === (asked.block ?? company.block) && isWanted(company),
  )
}

// Customers

/** Days since the last transaction in the e-banking; nothing for who has not registered. */
function daysOfRest(company: Company) {
  const random = about(company, 'e-banking')
  return random.chance(62) ? random.number(1, 130) : undefined
}

/** The counts of one branch, as text; those that are 0 are missing. */
function profileOf(found: Company[]) {
  const count = (is: (company: Company) => boolean) => {
    const number = found.filter(is).length
    return number > 0 ? String(number) : undefined
  }
  const other = (field: 'status' | 'object' | 'segment', named: string[]) =>
    count(company => !named.includes(company[field]))
  const rested = (from: number, to: number) =>
    count(company => {
      const days = daysOfRest(company) ?? 0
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
    nbrCstQelto: count(company => daysOfRest(company) !== undefined),
    nbrCstPayroll: count(company => about(company, 'payroll').chance(24)),
    nbrCstNew: count(({ status }) => status === 'NEW') ?? null,
    nbrCstActiveQeltoF: rested(1, 1000),
    nbrCstActiveQelto30D: rested(1, 30),
    nbrCstActiveQelto60D: rested(31, 60),
    nbrCstActiveQelto90D: rested(61, 90),
  }
}

/** Of six months when `time` is "MM/YYYY", of four years when it is "YYYY". */
function movementOf(found: Company[], time: string) {
  const registered = found.filter(company => daysOfRest(company) !== undefined).length
  if (registered === 0) return []
  const [year = '', month] = time.split('/').reverse()
  const unit = month ? 'month' : 'year'
  const end = dayjs(`${year}-${month ?? '01'}-01`)
  return Array.from({ length: month ? 6 : 4 }, (_, past) => {
    const start = end.subtract(past, unit)
    const random = seeded(`e-banking ${start}`)
    const Cst = Math.ceil(registered * (1 - past * (month ? 0.04 : 0.2)) * (random.number(88, 100) / 100))
    const Txn = Cst * random.number(4, 7) * (month ? 1 : 11)
    return month
      ? { month: start.format('YYYYMM'), nbrCstQeltoMTD: String(Cst), nbrTxnQeltoMTD: String(Txn) }
      : { year: start.format('YYYY'), nbrCstQeltoYTD: String(Cst), nbrTxnQeltoYTD: String(Txn) }
  })
}

// Amounts

/** An amount of a company on any day; `mean` is in the unit of the answer. */
function course(company: Company, topic: string, mean: (random: ReturnType<typeof seeded>) => number) {
  const random = about(company, topic)
  const middle = mean(random)
  const phase = random.number(0, 90)
  return (day: Dayjs) => middle * (1 + 0.25 * Math.sin((day.valueOf() / DAY + phase) / 97))
}

type Balance = 'LOAN' | 'DEPO' | 'MD'

const shares = { LOAN: 45, DEPO: 90, MD: 18 }
const hasBalance = (company: Company, balance: Balance) =>
  about(company, `has ${balance}`).chance(shares[balance])

/** In dong. */
const balanceOf = (company: Company, balance: Balance) =>
  course(company, balance, random => random.number(40, 9000) * 10_000_000)

/** In millions of dong. */
const incomeOf = (company: Company) => course(company, 'income', random => random.number(5, 900) / 10)

/** What part of a whole belongs to one product, term or the like. */
const partOf = (choice?: string) =>
  !choice || choice === 'ALL' ? 1 : seeded(`part ${choice}`).number(15, 45) / 100

/** The last days of some periods, the newest first; it may still be running. */
function endsOf(count: number, unit: 'day' | 'week' | 'month' | 'year') {
  const yesterday = dayjs().startOf('day').subtract(1, 'day')
  return Array.from({ length: count }, (_, past) =>
    past === 0 ? yesterday : yesterday.subtract(past, unit).endOf(unit).startOf('day'),
  )
}

type Ranked = { [column: string]: unknown }

/** The first hundred by a column. */
function top<Row extends Ranked>(rows: Row[], column: string, direction?: string) {
  const sign = direction === 'ASC' ? 1 : -1
  return rows.sort((a, b) => sign * (Number(a[column]) - Number(b[column]))).slice(0, 100)
}

const listed = (company: Company, day?: Dayjs) => {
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

/** The days that a top list compares: the last one, the day, the month and the year before it. */
function compared() {
  const [day = dayjs()] = endsOf(1, 'day')
  return [day, ...(['day', 'month', 'year'] as const).map(unit => day.subtract(1, unit))]
}

// Business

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

function inBusiness(user: Person, body: BusinessBody, balance: Balance) {
  const scope = { block: body.lobNM, rm: body.rmCode, branches: body.branchCodecap2 }
  return customersOf(user, scope).filter(company => hasBalance(company, balance))
}

const periods = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year' } as const

/** Five periods, the oldest first. But for days there is one more before them, which the others build on. */
function balances(user: Person, body: BusinessBody, balance: Balance) {
  const found = inBusiness(user, body, balance).map(company => balanceOf(company, balance))
  if (found.length === 0) return []
  const choices = [body.pdType, body.pdTerm, body.debtGroup, body.productCode, body.lineCustomer]
  const part = choices.reduce((rest, choice) => rest * partOf(choice), 1)
  const ends = endsOf(7, periods[body.timeType ?? 'DAY']).reverse()
  const totals = ends.map(day => found.reduce((sum, amountOn) => sum + amountOn(day), 0) * part)
  const rows = ends.map((day, index) => ({
    D_SNAPSHOT_DT: day.format(DATE),
    [`BAL_${balance}_T`]: Math.round(totals[index] ?? 0),
    [`NET_${balance}`]: Math.round((totals[index] ?? 0) - (totals[index - 1] ?? 0)),
  }))
  return rows.slice(body.timeType === 'DAY' ? 2 : 1)
}

function topBalances(user: Person, body: BusinessBody, balance: Balance) {
  const days = compared()
  const rows = inBusiness(user, body, balance).map(company => {
    const [now = 0, day = 0, month = 0, year = 0] = days.map(balanceOf(company, balance)).map(Math.round)
    return {
      ...listed(company, days[0]),
      [`BAL_${balance}`]: now,
      [`BAL_${balance}_D_1`]: day,
      [`BAL_${balance}_M_1`]: month,
      [`BAL_${balance}_Y_1`]: year,
      [`NET_BAL_${balance}_D`]: now - day,
      [`NET_BAL_${balance}_M`]: now - month,
      [`NET_BAL_${balance}_Y`]: now - year,
    }
  })
  const columns: Record<string, string> = { NET_DAY: '_D', NET_MON: '_M', NET_YEAR: '_Y' }
  const change = columns[body.orderBy ?? '']
  return top(rows, change ? `NET_BAL_${balance}${change}` : `BAL_${balance}`, body.sortBy)
}

// Income

/** Each kind of income as a part of the whole before risk. */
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

const inIncome = (user: Person, { divisionCode, rmCode, branchCode }: IncomeQuery) =>
  customersOf(user, { block: divisionCode, rm: rmCode, branches: branchCode })

/** How many days an income adds up over, where that is more than one. */
const lengths: Record<string, (end: Dayjs) => number> = {
  MONTH: end => end.date(),
  MONTH_LK: end => end.diff(end.startOf('year'), 'day') + 1,
}

function incomeChart(user: Person, query: IncomeQuery) {
  const found = inIncome(user, query).map(incomeOf)
  if (found.length === 0) return []
  const days = endsOf(5, query.type === 'DAY' ? 'day' : 'month')
  const part = partOf(query.lineCustomer)
  const lengthOf = lengths[query.type ?? ''] ?? (() => 1)
  return Object.entries(incomes).map(([REVENUE_TYPE, share]) => {
    const row: Record<string, string> = { REVENUE_TYPE }
    days.forEach((day, past) => {
      const total = found.reduce((sum, amountOn) => sum + amountOn(day), 0) * share * part * lengthOf(day)
      const period = past === 0 ? 'T' : `T${past}`
      row[`BAL_${period}`] = total.toFixed(4)
      row[`DAY_${period}`] = day.format(DATE)
    })
    return row
  })
}

function incomeTable(user: Person, query: IncomeQuery) {
  const days = compared()
  const share = query.revenueType === 'DTTSRR' ? incomes.DTTSRR : 1
  const rows = inIncome(user, query).map(company => {
    const amounts = days.map(incomeOf(company)).map(amount => Number((amount * share).toFixed(2)))
    const [now = 0, day = 0, month = 0, year = 0] = amounts
    const change = (before: number) => Number((now - before).toFixed(2))
    return {
      ...listed(company, days[0]),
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
  return top(rows, column, query.sortBy).map((row, index) => ({ STT: index + 1, ...row }))
}

export function addDashboard(app: Sandbox) {
  app.get('/customer-org/v1.0/customers/get-cst-profile-info', c => {
    const { blockCode: block, rmCode: rm, branchCodeCap2: branches } = c.req.query()
    const found = customersOf(c.var.user, { block, rm, branches })
    const byBranch = units.map(({ code }) => found.filter(({ branch }) => branch === code))
    return c.json(byBranch.filter(some => some.length > 0).map(profileOf))
  })

  app.get('/customer-org/v1.0/customers/get-digital-transform', c => {
    const { blockCode: block, rmCode: rm, branchCodeCap2: branches, transactionDate = '' } = c.req.query()
    return c.json(movementOf(customersOf(c.var.user, { block, rm, branches }), transactionDate))
  })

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
