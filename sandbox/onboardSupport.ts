/*
 * Handles support requests for online banking from the RM's search to the manager's decision,
 * together with their pictures and contract files. The routes find a request and change its shared
 * record in place, so later searches and counts see the new status at once. Approvals and
 * rejections go through one function, which also notifies the RM; closing a request doesn't. A
 * registration that fails on approval can be repaired step by step and then approved again. The
 * general `:id` routes must stay after the fixed paths of the same depth, which they would
 * otherwise catch.
 */
import dayjs from 'dayjs'
import { customers, industries, isVisibleTo } from './companies'
import { pdf, zip } from './documents'
import { matches, paginate, reject, type Sandbox } from './helpers'
import { notify } from './notifications'
import { documentImage } from './pictures'
import { type Person, people } from './staff'
import {
  createFile,
  decisionFields,
  FAILING_REGISTRATION,
  findRequest,
  requests,
  type SupportRequest,
} from './supportRequests'

/**
 * Names the field under which `download-file-contract` returns the files of a type. A type that
 * isn't listed here is used as the field name itself.
 */
const fieldByFileType: Record<string, string> = {
  16: 'contractOnboard',
  17: 'appointmentChiefAccountant',
  18: 'identificationChiefAccountant',
  19: 'commitmentChiefAccountant',
}

type Search = {
  pageNumber?: number
  pageSize?: number
  status?: string[]
  step?: string
  /**
   * Timestamps in milliseconds, or an empty string for no limit.
   */
  startDate?: number | ''
  endDate?: number | ''
  [text: string]: unknown
}

/** Maps each search criterion to the record fields that it searches. */
const searchedFields: Record<string, string[]> = {
  nameInfo: ['nameInfo'],
  mstInfo: ['mstInfo'],
  phone: ['phone'],
  emailInfo: ['email'],
  cbtnRm: ['rmCbtn', 'nameCbtn'],
  cbqlRm: ['rmCbql', 'nameCbql'],
  rmCode: ['rmCode', 'nameRm'],
}

function search(user: Person, criteria: Search) {
  // Conditions are combined with "and", but a text criterion needs a match in just one of its
  // fields: `cbtnRm` finds a request by `rmCbtn` or by `nameCbtn`. An empty status list accepts
  // every status.
  const { status = [], step, startDate, endDate } = criteria
  return requests
    .filter(({ company }) => isVisibleTo(user)(company))
    .filter(
      ({ record, created }) =>
        (status.length === 0 || status.includes(record.status)) &&
        (!step || record.step === step) &&
        !(startDate && created.isBefore(startDate)) &&
        !(endDate && created.isAfter(dayjs(endDate).add(1, 'day'))) &&
        Object.entries(searchedFields).every(([text, fields]) =>
          fields.some(field => matches(String(record[field] ?? ''), String(criteria[text] ?? ''))),
        ),
    )
}

/**
 * Users who manage nobody get an empty result instead of an error.
 */
const searchAsManager = (user: Person, criteria: Search) =>
  user.manages.length > 0 ? search(user, criteria) : []

function toListPage(found: SupportRequest[], { pageNumber, pageSize }: Search) {
  const rows = paginate(found, pageNumber, pageSize)
  // Returns just the records. The company, services and files of a request stay on the server.
  return { ...rows, content: rows.content.map(({ record }) => record) }
}

/** Saves a manager's approval or rejection of a support request, and notifies the RM. */
function saveDecision({ record }: SupportRequest, user: Person, status: '03' | '04', reason: string) {
  Object.assign(record, { status }, decisionFields(user, reason))
  // The test for an empty code keeps a request without an RM from matching a person without a
  // code. In that case, the decision is saved but nobody is notified.
  const rm = people.find(({ code }) => code !== '' && code === record.rmCode)
  const [notificationType, verb] =
    status === '04' ? ['NOTIFY_APPROVE_QELTO', 'phê duyệt'] : ['NOTIFY_REJECT_QELTO', 'từ chối']
  if (rm)
    notify(rm.username, { notificationType, content: `${user.fullName} đã ${verb} yêu cầu ${record.id}` })
}

function closeRequest({ record }: SupportRequest, reason: string) {
  Object.assign(record, { status: '05', reason, updateFinishDate: new Date().toISOString() })
}

/**
 * The first call runs all steps of a registration. Later calls only check whether the steps have succeeded.
 */
