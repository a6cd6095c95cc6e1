/**
 * Sales opportunities. The customer `RICH` has an opportunity for each status of the lending questionnaire.
 * The opportunity of the customer `FAILING` can't be loaded.
 */
import dayjs from 'dayjs'
import { nameFromCategory } from './commons'
import {
  type Company,
  customers,
  FAILING,
  findCompany,
  isLead,
  leadCompanies,
  RICH,
  randomFor,
  SPARSE,
} from './companies'
import { rmName } from './customers'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { type Person, people, unitName, visibleUnits } from './staff'

/**
 * `parent` holds the `idProductTree` of an entry in `productGroups`, and `blocks` lists the values
 * of `company.block` to which the product is offered.
 */
type Product = { idProductTree: number; description: string; parent: number; blocks: string[] }

/**
 * The ids also decide which statuses a product gets: `statusesOf` compares `parent` with 3000, so
 * a new group with a lower id would get HANDLING_RECORDS too.
 */
const productGroups = [
  { idProductTree: 1000, description: 'Tín dụng' },
  { idProductTree: 2000, description: 'Bảo lãnh' },
  { idProductTree: 3000, description: 'Tài trợ thương mại' },
  { idProductTree: 4000, description: 'Tiền gửi và tài khoản' },
]

/**
 * Several products share this one array, so changing it in place would change all of them.
 */
const bothBlocks = ['SME', 'CIB']

/**
 * Sample opportunities draw from the entries whose `blocks` include the customer's block, so each
 * block in use needs at least one product here.
 */
const products: Product[] = [
  { idProductTree: 1001, description: 'Vay vốn lưu động', parent: 1000, blocks: bothBlocks },
  { idProductTree: 1002, description: 'Vay đầu tư tài sản cố định', parent: 1000, blocks: bothBlocks },
  { idProductTree: 1003, description: 'Thấu chi doanh nghiệp', parent: 1000, blocks: ['SME'] },
  { idProductTree: 1004, description: 'Vay hợp vốn', parent: 1000, blocks: ['CIB'] },
  { idProductTree: 2001, description: 'Bảo lãnh dự thầu', parent: 2000, blocks: bothBlocks },
  { idProductTree: 2002, description: 'Bảo lãnh thực hiện hợp đồng', parent: 2000, blocks: bothBlocks },
  { idProductTree: 3001, description: 'Chiết khấu bộ chứng từ', parent: 3000, blocks: bothBlocks },
  { idProductTree: 4001, description: 'Tiền gửi có kỳ hạn', parent: 4000, blocks: bothBlocks },
  { idProductTree: 4002, description: 'Trả lương qua tài khoản', parent: 4000, blocks: ['SME'] },
]

/**
 * The products endpoint sends the statuses in this order, and each needs a name in the
 * STATUS_SALE_OPPORTUNITY category.
 */
const statuses = ['NEW', 'WORKING', 'CLOSING_SALES', 'HANDLING_RECORDS', 'WON', 'LOST', 'CANCELED']

/** Returns the statuses by which users can filter a product's opportunities. */
const statusesOf = ({ parent }: Product) =>
  statuses.filter(status => parent < 3000 || status !== 'HANDLING_RECORDS')

/** Trade finance products, each with the RM levels that may offer it. */
const tradeFinanceProducts = [
  { productCode: 'TTTM01', productName: 'Phát hành L/C trả ngay', levels: ['RM1', 'RM2', 'RM3', 'RMTS'] },
  { productCode: 'TTTM02', productName: 'Phát hành L/C trả chậm', levels: ['RM2', 'RM3'] },
  { productCode: 'TTTM03', productName: 'Bao thanh toán xuất khẩu', levels: ['RM2', 'RM3'] },
  { productCode: 'TTTM04', productName: 'Nhờ thu kèm chứng từ', levels: ['RM1', 'RM2', 'RM3'] },
  { productCode: 3105, productName: 'Xác nhận L/C', levels: ['RM2', 'RM3'] },
]

/**
 * Keys are text because trade finance codes mix text and numbers: 3105 is stored as "3105". The
 * two lists must not share a code, or the trade finance name would replace the other.
 * `editableFields` also uses this map as the list of valid product codes.
 */
