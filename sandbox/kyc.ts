/*
 * Answers requests about customers' KYC declarations: customer details, past declarations,
 * possible approvers, files and new declarations. Routes that need a customer share one lookup,
 * which rejects unknown codes. Uploaded and generated files go into the same in-memory store, and
 * a new declaration may refer only to ids in that store, so its files must be stored first. Saved
 * declarations stay in memory and appear in front of the sample history when it is read.
 */
import dayjs from 'dayjs'
import { type Company, contactsOf, customers, findCompany, randomFor, SPARSE } from './companies'
import { pdf } from './documents'
import { reject, type Sandbox } from './helpers'
import { type Person, people, units } from './staff'

const ORG = '/customer-org/v1.0'

/** A KYC declaration in a customer's history. */
type Kyc = {
  kycType: number
  approvalLevel: string | null
  createdAt: number
  expirationDate: number | null
  status: number | string
}

/** The fields of a KYC declaration that the stand-in server uses. */
type Declaration = {
  kycType: number
  status: number
  kycGeneral: { customerCode: string; customerName: string; customerAddress: string; ownerInfo: string }
  kycProduct: { productFocus: string }
  kycApprovals: { approverType: number }[]
  kycFiles: number[]
}

/** New KYC declarations, keyed by customer code. */
const newDeclarations = new Map<string, Kyc[]>()
const files = new Map<number, { content: Buffer; type: string }>()
/**
 * The counter is raised before use, so the first id is 80,001. Deleting a file doesn't free its
 * id.
 */
let lastFile = 80_000

function storeFile(content: Buffer, type: string) {
  const id = ++lastFile
  files.set(id, { content, type })
  return id
}

function findCustomer(code?: string) {
  const found = findCompany(code, 'code')
  // The second test rejects companies that were found but aren't in `customers`. Callers use the
  // result unchecked, so `reject` must not return.
  if (!found || !customers.includes(found)) reject('Khách hàng không tồn tại')
  return found
}

/**
 * The `approverType` of a declaration is an index into this list, so changing the order changes
 * the level that gets saved.
 */
const levels = ['TP/PP chi nhánh', 'GĐ/PGĐ chi nhánh', 'GĐ vùng', 'GĐ/PGĐ khối']

/**
 * Saved declarations come before the generated ones. The SPARSE company has no generated ones. In
 * longer histories, index 3 has its status as a string and index 4 has no approval level, so
 * readers must accept both forms.
 */
function historyOf(company: Company): Kyc[] {
  const random = randomFor(company, 'kyc')
  const old = Array.from({ length: company.code === SPARSE ? 0 : random.number(2, 14) }, (_, index) => {
    const status = random.pick([1, 2, 2, 2, 3])
    // The first entry is 10 to 110 days old, the second 130 to 230, and so on. These ranges don't
    // overlap, so the list runs from newest to oldest without sorting.
    const createdAt = dayjs().subtract(120 * index + random.number(10, 110), 'day')
    return {
      kycType: random.pick([0, 0, 0, 1, 2]),
      approvalLevel: index === 4 ? null : random.pick(levels),
      createdAt: createdAt.valueOf(),
      expirationDate: status === 2 ? createdAt.add(1, 'year').valueOf() : null,
      status: index === 3 ? `${status}` : status,
    }
  })
  return [...(newDeclarations.get(company.code) ?? []), ...old]
}

/**
 * An empty date gives null, because dayjs would format it as "Invalid Date".
 */
const formatDay = (date: string) => (date ? dayjs(date).format('DD/MM/YYYY') : null)

function customerInfo(company: Company) {
  const { code, name, block, address, registrationNumber, established } = company
  // For a company established in 2015, this is 2016. An empty date becomes undefined, which dayjs
  // reads as the current time, so the year is still a number.
  const year = dayjs(established || undefined).year() + 1
  return {
    systemInfo: { code, accountType: block },
    customerInfo: {
      fullName: name,
      address,
      registrationNumber,
      dateOfBirth: formatDay(established),
      openCodeDate: established ? formatDay(randomFor(company, 'opened').date(year, year)) : null,
    },
    businessInfo: address ? { address } : null,
    representativeInfo: {
      legalRepresentative: contactsOf(company)
        .filter(({ position }) => position === 'REP')
        .map(({ name }) => ({ name })),
    },
  }
}

