import { decryptForUser } from './cipher'
import { customers } from './companies'
import { refuse, type Sandbox } from './helpers'
import { notify } from './notifications'
import {
  APPROVAL_CODE,
  contents,
  type Holder,
  newFile,
  nextHolderId,
  type OpeningFile,
  openingFiles,
  paperKinds,
  type StoredFile,
  storeFile,
  TAKEN_NUMBER,
} from './openingFiles'
import { seeded } from './random'
import { type Person, people } from './staff'

const OPENING = '/sale/v1.0/onboarding-account'

const SIGNATURES = [4, 5, 6]
const MOST_CODES = 3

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

function find(id: unknown) {
  const file = openingFiles.find(({ account }) => account.id === id)
  if (!file) refuse('Không tìm thấy hồ sơ mở tài khoản')
  return file
}

/** A query or a form carries the key as a text. */
const findAsked = (id: unknown) => find(Number(id))

/** Whoever changes a file has it signed and screened anew. */
function change(file: OpeningFile, fields: object) {
  Object.assign(file.account, fields)
  file.files = file.files.filter(({ fileType }) => !SIGNATURES.includes(fileType))
  if (file.screened) file.screened.isChanged = true
}

/** How far a file has come at least. */
const reach = (file: OpeningFile, step: number) => ({ step: Math.max(file.account.step, step) })

/** Free numbers of a length that hold a text: the one that is asked for as a whole, or a choice of them. */
function offered(length: number, text: string) {
  if (text.length > length) return []
  const random = seeded(`numbers ${length} ${text}`)
  const price = () => random.pick([3, 5, 10, 15, 25, 50]) * 1_000_000
  if (text.length === length) return [{ accountId: text, priceNonVAT: price() }]
  return Array.from({ length: random.number(6, 40) }, (_, index) => {
    const before = random.number(0, length - text.length)
    const accountId = random.digits(before) + text + random.digits(length - text.length - before)
    if (index === 5) return { accountId, priceNonVAT: 888_888_888_888_888 }
    // The fee travels as a number or as a text.
    return { accountId, priceNonVAT: index % 3 ? price() : String(price()) }
  })
}

/** Stores holders with the pictures that came ahead of them. */
function saveHolders(file: OpeningFile, holders: Holder[]) {
  for (const { idFront: _front, idBack: _back, ...holder } of holders) {
    const pictures = file.files.filter(({ fileType }) => fileType === paperKinds[holder.role])
    const saved = {
      ...holder,
      id: holder.id ?? nextHolderId(),
      attachmentOutputs: pictures.length > 0 ? pictures : holder.attachmentOutputs,
    }
    file.holders = [...file.holders.filter(({ role }) => role !== holder.role), saved]
    file.files = file.files.filter(item => !pictures.includes(item))
  }
  change(file, {})
}

/** What is missing in a file, and how high an account it is good for. */
function check(file: OpeningFile) {
  const has = (kind: number) => file.files.some(({ fileType }) => fileType === kind)
  const isCertified = has(10)
  const hasChief = file.holders.some(({ role }) => role === 1)
  const pages = {
    chooseAccount: true,
    companyInfo: !!file.account.fullName,
    chooseRole: file.holders.some(({ role }) => role === 2 || role === 3),
  }
  const papers = isCertified
    ? { usbca: true, businessPremisesPhoto: has(15) }
    : {
        businessRegistration: has(0),
        serviceContract: has(7),
        appointmentDecision: hasChief ? has(8) : null,
        authorizationLetter: file.holders.some(({ role }) => role === 3) ? has(1) : null,
        businessPremisesPhoto: has(15),
      }
  const isComplete = ![...Object.values(pages), ...Object.values(papers)].includes(false)
  Object.assign(file.account, { customerLevel: isComplete ? 3 : 1, ...reach(file, 4) })
  return { ...pages, ...papers, onBoardingAccountDTO: file.account }
}

const BLOCKED = 'Khách hàng thuộc danh sách cấm, không được mở tài khoản'

const messages: Record<string, string> = {
  CLEAN: 'Khách hàng không thuộc danh sách theo dõi',
  NW: 'Khách hàng đang chờ xử lý cảnh báo trên OFSAA',
  CTMER: BLOCKED,
}

type ScreeningQuery = { onBoardingAccountId: number; applicationID: string; transactionID: string }

function screen({ onBoardingAccountId, applicationID, transactionID }: ScreeningQuery) {
  const file = find(onBoardingAccountId)
  const [status = ''] = file.verdicts
  if (file.verdicts.length > 1) file.verdicts.shift()
  file.screened = { status, applicationID, transactionID, isChanged: false }
  return { caseStatus: status, message: messages[status], ofsaaUrl: caseAddress(transactionID) }
}

const caseAddress = (transaction: string) => `https://ofsaa.velquin.example/cases/${transaction}`

