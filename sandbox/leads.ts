/**
 * Leads (potential customers). The sample user "ha.nt" has one lead with hardly any data, and one that can't
 * be loaded.
 */
import dayjs from 'dayjs'
import { logActivity } from './activity'
import { findFormerWard } from './addresses'
import { nameFromCategory } from './commons'
import {
  type Company,
  customers,
  findCompany,
  industries,
  isVisibleTo,
  leadCompanies,
  randomFor,
} from './companies'
import { corpContactsOf, saveContact } from './customer360'
import { financeReports } from './customerDetails'
import { rmName } from './customers'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { seeded } from './random'
import { type Person, people, unitName, visibleUnits } from './staff'
import { dayInVietnam } from './times'

/** Code of the head office. Any RM can take over leads from the head office. */
const HEAD_OFFICE = 'VN0010001'

/**
 * Limits both the sample data and the `extend-time` route.
 */
const MAX_EXTENSIONS = 3
const DAYS_PER_EXTENSION = 5

type Value = string | number | null

type Year = { id: number; year: string; revenues: string; profitBeforeTax: string }

/**
 * A lead refers to the same company object as `leadCompanies`, so a change to `company` shows in
 * both lists. Code that edits a lead's company must change the object in place rather than replace
 * it.
 */
type Lead = {
  company: Company
  /** Further fields of the lead form, such as the website. */
  formFields: Record<string, Value>
  /** The next three fields are codes. commons.ts lists their meanings. */
  status: string
  source: string
  segment: string
  /** Why the company failed the bank's screening. Empty if it passed, null if it hasn't been screened yet. */
  warning: string | null
  /**
   * Days left to process the lead: `slaRm` for the RM, `sla` for the branch. Without a time limit, they are 0
   * or missing.
   */
  slaRm?: number
  sla?: number
  /**
   * Null in sample leads without a time limit. `extend-time` counts null as 0.
   */
  extensions: number | null
  created: string
  years: Year[]
}

/**
 * The form fields that are stored in `formFields`. Other fields are either saved on the company by
 * `companyFields` or dropped.
 */
const formFieldNames = [
  ...['address', 'wardNm', 'districtNm', 'townCityNm', 'wardCode', 'districtCode', 'townCityCode'],
  ...['website', 'numberOfEmployees', 'typeOfBusiness', 'vnCapAmt', 'frgCapAmt', 'totalInvestCapAmt'],
]

const warnings = ['Có nợ nhóm 2 trong 12 tháng gần nhất', 'Người đại diện thuộc danh sách cảnh báo']

let lastYear = 40_000
/**
 * The new id is set after the spread, so it replaces an id that came with a row from the app.
 */
const newYear = (year: Omit<Year, 'id'>): Year => ({ ...year, id: ++lastYear })

/**
 * Rows start with last year and go back one year at a time, without gaps. There can be none at
 * all. Profit is -3 to 12 percent of revenues: revenues of 50,000 at -3 percent give -1,500. Both
 * amounts are stored as strings.
 */
function yearsOf(company: Company) {
  const random = randomFor(company, 'years')
  const latest = dayjs().year() - 1
  return Array.from({ length: random.number(0, 4) }, (_, ago) => {
    const revenues = random.number(900, 90_000)
    return newYear({
      year: String(latest - ago),
      revenues: String(revenues),
      profitBeforeTax: String(Math.round((revenues * random.number(-3, 12)) / 100)),
    })
  })
}

function leadOf(company: Company): Lead {
  const random = randomFor(company, 'lead')
  // The address is expected as parts separated by a comma and a space, with the street first and
  // the ward second. Missing parts become empty strings.
  const [street = '', ward = ''] = company.address.split(', ')
  const area = findFormerWard(ward, random.pick)
  const capital = random.number(1, 400) * 500_000_000
  // Foreign capital, if there is any, is a quarter of the domestic capital: 8 billion gives 2
  // billion, and a total of 10 billion.
  const foreign = random.chance(10) ? capital / 4 : 0
  // A lead without an RM has no time limit, so its `slaRm` is 0, and its `sla` and `extensions`
  // are unset.
  const isRunning = company.rm !== '' && random.chance(60)
  return {
    company,
    formFields: {
      ...area,
      // Some old records repeat the ward and district after the street.
      address: random.chance(6) ? `${street} - ${area.wardNm} - ${area.districtNm}` : street,
      website: random.chance(60) ? `www.${company.email.split('@')[1]}` : null,
      numberOfEmployees: random.pick([random.number(3, 60), String(random.number(60, 2400)), null]),
      typeOfBusiness: company.name.includes('Cổ phần') ? '2' : '1',
      vnCapAmt: random.pick([capital, String(capital)]),
      frgCapAmt: foreign,
      totalInvestCapAmt: capital + foreign,
    },
    status: random.pick(['NEW', 'NEW', 'APPROACHED', 'POTENTIAL', 'OPENED', 'REFUSED']),
    source: random.pick(['RM', 'TAX', 'TAX', 'EVENT', 'REFERRAL']),
    segment: random.pick(['SME-MEDIUM', 'SME-SMALL', 'SME-SMALL', 'SME-MICRO', '']),
    warning: random.pick(['', '', '', '', null, ...warnings]),
    slaRm: isRunning ? random.number(1, 9) : 0,
    sla: isRunning ? random.number(0, 20) : undefined,
    extensions: isRunning ? random.number(0, MAX_EXTENSIONS) : null,
    created: dayjs().subtract(random.number(3, 300), 'day').format('DD/MM/YYYY'),
    years: yearsOf(company),
  }
}

