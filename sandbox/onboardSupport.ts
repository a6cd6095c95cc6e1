import dayjs from 'dayjs'
import { customers, industries, seenBy } from './companies'
import { pdf, zip } from './documents'
import { fits, page, refuse, type Sandbox } from './helpers'
import { notify } from './notifications'
import { paper } from './pictures'
import { type Person, people } from './staff'
import { decision, find, requests, STUMBLING, type SupportRequest, storedFile } from './supportRequests'

const kinds: Record<string, string> = {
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
  startDate?: number | ''
  endDate?: number | ''
  [text: string]: unknown
}

/** The texts of a search and what they look in. */
const searched: Record<string, string[]> = {
  nameInfo: ['nameInfo'],
  mstInfo: ['mstInfo'],
  phone: ['phone'],
  emailInfo: ['email'],
  cbtnRm: ['rmCbtn', 'nameCbtn'],
  cbqlRm: ['rmCbql', 'nameCbql'],
  rmCode: ['rmCode', 'nameRm'],
}

function search(user: Person, asked: Search) {
  const { status = [], step, startDate, endDate } = asked
  return requests
    .filter(({ company }) => seenBy(user)(company))
    .filter(
      ({ record, created }) =>
        (status.length === 0 || status.includes(record.status)) &&
        (!step || record.step === step) &&
        !(startDate && created.isBefore(startDate)) &&
        !(endDate && created.isAfter(dayjs(endDate).add(1, 'day'))) &&
        Object.entries(searched).every(([text, fields]) =>
          fields.some(field => fits(String(record[field] ?? ''), String(asked[text] ?? ''))),
        ),
    )
}

const toApprove = (user: Person, asked: Search) => (user.manages.length > 0 ? search(user, asked) : [])

function listed(found: SupportRequest[], { pageNumber, pageSize }: Search) {
  const rows = page(found, pageNumber, pageSize)
  return { ...rows, content: rows.content.map(({ record }) => record) }
}

/** The manager's word on a request, of which the RM hears. */
function decide({ record }: SupportRequest, user: Person, status: '03' | '04', reason: string) {
  Object.assign(record, { status }, decision(user, reason))
  const rm = people.find(({ code }) => code !== '' && code === record.rmCode)
  const [notificationType, verb] =
    status === '04' ? ['NOTIFY_APPROVE_QELTO', 'phê duyệt'] : ['NOTIFY_REJECT_QELTO', 'từ chối']
  if (rm)
    notify(rm.username, { notificationType, content: `${user.fullName} đã ${verb} yêu cầu ${record.id}` })
}

function finish({ record }: SupportRequest, reason: string) {
  Object.assign(record, { status: '05', reason, updateFinishDate: new Date().toISOString() })
}

/** Runs the steps of an approval that have not succeeded yet. */
function register({ record }: SupportRequest) {
  const isFirst = record.infoApproves.length === 0
  const done = (name: number) => record.infoApproves.some(step => step.name === name && step.status)
  const fails = (name: number) => record.id === STUMBLING && (name === 3 || name === 5)
  record.infoApproves = [4, 2, 5, 1, 3].map(name => ({
    name,
    status: done(name) || (isFirst && !fails(name)),
  }))
  return record.infoApproves.every(({ status }) => status)
}

const tried = new Set<string>()

/** What an RM has changed of a registration. */
function change({ record, services }: SupportRequest, draft: Record<string, unknown>) {
  const { rsId, scope, codePackageService, phoneNumber, emailAccountNumber, ...rest } = draft
  const { startDate, receiveFrequency, ...fields } = rest
  Object.assign(record, fields)
  const given = Object.entries({ codePackageService, startDate, receiveFrequency })
  Object.assign(services, Object.fromEntries(given.filter(([, value]) => value !== undefined)))
  Object.assign([services.infoAccountNumbers].flat()[0] ?? {}, phoneNumber, emailAccountNumber)
}

/** Parent industries by the first two digits of theirs. */
const parents = [...new Set(industries.map(({ key }) => key.slice(0, 2)))].map(id => ({
  id,
  loanPurpose: `Nhóm ngành ${industries.find(({ key }) => key.startsWith(id))?.value}`,
}))