const productNames = new Map([
  ...products.map(({ idProductTree, description }) => [String(idProductTree), description] as const),
  ...tradeFinanceProducts.map(({ productCode, productName }) => [String(productCode), productName] as const),
])

/**
 * The form in which opportunities are kept in memory. Missing texts are mostly "" here, and
 * `commonFields`, `toListRow` and `toDetails` turn some of them into null for the app.
 */
export type Opportunity = {
  code: string
  company: Company
  /**
   * Kept as text even if the code is a number, so that it can be looked up in `productNames`.
   * `toDetails` turns it back into a number where possible.
   */
  productCode: string
  status: string
  source: string
  /** Status of the lending questionnaire, or "" if the opportunity has no questionnaire. */
  questionnaire: string
  filterStatus: string
  /**
   * Digits with an optional decimal part, or "" if the amount is unknown.
   */
  amount: string
  currency: string
  /**
   * For sample data, the RM's branch if there is an RM. After an edit, the branch chosen in the
   * form.
   */
  branch: string
  /**
   * The RM in charge. If undefined, the opportunity appears in view "1" and can be claimed through
   * take-chance.
   */
  member?: Person
  creator?: Person
  guide?: Person
  campaign: string
  interest: number | null
  description: string
  note: string
  /**
   * An ISO date in UTC, so sorting these strings as text also sorts them by time.
   */
  created: string
  updated: string
  updater?: Person
}

/**
 * The order and length matter: the customer `RICH` gets one opportunity per entry, and the
 * opportunity's index selects the status. A status added here adds an opportunity to that
 * customer.
 */
const questionnaires = ['UNRECEIVED', 'DRAFT', 'UNAPPROVED', 'INCOMPLETE', 'QUALIFY', 'UNQUALIFY']
/**
 * Sources whose opportunities have a questionnaire. A new opportunity from one of them starts as
 * UNRECEIVED, and from another source it has "".
 */
const withQuestionnaire = ['ZORI', 'PRE_APPROVE', 'SCF_PRE', 'HOA_DON_QELTO']

/**
 * Shared by the sample data and by opportunities created later, so their codes don't collide. It
 * is raised before use, so the first code is CH2600001.
 */
let lastCode = 2_600_000
const newCode = () => `CH${++lastCode}`

/**
 * Builds one sample opportunity. `code` stays empty because numbers are given out only after all
 * opportunities have been sorted by date, and `branch` is still the customer's, to be replaced
 * there by the RM's.
 */
function opportunityOf(company: Company, index: number): Opportunity {
  const random = randomFor(company, `opportunity ${index}`)
  // Set only for `RICH`. It fixes the questionnaire status, forces the status WORKING and assigns
  // the customer's RM without a draw, so these opportunities differ only in their other random
  // values.
  const stage = company.code === RICH ? questionnaires[index] : undefined
  // RM is listed twice for customers outside CIB to make it more frequent: once TTTM is added
  // below, it fills two of the four entries.
  const plainSources = company.block === 'CIB' ? ['RM', 'CAMPAIGN', 'SYNDICATE'] : ['RM', 'RM', 'CAMPAIGN']
  // `RICH` gets a questionnaire whatever its block. Other customers can get one only in the SME
  // block, and then by chance.
  const hasQuestionnaire = stage !== undefined || (company.block === 'SME' && random.chance(40))
  const source = random.pick(hasQuestionnaire ? withQuestionnaire : [...plainSources, 'TTTM'])
  const offered = products.filter(({ blocks }) => blocks.includes(company.block))
  // The check for "" keeps a customer without an RM from being matched to a staff member whose
  // code is empty.
  const rm = people.find(({ code }) => code !== '' && code === company.rm)
  // Dates count back from the day the program starts, so the sample data doesn't age. `hour`
  // replaces the hour only and keeps the current minutes and seconds.
  const created = dayjs().subtract(random.number(2, 400), 'day').hour(random.number(1, 9))
  return {
    code: '',
    company,
    productCode: String(
      source === 'TTTM' ? random.pick(tradeFinanceProducts).productCode : random.pick(offered).idProductTree,
    ),
    status: random.pick(stage ? ['WORKING'] : [...statuses, 'NEW', 'WORKING']),
    source,
    questionnaire: hasQuestionnaire ? (stage ?? random.pick(questionnaires)) : '',
    filterStatus: hasQuestionnaire ? random.pick(['1', '3', '5', '8', '11', '12', '14']) : '',
    amount: String(random.number(2, 900) * 50_000_000),
    currency: 'VND',
    branch: company.branch,
    member: stage || random.chance(85) ? rm : undefined,
    creator: random.chance(70) ? rm : random.pick(people),
    guide: random.chance(50) ? random.pick(people) : undefined,
    campaign: source === 'CAMPAIGN' ? random.pick(['Vốn lưu động mùa vụ 2026', 'Đồng hành xuất khẩu']) : '',
    interest: random.chance(60) ? random.number(55, 98) / 10 : null,
    description: random.pick(['Khách hàng cần thêm vốn cho đơn hàng cuối năm.', 'Mở rộng nhà xưởng.', '']),
    note: random.pick(['Hẹn gặp kế toán trưởng để lấy báo cáo tài chính.', '']),
    created: created.toISOString(),
    updated: created.add(random.number(1, 40), 'hour').toISOString(),
    updater: rm,
  }
}

