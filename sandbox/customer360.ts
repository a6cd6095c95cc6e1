/*
 * Serves the detailed data of a single company. Most routes go through `respond`, which finds the
 * company by a request field, calls a function that builds the data, and falls back to an empty
 * body; two tables list the routes that need nothing more. Contact persons and saved company
 * information live in maps in memory, so changes show up in later requests but are lost on a
 * restart. A contact can be updated or deleted only after `corpContactsOf` has loaded its
 * company's list.
 */
import { decryptCustomerCode } from './cipher'
import { nameFromCategory } from './commons'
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
  lastTwelveMonths,
  midnightInVietnam,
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
import { paginate, reject, type Sandbox } from './helpers'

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

/**
 * A contact person to create, update or delete. The app also sends `isCreate` and `isUpdate`, which aren't
 * stored.
 */
type ContactChange = Omit<CorpContact, 'id'> & {
  /**
   * A missing ID, such as null, asks for a new contact.
   */
  id: string | number | null
  action: string
  taxCode?: string
  isCreate?: boolean
  isUpdate?: boolean
}

const corpContacts = new Map<string, CorpContact[]>()
/**
 * All companies share this counter, so an ID identifies a contact without its tax code. The first
 * ID is 70001.
 */
let lastContact = 70_000

/** Returns a company's contact persons, with the changes that users have saved. */
export function corpContactsOf(taxCode: string) {
  const company = findCompany(taxCode, 'taxCode')
  // Contacts are generated on the first call only. Generating them again would draw new IDs and
  // lose saved changes. Because of `??`, a list emptied by deletions stays empty. An unknown tax
  // code gets an empty list, to which contacts can be added.
  const contacts =
    corpContacts.get(taxCode) ??
    (company ? contactsOf(company) : []).map(({ birthday, ...contact }, index) => ({
      id: company?.code === ODD ? ++lastContact : String(++lastContact),
      ...contact,
      positionName: nameFromCategory('CONTACT_POSITION', contact.position),
      birthday: midnightInVietnam(birthday),
      isDecisionMaker: index === 0,
    }))
  // Callers get the stored array itself, which is why the `push` in `saveContact` is enough to
  // save a contact.
  corpContacts.set(taxCode, contacts)
  return contacts
}

export function saveContact({ action, taxCode = '', isCreate, isUpdate, id, ...contact }: ContactChange) {
  if (!id) {
    corpContactsOf(taxCode).push({ ...contact, id: String(++lastContact) })
    return
  }
  // The comparison is strict: the number 70001 doesn't match the string "70001", so the app must
  // return an ID in the type it received.
  const list = [...corpContacts.values()].find(held => held.some(row => row.id === id))
  const index = list?.findIndex(row => row.id === id) ?? -1
  const old = list?.[index]
  if (!list || !old) reject('Không tìm thấy người liên hệ')
  // Every action other than "DELETE" is an update. Fields that the request leaves out keep their
  // old values, and the ID can't change.
  if (action === 'DELETE') list.splice(index, 1)
  else list[index] = { ...old, ...contact }
}

/** Additional company information that RMs have saved, by registration number. */
const savedInformation = new Map<string, object>()

/** Maps the fields of an HTTP request to the matching fields of `Company`. */
const keysByField = {
  customerCode: ['code'],
  id: ['code'],
  taxCode: ['taxCode'],
  businessRegistrationNumber: ['registrationNumber'],
  identifiedNumber: ['registrationNumber', 'taxCode'],
} as const

type KeyField = keyof typeof keysByField

type ResponseBody = object | string

/** An API path for the data of one company. If there is no data, the server sends `emptyResponse`. */
type CompanyPath = [
  path: string,
  field: KeyField,
  getData: (company: Company) => ResponseBody | undefined,
  emptyResponse?: ResponseBody,
]

/**
 * Everything after the field name is passed on to `respond` as it stands. Entries without a fourth
 * element answer with `{}` when there is no data.
 */