/**
 * This must run before `leadOf`, which reads `company.rm` to decide whether a time limit is
 * running. The loop changes the shared company objects, so other modules see the removed RMs too.
 */
const random = seeded('leads')
for (const company of leadCompanies) {
  if (random.chance(12)) Object.assign(company, { rm: '', branch: HEAD_OFFICE })
}

const leads = leadCompanies.map(leadOf)

/**
 * Takes the second and third leads of the first person in `people`. The first one stays ordinary.
 * The choice depends on the loop above, because leads that lost their RM there no longer count.
 */
const [, bareLead, failingLead] = leads.filter(({ company }) => company.rm === people[0]?.code)
if (bareLead) {
  const unknown = { taxCode: '', registrationNumber: '', phone: '', email: '', address: '', established: '' }
  // The RM and the branch stay as they are, so the lead still appears in its RM's list despite the
  // blank fields.
  Object.assign(bareLead.company, unknown, { industry: '' })
  const untouched = { status: '', source: '', segment: '', warning: null, extensions: null, created: '' }
  Object.assign(bareLead, untouched, { slaRm: undefined, sla: undefined, formFields: {}, years: [] })
}

// One lead has 15-digit amounts, to test how the app shows long numbers.
const largeLead = leads.filter(({ company }) => company.rm === people[0]?.code)[4]
// One amount is a number and the other a string. The number is below 2^53, so JavaScript can hold
// it exactly.
if (largeLead)
  Object.assign(largeLead.formFields, { vnCapAmt: 987_654_321_012_345, totalInvestCapAmt: '987654321012345' })

/**
 * Accepts numbers because some request bodies send lead codes as numbers. The failing lead is
 * rejected here, so every route that uses this function fails for it, while `search` doesn't call
 * this function and still lists it.
 */
export function findLead(code: string | number) {
  const lead = leads.find(({ company }) => company.code === String(code))
  if (!lead) reject('Không tìm thấy khách hàng tiềm năng')
  if (lead === failingLead) reject('Không lấy được dữ liệu của khách hàng tiềm năng. Vui lòng thử lại sau.')
  return lead
}

/** Industry groups. The `loai` of an industry is the id of its group. A group itself has no `loai`. */
const groups = [
  { id: 1, loanPurpose: 'Công nghiệp chế biến, chế tạo', key: 'C', lastDivision: 33 },
  { id: 2, loanPurpose: 'Sản xuất và phân phối điện', key: 'D', lastDivision: 35 },
  { id: 3, loanPurpose: 'Xây dựng', key: 'F', lastDivision: 43 },
  { id: 4, loanPurpose: 'Bán buôn và bán lẻ', key: 'G', lastDivision: 47 },
  { id: 5, loanPurpose: 'Vận tải, kho bãi', key: 'H', lastDivision: 53 },
  { id: 6, loanPurpose: 'Thông tin và truyền thông', key: 'J', lastDivision: 63 },
]
/**
 * The first two digits of an industry's key choice its group: the first group whose `lastDivision`
 * isn't smaller. A key starting with 46 skips 33, 35 and 43 and lands on 47, which is group 4.
 * This needs `groups` sorted by `lastDivision`. Keys above 63 get null.
 */
const loanPurposes = [
  ...groups.map(({ lastDivision, ...group }) => ({ ...group, value: group.loanPurpose })),
  ...industries.map(({ key, value }) => ({
    id: Number(key),
    loanPurpose: value,
    key,
    value,
    loai: groups.find(({ lastDivision }) => Number(key.slice(0, 2)) <= lastDivision)?.id ?? null,
  })),
]