/**
 * `SPARSE` and `FAILING` get exactly one opportunity so that their special cases exist. For the
 * others, three of the six entries are 0, which leaves many customers without any.
 */
function countOf(company: Company) {
  if (company.code === RICH) return questionnaires.length
  if (company.code === SPARSE || company.code === FAILING) return 1
  return randomFor(company, 'opportunities').pick([0, 0, 0, 1, 1, 2])
}

/** All opportunities, numbered from oldest to latest, then reversed so that the latest comes first. */
export const opportunities = [...customers, ...leadCompanies]
  .flatMap(company => Array.from({ length: countOf(company) }, (_, index) => opportunityOf(company, index)))
  .sort((a, b) => a.created.localeCompare(b.created))
  .map(opportunity => ({
    ...opportunity,
    code: newCode(),
    // The RM's branch. If there is no RM, the customer's branch.
    branch: opportunity.member?.branch ?? opportunity.branch,
  }))
  .reverse()

/**
 * This must run after the list is built, because the numbering step copies each opportunity.
 * `Object.assign` then changes the entry in the list itself.
 */
const sparse = opportunities.find(({ company }) => company.code === SPARSE)
if (sparse) Object.assign(sparse, { amount: '', description: '', note: '', guide: undefined, interest: null })

// One opportunity has a 15-digit amount, and one has an amount with decimals.
const [, , , huge, foreign] = opportunities.filter(({ member }) => member === people[0])
// `huge` and `foreign` are the fourth and fifth latest opportunities of the first staff member,
// and are undefined if there are fewer. An amount of 15 digits is still below 2^53, so `Number` in
// `toDetails` keeps it exact.
if (huge) huge.amount = '987654321012345'
if (foreign) Object.assign(foreign, { amount: '12500.5', currency: 'USD' })

export function findOpportunity(code: string | undefined) {
  // The code must match in full, including the prefix "CH". An undefined code finds nothing and is
  // rejected.
  const found = opportunities.find(opportunity => opportunity.code === code)
  // The lines below use `found` without another check, so they rely on `reject` not returning.
  if (!found) reject('Không tìm thấy cơ hội bán')
  // The result is unused. The call matters only for what it does when the company can't be
  // retrieved, which must stop the opportunity from being returned too.
  findCompany(found.company.code, 'code')
  return found
}

