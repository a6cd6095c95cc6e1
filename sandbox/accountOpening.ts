/*
 * Holds the endpoints that take a company's request from choosing an account number to the open
 * account. Handlers look up a shared request object and change it in place, so a later call sees
 * what an earlier one stored. Changes to company data, signatories or documents go through
 * `updateRequest`, which makes old signatures and the last screening out of date. Mere progress is
 * written straight to `account` and leaves both alone. The final steps sit in the table
 * `processSteps`, which one loop turns into endpoints.
 */
import { decryptForUser } from './cipher'
import { customers } from './companies'
import { reject, type Sandbox } from './helpers'
import { notify } from './notifications'
import {
  APPROVAL_CODE,
  contents,
  createOpeningRequest,
  identityFileTypes,
  nextSignatoryId,
  type OpeningRequest,
  openingRequests,
  type Signatory,
  type StoredFile,
  storeFile,
  TAKEN_NUMBER,
} from './openingFiles'
import { seeded } from './random'
import { type Person, people } from './staff'

const OPENING = '/sale/v1.0/onboarding-account'

/**
 * File types that count as signatures. They apply to the data as it was when signed, so
 * `updateRequest` drops them, while uploading or deleting one of them must not call
 * `updateRequest`.
 */
const SIGNATURE_TYPES = [4, 5, 6]
const MAX_APPROVAL_CODES = 3

/**
 * Each entry is a two-letter key, a space and a name: "AU Úc" becomes key "AU" and value "Úc". The
 * trim removes the spaces and line breaks after the commas; without it, `slice` would cut at the
 * wrong places. A name can't contain a comma.
 */
const countries = `AU Úc, CN Trung Quốc, DE Đức, FR Pháp, GB Anh, HK Hồng Kông, ID Indonesia, IN Ấn Độ,
  JP Nhật Bản, KH Campuchia, KR Hàn Quốc, LA Lào, MY Malaysia, NL Hà Lan, PH Philippines, SG Singapore,
  TH Thái Lan, TW Đài Loan, US Hoa Kỳ, VN Việt Nam`
  .split(',')
  .map(line => line.trim())
  .map(line => ({ key: line.slice(0, 2), value: line.slice(3) }))

const packages = [
  { code: 'QELTO_BASIC', name: 'Qelto Cơ bản' },
  { code: 'QELTO_PLUS', name: 'Qelto Nâng cao' },
  { code: 'QELTO_PRO', name: 'Qelto Chuyên nghiệp' },
]

/**
 * Compares strictly, so an id from a JSON body must already be a number. Ids from a query string
 * or form are text and need `findByParam`. Callers use the result without a check, because an
 * unknown id ends in `reject`.
 */
function findRequest(id: unknown) {
  const request = openingRequests.find(({ account }) => account.id === id)
  if (!request) reject('Không tìm thấy hồ sơ mở tài khoản')
  return request
}

/** Finds an account-opening request by the id in a query string or form. */
const findByParam = (id: unknown) => findRequest(Number(id))

/** Updates an account-opening request and deletes its old signatures. */
function updateRequest(request: OpeningRequest, fields: object) {
  Object.assign(request.account, fields)
  // Runs even if `fields` is empty. Callers pass `{}` when they have changed signatories or files
  // themselves and only need the signatures dropped and the screening marked.
  request.files = request.files.filter(({ fileType }) => !SIGNATURE_TYPES.includes(fileType))
  // Read by check-account-data-change. The mark stays until `screenCustomer` stores a new
  // screening.
  if (request.lastScreening) request.lastScreening.isChanged = true
}

/** An account-opening request never goes back to an earlier step. */
const advanceTo = (request: OpeningRequest, step: number) => ({ step: Math.max(request.account.step, step) })

/** Returns account numbers that contain `text`. */
function availableNumbers(length: number, text: string) {
  // A longer text can't fit, and the subtractions below would give negative lengths.
  if (text.length > length) return []
  // The seed consists of the length and the text, so repeating a search gives the same numbers.
  // Adding, removing or reordering calls to `random` changes the results that follow.
  const random = seeded(`numbers ${length} ${text}`)
  const price = () => random.pick([3, 5, 10, 15, 25, 50]) * 1_000_000
  if (text.length === length) return [{ accountId: text, priceNonVAT: price() }]
  return Array.from({ length: random.number(6, 40) }, (_, index) => {
    // Picks how many digits precede the text; the rest follow it. With length 9, text "88" and
    // `before` 3, the number has 3 + 2 + 4 = 9 digits.
    const before = random.number(0, length - text.length)
    const accountId = random.digits(before) + text + random.digits(length - text.length - before)
    // One entry has a price far above the usual maximum of 50,000,000, which shows how the app
    // copes with very long amounts. The list has at least 6 entries, so index 5 is always there.
    if (index === 5) return { accountId, priceNonVAT: 888_888_888_888_888 }
    // Some prices are numbers and some are strings, as in the bank's service.
    return { accountId, priceNonVAT: index % 3 ? price() : String(price()) }
  })
}

