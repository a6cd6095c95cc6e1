/**
 * Sales in three stages: an opportunity becomes a target, and a target becomes a sale. The customer `RICH`
 * has an opportunity with many products, and `SPARSE` has an opportunity without products. The opportunity of
 * `FAILING` can't be loaded.
 */
import dayjs from 'dayjs'
import { type Company, customers, FAILING, findCompany, RICH, randomFor, SPARSE } from './companies'
import { rmName } from './customers'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { type Person, people, unitName } from './staff'

/**
 * The code can be a number and the name and group can be null, because the irregular products
 * below need this.
 */
type Product = { productCode: string | number; productName: string | null; productGroup: string | null }

/**
 * Product codes follow from the order here: the last product has group 4 and index 2, so its code
 * is 42 * 6 + 15 = 267. `irregularProducts` repeats that code as a fixed text, so reordering or
 * adding entries can undo the intended clash. A group can hold at most 10 names, since an eleventh
 * would get the first code of the next group.
 */
const groups: Record<string, string[]> = {
  'Tín dụng': [
    'Vay vốn lưu động theo món',
    'Vay vốn lưu động theo hạn mức',
    'Vay đầu tư tài sản cố định',
    'Thấu chi doanh nghiệp',
    'Vay mua ô tô doanh nghiệp',
    'Vay mua nhà xưởng',
  ],
  'Bảo lãnh': ['Bảo lãnh dự thầu', 'Bảo lãnh thực hiện hợp đồng', 'Bảo lãnh thanh toán', 'Bảo lãnh bảo hành'],
  'Tài trợ thương mại': [
    'Phát hành L/C trả ngay',
    'Phát hành L/C trả chậm',
    'Nhờ thu kèm chứng từ',
    'Chiết khấu bộ chứng từ',
  ],
  'Tiền gửi và tài khoản': [
    'Tài khoản thanh toán',
    'Tiền gửi có kỳ hạn',
    'Trả lương qua tài khoản',
    'Thu hộ ngân sách',
  ],
  'Thẻ và ngân hàng số': ['Thẻ tín dụng doanh nghiệp', 'Ngân hàng số doanh nghiệp', 'Máy chấp nhận thẻ'],
}

/** Some product codes have two digits and others three, to show whether the app sorts them as numbers. */
const catalogue: Product[] = Object.entries(groups).flatMap(([productGroup, names], group) =>
  names.map((productName, index) => ({
    productCode: String((group * 10 + index) * 6 + 15),
    productName,
    productGroup,
  })),
)

/**
 * Irregular products: a duplicate, one that shares its code with a product of another group, and one without
 * a name.
 */
const irregularProducts: Product[] = [
  ...catalogue.slice(-1),
  { productCode: '267', productName: 'Máy chấp nhận thẻ di động', productGroup: 'Thanh toán' },
  { productCode: 900, productName: null, productGroup: null },
]

/**
 * The branch and RM belong to the record and can differ from those of the company after an update.
 * A record can be converted only with status '1', and conversion sets it to '3'.
 */
type SaleRecord = {
  id: number
  code: string
  company: Company
  branch: string
  rm: string
  status: string
  created: string
  creator: string
}

type Opportunity = SaleRecord & { products: (Product & { id: number })[] }
/**
 * The opportunity is a reference, so its later changes show through the target. The product is a
 * copy of the name at the time of conversion and doesn't follow later changes to the opportunity.
 */
type Target = SaleRecord & { opportunity: Opportunity; product: string; action: string }
/**
 * A sale reaches its opportunity through its target and stores neither the product nor the
 * opportunity itself.
 */
type Sale = SaleRecord & { target: Target }

/**
 * The three lists live in memory and are shared by all requests. Changes last until the sandbox
 * restarts.
 */
const opportunities: Opportunity[] = []
const targets: Target[] = []
const sales: Sale[] = []

/**
 * Records of all three stages and products inside opportunities share this counter, so no two of
 * them have the same id.
 */
let lastId = 0
const newId = () => ++lastId