const companyPaths: CompanyPath[] = [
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

/**
 * POST paths that return data of one company. The request contains the company's code or number, encrypted.
 */
const encryptedCompanyPaths: CompanyPath[] = [
  ['/customer-org/v1.0/customers/cost-collection-korvel', 'customerCode', costIncome],
  ['/customer-org/v1.0/customers/credit-information-korvel', 'identifiedNumber', creditInformation],
  ['/customer-org/v1.0/customers/collateral-information-korvel', 'identifiedNumber', collateralInformation],
  ['/customer-org/v1.0/products/product-group-customer-korvel', 'customerCode', productsOf, []],
  ['/customer/v1.0/customers/collateral-korvel', 'id', pledgedAssets, []],
]

function respond(
  value: string | undefined,
  field: KeyField,
  getData: CompanyPath[2],
  emptyResponse: ResponseBody = {},
) {
  const company = findCompany(value, ...keysByField[field])
  // The sparse customer counts as having no data, whatever `getData` would return. An empty array
  // from `getData` is truthy and is sent unchanged.
  const body = (company && company.code !== SPARSE && getData(company)) || emptyResponse
  // Strings are sent as plain text, so an empty response of '' gives an empty body, not a quoted
  // JSON string.
  return typeof body === 'string' ? new Response(body) : Response.json(body)
}

export function addCustomer360(app: Sandbox) {
  for (const [path, field, ...handlers] of companyPaths) {
    app.get(path, c => respond(c.req.query(field), field, ...handlers))
  }
  for (const [path, field, ...handlers] of encryptedCompanyPaths) {
    app.post(path, async c => {
      const body = await c.req.json<Record<string, string>>()
      return respond(decryptCustomerCode(body[field] ?? ''), field, ...handlers)
    })
  }

  app.post('/customer-org/v1.0/customers/korvel', async c => {
    const { id } = await c.req.json<{ id: string }>()
    const company = findCompany(decryptCustomerCode(id), 'code')
    // Unlike `respond`, this route treats an unknown company as an error, and it returns a record
    // for the sparse customer too.
    return c.json(company ? customerRecord(company) : reject('Không tìm thấy khách hàng'))
  })

  app.post('/customer/v1.0/customers/rmManagement-korvel', async c => {
    const { customerCode } = await c.req.json<{ customerCode: string }>()
    // An unknown company, a company without an RM and an RM without a name all give empty text.
    return c.text(rmName(findCompany(decryptCustomerCode(customerCode), 'code')?.rm ?? '') ?? '')
  })

  app.get('/customer-org/v1.0/customers/get-customer-relation', c => {
    const { customerCode, listDate = '' } = c.req.query()
    // Dates arrive separated by commas. Without `listDate`, the split gives a list with one empty
    // string, not an empty list.
    return respond(customerCode, 'customerCode', company => relation(company, listDate.split(',')), [])
  })

  app.post('/customer-org/v1.0/reduction-proposal/get/scope/reduction', async c => {
    const { customerCode } = await c.req.json<{ customerCode: string }>()
    return respond(customerCode, 'customerCode', creditRating)
  })

  app.get('/category/v1.0/producttype/product-group-type', c =>
    c.json(productGroups.map(({ groupCode, groupName }) => ({ groupCode, groupName }))),
  )

  app.get('/customer-org/v1.0/products/product-detail-common', c => {
    const { customerCode, contractNumber = '' } = c.req.query()
    return respond(customerCode, 'customerCode', company => contractDetail(company, contractNumber))
  })

  app.get('/customer-org/v1.0/addresses/shareholder-info/:taxCode', c =>
    respond(c.req.param('taxCode'), 'taxCode', shareholders, []),
  )

  // The app sends the company's registration number or tax code as `taxCode`.
  app.get('/customer-org/v1.0/bidding/info', c => {
    const { taxCode, pageNo, pageSize } = c.req.query()
    // `identifiedNumber` compares the value with both numbers. An unknown company gets an empty
    // page, so the response keeps its paged shape.
    return respond(
      taxCode,
      'identifiedNumber',
      company => paginate(tenders(company), pageNo, pageSize),
      paginate([]),
    )
  })

  app.get('/customer-org/v1.0/leads/get-lead-corp-contact-by-tax-code', c =>
    c.json(corpContactsOf(c.req.query('taxCode') ?? '')),
  )

  app.put('/customer-org/v1.0/leads/update-lead-corp-contact-by-tax-code', async c => {
    // Changes are applied in order. If one is rejected, the earlier ones stay saved and the later
    // ones aren't tried.
    for (const change of await c.req.json<ContactChange[]>()) saveContact(change)
    return c.json({})
  })

  app.get('/customer-org/v1.0/customer-info/find-by-business-registration-number', c => {
    const number = c.req.query('businessRegistrationNumber') ?? ''
    const saved = savedInformation.get(number)
    // Saved information takes precedence over generated data, and is found even if no company has
    // this number.
    return saved ? c.json(saved) : respond(number, 'businessRegistrationNumber', furtherInformation, '')
  })

  app.post('/customer-org/v1.0/customer-info/create', async c => {
    const { businessRegistrationNumber, ...record } = await c.req.json()
    // Saving again replaces the whole record, so fields missing from the new request are gone. The
    // number serves only as the key and isn't part of the stored record.
    savedInformation.set(businessRegistrationNumber, record)
    return c.json({})
  })
}
