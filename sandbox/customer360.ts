import { decryptCustomerCode } from './cipher'
import { commonName } from './commons'
import { type Company, contactsOf, findCompany, ODD, SPARSE } from './companies'
import {
  classification,
  collateralInformation,
  contractDetail,
  costIncome,
  creditInformation,
  creditRating,
  customerRecord,
  financeReports,
  foreignTrade,
  furtherInformation,
  instant,
  lastTwelveMonths,
  pledgedAssets,
  productGroups,
  productsOf,
  relation,
  shareholders,
  situation,
  taxStatus,
  tenders,
} from './customerDetails'
import { rmName } from './customers'
import { page, refuse, type Sandbox } from './helpers'

type CorpContact = {
  id: string | number
  name?: string
  position?: string
  positionName?: string
  phone?: string
  email?: string
  birthday?: string
  isDecisionMaker?: boolean
}

/** A row to save: what to do with it, marks of the editor that are not kept, and the contact. */
type ContactChange = Omit<CorpContact, 'id'> & {
  id: string | number | null
  action: string
  taxCode?: string
  isCreate?: boolean
  isUpdate?: boolean
}

const corpContacts = new Map<string, CorpContact[]>()
let lastContact = 70_000

/** The contact persons of the company with that tax code, as the RMs keep them. */
export function corpContactsOf(taxCode: string) {
  const company = findCompany(taxCode, 'taxCode')
  const held =
    corpContacts.get(taxCode) ??
    (company ? contactsOf(company) : []).map(({ birthday, ...contact }, index) => ({
      id: company?.code === ODD ? ++lastContact : String(++lastContact),
      ...contact,
      positionName: commonName('CONTACT_POSITION', contact.position),
      birthday: instant(birthday),
      isDecisionMaker: index === 0,
    }))
  corpContacts.set(taxCode, held)
  return held
}

export function saveContact({ action, taxCode = '', isCreate, isUpdate, id, ...contact }: ContactChange) {
  if (!id) {
    corpContactsOf(taxCode).push({ ...contact, id: String(++lastContact) })
    return
  }
  const list = [...corpContacts.values()].find(held => held.some(row => row.id === id))
  const index = list?.findIndex(row => row.id === id) ?? -1
  const old = list?.[index]
  if (!list || !old) refuse('Không tìm thấy người liên hệ')
  if (action === 'DELETE') list.splice(index, 1)
  else list[index] = { ...old, ...contact }
}

/** The further information that was saved, by registration number. */
const savedInformation = new Map<string, object>()

/** The member of a request that names the company, and by which of its keys. */
const members = {
  customerCode: ['code'],
  id: ['code'],
  taxCode: ['taxCode'],
  businessRegistrationNumber: ['registrationNumber'],
  identifiedNumber: ['registrationNumber', 'taxCode'],
} as const

type Member = keyof typeof members

type Answer = object | string

/** A path that tells of one company; the last entry is told where next to nothing is known. */
type Detail = [
  path: string,
  member: Member,
  answer: (company: Company) => Answer | undefined,
  nothing?: Answer,
]

const details: Detail[] = [
  ['/customer-org/v1.0/customers/get-status-customer', 'taxCode', taxStatus, []],
  ['/customer-org/v1.0/customers/get-exim-turnover-amt', 'taxCode', foreignTrade],
  ['/customer-org/v1.0/customers/get-journey-exploit-customer', 'customerCode', situation],
  ['/customer-org/v1.0/customers/get-data-customer-map', 'customerCode', situation],
  ['/customer-org/v1.0/customers/get-toi-bq-kdl', 'customerCode', lastTwelveMonths],
  ['/customer-org/v1.0/customers/classification', 'customerCode', classification, ''],
  ['/customer-org/v1.0/customers/credit-information2', 'identifiedNumber', creditInformation],
  ['/customer-org/v1.0/customers/collateral-information2', 'identifiedNumber', collateralInformation],
  ['/customer-org/v1.0/addresses/finance-report', 'customerCode', financeReports, []],
  ['/customer/v1.0/customers/finance-report', 'customerCode', financeReports, []],
]