/**
 * `by` is spread last and so replaces any default. Id 42 with the prefix 'CHB' gives the code
 * CHB000042. Without a creator in `by`, the username of the company's RM is used, or an empty text
 * if there is none.
 */
function newRecord(company: Company, prefix: string, by: Partial<SaleRecord> = {}): SaleRecord {
  const id = newId()
  return {
    id,
    code: `${prefix}${String(id).padStart(6, '0')}`,
    company,
    branch: company.branch,
    rm: company.rm,
    status: '1',
    created: dayjs().format('DD/MM/YYYY'),
    creator: people.find(({ code }) => code === company.rm)?.username ?? '',
    ...by,
  }
}

/**
 * Each product is copied, so the catalogue stays unchanged. The new id comes after the spread and
 * replaces any id in the input.
 */
const withIds = (products: Product[]) => products.map(product => ({ ...product, id: newId() }))

/**
 * Doesn't check the status or the products: the convert request does that first. The branch and RM
 * come from the opportunity, because they may have been changed since it was created, and `by` can
 * still replace them.
 */
function convertToTarget(opportunity: Opportunity, by?: Partial<SaleRecord>) {
  const { company, branch, rm } = opportunity
  opportunity.status = '3'
  const target: Target = {
    ...newRecord(company, 'MTB', { branch, rm, ...by }),
    opportunity,
    product: opportunity.products[0]?.productName ?? '',
    action: 'Gặp khách hàng',
  }
  targets.unshift(target)
  return target
}

/**
 * A new sale starts with status '2', not with the '1' of the other stages, unless `by` sets
 * another one. As with targets, the caller has to check the status first.
 */
function convertToSale(target: Target, by?: Partial<SaleRecord>) {
  const { company, branch, rm } = target
  target.status = '3'
  sales.unshift({ ...newRecord(company, 'SAL', { branch, rm, status: '2', ...by }), target })
}

// New records are added at the front of their lists. Start with the last customer, so that the first
// customer's records come first.
for (const company of customers.filter(({ block }) => block === 'SME').reverse()) {
  const random = randomFor(company, 'sales')
  // These three customers always get an opportunity, while others get one with a chance of 25%.
  const isKnown = [RICH, SPARSE, FAILING].includes(company.code)
  if (!isKnown && !random.chance(25)) continue
  const created = dayjs().subtract(random.number(5, 300), 'day').format('DD/MM/YYYY')
  const count = company.code === RICH ? 13 : company.code === SPARSE ? 0 : random.number(1, 5)
  // The limit leaves room for the whole slice. The catalogue has 21 products, so for 13 products
  // the start is at most 8 and the slice ends at 21 or earlier.
  const first = random.number(0, catalogue.length - count)
  const opportunity: Opportunity = {
    ...newRecord(company, 'CHB', { created }),
    products: withIds(catalogue.slice(first, first + count)),
  }
  opportunities.unshift(opportunity)
  // Stages 0 to 3 leave an open opportunity, 4 gives it status '2', 5 and 6 add an open target, 7
  // adds a target with status '2', and 8 and 9 go on to a sale. The known customers stay at 0, so
  // their opportunities are open and can be converted by hand.
  const stage = isKnown ? 0 : random.number(0, 9)
  if (stage === 4) opportunity.status = '2'
  if (stage < 5) continue
  // The creation date is passed on, so all records in one chain have the same date instead of
  // today's.
  const target = convertToTarget(opportunity, { created })
  if (stage === 7) target.status = '2'
  if (stage > 7) convertToSale(target, { created, status: random.pick(['1', '2', '2', '3']) })
}

/** To test irregular data, some records have a numeric customer code and no division. */
const customerFields = ({ id, company }: SaleRecord) =>
  id % 7 === 0 && ![RICH, SPARSE, FAILING].includes(company.code)
    ? { customerCode: Number(company.code), division: null }
    : { customerCode: company.code, division: company.block }

/**
 * This joins the branch code and its name for the detail views, as in "code - name".
 */
const branchText = ({ branch }: SaleRecord) => `${branch} - ${unitName(branch)}`