function runRegistration({ record }: SupportRequest) {
  // An empty list means that the registration hasn't run yet. From the second call on, a step
  // counts as successful only if it already was.
  const isFirst = record.infoApproves.length === 0
  // Reads the old list, which is replaced only after `map` has finished. A status of 1, set by
  // `callRegister`, counts as success and becomes true in the new list.
  const done = (name: number) => record.infoApproves.some(step => step.name === name && step.status)
  // For the failing registration, the first run completes steps 4, 2 and 1, but not 5 and 3. Once
  // `callRegister` has repaired both, the next run succeeds.
  const fails = (name: number) => record.id === FAILING_REGISTRATION && (name === 3 || name === 5)
  record.infoApproves = [4, 2, 5, 1, 3].map(name => ({
    name,
    status: done(name) || (isFirst && !fails(name)),
  }))
  return record.infoApproves.every(({ status }) => status)
}

/**
 * Holds the request id and step name of each retry until the server restarts.
 */
const attemptedSteps = new Set<string>()

/** Saves the RM's changes to a company's registration for online banking. */
function updateRegistration({ record, services }: SupportRequest, draft: Record<string, unknown>) {
  // `rsId` and `scope` are taken out so that they don't end up in the record. The service settings
  // and the contact data of the account are stored separately from it, and the remaining fields
  // are copied to the record.
  const { rsId, scope, codePackageService, phoneNumber, emailAccountNumber, ...rest } = draft
  const { startDate, receiveFrequency, ...fields } = rest
  Object.assign(record, fields)
  const given = Object.entries({ codePackageService, startDate, receiveFrequency })
  // Settings missing from the draft are left out, because copying undefined would erase the stored
  // values. A null is copied.
  Object.assign(services, Object.fromEntries(given.filter(([, value]) => value !== undefined)))
  // `infoAccountNumbers` can be a single account or a list, and `flat` covers both. Only the first
  // account is changed. If there is none, the values go to a temporary object and are lost.
  Object.assign([services.infoAccountNumbers].flat()[0] ?? {}, phoneNumber, emailAccountNumber)
}

/** Industry groups. The code of an industry starts with the id of its group. */
const industryGroups = [...new Set(industries.map(({ key }) => key.slice(0, 2)))].map(id => ({
  id,
  loanPurpose: `Nhóm ngành ${industries.find(({ key }) => key.startsWith(id))?.value}`,
}))

const RM = '/customer-org/v1.0/velquin-rm'
const CONTRACTS = '/sale/v1.0/onboarding-account'