/** Returns the fields that are in both the opportunity list and the opportunity's details. */
function commonFields(opportunity: Opportunity) {
  const { company, member, creator, questionnaire, branch } = opportunity
  // `statusQuestion` is null without a questionnaire or while it is UNRECEIVED, 1 for QUALIFY and
  // UNQUALIFY, and 0 for the statuses in between, such as DRAFT. `zoriCode` is set even for
  // UNRECEIVED: CH2600001 gives Z2600001.
  const isStored = !['', 'UNRECEIVED'].includes(questionnaire)
  return {
    code: opportunity.code,
    customerCode: isLead(company) ? '' : company.code,
    leadCode: isLead(company) ? company.code : null,
    customerName: company.name,
    customerType: isLead(company) ? 'KHTN' : 'KHHH',
    address: company.address,
    branchCode: branch,
    productName: productNames.get(opportunity.productCode),
    source: opportunity.source,
    createdBy: creator?.username ?? null,
    memberCode: member?.code ?? null,
    memberHrsCode: member?.hrsCode ?? null,
    memberName: member?.username ?? null,
    zoriCode: questionnaire ? `Z${opportunity.code.slice(2)}` : null,
    saleOppId: opportunity.code.slice(2),
    filterStatus: opportunity.filterStatus || null,
    statusQuestion: isStored ? Number(['QUALIFY', 'UNQUALIFY'].includes(questionnaire)) : null,
  }
}

/**
 * The list calls the status `statusSale`, while the details call it `status`.
 */
const toListRow = (opportunity: Opportunity) => ({
  ...commonFields(opportunity),
  registrationNumber: opportunity.company.registrationNumber,
  taxCode: opportunity.company.taxCode,
  segment: nameFromCategory('SEGMENT_CUSTOMER_CONFIG', opportunity.company.segment) ?? null,
  statusSale: opportunity.status,
  opportunityQuestionsStatus: opportunity.questionnaire || null,
  campaignName: opportunity.campaign,
})

const codeAndName = (branch: string) => `${branch} - ${unitName(branch)}`

/** Returns the data of a customer or lead for the opportunity screens. */
function customerInfo(company: Company) {
  // Only `SPARSE` has no number of employees. The branch and RM below are those of the customer,
  // which can differ from those of the opportunity.
  const isUnknown = company.code === SPARSE
  return {
    customerCode: isLead(company) ? '' : company.code,
    leadCode: isLead(company) ? company.code : '',
    name: company.name,
    businessRegistrationNumber: company.registrationNumber,
    address: company.address,
    employeesNo: isUnknown ? null : String(randomFor(company, 'employees').number(4, 900)),
    typeOfBusiness: company.name.includes('Cổ phần') ? 'Công ty Cổ phần' : 'Công ty TNHH',
    segment: nameFromCategory('SEGMENT_CUSTOMER_CONFIG', company.segment) ?? '',
    branch: codeAndName(company.branch),
    rm: rmName(company.rm) ?? null,
  }
}

/**
 * An empty amount is passed on as "", since `Number('')` would turn it into 0. A contract code
 * exists only for won opportunities: CH2600001 gives HD2600001.
 */
function toDetails(opportunity: Opportunity) {
  const { company, productCode, member, guide, campaign } = opportunity
  return {
    ...commonFields(opportunity),
    status: opportunity.status,
    // Codes are sent as numbers, except for those with letters, such as "TTTM01".
    productCode: Number(productCode) || productCode,
    amount: opportunity.amount && Number(opportunity.amount),
    currency: opportunity.currency,
    branchName: unitName(opportunity.branch),
    memberFullName: member?.fullName ?? null,
    guideCode: guide?.code ?? null,
    guideHrsCode: guide?.hrsCode ?? null,
    guideUsername: guide?.username ?? null,
    contractCode: opportunity.status === 'WON' ? `HD${opportunity.code.slice(2)}` : null,
    campaignId: campaign,
    description: opportunity.description,
    note: opportunity.note,
    interestExpected: opportunity.interest,
    createdDate: opportunity.created,
    createdDateD: opportunity.created,
    updatedBy: opportunity.updater?.username ?? null,
    updatedDate: opportunity.updated,
    customerTypeMerge: company.block,
    businessRegistrationNumber: company.registrationNumber,
    employeesNo: null,
    selected: false,
    updator: false,
    customerInfo: {
      ...customerInfo(company),
      block: company.block,
      phone: company.phone,
      email: company.email,
    },
  }
}

/**
 * For the criteria that `search` compares with `is`, an empty or null value means no restriction.
 * `productCodeLvl2` is the id of a product group, and `productCode` that of a single product.
 */