/** One of the calls that turn a file into an account. */
type Service = {
  method: 'POST' | 'PUT' | 'DELETE'
  path: string
  run: (file: OpeningFile, user: Person) => object
}

const services: Service[] = [
  {
    method: 'POST',
    path: 'signature-completed',
    run: file => {
      if (!file.files.some(({ fileType }) => fileType === 6)) refuse('Hồ sơ chưa có đủ chữ ký')
      return reach(file, 5)
    },
  },
  {
    method: 'POST',
    path: 'customer/code',
    run: file => ({ customerCode: `1899${file.account.id}`, ...reach(file, 6) }),
  },
  {
    method: 'POST',
    path: 'customer/account',
    run: file => {
      const number = file.account.accountNumberBeautiful
      if (number === TAKEN_NUMBER) {
        refuse('Số tài khoản đã được cấp cho khách hàng khác', 500, 'err.api.errorcode.OBA034')
      }
      return { accountNumber: number || `190${file.account.id}845517`, ...reach(file, 7) }
    },
  },
  { method: 'POST', path: 'customer/qelto-corp-user', run: () => ({ qeltoActive: true }) },
  {
    method: 'POST',
    path: 'send-approval-code',
    run: (file, { branch }) => {
      const sent = Number(file.account.numSendCode)
      if (sent >= MOST_CODES) refuse('Đã hết số lần gửi mã phê duyệt')
      const manager = people.find(({ manages }) => manages.includes(branch))
      const content = `Mã phê duyệt mở tài khoản của ${file.account.accountName}: ${APPROVAL_CODE}`
      if (manager) notify(manager.username, { notificationType: 'NOTIFICATION_SLA_SME', content })
      return { numSendCode: sent + 1, timeExpired: Date.now() + 4 * 3_600_000, ...reach(file, 8) }
    },
  },
  { method: 'PUT', path: 'customer-identification', run: file => reach(file, 10) },
  { method: 'PUT', path: 'account-identification', run: file => reach(file, 11) },
  {
    method: 'PUT',
    path: 'package-qelto-corp',
    run: file => reach(file, file.account.processDone === 2 ? 12 : 13),
  },
  { method: 'DELETE', path: 'qelto-user', run: file => reach(file, 14) },
  { method: 'PUT', path: 'qelto-user', run: file => reach(file, 15) },
  { method: 'POST', path: 'qelto-user', run: file => reach(file, 16) },
  { method: 'POST', path: 'end-process', run: () => ({ processDone: 1 }) },
]