/**
 * Ids are compared as text, because they arrive as numbers in a body and as text in a query. The
 * record code is accepted too, so one function serves both kinds of request. The lines after the
 * check rely on `reject` not returning.
 */
function find<Kind extends SaleRecord>(records: Kind[], key: string | number | undefined) {
  const found = records.find(({ id, code }) => String(id) === String(key) || code === key)
  if (!found) reject('Không tìm thấy bản ghi', 404)
  // The result isn't used. The call matters only for an error that it may raise, which then ends
  // the request before the record is returned.
  findCompany(found.company.code, 'code')
  return found
}

/**
 * For a user who manages branches only the branch counts, even if the record belongs to another
 * RM. Other users must be the record's RM. The check for an empty text stops a user without a code
 * from owning records without an RM.
 */
function checkPermission(user: Person, { rm, branch }: SaleRecord) {
  const isOwn = user.manages.length > 0 ? user.manages.includes(branch) : rm !== '' && rm === user.code
  if (!isOwn) reject('Bạn không có quyền thao tác với bản ghi của RM khác')
}

/**
 * The search requests use other names for some of these fields, so each handler maps its own names
 * to these before calling `search`.
 */
type Search = {
  code?: string
  status?: string
  block?: string
  customerCode?: string
  registrationNumber?: string
  rms?: string[]
  lstBranches?: string[]
}

/** Returns the records that match the search criteria. Missing criteria match all records. */
function search<Kind extends SaleRecord>(records: Kind[], criteria: Search) {
  // A record without an RM passes the RM filter whatever the list holds. An empty list is still a
  // criterion: with `rms` as [], only records without an RM remain, while a missing list matches
  // all.
  return records.filter(
    ({ code, company, status, branch, rm }) =>
      matches(code, criteria.code) &&
      (!criteria.status || criteria.status === status) &&
      (!criteria.block || criteria.block === company.block) &&
      matches(company.code, criteria.customerCode) &&
      matches(company.registrationNumber, criteria.registrationNumber) &&
      (!rm || (criteria.rms?.includes(rm) ?? true)) &&
      (criteria.lstBranches?.includes(branch) ?? true),
  )
}

type Change = { branch?: string; rm?: string; status?: string }

/**
 * Both checks come before the assignment, so a rejected change leaves the record as it was. An
 * unchanged RM is accepted without a lookup, which lets a record without an RM be saved again.
 * Callers must pass all three values, because `Object.assign` also copies undefined ones.
 */
function updateRecord(record: SaleRecord, { branch, rm, status }: Change) {
  if (!unitName(branch ?? '')) reject('Chi nhánh không hợp lệ')
  if (rm !== record.rm && !people.some(({ code }) => code !== '' && code === rm)) reject('RM không hợp lệ')
  Object.assign(record, { branch, rm, status })
}

export function addSaleOnboarding(app: Sandbox) {
  addOpportunityPaths(app)
  addTargetPaths(app)
  addSalePaths(app)

  // opportunities.ts handles the requests without `rmLevelCode`.
  app.get('/category/v1.0/oppProductRule/search', async (c, next) => {
    const { rmLevelCode, search: text, page: pageNumber, size } = c.req.query()
    // Only a missing parameter passes the request on. An empty `rmLevelCode` is still answered
    // here.
    if (rmLevelCode === undefined) return next()
    // The text is searched in the code and name together, so one field finds both. A missing name
    // becomes an empty text, otherwise a search for "null" would find it.
    const found = [...catalogue, ...irregularProducts].filter(({ productCode, productName }) =>
      matches(`${productCode} ${productName ?? ''}`, text),
    )
    return c.json(paginate(found, pageNumber, size))
  })
}

const OPPORTUNITIES = '/sale/v1.0/opportunities_onboarding'