type OpportunitySearch = {
  pageNumber: number
  pageSize: number
  customerCode: string
  customerName: string
  code: string
  status: string
  businessRegistration: string
  source: string | null
  view: string | null
  productCode: string
  productCodeLvl2: string
  customerTypeMerge: string
  opportunityQuestionsStatus: string
}

/**
 * View "0" shows opportunities that the user manages, "1" those without an RM, and "2" those that the user
 * created.
 */
function isInView(view: string | null, user: Person) {
  // Worked out once per search rather than for each opportunity. A view other than "1" or "2",
  // including null, is treated like "0": people who manage branches see those branches, and others
  // see the opportunities where they are the RM.
  const seen = visibleUnits(user).map(({ code }) => code)
  return ({ branch, member, creator }: Opportunity) => {
    if (view === '1') return !member && seen.includes(branch)
    if (view === '2') return creator === user
    return user.manages.length > 0 ? user.manages.includes(branch) : member === user
  }
}

/**
 * Filtering keeps the order of `opportunities`, so the latest still comes first. The caller cuts
 * the result into pages.
 */
function search(user: Person, criteria: OpportunitySearch) {
  const is = (value: string, wanted: string | null) => !wanted || value === wanted
  // "1003" gives 1000, which is compared as text with the wanted group. Trade finance codes aren't
  // in `products` and give undefined, so those opportunities match only if no group is wanted.
  const parentOf = (code: string) =>
    products.find(({ idProductTree }) => String(idProductTree) === code)?.parent
  return opportunities
    .filter(isInView(criteria.view, user))
    .filter(
      ({ code, company, productCode, status, source, questionnaire }) =>
        matches(isLead(company) ? '' : company.code, criteria.customerCode) &&
        matches(company.name, criteria.customerName) &&
        matches(code, criteria.code) &&
        matches(company.registrationNumber, criteria.businessRegistration) &&
        is(company.block, criteria.customerTypeMerge) &&
        is(status, criteria.status) &&
        is(source, criteria.source) &&
        is(productCode, criteria.productCode) &&
        is(String(parentOf(productCode)), criteria.productCodeLvl2) &&
        is(questionnaire, criteria.opportunityQuestionsStatus),
    )
}

type OpportunityForm = {
  branchOpp: string
  memberHrsCode: string
  productCode: string
  amount: string
  currency: string
  source: string
  status: string
  description: string
  note: string
}

/**
 * Checks a form and converts it to stored fields, for both creating and updating. The fields
 * replace the old ones completely: a `memberHrsCode` that matches nobody leaves the opportunity
 * without an RM.
 */
function editableFields(terms: OpportunityForm, user: Person) {
  const { branchOpp, memberHrsCode, productCode, amount, currency, source, status, description, note } = terms
  if (!productNames.has(productCode)) reject('Sản phẩm không tồn tại')
  // Accepts "12500.5" and "0", but not "", "-5" or "1,000".
  if (!/^\d+(\.\d+)?$/.test(amount)) reject('Giá trị không hợp lệ')
  return {
    ...{ productCode, amount, currency, source, status, description, note },
    branch: branchOpp,
    member: people.find(({ hrsCode }) => hrsCode === memberHrsCode),
    updated: new Date().toISOString(),
    updater: user,
  }
}

type NewOpportunity = OpportunityForm & { customerCode: string; leadCode: string; guideHrsCode: string }

function createOpportunity(user: Person, form: NewOpportunity) {
  // The customer code wins if both codes are filled in.
  const company = findCompany(form.customerCode || form.leadCode, 'code')
  if (!company) reject('Không tìm thấy khách hàng')
  // `editableFields` comes first, so a rejected form doesn't use up a code.
  const opportunity: Opportunity = {
    ...editableFields(form, user),
    code: newCode(),
    company,
    questionnaire: withQuestionnaire.includes(form.source) ? 'UNRECEIVED' : '',
    filterStatus: '',
    creator: user,
    guide: people.find(({ hrsCode }) => hrsCode === form.guideHrsCode),
    campaign: '',
    interest: null,
    created: new Date().toISOString(),
  }
  // Added at the front because the list is kept with the latest first.
  opportunities.unshift(opportunity)
  return { code: opportunity.code }
}

