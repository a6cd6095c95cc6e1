/*
 * Simulates the linking of bank cards to business customers, with requests kept in memory and
 * sample requests added when the module loads. A request starts as a draft, gets its cards through
 * an edit, is confirmed and is then approved or rejected; a rejected one can be edited and
 * confirmed again. The routes share the list of requests, the uploaded documents and the id
 * counters, so changes last until the process ends. Most routes look a request up by code or id
 * and check its status before they change it.
 */
import dayjs from 'dayjs'
import {
  type Company,
  contactsOf,
  customers,
  FAILING,
  findCompany,
  isVisibleTo,
  randomFor,
} from './companies'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { documentImage } from './pictures'
import { seeded } from './random'
import { type Person, people, unitName } from './staff'

/**
 * Apart from these two fields, a card holds whatever the client sent, and the detail route returns
 * it unchanged.
 */
type Card = { id: number; cardSerial: string; [field: string]: unknown }

type CardRequest = {
  company: Company
  /** 0 draft, 1 waiting for approval, 2 issued, 4 rejected. 3 isn't used. */
  status: number
  /**
   * The search filters by this time, and the samples are sorted by it.
   */
  updated: dayjs.Dayjs
  /**
   * Undefined for a draft that hasn't been confirmed. Confirming sets a manager of the branch, and
   * the decision replaces that with the user who made it.
   */
  manager?: Person
  cards: Card[]
  /** Ids of the attached documents. */
  documents: string[]
  /**
   * The fields sent by the client, plus the id and code given by createRequest. The status is kept
   * outside, so that a client can't change it by sending a field.
   */
  record: { id: number; code: string; [field: string]: unknown }
}

const random = seeded('cardIdentification')
/**
 * Newest first: createRequest puts new requests at the front, and the samples are sorted once
 * after they are made. A later edit changes the time but not the position.
 */
const requests: CardRequest[] = []
/** Maps the id of an uploaded document to its content in Base64. */
const uploads = new Map<string, string>()
/**
 * The counters are raised before use, so the first request gets id 1001 and the first card 5001.
 */
let lastId = 1000
let lastCardId = 5000
let lastDocument = 0

/** Document ids have 20 digits, which is too long for a JavaScript number. */
const newDocumentId = () => `12345678901234${String(++lastDocument).padStart(6, '0')}`

const isValidSerial = (serial: string) => /^[A-Z]{2}\d{8}$/.test(serial)
/** Whether a card is already linked to a customer. To test this, enter a serial number that ends in 0. */
const isIdentified = (serial: string) =>
  serial.endsWith('0') ||
  requests.some(({ status, cards }) => status === 2 && cards.some(({ cardSerial }) => cardSerial === serial))

/**
 * Derives the account numbers from the customer code, so nothing has to be stored: 18207112 gives
 * 191820711201, 191820711202 and 191820711208.
 */
function accountsOf({ code }: Company) {
  return ['01', '02', '08'].map(end => `19${code}${end}`)
}

function releasersOf(company: Company) {
  // A generator for this company and purpose replaces the shared one, so repeated calls give the
  // same dates and don't disturb the sample requests.
  const random = randomFor(company, 'releasers')
  return contactsOf(company).map(({ name, idCard, phone, email }, index) => ({
    id: index + 1,
    userId: `${company.code}_${index + 1}`,
    userName: name,
    identityNo: idCard,
    dateIssue: dayjs(random.date(2016, 2024)).format('DD/MM/YYYY'),
    placeIssue: 'Cục Cảnh sát QLHC về TTXH',
    phone,
    email,
  }))
}

/**
 * Adds a request without cards or documents to the front of the list and returns the stored
 * object, which addSampleRequest goes on to fill. The id and code are set after the spread, so
 * they win over any that the client sent. Id 1001 gets the code HS101001.
 */
function createRequest(company: Company, status: number, fields: Record<string, unknown>) {
  const id = ++lastId
  const request: CardRequest = {
    company,
    status,
    updated: dayjs(),
    cards: [],
    documents: [],
    record: { ...fields, id, code: `HS${100_000 + id}` },
  }
  requests.unshift(request)
  return request
}

/**
 * Takes the first person who manages the branch, or undefined if nobody does.
 */
const managerOf = ({ branch }: Company) => people.find(({ manages }) => manages.includes(branch))