const branchName = (branch: string) => (branch === HEAD_OFFICE ? 'Hội sở' : unitName(branch))

/**
 * Builds the fields that the list and the detail view have in common. `formFields` is spread after
 * the company's own fields, so it wins if both have a key. `isFix` is true for a lead without an
 * RM, whoever asks.
 */
function leadRecord(lead: Lead, user: Person) {
  const { company, formFields, status, source, warning, created } = lead
  const { code, name, taxCode, registrationNumber, established, phone, email, branch, rm } = company
  const industry = loanPurposes.find(({ key }) => key === company.industry)?.value
  return {
    id: Number(code),
    leadCode: code,
    fullName: name,
    customerType: '1',
    customerTypeName: 'Khách hàng doanh nghiệp',
    businessRegistrationNumber: registrationNumber,
    taxCode,
    dateOfBirth: established && dayjs(established).format('DD/MM/YYYY'),
    nationCode: 'VN',
    phone,
    email,
    ...formFields,
    industry,
    industryOther: industry,
    sourceLead: nameFromCategory('LEAD_SOURCE', source),
    status: nameFromCategory('LEAD_STATUS', status),
    branchCode: `${branch} - ${branchName(branch)}`,
    rmCode: rmName(rm) ?? null,
    createdDate: created,
    result: warning,
    isFix: rm === '' || isVisibleTo(user)(company),
  }
}

function screeningResult({ warning }: Lead) {
  // Null and the empty string mean different things here: null is "not screened" and gives no
  // result, while the empty string is a pass. A plain truthiness test would mix them up.
  if (warning === null) return null
  return warning ? 'Không thỏa mãn' : 'Thỏa mãn'
}

function toListRow(lead: Lead, user: Person) {
  // The fields after the spread replace those of `leadRecord`: the list has the bare codes for
  // industry and branch, where the record has readable texts.
  const { company, slaRm, sla, extensions } = lead
  return {
    ...leadRecord(lead, user),
    industry: company.industry,
    branchCode: company.branch,
    branchName: branchName(company.branch),
    segment: nameFromCategory('REVENUE_CUSTOMER_SEGMENT', lead.segment) ?? null,
    filters: screeningResult(lead),
    slaRm,
    sla,
    retryExtendTime: extensions,
  }
}

/** Search criteria for leads. Empty or missing criteria match all leads. */
type LeadSearch = {
  leadCode?: string | number | null
  fullName?: string
  customerType?: string
  businessRegistrationNumber?: string
  taxCode?: string
  phone?: string
  email?: string
  branchCode?: string
  rmCode?: string
  industry?: string
  filters?: string | null
  sourceLead?: string
  status?: string
  segment?: string
}

/** Searches the leads that the user can see. Everybody can see the leads of the head office. */
function search(user: Person, criteria: LeadSearch) {
  // The head office is added by hand, so its leads are found whatever units the user can see.
  const seen = [HEAD_OFFICE, ...visibleUnits(user).map(({ code }) => code)]
  // Exact comparison for codes, where a blank criterion accepts everything. A lead that hasn't
  // been screened has a null result, so it drops out as soon as `filters` is set.
  const is = (value: string | null, wanted?: string | null) => !wanted || value === wanted
  return leads.filter(lead => {
    const { company } = lead
    return (
      (seen.includes(company.branch) || isVisibleTo(user)(company)) &&
      matches(company.code, criteria.leadCode ? String(criteria.leadCode) : '') &&
      matches(company.name, criteria.fullName) &&
      matches(company.taxCode, criteria.taxCode) &&
      matches(company.registrationNumber, criteria.businessRegistrationNumber) &&
      matches(company.phone, criteria.phone?.replaceAll(' ', '')) &&
      matches(company.email, criteria.email) &&
      is('1', criteria.customerType) &&
      is(company.branch, criteria.branchCode) &&
      is(company.rm, criteria.rmCode) &&
      is(company.industry, criteria.industry) &&
      is(lead.source, criteria.sourceLead) &&
      is(lead.status, criteria.status) &&
      is(lead.segment, criteria.segment) &&
      is(screeningResult(lead), criteria.filters)
    )
  })
}

/** The lead form as the app sends it. It also contains fields that the user can't edit. */
type LeadForm = Record<string, Value> & {
  fullName: string
  taxCode: string
  businessRegistrationNumber: string
  phone?: string
  email?: string
  /** ISO date and time */
  dateOfBirth?: string | null
  /**
   * The `id` of an entry in `loanPurposes` as a string, not the industry's `key`.
   */
  industryCode?: string
  branchCode?: string
  rmCode?: string
}