const RM = '/customer-org/v1.0/velquin-rm'
const CONTRACTS = '/sale/v1.0/onboarding-account'

/** Requests for help with a customer's way into the online channel; supportRequests.ts tells which there are. */
export function addOnboardSupport(app: Sandbox) {
  app.post(`${RM}/search-data-qelto`, async c => {
    const asked = await c.req.json<Search>()
    return c.json(listed(search(c.var.user, asked), asked))
  })
  app.post(`${RM}/search-data-qelto-manager`, async c => {
    const asked = await c.req.json<Search>()
    return c.json(listed(toApprove(c.var.user, asked), asked))
  })
  app.get(`${RM}/count-status-data`, c =>
    c.json({ content: [search(c.var.user, { status: ['01'] }).length] }),
  )
  app.get(`${RM}/count-status-data-manager`, c => {
    const { length } = toApprove(c.var.user, { status: ['02'] })
    return c.json({ content: length > 0 ? [length] : [] })
  })

  // The check of the papers

  app.get(`${RM}/check-dkkd`, c => {
    const number = c.req.query('dkkd') ?? ''
    if (customers.some(({ registrationNumber }) => registrationNumber === number)) {
      return c.json({ ischek: false, id: 1 })
    }
    return c.json(/^0[1-4]/.test(number) ? { ischek: true, id: null } : { ischek: false, id: 2 })
  })

  app.get(`${RM}/qelto/get-image`, c => {
    const { record } = find(c.req.query('id'))
    const count = record.id === 1001 ? 7 : record.id % 4
    const [width, height] = c.req.query('option') === '0' ? [160, 110] : [800, 1130]
    return c.json({
      image: Array.from({ length: count }, (_, seed) => paper(width, height, seed).toString('base64')),
    })
  })

  // The registration

  app.get(`${RM}/qelto/ca/get-image`, c => {
    const { record } = find(c.req.query('id'))
    const typeId = Number(c.req.query('typeId'))
    // A company without a chief accountant has no papers of one.
    const isMissing = [4, 5, 6].includes(typeId) && record.infoChfAccountant !== '2'
    const pictures = isMissing ? [] : [typeId, typeId + 3].map(seed => paper(800, 560, seed))
    return c.json({ imageConvertList: pictures.map(image => ({ image: image.toString('base64') })) })
  })
  app.get(`${RM}/qelto/ca/industry`, c => c.json({ data: parents }))
  app.get(`${RM}/qelto/ca/industrySub`, c => {
    const { id = '' } = c.req.query()
    const found = industries.filter(({ key }) => id && key.startsWith(id))
    return c.json({ data: found.map(({ key, value }) => ({ id: key, loanPurpose: value })) })
  })
  app.get(`${RM}/ca/getAccount`, c => c.json(find(c.req.query('id')).services))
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
    const { infoApproves } = find(c.req.query('id')).record
    return c.json(infoApproves.length > 0 ? { infoApproves } : {})
  })
  app.get(`${RM}/ca/approveCa`, c => {
    const found = find(c.req.query('id'))
    const isRegistered = register(found)
    if (isRegistered) decide(found, c.var.user, '04', c.req.query('reason') ?? '')
    else Object.assign(found.record, decision(c.var.user, ''))
    const { updateDateCbql, nameCbql, reasonCbql, rmCbql, infoApproves } = found.record
    const status = isRegistered ? 'SUCCESS' : 'FAIL'
    return c.json({ updateDateCbql, nameCbql, reasonCbql, rmCbql, infoApproves, status })
  })
  app.get(`${RM}/ca/callRegister`, c => {
    const { id, name } = c.req.query()
    const step = find(id).record.infoApproves.find(step => String(step.name) === name)
    // Each step succeeds at the second try.
    const isAgain = tried.has(`${id} ${name}`)
    tried.add(`${id} ${name}`)
    if (!step || !isAgain) return c.json({ status: false, date: 5 })
    step.status = 1
    return c.json({ status: true, date: null })
  })
  app.post(`${RM}/ca/send/:id`, async c => {
    const found = find(c.req.param('id'))
    change(found, await c.req.json())
    found.record.status = '02'
    return c.json({})
  })
  app.post(`${RM}/ca/finish/:id`, async c => {
    const { reason } = await c.req.json<{ reason: string }>()
    finish(find(c.req.param('id')), reason)
    return c.json({})
  })
  app.post(`${RM}/ca/reject/:id`, async c => {
    const { reason } = await c.req.json<{ reason: string }>()
    decide(find(c.req.param('id')), c.var.user, '03', reason)
    return c.json({})
  })
  app.get(`${RM}/ca/downloadImage/:id`, c => {
    const { record } = find(c.req.param('id'))
    const file = zip({ 'ho-so.txt': `Hồ sơ của ${record.vietnameseName}` })
    return c.body(new Uint8Array(file), 200, { 'Content-Type': 'application/zip' })
  })
  app.get(`${RM}/ca/get-list-file`, c => {
    const { company } = find(c.req.query('Id'))
    const contract = pdf('HOP DONG DICH VU', [company.name, company.address])
    if (c.req.query('param') === '2') {
      return c.body(new Uint8Array(contract), 200, { 'Content-Type': 'application/pdf' })
    }
    const file = zip({ 'hop-dong.txt': company.name, 'cam-ket.txt': 'Cam kết bổ sung kế toán trưởng' })
    return c.body(new Uint8Array(file), 200, { 'Content-Type': 'application/zip' })
  })
  app.put(`${RM}/ca/:id`, async c => {
    change(find(c.req.param('id')), await c.req.json())
    return c.json({})
  })

  // One request

  app.get(`${RM}/:id`, c => c.json(find(c.req.param('id')).record))
  app.put(`${RM}/:id`, async c => {
    const found = find(c.req.param('id'))
    const { step: status, reason, ...sent } = await c.req.json<Record<string, string>>()
    if (status === '02') {
      const { mst: updateMst, name: updateName, gttt: updateGttt, date: updateDateNdd } = sent
      Object.assign(found.record, { status, updateMst, updateName, updateGttt, updateDateNdd })
    } else if (status === '05') finish(found, reason ?? '')
    else if (status === '03' || status === '04') decide(found, c.var.user, status, reason ?? '')
    else refuse('Trạng thái không hợp lệ')
    return c.json({})
  })

  // The documents of a contract

  app.post(`${CONTRACTS}/upload-contract`, async c => {
    const { requestId, fileTypeValue, file } = await c.req.parseBody()
    const { files } = find(String(requestId))
    if (!(file instanceof File)) refuse('Không nhận được tệp', 400)
    const stored = storedFile(file.type, Buffer.from(await file.arrayBuffer()))
    files.set(String(fileTypeValue), [...(files.get(String(fileTypeValue)) ?? []), stored])
    return c.text(stored.fileId)
  })
  app.get(`${CONTRACTS}/download-file-contract`, c => {
    const { requestId, type = '' } = c.req.query()
    const { files } = find(requestId)
    return c.json({ [kinds[type] ?? type]: files.get(type) ?? null })
  })
  app.delete(`${CONTRACTS}/delete-contract-by-file-id`, c => {
    const holders = requests.flatMap(({ files }) => [...files].map(([kind, list]) => ({ files, kind, list })))
    const { docId } = c.req.query()
    const holder = holders.find(({ list }) => list.some(({ fileId }) => fileId === docId))
    if (!holder) refuse('Không tìm thấy tệp')
    holder.files.set(
      holder.kind,
      holder.list.filter(({ fileId }) => fileId !== docId),
    )
    return c.json({})
  })
  app.delete(`${CONTRACTS}/delete-contract-by-request-id`, c => {
    const { requestId, type = '' } = c.req.query()
    find(requestId).files.delete(type)
    return c.json({})
  })
  app.get('/file-management/v1.0/file/download-file-ecm', c => {
    const all = requests.flatMap(({ files }) => [...files.values()].flat())
    const found = all.find(({ fileId }) => fileId === c.req.query('fileId'))
    if (!found) refuse('Không tìm thấy tệp', 404)
    const content = Buffer.from(found.fileBase64, 'base64')
    return c.body(new Uint8Array(content), 200, { 'Content-Type': found.fileType })
  })
}