/** The opening of accounts for business customers; openingFiles.ts tells which are under way. */
export function addAccountOpening(app: Sandbox) {
  app.get(`${OPENING}/service-package`, c => c.json(packages))
  app.get(`${OPENING}/countries`, c => c.json(countries))

  // Whoever is being opened an account is told of with the opening file; the others have been customers before.
  app.get(`${OPENING}/check-account-v2`, async (c, next) => {
    const { query, type } = c.req.query()
    const file = openingFiles.find(({ account }) =>
      [type === '1' ? account.customerCode : account.taxCode, account.registrationNumber].includes(query),
    )
    return file ? c.json({ status: 2, cardIdentification: false, account: file.account }) : next()
  })

  // The number

  app.get(`${OPENING}/beautiful-account`, c => {
    const { accountLength = '', expectedString = '' } = c.req.query()
    if (expectedString === '4444') refuse('Không lấy được kho số đẹp. Vui lòng thử lại sau.')
    return c.json(
      accountLength
        .split(';')
        .filter(Boolean)
        .map(length => ({ accountLength: length, accountList: offered(Number(length), expectedString) })),
    )
  })

  app.post(`${OPENING}/choose-account`, async c => {
    const { onBoardingAccountId, encryptData, taxCode } = await c.req.json()
    const file = onBoardingAccountId ? find(onBoardingAccountId) : newFile(taxCode)
    const choice = encryptData ? JSON.parse(decryptForUser(c.var.user.username, encryptData)) : {}
    const number = choice.beautifulAccountNumber ?? null
    const { accountPrice = null, accountPriceInput = null } = choice
    change(file, {
      accountNumberBeautiful: number,
      beautifulAccountNumber: number,
      accountPrice,
      accountPriceInput,
    })
    return c.json(file.account)
  })

  // The enterprise and who acts for it

  app.post(`${OPENING}/customer-info`, async c => {
    const { id, isFinish, ...info } = await c.req.json()
    if (customers.some(({ taxCode }) => taxCode === info.taxCode)) {
      refuse('Khách hàng đã có tài khoản thanh toán tại ngân hàng')
    }
    const file = id ? find(id) : newFile(info.taxCode)
    change(file, { ...info, ...reach(file, isFinish ? 2 : 1) })
    return c.json(file.account)
  })

  app.get(`${OPENING}/approval-level`, c => {
    const { onBoardingAccountId, level1 } = c.req.query()
    const file = findAsked(onBoardingAccountId)
    change(file, { approvalLevel: level1 === 'true' ? 1 : 2, ...reach(file, 3) })
    return c.json({})
  })

  app.get(`${OPENING}/identity-paper`, c => c.json(findAsked(c.req.query('onBoardingAccountId')).holders))
  app.post(`${OPENING}/identity-paper`, async c => {
    const { onBoardingAccountId, encryptData } = await c.req.json()
    const holders: Holder[] = JSON.parse(decryptForUser(c.var.user.username, encryptData))
    saveHolders(find(onBoardingAccountId), holders)
    return c.json({})
  })
  app.delete(`${OPENING}/identityPaper`, c => {
    const file = openingFiles.find(({ holders }) =>
      holders.some(({ id }) => String(id) === c.req.query('id')),
    )
    const holder = file?.holders.find(({ id }) => String(id) === c.req.query('id'))
    if (!file || !holder) refuse('Không tìm thấy vai trò')
    // Whom the chief accountant has authorised goes with the chief accountant.
    const leaving = holder.role === 1 ? [1, 4] : [holder.role]
    file.holders = file.holders.filter(({ role }) => !leaving.includes(role))
    change(file, {})
    return c.json({})
  })

  // Papers, pictures and signatures

  app.post(`${OPENING}/upload`, async c => {
    const { onBoardingAccountId, fileType, attachmentFile, attachmentFile2 } = await c.req.parseBody()
    const file = findAsked(onBoardingAccountId)
    const kind = Number(fileType)
    const stored: StoredFile[] = []
    for (const part of [attachmentFile, attachmentFile2]) {
      if (!(part instanceof File)) continue
      if (part.name.includes('lỗi')) refuse('Kho hồ sơ không nhận được tệp')
      stored.push(storeFile(kind, part.name, part.type, Buffer.from(await part.arrayBuffer())))
    }
    const isSignature = SIGNATURES.includes(kind)
    if (!isSignature) change(file, {})
    const isReplaced = isSignature || Object.values(paperKinds).includes(kind)
    file.files = [...file.files.filter(item => !isReplaced || item.fileType !== kind), ...stored]
    return c.json(stored)
  })
  app.get(`${OPENING}/file`, c => c.json(findAsked(c.req.query('onBoardingAccountId')).files))
  app.delete(`${OPENING}/file`, c => {
    const { docId } = c.req.query()
    const file = openingFiles.find(({ files }) => files.some(({ ecmFileId }) => ecmFileId === docId))
    const item = file?.files.find(({ ecmFileId }) => ecmFileId === docId)
    if (!file || !item) refuse('Không tìm thấy tệp')
    if (!SIGNATURES.includes(item.fileType)) change(file, {})
    file.files = file.files.filter(({ ecmFileId }) => ecmFileId !== docId)
    return c.json({})
  })
  app.get('/file-management/v1.0/file/download-file-ecm', async (c, next) => {
    const content = contents.get(c.req.query('fileId') ?? '')
    return content ? c.body(new Uint8Array(content)) : next()
  })
  app.get(`${OPENING}/file/validate`, c => c.json(check(findAsked(c.req.query('onBoardingAccountId')))))

  // The screening for financial crime

  app.post(`${OPENING}/check-financial-crime-risk`, async c => c.json(screen(await c.req.json())))
  app.post(`${OPENING}/check-case-status`, async c => c.json(screen(await c.req.json())))
  app.post(`${OPENING}/check-account-data-change`, async c => {
    const { screened } = find((await c.req.json()).onBoardingAccountId)
    // Nothing stands against a file that was never screened, and all of its data are new.
    if (!screened) return c.json({ isChanged: true, previousStatus: 'CLEAN', message: null })
    const { status, applicationID, transactionID, isChanged } = screened
    return c.json({
      isChanged,
      previousStatus: status,
      message: messages[status],
      ofsaaCheckCaseStatusResponseDTO: {
        TRANSACTION_ID: transactionID,
        APPLICATION_ID: applicationID,
        OFSAAURL: caseAddress(transactionID),
      },
    })
  })

  // The account itself

  for (const { method, path, run } of services) {
    app.on(method, `${OPENING}/${path}`, c => {
      const file = findAsked(c.req.query('onBoardingAccountId'))
      if (file.screened?.status === 'CTMER') refuse(BLOCKED)
      return c.json(Object.assign(file.account, run(file, c.var.user)))
    })
  }
  app.post(`${OPENING}/verify-approval-code`, c => {
    const file = findAsked(c.req.query('onBoardingAccountId'))
    if (c.req.query('code') !== APPROVAL_CODE) refuse('Mã phê duyệt không đúng')
    Object.assign(file.account, reach(file, 9))
    return c.json({})
  })
}