/** Saves signatories, together with the uploaded photos of their identity documents. */
function saveSignatories(request: OpeningRequest, signatories: Signatory[]) {
  // Takes `idFront` and `idBack` out of the signatory, so that they aren't stored. The photos come
  // from files of the role's type that were uploaded to the request earlier.
  for (const { idFront: _front, idBack: _back, ...signatory } of signatories) {
    const photos = request.files.filter(({ fileType }) => fileType === identityFileTypes[signatory.role])
    // A signatory without an id is new and gets the next one. If no new photos were uploaded, the
    // attachments sent with the signatory are kept, so editing a name doesn't lose the photos.
    const saved = {
      ...signatory,
      id: signatory.id ?? nextSignatoryId(),
      attachmentOutputs: photos.length > 0 ? photos : signatory.attachmentOutputs,
    }
    // A request has at most one signatory per role: saving role 2 replaces the earlier role 2,
    // even if the ids differ.
    request.signatories = [...request.signatories.filter(({ role }) => role !== signatory.role), saved]
    // The photos now belong to the signatory. If they stayed among the request's files, the next
    // save would attach them again.
    request.files = request.files.filter(item => !photos.includes(item))
  }
  // Called once after the loop, since one call covers all the saved signatories.
  updateRequest(request, {})
}

/** Checks which data and documents an account-opening request already contains. */
function checkCompleteness(request: OpeningRequest) {
  const has = (kind: number) => request.files.some(({ fileType }) => fileType === kind)
  const isCertified = has(10)
  const hasChief = request.signatories.some(({ role }) => role === 1)
  // In `pages` and `documents`, true means present, false means missing and null means not
  // required.
  const pages = {
    chooseAccount: true,
    companyInfo: !!request.account.fullName,
    chooseRole: request.signatories.some(({ role }) => role === 2 || role === 3),
  }
  // A request with a file of type 10 needs only the photo of type 15 besides. Otherwise, the
  // appointment decision is required only with a chief accountant (role 1), and the authorization
  // letter only with a signatory of role 3.
  const documents = isCertified
    ? { usbca: true, businessPremisesPhoto: has(15) }
    : {
        businessRegistration: has(0),
        serviceContract: has(7),
        appointmentDecision: hasChief ? has(8) : null,
        authorizationLetter: request.signatories.some(({ role }) => role === 3) ? has(1) : null,
        businessPremisesPhoto: has(15),
      }
  // Looks for false rather than for falsy values, because null must not count as missing. Without
  // a chief accountant, `appointmentDecision` is null and the request can still be complete.
  const isComplete = ![...Object.values(pages), ...Object.values(documents)].includes(false)
  // Bypasses `updateRequest`, because a check changes no customer data and must keep the
  // signatures. The step advances to 4 even if something is missing; only `customerLevel` tells
  // the difference.
  Object.assign(request.account, { customerLevel: isComplete ? 3 : 1, ...advanceTo(request, 4) })
  return { ...pages, ...documents, onBoardingAccountDTO: request.account }
}

const BLOCKED = 'Khách hàng thuộc danh sách cấm, không được mở tài khoản'

/**
 * Keyed by screening status. A status that isn't listed has no message, so the field is absent
 * from the JSON response.
 */
const screeningMessages: Record<string, string> = {
  CLEAN: 'Khách hàng không thuộc danh sách theo dõi',
  NW: 'Khách hàng đang chờ xử lý cảnh báo trên OFSAA',
  CTMER: BLOCKED,
}

type ScreeningQuery = { onBoardingAccountId: number; applicationID: string; transactionID: string }

/**
 * Serves both the first check and the later status queries, so each call to either endpoint uses
 * up one prepared result.
 */