/** Routes for onboarding support, which helps companies to register for online banking. */
export function addOnboardSupport(app: Sandbox) {
  app.post(`${RM}/search-data-qelto`, async c => {
    const criteria = await c.req.json<Search>()
    return c.json(toListPage(search(c.var.user, criteria), criteria))
  })
  app.post(`${RM}/search-data-qelto-manager`, async c => {
    const criteria = await c.req.json<Search>()
    return c.json(toListPage(searchAsManager(c.var.user, criteria), criteria))
  })
  app.get(`${RM}/count-status-data`, c =>
    c.json({ content: [search(c.var.user, { status: ['01'] }).length] }),
  )
  app.get(`${RM}/count-status-data-manager`, c => {
    // Without waiting requests, the manager's count is an empty list, whereas the RM's count above
    // is then a list with 0.
    const { length } = searchAsManager(c.var.user, { status: ['02'] })
    return c.json({ content: length > 0 ? [length] : [] })
  })

  // Check of a company's documents, such as the business registration

  app.get(`${RM}/check-dkkd`, c => {
    const number = c.req.query('dkkd') ?? ''
    // Three outcomes: the number of an existing customer fails with id 1, another number starting
    // with 01 to 04 passes, and the rest fail with id 2.
    if (customers.some(({ registrationNumber }) => registrationNumber === number)) {
      return c.json({ ischek: false, id: 1 })
    }
    return c.json(/^0[1-4]/.test(number) ? { ischek: true, id: null } : { ischek: false, id: 2 })
  })

  app.get(`${RM}/qelto/get-image`, c => {
    const { record } = findRequest(c.req.query('id'))
    // Request 1001 has seven pictures. The others have 0 to 3, depending on the id: 1004 has none
    // and 1006 has two.
    const count = record.id === 1001 ? 7 : record.id % 4
    const [width, height] = c.req.query('option') === '0' ? [160, 110] : [800, 1130]
    return c.json({
      image: Array.from({ length: count }, (_, seed) =>
        documentImage(width, height, seed).toString('base64'),
      ),
    })
  })

  // Endpoints for online banking registration (`ca` in their paths)

  app.get(`${RM}/qelto/ca/get-image`, c => {
    const { record } = findRequest(c.req.query('id'))
    const typeId = Number(c.req.query('typeId'))
    // Types 4 to 6 are documents of the chief accountant. Some companies have no chief accountant.
    const isMissing = [4, 5, 6].includes(typeId) && record.infoChfAccountant !== '2'
    // Two pictures for each type, with different seeds: type 1 uses 1 and 4.
    const pictures = isMissing ? [] : [typeId, typeId + 3].map(seed => documentImage(800, 560, seed))
    return c.json({ imageConvertList: pictures.map(image => ({ image: image.toString('base64') })) })
  })
  app.get(`${RM}/qelto/ca/industry`, c => c.json({ data: industryGroups }))
  app.get(`${RM}/qelto/ca/industrySub`, c => {
    const { id = '' } = c.req.query()
    // Every key starts with an empty string, so without the test for `id`, a missing id would
    // return all industries.
    const found = industries.filter(({ key }) => id && key.startsWith(id))
    return c.json({ data: found.map(({ key, value }) => ({ id: key, loanPurpose: value })) })
  })
  app.get(`${RM}/ca/getAccount`, c => c.json(findRequest(c.req.query('id')).services))
  app.post(`${RM}/ca/packageService`, c =>
    c.json({
      listServicePck: [
        { code: 'BASIC', name: 'Gói cơ bản' },
        { code: 'PLUS', name: 'Gói nâng cao' },
        { code: 'PREMIUM', name: 'Gói cao cấp' },
      ],
    }),
  )
  app.get(`${RM}/ca/detailRegister`, c => {
    const { infoApproves } = findRequest(c.req.query('id')).record
    // The object stays empty until `approveCa` has run for the first time.
    return c.json(infoApproves.length > 0 ? { infoApproves } : {})
  })
  app.get(`${RM}/ca/approveCa`, c => {
    const found = findRequest(c.req.query('id'))
    const isRegistered = runRegistration(found)
    // If all steps succeeded, the request gets status 04 and the RM is notified. Otherwise, the
    // manager's details are saved with an empty reason and the status stays the same, so the
    // approval can be repeated.
    if (isRegistered) saveDecision(found, c.var.user, '04', c.req.query('reason') ?? '')
    else Object.assign(found.record, decisionFields(c.var.user, ''))
    const { updateDateCbql, nameCbql, reasonCbql, rmCbql, infoApproves } = found.record
    const status = isRegistered ? 'SUCCESS' : 'FAIL'
    return c.json({ updateDateCbql, nameCbql, reasonCbql, rmCbql, infoApproves, status })
  })
  app.get(`${RM}/ca/callRegister`, c => {
    const { id, name } = c.req.query()
    const step = findRequest(id).record.infoApproves.find(step => String(step.name) === name)
    // To simulate errors, the first retry of a failed registration step fails, and the second succeeds.
    const isAgain = attemptedSteps.has(`${id} ${name}`)
    // The attempt is recorded after the lookup above, so the current call doesn't count as its own
    // earlier attempt.
    attemptedSteps.add(`${id} ${name}`)
    if (!step || !isAgain) return c.json({ status: false, date: 5 })
    // This repairs the step but doesn't approve the request. That takes another call of
    // `approveCa`, which then finds the step done.
    step.status = 1
    return c.json({ status: true, date: null })
  })
  app.post(`${RM}/ca/send/:id`, async c => {
    const found = findRequest(c.req.param('id'))
    updateRegistration(found, await c.req.json())
    // Set after the draft is copied, so a status in the draft can't replace it. Status 02 is the
    // one that the manager's count looks for.
    found.record.status = '02'
    return c.json({})
  })
  app.post(`${RM}/ca/finish/:id`, async c => {
    const { reason } = await c.req.json<{ reason: string }>()
    closeRequest(findRequest(c.req.param('id')), reason)
    return c.json({})
  })
  app.post(`${RM}/ca/reject/:id`, async c => {
    const { reason } = await c.req.json<{ reason: string }>()
    saveDecision(findRequest(c.req.param('id')), c.var.user, '03', reason)
    return c.json({})
  })
  app.get(`${RM}/ca/downloadImage/:id`, c => {
    const { record } = findRequest(c.req.param('id'))
    const file = zip({ 'ho-so.txt': `Hồ sơ của ${record.vietnameseName}` })
    return c.body(new Uint8Array(file), 200, { 'Content-Type': 'application/zip' })
  })
  app.get(`${RM}/ca/get-list-file`, c => {
    const { company } = findRequest(c.req.query('Id'))
    const contract = pdf('HOP DONG DICH VU', [company.name, company.address])
    // With `param` 2, the answer is the contract as a PDF, otherwise a ZIP file with two texts.
    if (c.req.query('param') === '2') {
      return c.body(new Uint8Array(contract), 200, { 'Content-Type': 'application/pdf' })
    }
    const file = zip({ 'hop-dong.txt': company.name, 'cam-ket.txt': 'Cam kết bổ sung kế toán trưởng' })
    return c.body(new Uint8Array(file), 200, { 'Content-Type': 'application/zip' })
  })
  app.put(`${RM}/ca/:id`, async c => {
    // Saves the draft like `ca/send`, but doesn't set status 02.
    updateRegistration(findRequest(c.req.param('id')), await c.req.json())
    return c.json({})
  })

  // Read and update a support request

  app.get(`${RM}/:id`, c => c.json(findRequest(c.req.param('id')).record))
  app.put(`${RM}/:id`, async c => {
    const found = findRequest(c.req.param('id'))
    // The body's `step` is the new status. Status 02 stores the corrected company data under the
    // record's own field names, 05 closes the request, and 03 and 04 save a decision. Other values
    // are rejected without changing the record.
    const { step: status, reason, ...sent } = await c.req.json<Record<string, string>>()
    if (status === '02') {
      const { mst: updateMst, name: updateName, gttt: updateGttt, date: updateDateNdd } = sent
      Object.assign(found.record, { status, updateMst, updateName, updateGttt, updateDateNdd })
    } else if (status === '05') closeRequest(found, reason ?? '')
    else if (status === '03' || status === '04') saveDecision(found, c.var.user, status, reason ?? '')
    else reject('Trạng thái không hợp lệ')
    return c.json({})
  })

  // Contract documents

  app.post(`${CONTRACTS}/upload-contract`, async c => {
    const { requestId, fileTypeValue, file } = await c.req.parseBody()
    const { files } = findRequest(String(requestId))
    if (!(file instanceof File)) reject('Không nhận được tệp', 400)
    const stored = createFile(file.type, Buffer.from(await file.arrayBuffer()))
    // A type can have several files, so the new one is added to those already there.
    files.set(String(fileTypeValue), [...(files.get(String(fileTypeValue)) ?? []), stored])
    return c.text(stored.fileId)
  })
  app.get(`${CONTRACTS}/download-file-contract`, c => {
    const { requestId, type = '' } = c.req.query()
    const { files } = findRequest(requestId)
    // The answer has a single field: type 16 gives `contractOnboard`. It is null if nothing was
    // stored under the type.
    return c.json({ [fieldByFileType[type] ?? type]: files.get(type) ?? null })
  })
  app.delete(`${CONTRACTS}/delete-contract-by-file-id`, c => {
    // The request isn't known here, so the files of all requests are searched. Each entry keeps
    // its map and type, which are needed to write the shortened list back.
    const holders = requests.flatMap(({ files }) => [...files].map(([kind, list]) => ({ files, kind, list })))
    const { docId } = c.req.query()
    const holder = holders.find(({ list }) => list.some(({ fileId }) => fileId === docId))
    if (!holder) reject('Không tìm thấy tệp')
    // Deleting the last file leaves an empty list under the type, so a later download returns an
    // empty list. Deleting by request id removes the type, which then gives null.
    holder.files.set(
      holder.kind,
      holder.list.filter(({ fileId }) => fileId !== docId),
    )
    return c.json({})
  })
  app.delete(`${CONTRACTS}/delete-contract-by-request-id`, c => {
    const { requestId, type = '' } = c.req.query()
    findRequest(requestId).files.delete(type)
    return c.json({})
  })
  app.get('/file-management/v1.0/file/download-file-ecm', c => {
    const all = requests.flatMap(({ files }) => [...files.values()].flat())
    const found = all.find(({ fileId }) => fileId === c.req.query('fileId'))
    if (!found) reject('Không tìm thấy tệp', 404)
    // Files are stored as base64 text and must be decoded to get the original bytes.
    const content = Buffer.from(found.fileBase64, 'base64')
    return c.body(new Uint8Array(content), 200, { 'Content-Type': found.fileType })
  })
}