function addOpportunityPaths(app: Sandbox) {
  app.post(`${OPPORTUNITIES}/search`, async c => {
    const criteria = await c.req.json()
    const { opportunityCode: code, divisionCode: block, listAssignTo: rms } = criteria
    // The body is spread first, so `customerCode`, `status` and the other shared names are taken
    // from it as they are, and the renamed fields then replace them.
    const found = search(opportunities, { ...criteria, code, block, rms })
    // The page is cut before the rows are built, and `rest` carries the other paging fields to the
    // answer unchanged.
    const { content, ...rest } = paginate(found, c.req.query('page'), c.req.query('size'))
    return c.json({
      ...rest,
      content: content.map(record => {
        const { id, code: opportunityCode, company, status } = record
        const { customerCode, division: divisionCode } = customerFields(record)
        return { id, opportunityCode, customerCode, fullName: company.name, status, divisionCode }
      }),
    })
  })

  app.get(`${OPPORTUNITIES}/searchByCode`, c => {
    const found = find(opportunities, c.req.query('opportunityCode'))
    return c.json({
      opportunityCode: found.code,
      opportunityBranch: branchText(found),
      assignTo: rmName(found.rm) ?? null,
      status: found.status,
    })
  })

  app.post(`${OPPORTUNITIES}/searchOpportunityProducts`, c => {
    // Only the page number is passed on, so the page size is the default of `paginate`. The 13
    // products of `RICH` and the empty list of `SPARSE` try out both ends.
    const { opportunityId, page: pageNumber } = c.req.query()
    return c.json(paginate(find(opportunities, opportunityId).products, pageNumber))
  })

  // The app can ask this before it opens an edit form: null means that the user may change the
  // record, and otherwise the request is rejected.
  app.get(`${OPPORTUNITIES}/check-rule-update`, c => {
    checkPermission(c.var.user, find(opportunities, c.req.query('opportunityId')))
    return c.json(null)
  })

  // This GET request changes data. After it the opportunity has status '3', so a second call is
  // rejected by the status check and can't create another target.
  app.get(`${OPPORTUNITIES}/convert`, c => {
    const opportunity = find(opportunities, c.req.query('opportunityId'))
    checkPermission(c.var.user, opportunity)
    if (opportunity.status !== '1') reject('Cơ hội bán không còn hiệu lực')
    if (opportunity.products.length === 0) reject('Cơ hội bán chưa có sản phẩm')
    // The creator is the user who converts the record, who may be a manager and not the RM.
    convertToTarget(opportunity, { creator: c.var.user.username })
    return c.json(null)
  })

  app.post(OPPORTUNITIES, async c => {
    const { customerCode, opportunityBranch, assignTo, productDTOList } = await c.req.json()
    const company = findCompany(customerCode, 'code')
    if (!company) reject('Không tìm thấy khách hàng')
    const opportunity: Opportunity = {
      ...newRecord(company, 'CHB', { creator: c.var.user.username }),
      products: withIds(productDTOList),
    }
    // The record starts with the company's branch and RM, and this replaces them with the
    // requested ones after checking. It runs before the record is added to the list, so a rejected
    // request stores no opportunity.
    updateRecord(opportunity, { branch: opportunityBranch, rm: assignTo, status: '1' })
    opportunities.unshift(opportunity)
    return c.json(null)
  })

  // `productDTOList` lists only the changes. Products with an id are removed from the opportunity, and
  // products without an id are added.
  app.put(OPPORTUNITIES, async c => {
    const body = await c.req.json()
    const opportunity = find(opportunities, body.id)
    // The permission is checked against the current branch and RM, before the update. A user can
    // therefore hand a record to another RM, and may lose the right to change it by doing so.
    checkPermission(c.var.user, opportunity)
    updateRecord(opportunity, { branch: body.opportunityBranch, rm: body.assignTo, status: body.status })
    const changes: (Product & { id?: number })[] = body.productDTOList
    // New products add undefined here, which removes nothing because every stored product has an
    // id. With products 11, 12 and 13, a list of id 12 and one product without an id leaves 11, 13
    // and the new one, which gets a fresh id.
    const taken = changes.map(({ id }) => id)
    opportunity.products = [
      ...opportunity.products.filter(({ id }) => !taken.includes(id)),
      ...withIds(changes.filter(({ id }) => id === undefined)),
    ]
    return c.json(null)
  })
}

const TARGETS = '/sale/v1.0/targets_onboarding'