/** Finds the customer or lead that a new opportunity is for. */
function checkCustomer({ block, code, type }: { block: string; code: string; type: string }) {
  // With DKKD, `code` is a registration number, and both customers and leads are accepted.
  // Otherwise it is a customer or lead code, and the kind must fit: KHTN needs a lead, and any
  // other type needs a customer.
  const company = findCompany(code, type === 'DKKD' ? 'registrationNumber' : 'code')
  const isOfKind = company && (type === 'DKKD' || isLead(company) === (type === 'KHTN'))
  if (!isOfKind) reject('Không tìm thấy thông tin khách hàng trên hệ thống')
  if (company.block !== block) reject(`Khách hàng không thuộc khối ${block}`)
  return { customerType: isLead(company) ? 'KHTN' : 'KHHH', ...customerInfo(company) }
}

/**
 * The handlers share the `opportunities` array in memory, so changes show up in later searches and
 * are lost on restart. They need `c.var.user` to be set before they run.
 */
export function addOpportunities(app: Sandbox) {
  app.post('/sale/v1.0/sale-opportunity/searchSme', async c => {
    const criteria = await c.req.json<OpportunitySearch>()
    // The page is cut first, so only its opportunities are converted to rows.
    const found = paginate(search(c.var.user, criteria), criteria.pageNumber, criteria.pageSize)
    return c.json({ ...found, content: found.content.map(toListRow) })
  })

  app.get('/sale/v1.0/sale-opportunity/detail/sme', c =>
    c.json(toDetails(findOpportunity(c.req.query('code')))),
  )

  app.post('/sale/v1.0/sale-opportunity/zori/search-customer-info', async c =>
    c.json(checkCustomer(await c.req.json())),
  )

  app.post('/sale/v1.0/sale-opportunity/create/sme', async c =>
    c.json(createOpportunity(c.var.user, await c.req.json())),
  )

  app.put('/sale/v1.0/sale-opportunity/update/sme/:code', async c => {
    const opportunity = findOpportunity(c.req.param('code'))
    // The form is checked before anything is assigned, so a rejected update leaves the opportunity
    // as it was. The code, customer, creator and questionnaire status are kept.
    Object.assign(opportunity, editableFields(await c.req.json(), c.var.user))
    return c.json({ code: opportunity.code })
  })

  app.post('/sale/v1.0/sale-opportunity/take-chance', async c => {
    const { code } = await c.req.json<{ code: string }>()
    const opportunity = findOpportunity(code)
    // An opportunity that already has an RM gives false rather than an error. Nothing is awaited
    // between this check and the assignment, so two simultaneous requests can't both succeed. The
    // branch stays the same.
    if (opportunity.member) return c.json(false)
    opportunity.member = c.var.user
    return c.json(true)
  })

  app.get('/customer/v1.0/products', c => c.json(productGroups))

  app.get('/sale/v1.0/sale-opportunity/products', c => {
    // The block may arrive as `blockCode` or as `blockCode[]`. A missing group or block doesn't
    // restrict the list.
    const { lvl1, blockCode = c.req.query('blockCode[]') } = c.req.query()
    const offered = products.filter(
      ({ parent, blocks }) =>
        (!lvl1 || String(parent) === lvl1) && (!blockCode || blocks.includes(blockCode)),
    )
    return c.json(
      offered.map(product => ({
        idProductTree: product.idProductTree,
        description: product.description,
        statusList: statusesOf(product).map(status => ({
          status,
          description: nameFromCategory('STATUS_SALE_OPPORTUNITY', status),
        })),
      })),
    )
  })

  app.get('/category/v1.0/oppProductRule/search', c => {
    const { code = '', customerDivision, page: pageNumber, size } = c.req.query()
    // `code` joins the division and the RM level. With the division SME, "SME_RMTS" finds only
    // TTTM01, while "SME_RM2" finds all five products. A code with a different division or an
    // unknown level finds none.
    const offered = tradeFinanceProducts.filter(({ levels }) =>
      levels.some(level => code === `${customerDivision}_${level}`),
    )
    return c.json(
      paginate(
        offered.map(({ productCode, productName }) => ({ productCode, productName, code, customerDivision })),
        pageNumber,
        size,
      ),
    )
  })
}