/** The same with the member encrypted in the body. */
const encryptedDetails: Detail[] = [
  ['/customer-org/v1.0/customers/cost-collection-korvel', 'customerCode', costIncome],
  ['/customer-org/v1.0/customers/credit-information-korvel', 'identifiedNumber', creditInformation],
  ['/customer-org/v1.0/customers/collateral-information-korvel', 'identifiedNumber', collateralInformation],
  ['/customer-org/v1.0/products/product-group-customer-korvel', 'customerCode', productsOf, []],
  ['/customer/v1.0/customers/collateral-korvel', 'id', pledgedAssets, []],
]

function tell(value: string | undefined, member: Member, answer: Detail[2], nothing: Answer = {}) {
  const company = findCompany(value, ...members[member])
  const told = (company && company.code !== SPARSE && answer(company)) || nothing
  return typeof told === 'string' ? new Response(told) : Response.json(told)
}

export function addCustomer360(app: Sandbox) {
  for (const [path, member, ...answers] of details) {
    app.get(path, c => tell(c.req.query(member), member, ...answers))
  }
  for (const [path, member, ...answers] of encryptedDetails) {
    app.post(path, async c => {
      const body = await c.req.json<Record<string, string>>()
      return tell(decryptCustomerCode(body[member] ?? ''), member, ...answers)
    })
  }

  app.post('/customer-org/v1.0/customers/korvel', async c => {
    const { id } = await c.req.json<{ id: string }>()
    const company = findCompany(decryptCustomerCode(id), 'code')
    return c.json(company ? customerRecord(company) : refuse('Không tìm thấy khách hàng'))
  })

  app.post('/customer/v1.0/customers/rmManagement-korvel', async c => {
    const { customerCode } = await c.req.json<{ customerCode: string }>()
    return c.text(rmName(findCompany(decryptCustomerCode(customerCode), 'code')?.rm ?? '') ?? '')
  })

  app.get('/customer-org/v1.0/customers/get-customer-relation', c => {
    const { customerCode, listDate = '' } = c.req.query()
    return tell(customerCode, 'customerCode', company => relation(company, listDate.split(',')), [])
  })

  app.post('/customer-org/v1.0/reduction-proposal/get/scope/reduction', async c => {
    const { customerCode } = await c.req.json<{ customerCode: string }>()
    return tell(customerCode, 'customerCode', creditRating)
  })

  app.get('/category/v1.0/producttype/product-group-type', c =>
    c.json(productGroups.map(({ groupCode, groupName }) => ({ groupCode, groupName }))),
  )

  app.get('/customer-org/v1.0/products/product-detail-common', c => {
    const { customerCode, contractNumber = '' } = c.req.query()
    return tell(customerCode, 'customerCode', company => contractDetail(company, contractNumber))
  })

  app.get('/customer-org/v1.0/addresses/shareholder-info/:taxCode', c =>
    tell(c.req.param('taxCode'), 'taxCode', shareholders, []),
  )

  // The tax code that it is asked with is really the registration number.
  app.get('/customer-org/v1.0/bidding/info', c => {
    const { taxCode, pageNo, pageSize } = c.req.query()
    return tell(taxCode, 'identifiedNumber', company => page(tenders(company), pageNo, pageSize), page([]))
  })

  app.get('/customer-org/v1.0/leads/get-lead-corp-contact-by-tax-code', c =>
    c.json(corpContactsOf(c.req.query('taxCode') ?? '')),
  )

  app.put('/customer-org/v1.0/leads/update-lead-corp-contact-by-tax-code', async c => {
    for (const change of await c.req.json<ContactChange[]>()) saveContact(change)
    return c.json({})
  })

  app.get('/customer-org/v1.0/customer-info/find-by-business-registration-number', c => {
    const number = c.req.query('businessRegistrationNumber') ?? ''
    const saved = savedInformation.get(number)
    return saved ? c.json(saved) : tell(number, 'businessRegistrationNumber', furtherInformation, '')
  })

  app.post('/customer-org/v1.0/customer-info/create', async c => {
    const { businessRegistrationNumber, ...record } = await c.req.json()
    savedInformation.set(businessRegistrationNumber, record)
    return c.json({})
  })
}