/** Job titles of the people who can approve a KYC declaration, by division. */
const titleGroups: Record<string, string[]> = {
  SME: ['SME_GDCN', 'SME_10', 'SME_14', 'SME_12', 'SME_01'],
  CIB: ['CIB_05', 'CIB_02', 'CIB_04', 'CIB_01'],
}

const branchOf = (unit: string) => units.find(({ code }) => code === unit)?.branch

/** Returns the possible approvers of a KYC declaration. */
function approvers(company: Company, accountType: string, user: Person) {
  // Titles are paired with people by position after filtering. With the five SME titles, the sixth
  // person gets a null `crmLevel`. For the SPARSE company, this already applies to the second
  // person, and for an unknown account type to everybody.
  const groups = company.code === SPARSE ? ['SME_10'] : (titleGroups[accountType] ?? [])
  return people
    .filter(person => branchOf(person.branch) === branchOf(company.branch))
    .filter(person => person !== user && person.level !== 'RMTS')
    .map(({ username, branch, active }, index) => ({
      userName: username,
      branchCode: branch,
      email: active ? `${username}@velquin.example` : null,
      crmLevel: groups[index] ? [{ titleGroupCode: groups[index] }] : null,
    }))
}

/**
 * `customers/:code` also matches paths such as `customers/classification`, so other features must add those
 * paths first.
 */
export function addKyc(app: Sandbox) {
  app.get(`${ORG}/customers/:code`, c => c.json(customerInfo(findCustomer(c.req.param('code')))))

  app.get(`${ORG}/kyc/get-kycs`, c => {
    const company = findCustomer(c.req.query('customerCode'))
    return c.json({ customerInfo: { fullName: company.name }, kycResponseDTOs: historyOf(company) })
  })

  app.get(`${ORG}/kyc/get-smes`, c => {
    const { customerCode, accountType = '' } = c.req.query()
    return c.json(approvers(findCustomer(customerCode), accountType, c.var.user))
  })

  app.post(`${ORG}/kyc/file-upload`, async c => {
    const { file } = await c.req.parseBody()
    if (!(file instanceof File)) reject('Không nhận được tệp', 400)
    return c.json({ fileId: storeFile(Buffer.from(await file.arrayBuffer()), file.type) })
  })

  app.get(`${ORG}/kyc/delete-file/:id`, c => {
    // `Map.delete` returns false for an unknown id, so deleting the same file twice is rejected
    // the second time.
    if (!files.delete(Number(c.req.param('id')))) reject('Không tìm thấy tệp')
    return c.body(null)
  })

  app.get(`${ORG}/kyc/download-file/:id`, c => {
    const file = files.get(Number(c.req.param('id')))
    if (!file) reject('Không tìm thấy tệp', 404)
    return c.body(new Uint8Array(file.content), 200, { 'Content-Type': file.type })
  })

  app.post(`${ORG}/kyc/gen-file`, async c => {
    const { kycGeneral, kycProduct } = await c.req.json<Declaration>()
    const { customerCode, customerName, customerAddress, ownerInfo } = kycGeneral
    const lines = [customerCode, customerName, customerAddress, ownerInfo, kycProduct.productFocus]
    const id = storeFile(pdf('KYC THANH TOAN QUOC TE', lines), 'application/pdf')
    return c.json({ id, fileName: `KYC_${customerCode}_${dayjs().format('YYYYMMDD')}.pdf` })
  })

  app.post(`${ORG}/kyc/create`, async c => {
    const { kycGeneral, kycType, status, kycApprovals, kycFiles } = await c.req.json<Declaration>()
    const { code } = findCustomer(kycGeneral.customerCode)
    // This check comes before anything is saved, so a rejected declaration leaves no trace in the
    // history.
    if (kycFiles.some(id => !files.has(id))) reject('Hồ sơ có tài liệu không tồn tại')
    // Approver types 0 and 2 give "TP/PP chi nhánh, GĐ vùng". Without approvals, the level is an
    // empty string, not null.
    const approvalLevel = kycApprovals.map(({ approverType }) => levels[approverType]).join(', ')
    const kyc = { kycType, approvalLevel, createdAt: Date.now(), expirationDate: null, status }
    newDeclarations.set(code, [kyc, ...(newDeclarations.get(code) ?? [])])
    return c.json(kyc)
  })
}