function formFieldsOf(form: LeadForm) {
  // A field that the form leaves out becomes null. Saving a form therefore replaces the earlier
  // values completely instead of merging with them.
  return Object.fromEntries(formFieldNames.map(field => [field, form[field] ?? null]))
}

function companyFields(form: LeadForm) {
  // An unknown industry code gives undefined, and then the result has no `industry` at all. When a
  // lead is updated, its old industry survives; when one is created, the empty default remains.
  const industry = loanPurposes.find(({ id }) => String(id) === form.industryCode)?.key
  return {
    name: form.fullName,
    taxCode: form.taxCode,
    registrationNumber: form.businessRegistrationNumber,
    phone: form.phone ?? '',
    email: form.email ?? '',
    address: [form.address, form.wardNm, form.districtNm, form.townCityNm].filter(Boolean).join(', '),
    established: form.dateOfBirth ? dayInVietnam(form.dateOfBirth) : '',
    ...(industry && { industry }),
  }
}

function createLead(user: Person, form: LeadForm) {
  // Tax codes and registration numbers must be unique among customers and leads together. Both
  // checks come before the first change, so a rejected form leaves nothing behind.
  const others = [...customers, ...leadCompanies]
  if (others.some(({ taxCode }) => taxCode === form.taxCode)) {
    reject('Khách hàng có mã số thuế %s đã tồn tại trên hệ thống')
  }
  if (others.some(({ registrationNumber }) => registrationNumber === form.businessRegistrationNumber)) {
    reject('Khách hàng có mã số ĐKKD %s đã tồn tại trên hệ thống')
  }
  // One more than the highest existing code: with 410 and 427, the new lead gets 428. The position
  // in the list doesn't matter, which is important because new leads are put at the front.
  const code = String(Math.max(...leadCompanies.map(prospect => Number(prospect.code))) + 1)
  const { rmCode: rm = '', branchCode: branch = user.branch } = form
  const company = {
    ...{ code, rm, branch, block: 'SME', industry: '', segment: '', status: '', object: '' },
    ...companyFields(form),
  }
  // Create the activity log and the contacts before adding the lead. Otherwise, they would be filled with
  // generated sample data.
  logActivity({ leadCode: code }, user, { type: 'NOTE', content: 'Thêm mới khách hàng tiềm năng.' })
  corpContactsOf(company.taxCode)
  // The same object goes into both lists, which keeps later edits consistent.
  leadCompanies.unshift(company)
  leads.unshift({
    company,
    formFields: formFieldsOf(form),
    status: 'NEW',
    source: 'RM',
    segment: '',
    warning: '',
    slaRm: DAYS_PER_EXTENSION,
    extensions: 0,
    created: dayjs().format('DD/MM/YYYY'),
    years: [],
  })
  return Number(code)
}

type LeadChanges = {
  leadCode: number
  businessInfoDTOS: (Year & { action: string; leadCode: Value })[]
  leadCorpContacts: (Parameters<typeof saveContact>[0] & { dateOfBirth?: string })[]
}

/**
 * Rows marked CREATE get a fresh id, and rows marked DELETE are removed by id. Any other action
 * replaces the whole row with the same id, or does nothing if there is none. `leadCode` is taken
 * out of each row so that it isn't stored with the year.
 */
function updateLead({ leadCode, businessInfoDTOS, leadCorpContacts }: LeadChanges) {
  const lead = findLead(leadCode)
  for (const { action, leadCode, ...row } of businessInfoDTOS) {
    if (action === 'CREATE') lead.years.push(newYear(row))
    else if (action === 'DELETE') lead.years = lead.years.filter(({ id }) => id !== row.id)
    else lead.years = lead.years.map(year => (year.id === row.id ? row : year))
  }
  for (const { dateOfBirth, ...contact } of leadCorpContacts) {
    // The lead's own tax code overrides one sent with the contact, so contacts are saved under
    // this lead's company.
    saveContact({ ...contact, taxCode: lead.company.taxCode, birthday: dateOfBirth })
  }
}

/** Returns a company's financial reports, latest year first. */
function reportsOf(company: Company) {
  const reports = financeReports(company).sort((a, b) => b.year - a.year)
  // Past the last report, this spreads undefined and returns an empty object, so the oldest year
  // has nothing to compare with and gets a null `grow`.
  const figuresOf = (index: number): Record<string, string | null> => ({
    ...reports[index]?.listFinanceReportDTO[0],
  })
  return reports.map(({ year }, index) => {
    const figures = figuresOf(index)
    const { dtbhvccdv: before } = figuresOf(index + 1)
    // Growth in percent over the next older report, later rounded to one decimal: 1,234 after
    // 1,000 gives 23.4.
    const growth = (Number(figures.dtbhvccdv) / Number(before) - 1) * 100
    return {
      years: year,
      grow: before ? Math.round(growth * 10) / 10 : null,
      data: {
        ...figures,
        etlDt: `${year + 1}-03-31`,
        lctsxkdgt: figures.lctsxkdtt,
        lctdtgt: figures.lctdttt,
        lcttcgt: figures.lcttctt,
      },
    }
  })
}