function addSampleRequest(company: Company, status: number) {
  const rm = people.find(({ code }) => code === company.rm)
  // This customer's sample request has no releaser, so its releaser fields are undefined.
  const [releaser] = company.code === FAILING ? [] : releasersOf(company)
  const [account = '', paymentAccount = ''] = accountsOf(company)
  const request = createRequest(company, status, {
    issuingFree: random.pick([0, 50, 100]),
    annualFree: random.pick([0, 50, 100]),
    campaign: random.pick([null, 'Thẻ doanh nghiệp 2026', 'Ưu đãi khách hàng mới']),
    rmCode: company.rm,
    rmName: rm?.fullName,
    branchCode: company.branch,
    branchName: unitName(company.branch),
    lineOfCredit: 0,
    releaserId: releaser?.id,
    releaserUserId: releaser?.userId,
    releaserName: releaser?.userName,
  })
  // Replaces the current time set by createRequest with one up to 600 hours, or 25 days, back.
  // This is why the samples need sorting afterwards.
  request.updated = dayjs().subtract(random.number(0, 25 * 24), 'hour')
  request.manager = status === 0 ? undefined : managerOf(company)
  // These documents have ids but no uploaded content, so download-file draws an image for them.
  request.documents = [1, 2].map(() => newDocumentId())
  // The serial numbers have two letters and eight digits, as isValidSerial requires. The last
  // digit is drawn from 1 to 9, because isIdentified reports each serial that ends in 0 as linked.
  request.cards = Array.from({ length: random.number(1, 3) }, () => ({
    id: ++lastCardId,
    cardSerial: `KC${random.digits(7)}${random.number(1, 9)}`,
    cardId: Number(random.digits(10)),
    currentAccount: account,
    paymentAccount,
    deductionRate: random.pick(['F', 'M']),
    embossedName: 'NGUYEN VAN AN/CONG TY MAU',
    code: request.record.code,
  }))
}

/**
 * At most 36 customers of the first person, six rounds of the six statuses below. A full set gives
 * 18 requests that wait for approval and six each of drafts, issued and rejected ones.
 */
const customersOfHaNt = customers.filter(({ rm }) => rm === people[0]?.code).slice(0, 36)
const otherCustomers = customers.filter(({ rm }) => rm !== people[0]?.code).slice(0, 200)
for (const [index, company] of customersOfHaNt.entries())
  addSampleRequest(company, [0, 1, 1, 4, 1, 2][index % 6] ?? 0)
for (const company of otherCustomers) addSampleRequest(company, random.pick([0, 1, 1, 2, 4]))
requests.sort((a, b) => b.updated.diff(a.updated))

/** Customers whose account status doesn't allow linking a bank card. The keys are customer codes. */
const accountStatuses: Record<string, number> = {
  18207112: 7,
  18211690: 5,
  18214028: 1,
  18219855: 2,
  18223340: 4,
  18226073: 0,
}

/**
 * Compares as text, since ids are numbers in the record but strings in a query or form: "1001"
 * finds 1001.
 */
function find(key: 'id' | 'code', value: unknown) {
  const request = requests.find(({ record }) => String(record[key]) === String(value))
  if (!request) reject('Không tìm thấy hồ sơ')
  return request
}

/**
 * Drafts and rejected requests may still change. Those waiting for approval or already issued may
 * not.
 */
function rejectIfSubmitted({ status }: CardRequest) {
  if (status !== 0 && status !== 4) reject('Hồ sơ đã được gửi duyệt')
}

/**
 * An empty string in the status or a date switches that filter off, which is why these fields have
 * two types.
 */
type Search = {
  customerCode: string
  taxCode: string
  status: number | string
  page: number
  size: number
  updateDateFrom: number | ''
  updateDateTo: number | ''
}

const VISA = '/sale/v1.0/identification-visa'

