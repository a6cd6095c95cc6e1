/** The phone book of companies, with one list of customers and one of leads. */
import dayjs from 'dayjs'
import { nameFromCategory } from './commons'
import {
  type Company,
  contactsOf,
  customers,
  findCompany,
  industries,
  isVisibleTo,
  leadCompanies,
  randomFor,
} from './companies'
import { customerRecord, taxStatus } from './customerDetails'
import { rmName } from './customers'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { findLead } from './leads'
import { people, unitName } from './staff'

type ContactSearch = { taxCode?: string; customerName?: string; phone?: string; certificateId?: string }

/**
 * A company must meet all four criteria. A blank `certificateId` skips the last test, so companies
 * without a representative stay in the result. That test also comes last, so contacts are looked
 * up only for companies that passed the others.
 */
function search(companies: Company[], criteria: ContactSearch) {
  const { taxCode, customerName, phone, certificateId } = criteria
  // Only a contact with position "REP" counts. The ID card of another contact of the same company
  // doesn't make it match.
  const isRepresentedBy = (company: Company) =>
    contactsOf(company).some(({ position, idCard }) => position === 'REP' && matches(idCard, certificateId))
  // `filter` returns a new array in the same order, so the shared company lists stay as they are.
  // Spaces are removed from the phone criterion first: "0912 345 678" is compared as "0912345678".
  return companies.filter(
    company =>
      matches(company.taxCode, taxCode) &&
      matches(company.name, customerName) &&
      matches(company.phone, phone?.replaceAll(' ', '')) &&
      (!certificateId?.trim() || isRepresentedBy(company)),
  )
}

const industryName = (company: Company) => industries.find(({ key }) => key === company.industry)?.value

/**
 * Builds one row of a result list. `approached` is either false or a date, so the activity date
 * and its result are both filled or both null.
 */
function toListRow(company: Company) {
  const random = randomFor(company, 'approach')
  const isCustomer = company.status !== ''
  // The last contact lies between 60 and 400,000 minutes ago, which is from one hour to about 278
  // days.
  const approached = random.chance(60) && dayjs().subtract(random.number(60, 400_000), 'minute')
  return {
    id: Number(company.code),
    // Some leads already have a customer code.
    customerCode: isCustomer || company.code.endsWith('77') ? company.code : null,
    customerName: company.name,
    taxCode: company.taxCode,
    industry: industryName(company) ?? null,
    status: isCustomer ? nameFromCategory('STATUS_CUSTOMER_CONFIG', company.status) : null,
    lastestActivityDate: approached ? approached.toISOString() : null,
    lastestResult: approached ? random.pick(['CALL', 'SMS', 'EMAIL']) : null,
    // A row of type 0 is a spacer: the app shows a small gap instead of the company.
    type: random.chance(0.5) ? 0 : 1,
    rm: rmName(company.rm) ?? null,
    rmCount: company.rm ? random.pick([1, 1, 1, 2]) : 0,
    branch: unitName(company.branch),
  }
}

export function addPhoneBook(app: Sandbox) {
  // The keys are the ends of the two search paths. Both lists go through the same handler and give
  // the same kind of row.
  const companiesByPath = { search: leadCompanies, 'search/customer': customers }
  for (const [path, companies] of Object.entries(companiesByPath)) {
    app.post(`/customer-org/v1.0/addresses/${path}`, async c => {
      // Filtering comes before paging, so a page is cut from the matches and not from the whole
      // list. Rows are then built only for the content of that page.
      const found = paginate(search(companies, await c.req.json()), c.req.query('page'), c.req.query('size'))
      return c.json({ ...found, content: found.content.map(toListRow) })
    })
  }

  // An unknown tax code gives an empty list, not an error. An empty phone becomes null, and a
  // birthday such as 1980-03-09 is sent as "09/03/1980".
  app.get('/customer-org/v1.0/addresses/contact/:taxCode', c => {
    const company = findCompany(c.req.param('taxCode'), 'taxCode')
    const contacts = company ? contactsOf(company) : []
    return c.json(
      contacts.map(({ position, name, gender, birthday, idCard, phone, email }) => ({
        cstRepNm: name,
        position: nameFromCategory('CONTACT_POSITION', position),
        certificateId: idCard,
        mobile: phone || null,
        email,
        dateOfBirth: dayjs(birthday).format('DD/MM/YYYY'),
        gender,
      })),
    )
  })

  // The tax status is looked up only for a lead with a tax code. The RM's name needs a non-empty
  // `company.rm`, so a lead without an RM can't match a person whose code is empty.
  app.get('/customer-org/v1.0/addresses/normal/:id', c => {
    const { company, formFields } = findLead(c.req.param('id'))
    const industry = industryName(company)
    const { vnCapAmt, frgCapAmt, totalInvestCapAmt, numberOfEmployees, typeOfBusiness, website } = formFields
    return c.json({
      status: company.taxCode ? taxStatus(company)[0]?.NOIDUNGTRANGTHAI : null,
      corpNm: company.name,
      taxCode: company.taxCode,
      esbtDt: company.established && dayjs(company.established).format('DD/MM/YYYY'),
      typeOfEnterprise: nameFromCategory('LEAD_ORG_TYPE', String(typeOfBusiness)),
      industry,
      address: company.address,
      nbrOfEmp: numberOfEmployees,
      vnCapAmt,
      frgCapAmt,
      totalInvestCapAmt,
      rmCode: company.rm,
      rmName: people.find(({ code }) => company.rm !== '' && code === company.rm)?.fullName ?? null,
      branchName: unitName(company.branch),
      korvelIndustry: industry,
      mobile: company.phone,
      email: company.email,
      website,
    })
  })

  app.get('/customer-org/v1.0/addresses/normal-customer/:customerCode', c => {
    const company = findCompany(c.req.param('customerCode'), 'code')
    if (!company) reject('Không tìm thấy khách hàng')
    return c.json({ ...customerRecord(company), isManager: isVisibleTo(c.var.user)(company) })
  })

  app.get('/customer-org/v1.0/customers/segment/:customerCode', c => {
    const company = findCompany(c.req.param('customerCode'), 'code')
    return c.text(nameFromCategory('SEGMENT_CUSTOMER_CONFIG', company?.segment ?? '') ?? '')
  })

  // `findCompany` alone isn't enough here: the company must also be in `customers`, otherwise the
  // answer is the 404 error. The extra fields follow the spreads, so they win over members of the
  // same name.
  app.get('/customer-org/v1.0/customers/opportunity/:customerCode', c => {
    const company = findCompany(c.req.param('customerCode'), 'code')
    if (!company || !customers.includes(company)) reject('Không tìm thấy khách hàng', 404)
    const { customerInfo, systemInfo } = customerRecord(company)
    return c.json({
      customerInfo: { ...customerInfo, industryCode: company.industry },
      systemInfo: { ...systemInfo, accountType: company.block, sector: company.segment },
    })
  })
}