export function addLeads(app: Sandbox) {
  app.post('/customer-org/v1.0/leads/search', async c => {
    const found = paginate(search(c.var.user, await c.req.json()), c.req.query('page'), c.req.query('size'))
    return c.json({ ...found, content: found.content.map(lead => toListRow(lead, c.var.user)) })
  })

  app.post('/customer-org/v1.0/leads', async c => c.json(createLead(c.var.user, await c.req.json())))

  // The pattern accepts digits only. In the PUT route of the same form, this keeps
  // `leads/updateDetails` from being taken for a lead code.
  app.get('/customer-org/v1.0/leads/:code{[0-9]+}', c => {
    const lead = findLead(c.req.param('code'))
    const { taxCode, code: leadCode } = lead.company
    const leadCorpContacts = corpContactsOf(taxCode).map(contact => ({
      ...contact,
      leadCode,
      dateOfBirth: contact.birthday,
      action: null,
    }))
    return c.json({
      ...leadRecord(lead, c.var.user),
      leadCorpContacts,
      leadBusinessInfoDTOS: lead.years,
    })
  })

  app.put('/customer-org/v1.0/leads/:code{[0-9]+}', async c => {
    const form = await c.req.json<LeadForm>()
    const lead = findLead(c.req.param('code'))
    // The old tax code must be read before `Object.assign` overwrites it below, because the
    // contacts are still stored under it.
    const { taxCode } = lead.company
    // Contacts are stored by tax code, so they must be moved if the tax code changes.
    if (form.taxCode !== taxCode) corpContactsOf(form.taxCode).push(...corpContactsOf(taxCode).splice(0))
    Object.assign(lead.company, companyFields(form))
    lead.formFields = formFieldsOf(form)
    return c.json({})
  })

  app.put('/customer-org/v1.0/leads/updateDetails', async c => {
    updateLead(await c.req.json())
    return c.json({})
  })

  app.put('/customer-org/v1.0/leads/changeStatus/:code', c => {
    const status = c.req.query('status') ?? ''
    if (!nameFromCategory('LEAD_STATUS', status)) reject('Trạng thái không hợp lệ')
    findLead(c.req.param('code')).status = status
    return c.json({})
  })

  app.post('/customer-org/v1.0/leads/extend-time', async c => {
    const { id, leadCode } = await c.req.json<{ id: number; leadCode: string }>()
    const lead = findLead(leadCode)
    // The body names the lead twice, and both values must agree.
    if (id !== leadRecord(lead, c.var.user).id) reject('Không tìm thấy khách hàng tiềm năng')
    const extensions = lead.extensions ?? 0
    if (extensions >= MAX_EXTENSIONS) reject('Khách hàng đã hết lượt gia hạn SLA')
    // A lead with 2 extensions and 4 days left ends up with 3 extensions and 9 days. The next
    // request is then rejected.
    lead.extensions = extensions + 1
    lead.slaRm = (lead.slaRm ?? 0) + DAYS_PER_EXTENSION
    return c.json({})
  })

  app.put('/customer-org/v1.0/leads/assign-to-rm', async c => {
    const { rmCode, listLeadCode } = await c.req.json<{ rmCode: string; listLeadCode: number[] }>()
    // The test for an empty `rmCode` prevents a match with a person whose own code is empty.
    const rm = people.find(({ code }) => rmCode && code === rmCode)
    if (!rm) reject('Người dùng chưa có mã RM')
    // `map` looks up all the leads before the loop changes the first one, so one unknown code
    // rejects the request without a partial assignment. The lead also moves to the RM's branch and
    // starts a new time limit.
    for (const lead of listLeadCode.map(findLead)) {
      Object.assign(lead.company, { rm: rm.code, branch: rm.branch })
      Object.assign(lead, { slaRm: DAYS_PER_EXTENSION, extensions: 0 })
    }
    return c.json({})
  })

  app.get('/customer-org/v1.0/leads/finance-report', c => {
    const company = findCompany(c.req.query('taxCode'), 'taxCode')
    return c.json(company ? reportsOf(company) : [])
  })

  app.get('/sale/v1.0/onboarding-account/industry', c => c.json(loanPurposes))
}