/** Routes for linking bank cards to business customers. RMs request the linking, and managers approve it. */
export function addCardIdentification(app: Sandbox) {
  app.get('/sale/v1.0/onboarding-account/check-account-v2', c => {
    const { query, type } = c.req.query()
    const company =
      type === '1' ? findCompany(query, 'code') : findCompany(query, 'taxCode', 'registrationNumber')
    // An unknown company and one without a segment get the same answer. The visibility check comes
    // next, so the account status is given just for customers the user can see.
    if (!company?.segment) return c.json({ status: 0 })
    if (!isVisibleTo(c.var.user)(company)) return c.json({ status: 3, cardIdentification: true })
    return c.json({ status: accountStatuses[company.code] ?? 6, cardIdentification: true })
  })

  app.post(`${VISA}/search-card-identification`, async c => {
    const criteria = await c.req.json<Search>()
    // The end date is inclusive: one day is added and the time must lie before that. If
    // updateDateTo is midnight at the start of 5 March, requests changed during 5 March are still
    // found.
    const found = requests.filter(
      ({ company, status, updated }) =>
        isVisibleTo(c.var.user)(company) &&
        (criteria.status === '' || status === Number(criteria.status)) &&
        matches(company.code, criteria.customerCode) &&
        matches(company.taxCode, criteria.taxCode) &&
        (criteria.updateDateFrom === '' || !updated.isBefore(criteria.updateDateFrom)) &&
        (criteria.updateDateTo === '' || updated.isBefore(dayjs(criteria.updateDateTo).add(1, 'day'))),
    )
    // Pages are cut before the rows are built. In the rows, each request whose id is divisible by
    // 5, such as 1005, has its customer code as a number instead of a string.
    const rows = paginate(found, criteria.page, criteria.size)
    return c.json({
      ...rows,
      content: rows.content.map(({ company, status, updated, manager, record }) => ({
        id: record.id,
        code: record.code,
        customerCode: record.id % 5 === 0 ? Number(company.code) : company.code,
        taxCode: company.taxCode,
        customerName: company.name,
        rmCode: record.rmCode,
        rmName: record.rmName,
        managerCode: manager?.hrsCode ?? null,
        managerName: manager?.fullName ?? null,
        updateDate: updated.valueOf(),
        status,
      })),
    })
  })

  app.get(`${VISA}/get-customer-info`, c => {
    const { taxCode, customerCode } = c.req.query()
    // The customer code goes first, and the tax code or registration number is tried if it finds
    // nothing.
    const company = findCompany(customerCode, 'code') ?? findCompany(taxCode, 'taxCode', 'registrationNumber')
    if (!company) reject('Không tìm thấy khách hàng')
    const [user] = contactsOf(company)
    const rm = people.find(({ code }) => code === company.rm)
    // Looks for a request that can still be edited. Its status goes into the response, or 0 if
    // there is none.
    const open = requests.find(request => request.company === company && [0, 4].includes(request.status))
    return c.json({
      customerCode: company.code,
      customerName: company.name,
      registrationNumber: company.registrationNumber,
      registrationIssuedDate: company.established,
      registrationIssuedAddress: 'Sở Kế hoạch và Đầu tư',
      rmCode: company.rm,
      rmName: rm?.fullName,
      cardUserName: user?.name,
      identificationNumber: user?.idCard,
      dateOfIssue: randomFor(company, 'card user').date(2016, 2024),
      placeOfIssue: 'Cục Cảnh sát QLHC về TTXH',
      phoneNumber: user?.phone,
      email: user?.email,
      address: company.address,
      status: open?.status ?? 0,
      listReleaser: releasersOf(company),
    })
  })

  app.post(`${VISA}/current-account`, async c => {
    const { customerId } = await c.req.json<{ customerId: string }>()
    const company = findCompany(customerId, 'code')
    // An unknown customer gets an empty list of accounts rather than an error.
    const accountInfos = company ? accountsOf(company).map(accountNumber => ({ accountNumber })) : []
    return c.json({ data: [{ accountInfos }] })
  })

  app.get(`${VISA}/get-iss-credit-card`, c => {
    const { serialId = '' } = c.req.query()
    // An invalid serial number gives an empty list, which differs from a valid one that isn't
    // linked yet and gives NEW.
    if (!isValidSerial(serialId)) return c.json([])
    return c.json([{ serialId, identifiStatus: isIdentified(serialId) ? 'DEFINE_APR' : 'NEW' }])
  })

  app.get(`${VISA}/detail`, c => {
    const { company, status, cards, documents, record } = find('code', c.req.query('code'))
    // The record is spread first, so the status and the customer's data below override fields of
    // the same name that a client has sent. Empty lists of cards and documents become null.
    return c.json({
      ...record,
      status,
      customername: company.name,
      customercode: company.code,
      registrationNumber: company.registrationNumber,
      accounts: cards.length > 0 ? cards : null,
      attachments: documents.length > 0 ? documents.map(ecmFileId => ({ ecmFileId })) : null,
    })
  })

  app.post(`${VISA}/create-identification`, async c => {
    // `rsId` and `scope` are taken out so that they don't end up in the stored record.
    const { rsId, scope, ...fields } = await c.req.json<Record<string, unknown>>()
    const company = findCompany(String(fields.customercode), 'code')
    if (!company) reject('Không tìm thấy khách hàng')
    const { id, code } = createRequest(company, 0, fields).record
    return c.json({ info: { id, code } })
  })

  app.post(`${VISA}/edit-identification`, async c => {
    const { rsId, scope, accountDTOS, ...sent } = await c.req.json<Record<string, unknown>>()
    const request = find('code', sent.code)
    // The code has found the request, and the id must belong to the same one. It must be a number,
    // as the comparison is strict.
    if (sent.id !== request.record.id) reject('Không tìm thấy hồ sơ')
    rejectIfSubmitted(request)
    // The app also sends fields that are stored elsewhere, such as the status. Ignore them here.
    const { id, code, status, accounts, attachments, image, ...fields } = sent
    // Merges the fields, so those that the client leaves out keep their old values.
    Object.assign(request.record, fields)
    // An array replaces the whole set of cards, and an empty one removes them all. Without an
    // array the cards stay as they are. Cards without an id get a new one, and the response
    // returns the cards so that the client learns these ids.
    if (Array.isArray(accountDTOS)) {
      request.cards = accountDTOS.map(({ position, validate, ...card }) => ({
        ...card,
        id: card.id ?? ++lastCardId,
      }))
    }
    request.updated = dayjs()
    return c.json({ accounts: request.cards })
  })

  app.put(`${VISA}/confirm`, c => {
    const request = find('code', c.req.query('code'))
    rejectIfSubmitted(request)
    // A new request has no cards, so at least one must be saved through edit-identification before
    // this step.
    if (request.cards.length === 0) reject('Hồ sơ chưa có thẻ')
    Object.assign(request, { status: 1, updated: dayjs(), manager: managerOf(request.company) })
    return c.json({})
  })

  app.post(`${VISA}/approve`, async c => {
    const { code, approved, note } = await c.req.json<{ code: string; approved: boolean; note: string }>()
    const request = find('code', code)
    // The right to decide depends on the request's branch, not on the manager stored when it was
    // confirmed, so anyone who manages the branch can do it.
    if (!c.var.user.manages.includes(request.company.branch)) reject('Bạn không có quyền phê duyệt hồ sơ này')
    if (request.status !== 1) reject('Hồ sơ không chờ phê duyệt')
    Object.assign(request, { status: approved ? 2 : 4, updated: dayjs(), manager: c.var.user })
    // The note goes into the record so that the detail route returns it with the other fields.
    Object.assign(request.record, { note })
    return c.json({ message: approved ? `Hồ sơ ${code} đã được phát hành thẻ` : '' })
  })

  app.delete(`${VISA}/delete-card-identification`, c => {
    const request = find('id', c.req.query('id'))
    // Stricter than rejectIfSubmitted: a rejected request can be edited but not deleted.
    if (request.status !== 0) reject('Hồ sơ đã được gửi duyệt')
    requests.splice(requests.indexOf(request), 1)
    return c.json({})
  })

  // Documents

  app.post(`${VISA}/save-file`, async c => {
    const { requestId, file } = await c.req.parseBody()
    // Found before the file is read, so an upload for an unknown request stores nothing.
    const request = find('id', requestId)
    // A form field may also arrive as plain text, which has no content to read as a file.
    if (!(file instanceof File)) reject('Không nhận được tệp', 400)
    const id = newDocumentId()
    uploads.set(id, Buffer.from(await file.arrayBuffer()).toString('base64'))
    request.documents.push(id)
    return c.text(id)
  })
  app.get(`${VISA}/download-file`, c => {
    const { docId = '' } = c.req.query()
    const request = requests.find(({ documents }) => documents.includes(docId))
    if (!request) reject('Không tìm thấy tệp')
    // The last six digits of the id are the document's serial part, so each document passes its
    // own number to the image: an id ending in 000007 gives 7. As a function, it runs just when
    // there is no uploaded content.
    const generateImage = () => documentImage(800, 1130, Number(docId.slice(-6))).toString('base64')
    return c.json({ fileBase64: uploads.get(docId) ?? generateImage() })
  })
  app.put(`${VISA}/delete-file`, c => {
    const { ecmDocId = '' } = c.req.query()
    // The default empty id is in no request's list, so a call without an id is rejected too.
    const request = requests.find(({ documents }) => documents.includes(ecmDocId))
    if (!request) reject('Không tìm thấy tệp')
    request.documents = request.documents.filter(id => id !== ecmDocId)
    return c.json({})
  })
}