function screenCustomer({ onBoardingAccountId, applicationID, transactionID }: ScreeningQuery) {
  const request = findRequest(onBoardingAccountId)
  const [status = ''] = request.nextScreeningResults
  // The last result stays in the queue and repeats. With NW and CLEAN prepared, the first call
  // returns NW, and the second and all later ones CLEAN.
  if (request.nextScreeningResults.length > 1) request.nextScreeningResults.shift()
  request.lastScreening = { status, applicationID, transactionID, isChanged: false }
  return { caseStatus: status, message: screeningMessages[status], ofsaaUrl: caseUrl(transactionID) }
}

const caseUrl = (transaction: string) => `https://ofsaa.velquin.example/cases/${transaction}`

/** An endpoint that performs one step of opening an account. */
type ProcessStep = {
  method: 'POST' | 'PUT' | 'DELETE'
  path: string
  /**
   * Returns the fields to merge into the account, which the loop in `addAccountOpening` then does.
   * It should reject before returning anything, so that a failed step leaves the account as it
   * was.
   */
  run: (request: OpeningRequest, user: Person) => object
}

const processSteps: ProcessStep[] = [
  {
    method: 'POST',
    path: 'signature-completed',
    run: request => {
      if (!request.files.some(({ fileType }) => fileType === 6)) reject('Hồ sơ chưa có đủ chữ ký')
      return advanceTo(request, 5)
    },
  },
  {
    method: 'POST',
    path: 'customer/code',
    run: request => ({ customerCode: `1899${request.account.id}`, ...advanceTo(request, 6) }),
  },
  {
    method: 'POST',
    path: 'customer/account',
    // The chosen number comes from choose-account. If it is null or empty, a standard number is
    // built around the request's id, so that different requests get different numbers.
    run: request => {
      const number = request.account.accountNumberBeautiful
      if (number === TAKEN_NUMBER) {
        reject('Số tài khoản đã được cấp cho khách hàng khác', 500, 'err.api.errorcode.OBA034')
      }
      return { accountNumber: number || `190${request.account.id}845517`, ...advanceTo(request, 7) }
    },
  },
  { method: 'POST', path: 'customer/qelto-corp-user', run: () => ({ qeltoActive: true }) },
  {
    method: 'POST',
    path: 'send-approval-code',
    run: (request, { branch }) => {
      // Counts the codes sent before this one: with 0, 1 or 2 the code is sent, with 3 the request
      // is rejected.
      const sent = Number(request.account.numSendCode)
      if (sent >= MAX_APPROVAL_CODES) reject('Đã hết số lần gửi mã phê duyệt')
      const manager = people.find(({ manages }) => manages.includes(branch))
      const content = `Mã phê duyệt mở tài khoản của ${request.account.accountName}: ${APPROVAL_CODE}`
      // The code goes to someone who manages the user's branch. If nobody does, the attempt still
      // counts and the step still advances.
      if (manager) notify(manager.username, { notificationType: 'NOTIFICATION_SLA_SME', content })
      return { numSendCode: sent + 1, timeExpired: Date.now() + 4 * 3_600_000, ...advanceTo(request, 8) }
    },
  },
  { method: 'PUT', path: 'customer-identification', run: request => advanceTo(request, 10) },
  { method: 'PUT', path: 'account-identification', run: request => advanceTo(request, 11) },
  {
    method: 'PUT',
    path: 'package-qelto-corp',
    // The step depends on `processDone`: 12 if it is 2, otherwise 13.
    run: request => advanceTo(request, request.account.processDone === 2 ? 12 : 13),
  },
  { method: 'DELETE', path: 'qelto-user', run: request => advanceTo(request, 14) },
  { method: 'PUT', path: 'qelto-user', run: request => advanceTo(request, 15) },
  { method: 'POST', path: 'qelto-user', run: request => advanceTo(request, 16) },
  { method: 'POST', path: 'end-process', run: () => ({ processDone: 1 }) },
]