function addTargetPaths(app: Sandbox) {
  app.post(`${TARGETS}/search`, async c => {
    const criteria = await c.req.json()
    const { targetCode: code, targetStatus: status, division: block, listTargetRMCode: rms } = criteria
    // The status is renamed here too, unlike in the opportunity search, where the body already
    // calls it `status`.
    const found = search(targets, { ...criteria, code, status, block, rms })
    const { content, ...rest } = paginate(found, c.req.query('page'), c.req.query('size'))
    return c.json({
      ...rest,
      content: content.map(record => ({
        ...customerFields(record),
        id: record.id,
        targetCode: record.code,
        targetStatus: record.status,
        customerName: record.company.name,
        opportunityCode: record.opportunity.code,
      })),
    })
  })

  app.get(`${TARGETS}/searchByCode`, c => {
    const found = find(targets, c.req.query('targetCode'))
    return c.json({
      targetCode: found.code,
      targetStatus: found.status,
      targetRMCode: rmName(found.rm) ?? null,
      targetBranchName: branchText(found),
      product: found.product,
      action: found.action,
      createdBy: found.creator,
      createdDate: found.created,
    })
  })

  app.get(`${TARGETS}/check-rule-update`, c => {
    checkPermission(c.var.user, find(targets, c.req.query('id')))
    return c.json({})
  })

  // The fields have target names in the body and are mapped to the common ones for `updateRecord`.
  // Permission is checked first, so users without it don't learn whether their values were valid.
  app.post(`${TARGETS}/update`, async c => {
    const { id, targetBranchCode, targetRMCode, targetStatus } = await c.req.json()
    const target = find(targets, id)
    checkPermission(c.var.user, target)
    updateRecord(target, { branch: targetBranchCode, rm: targetRMCode, status: targetStatus })
    return c.json({})
  })

  app.get(`${TARGETS}/convert`, c => {
    const target = find(targets, c.req.query('id'))
    checkPermission(c.var.user, target)
    // Only an open target can be converted. `convertToSale` then sets status '3', which blocks a
    // repeated conversion.
    if (target.status !== '1') reject('Mục tiêu bán không còn hiệu lực')
    convertToSale(target, { creator: c.var.user.username })
    return c.json({})
  })
}

const SALES = '/sale/v1.0/sales_onboarding'

function addSalePaths(app: Sandbox) {
  app.post(`${SALES}/search`, async c => {
    const criteria = await c.req.json()
    const { saleCode: code, saleStatus: status, division: block, listSaleRMCode: rms } = criteria
    // Sales pass through the same `search` as the other stages, so its rules for missing criteria
    // and records without an RM hold here as well.
    const found = search(sales, { ...criteria, code, status, block, rms })
    const { content, ...rest } = paginate(found, c.req.query('page'), c.req.query('size'))
    return c.json({
      ...rest,
      content: content.map(record => ({
        ...customerFields(record),
        id: record.id,
        saleCode: record.code,
        saleStatus: record.status,
        customerName: record.company.name,
        targetCode: record.target.code,
        opportunityCode: record.target.opportunity.code,
      })),
    })
  })

  // The product is read through the target, since a sale has no product of its own.
  app.get(`${SALES}/searchByCode`, c => {
    const found = find(sales, c.req.query('saleCode'))
    return c.json({
      saleCode: found.code,
      saleStatus: found.status,
      saleRMCode: rmName(found.rm) ?? null,
      saleBranchName: branchText(found),
      product: found.target.product,
      createdBy: found.creator,
      createdDate: found.created,
    })
  })

  app.get(`${SALES}/check-rule-update`, c => {
    checkPermission(c.var.user, find(sales, c.req.query('id')))
    return c.json(null)
  })

  // Updating a sale changes only the sale. Its target and opportunity keep their own branch, RM
  // and status.
  app.post(`${SALES}/update`, async c => {
    const { id, saleBranchCode, saleRMCode, saleStatus } = await c.req.json()
    const sale = find(sales, id)
    checkPermission(c.var.user, sale)
    updateRecord(sale, { branch: saleBranchCode, rm: saleRMCode, status: saleStatus })
    return c.json(null)
  })
}
