import { commonName } from './commons'
import { type Company, customers, industries, ODD, seenBy } from './companies'
import { fits, page, type Sandbox } from './helpers'
import { type Person, people, unitName } from './staff'

const NO_RM = 'UN_ASSIGN'

/** What a list asks for; an empty or missing criterion lets everybody through. */
type CustomerSearch = {
  pageNumber?: number
  pageSize?: number
  customerCode?: string
  customerName?: string
  taxCode?: string
  phone?: string
  businessRegistrationNumber?: string
  customerType?: string
  rmCodeManager?: string
  hrsCode?: string
  branchCode?: string
  branches?: string[]
  status?: string
  segment?: string
  industry?: string
  customerObjects?: string[]
}

/** An RM as lists and details name it; nothing for a company without one. */
export function rmName(rm: string) {
  const found = people.find(({ code }) => rm !== '' && code === rm)
  return found && `${found.code} - ${found.fullName}`
}

/** "024 3765 2180" or "0912 640 385". */
function grouped(phone: string) {
  return phone.replace(/^(02\d)(\d{4})(\d{4})$|^(\d{4})(\d{3})(\d{3})$/, '$1$4 $2$5 $3$6')
}

function search(user: Person, asked: CustomerSearch) {
  const is = (value: string, wanted?: string) => !wanted || value === wanted
  const isOneOf = (value: string, wanted: string[] = []) => !wanted.some(Boolean) || wanted.includes(value)
  const isLedBy = (rm: string, wanted?: string) => is(rm || NO_RM, wanted)
  const rmOfKey = people.find(({ hrsCode }) => hrsCode === asked.hrsCode)?.code || asked.hrsCode

  return customers
    .filter(seenBy(user))
    .filter(
      customer =>
        fits(customer.code, asked.customerCode) &&
        fits(customer.name, asked.customerName) &&
        fits(customer.taxCode, asked.taxCode) &&
        fits(customer.phone, asked.phone?.replaceAll(' ', '')) &&
        fits(customer.registrationNumber, asked.businessRegistrationNumber) &&
        is(customer.block, asked.customerType) &&
        is(customer.status, asked.status) &&
        is(customer.segment, asked.segment) &&
        is(customer.industry, asked.industry) &&
        is(customer.branch, asked.branchCode) &&
        isOneOf(customer.branch, asked.branches) &&
        isOneOf(customer.object, asked.customerObjects) &&
        isLedBy(customer.rm, asked.rmCodeManager) &&
        isLedBy(customer.rm, rmOfKey),
    )
}

const listed = (customer: Company) => ({
  customerCode: customer.code === ODD ? Number(ODD) : customer.code,
  customerName: customer.name,
  phoneT24: grouped(customer.phone) || null,
  status: commonName('STATUS_CUSTOMER_CONFIG', customer.status),
  segment: commonName('SEGMENT_CUSTOMER_CONFIG', customer.segment),
  classification: commonName('CUSTOMER_OBJECT_CONFIG', customer.object),
  manageRM: rmName(customer.rm),
  branchCode: customer.branch,
  branchName: unitName(customer.branch),
  businessRegistrationNumber: customer.registrationNumber,
  taxCode: customer.taxCode,
})

/** Papers for the customer check that RMs still owe. */
const missingPapers = [{ REQUEST: 'KYC-2026-00187', RM_CODE: 'RM00956', PCS_STATUS: 'OPEN' }]

export function addCustomers(app: Sandbox) {
  app.post('/customer-org/v1.0/customers/findAllCount', async c =>
    c.json(search(c.var.user, await c.req.json()).length),
  )

  app.post('/customer-org/v1.0/customers/findAllFetch', async c => {
    const asked = await c.req.json<CustomerSearch>()
    const found = page(search(c.var.user, asked), asked.pageNumber, asked.pageSize)
    return c.json(found.content.map(listed))
  })

  app.get('/category/v1.0/industries', c => c.json(industries))

  app.post('/sale/v1.0/onboarding-account/velquin-bank-rm-sme-missing-kyc', c =>
    c.json(missingPapers.filter(({ RM_CODE }) => RM_CODE === c.var.user.code)),
  )
}
