/*
 * Serves the customer list: it counts and pages through the customers that match some criteria,
 * and returns the industries and the open customer checks. The handlers pass the current user and
 * the request body to `search`, which limits the customers to those visible to the user and
 * applies the criteria. Counting and fetching share that function, so the total fits the pages.
 * `toListRow` then turns the customers of one page into rows with readable names.
 */
import { nameFromCategory } from './commons'
import { type Company, customers, industries, isVisibleTo, ODD } from './companies'
import { matches, paginate, type Sandbox } from './helpers'
import { type Person, people, unitName } from './staff'

const NO_RM = 'UN_ASSIGN'

/** Search criteria for customers. Empty or missing criteria match all customers. */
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

/** Returns the RM's code and name, such as "RM00412 - Nguyễn Thu Hà". Returns undefined if there is no RM. */
export function rmName(rm: string) {
  // The check for an empty string keeps customers without an RM from matching a person whose code
  // is empty.
  const found = people.find(({ code }) => rm !== '' && code === rm)
  return found && `${found.code} - ${found.fullName}`
}

/** Formats a phone number as "024 3765 2180" or "0912 640 385". */
function formatPhone(phone: string) {
  // Only one of the two alternatives matches, and the groups of the other insert nothing. That is
  // why the replacement can name both, as in `$1$4`. Numbers that fit neither pattern, including
  // an empty one, stay unchanged.
  return phone.replace(/^(02\d)(\d{4})(\d{4})$|^(\d{4})(\d{3})(\d{3})$/, '$1$4 $2$5 $3$6')
}

function search(user: Person, criteria: CustomerSearch) {
  const is = (value: string, wanted?: string) => !wanted || value === wanted
  // A list with only empty strings, such as `['']`, counts as no criterion.
  const isOneOf = (value: string, wanted: string[] = []) => !wanted.some(Boolean) || wanted.includes(value)
  // Customers without an RM have an empty `rm`. Replacing it with `NO_RM` lets a search for that
  // value find them.
  const isManagedBy = (rm: string, wanted?: string) => is(rm || NO_RM, wanted)
  // `hrsCode` is translated to the person's RM code, as customers store only that. If there is no
  // such person or RM code, the value is compared as it is.
  const requestedRm = people.find(({ hrsCode }) => hrsCode === criteria.hrsCode)?.code || criteria.hrsCode

  return customers
    .filter(isVisibleTo(user))
    .filter(
      customer =>
        matches(customer.code, criteria.customerCode) &&
        matches(customer.name, criteria.customerName) &&
        matches(customer.taxCode, criteria.taxCode) &&
        matches(customer.phone, criteria.phone?.replaceAll(' ', '')) &&
        matches(customer.registrationNumber, criteria.businessRegistrationNumber) &&
        is(customer.block, criteria.customerType) &&
        is(customer.status, criteria.status) &&
        is(customer.segment, criteria.segment) &&
        is(customer.industry, criteria.industry) &&
        is(customer.branch, criteria.branchCode) &&
        isOneOf(customer.branch, criteria.branches) &&
        isOneOf(customer.object, criteria.customerObjects) &&
        isManagedBy(customer.rm, criteria.rmCodeManager) &&
        isManagedBy(customer.rm, requestedRm),
    )
}

/**
 * An empty phone number becomes null. If there is no RM, `manageRM` is undefined and therefore
 * missing from the JSON.
 */
const toListRow = (customer: Company) => ({
  customerCode: customer.code === ODD ? Number(ODD) : customer.code,
  customerName: customer.name,
  phoneT24: formatPhone(customer.phone) || null,
  status: nameFromCategory('STATUS_CUSTOMER_CONFIG', customer.status),
  segment: nameFromCategory('SEGMENT_CUSTOMER_CONFIG', customer.segment),
  classification: nameFromCategory('CUSTOMER_OBJECT_CONFIG', customer.object),
  manageRM: rmName(customer.rm),
  branchCode: customer.branch,
  branchName: unitName(customer.branch),
  businessRegistrationNumber: customer.registrationNumber,
  taxCode: customer.taxCode,
})

/** Customer checks (KYC) for which the RM still has to provide documents. */
const missingDocuments = [{ REQUEST: 'KYC-2026-00187', RM_CODE: 'RM00956', PCS_STATUS: 'OPEN' }]

export function addCustomers(app: Sandbox) {
  app.post('/customer-org/v1.0/customers/findAllCount', async c =>
    c.json(search(c.var.user, await c.req.json()).length),
  )

  app.post('/customer-org/v1.0/customers/findAllFetch', async c => {
    const criteria = await c.req.json<CustomerSearch>()
    const found = paginate(search(c.var.user, criteria), criteria.pageNumber, criteria.pageSize)
    return c.json(found.content.map(toListRow))
  })

  app.get('/category/v1.0/industries', c => c.json(industries))

  app.post('/sale/v1.0/onboarding-account/velquin-bank-rm-sme-missing-kyc', c =>
    c.json(missingDocuments.filter(({ RM_CODE }) => RM_CODE === c.var.user.code)),
  )
}