/** Simulates account opening for business customers. To try it, use the tax codes in openingFiles.ts. */
export function addAccountOpening(app: Sandbox) {
  app.get(`${OPENING}/service-package`, c => c.json(packages))
  app.get(`${OPENING}/countries`, c => c.json(countries))

  // If the company has no account-opening request, cardIdentification.ts responds instead.
  app.get(`${OPENING}/check-account-v2`, async (c, next) => {
    const { query, type } = c.req.query()
    // With type "1", the query is compared with the customer code, otherwise with the tax code.
    // The registration number matches in both cases.
    const request = openingRequests.find(({ account }) =>
      [type === '1' ? account.customerCode : account.taxCode, account.registrationNumber].includes(query),
    )
    return request ? c.json({ status: 2, cardIdentification: false, account: request.account }) : next()
  })

  // Account numbers

  app.get(`${OPENING}/beautiful-account`, c => {
    const { accountLength = '', expectedString = '' } = c.req.query()
    if (expectedString === '4444') reject('Không lấy được kho số đẹp. Vui lòng thử lại sau.')
    // Lengths are separated by semicolons, and empty parts are skipped: "9;;12" gives one list for
    // 9 and one for 12. Each list repeats its length as text, just as it was sent.
    return c.json(
      accountLength
        .split(';')
        .filter(Boolean)
        .map(length => ({
          accountLength: length,
          accountList: availableNumbers(Number(length), expectedString),
        })),
    )
  })

  app.post(`${OPENING}/choose-account`, async c => {
    const { onBoardingAccountId, encryptData, taxCode } = await c.req.json()
    // This can be the first call for a company, so a missing id creates the request.
    const request = onBoardingAccountId ? findRequest(onBoardingAccountId) : createOpeningRequest(taxCode)
    // The choice is encrypted for the signed-in user, so it can be read only with that user's
    // name. Without `encryptData`, all four fields below become null, which clears an earlier
    // choice.
    const choice = encryptData ? JSON.parse(decryptForUser(c.var.user.username, encryptData)) : {}
    const number = choice.beautifulAccountNumber ?? null
    const { accountPrice = null, accountPriceInput = null } = choice
    updateRequest(request, {
      accountNumberBeautiful: number,
      beautifulAccountNumber: number,
      accountPrice,
      accountPriceInput,
    })
    return c.json(request.account)
  })

  // Company information and signatories

  app.post(`${OPENING}/customer-info`, async c => {
    // `id` is taken out so that it isn't merged into the account with the other fields.
    const { id, isFinish, ...info } = await c.req.json()
    if (customers.some(({ taxCode }) => taxCode === info.taxCode)) {
      reject('Khách hàng đã có tài khoản thanh toán tại ngân hàng')
    }
    const request = id ? findRequest(id) : createOpeningRequest(info.taxCode)
    // `advanceTo` comes last, so that a `step` sent by the app can't move the request back.
    updateRequest(request, { ...info, ...advanceTo(request, isFinish ? 2 : 1) })
    return c.json(request.account)
  })

  app.get(`${OPENING}/approval-level`, c => {
    const { onBoardingAccountId, level1 } = c.req.query()
    const request = findByParam(onBoardingAccountId)
    // A GET request that changes data: like any other update, it deletes the signatures.
    updateRequest(request, { approvalLevel: level1 === 'true' ? 1 : 2, ...advanceTo(request, 3) })
    return c.json({})
  })

  app.get(`${OPENING}/identity-paper`, c =>
    c.json(findByParam(c.req.query('onBoardingAccountId')).signatories),
  )
  app.post(`${OPENING}/identity-paper`, async c => {
    const { onBoardingAccountId, encryptData } = await c.req.json()
    const signatories: Signatory[] = JSON.parse(decryptForUser(c.var.user.username, encryptData))
    saveSignatories(findRequest(onBoardingAccountId), signatories)
    return c.json({})
  })
  app.delete(`${OPENING}/identityPaper`, c => {
    // The app sends only the signatory's id, so all requests are searched. Ids are compared as
    // text because the query string holds text.
    const request = openingRequests.find(({ signatories }) =>
      signatories.some(({ id }) => String(id) === c.req.query('id')),
    )
    const signatory = request?.signatories.find(({ id }) => String(id) === c.req.query('id'))
    if (!request || !signatory) reject('Không tìm thấy vai trò')
    // Deleting the chief accountant (role 1) also deletes their deputy (role 4).
    const leaving = signatory.role === 1 ? [1, 4] : [signatory.role]
    request.signatories = request.signatories.filter(({ role }) => !leaving.includes(role))
    updateRequest(request, {})
    return c.json({})
  })

  // Documents, photos and signatures

  app.post(`${OPENING}/upload`, async c => {
    const { onBoardingAccountId, fileType, attachmentFile, attachmentFile2 } = await c.req.parseBody()
    const request = findByParam(onBoardingAccountId)
    const kind = Number(fileType)
    const stored: StoredFile[] = []
    // Both parts, such as the front and back of an identity document, are stored before the
    // request is touched. A rejected file therefore leaves the request's file list and signatures
    // unchanged.
    for (const part of [attachmentFile, attachmentFile2]) {
      if (!(part instanceof File)) continue
      // A file with "lỗi" in its name triggers the storage error, to try out how the app handles
      // it.
      if (part.name.includes('lỗi')) reject('Kho hồ sơ không nhận được tệp')
      stored.push(storeFile(kind, part.name, part.type, Buffer.from(await part.arrayBuffer())))
    }
    const isSignature = SIGNATURE_TYPES.includes(kind)
    // Skipped for signatures: uploading type 5 would otherwise delete types 4 and 6.
    if (!isSignature) updateRequest(request, {})
    // Signatures and identity photos replace earlier files of their type. Other documents are
    // added to them, so a contract can consist of several uploads.
    const isReplaced = isSignature || Object.values(identityFileTypes).includes(kind)
    request.files = [...request.files.filter(item => !isReplaced || item.fileType !== kind), ...stored]
    return c.json(stored)
  })
  app.get(`${OPENING}/file`, c => c.json(findByParam(c.req.query('onBoardingAccountId')).files))
  app.delete(`${OPENING}/file`, c => {
    const { docId } = c.req.query()
    const request = openingRequests.find(({ files }) => files.some(({ ecmFileId }) => ecmFileId === docId))
    const item = request?.files.find(({ ecmFileId }) => ecmFileId === docId)
    if (!request || !item) reject('Không tìm thấy tệp')
    // Deleting a document invalidates the signatures, but deleting one signature keeps the others.
    if (!SIGNATURE_TYPES.includes(item.fileType)) updateRequest(request, {})
    request.files = request.files.filter(({ ecmFileId }) => ecmFileId !== docId)
    return c.json({})
  })
  app.get('/file-management/v1.0/file/download-file-ecm', async (c, next) => {
    // Contents are looked up by file id alone. For an unknown id, a handler registered later can
    // respond.
    const content = contents.get(c.req.query('fileId') ?? '')
    return content ? c.body(new Uint8Array(content)) : next()
  })
  app.get(`${OPENING}/file/validate`, c =>
    c.json(checkCompleteness(findByParam(c.req.query('onBoardingAccountId')))),
  )

  // Screening for financial crime

  app.post(`${OPENING}/check-financial-crime-risk`, async c => c.json(screenCustomer(await c.req.json())))
  app.post(`${OPENING}/check-case-status`, async c => c.json(screenCustomer(await c.req.json())))
  app.post(`${OPENING}/check-account-data-change`, async c => {
    // Only reads the last screening. Unlike the two endpoints above, it uses up no prepared
    // result.
    const { lastScreening } = findRequest((await c.req.json()).onBoardingAccountId)
    // Without an earlier screening, the status is "CLEAN" and all data counts as changed.
    if (!lastScreening) return c.json({ isChanged: true, previousStatus: 'CLEAN', message: null })
    const { status, applicationID, transactionID, isChanged } = lastScreening
    return c.json({
      isChanged,
      previousStatus: status,
      message: screeningMessages[status],
      ofsaaCheckCaseStatusResponseDTO: {
        TRANSACTION_ID: transactionID,
        APPLICATION_ID: applicationID,
        OFSAAURL: caseUrl(transactionID),
      },
    })
  })

  // Steps that open the account

  for (const { method, path, run } of processSteps) {
    // The same path can occur with several methods: qelto-user has DELETE, PUT and POST, which
    // lead to steps 14, 15 and 16.
    app.on(method, `${OPENING}/${path}`, c => {
      const request = findByParam(c.req.query('onBoardingAccountId'))
      // Only this status stops the steps here; NW lets them continue.
      if (request.lastScreening?.status === 'CTMER') reject(BLOCKED)
      // `run` finishes before `Object.assign` changes anything, and the response is the whole
      // updated account.
      return c.json(Object.assign(request.account, run(request, c.var.user)))
    })
  }
  app.post(`${OPENING}/verify-approval-code`, c => {
    const request = findByParam(c.req.query('onBoardingAccountId'))
    if (c.req.query('code') !== APPROVAL_CODE) reject('Mã phê duyệt không đúng')
    Object.assign(request.account, advanceTo(request, 9))
    return c.json({})
  })
}
