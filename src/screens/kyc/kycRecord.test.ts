/*
 * Checks how a KYC record is built from customer data and how it is prepared for the server: the
 * years of operation, the order and content of the file lists, and the choice of approvers. The
 * clock is faked for each test, and the shared `record` holds one document in three of its lists
 * plus a signature.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { initKycData, prepareForApproval, prepareForKycFile, removeKycFile } from './kycRecord'
import { KycFileType, type KycRecord, KycType } from './kycTypes'

// The time has no zone, so it is read as local time and the month is June wherever the tests run.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-06-05T10:00:00') })
})
afterEach(() => {
  vi.useRealTimers()
})

// Whole months are divided by 12 and rounded down: July 2016 to June 2026 is 119 months, so 9
// years, and May 2027 is -11 months, so -1. The last two rows give no usable day and fall back to
// 0.
test.each([
  ['30/06/2016', 10],
  ['01/07/2016', 9],
  ['31/12/2025', 0],
  ['01/05/2027', -1],
  ['2016', 0],
  [null, 0],
])('a company that started on %s has operated for %s years', (dateOfBirth, years) => {
  expect(initKycData({ customerInfo: { dateOfBirth } }).kycGeneral.operateTime).toBe(years)
})

const file = (fileId: string, kycFileType: number = KycFileType.OTHER_DOCUMENT) => ({
  path: '',
  fileName: '',
  fileType: 'pdf',
  kycFileType,
  isPdf: true,
  fileId,
})
const record: KycRecord = {
  ...initKycData({}),
  kycType: KycType.TTR_TT,
  fileOther: [file('other')],
  fileInvoice: [file('invoice', KycFileType.VAT_BILL)],
  fileBusinessRegistration: [file('registration', KycFileType.BUSINESS_REGISTRATION)],
  fileSignImage: 'signature',
}

test('the approvers receive the current documents, even if they changed after the KYC file was generated', () => {
  const generated = { ...prepareForKycFile(record), fileKycGen: file('kyc', KycFileType.KYC_FILE) }
  expect(generated.kycFiles).toEqual(['registration', 'other', 'invoice', 'signature'])
  expect(prepareForApproval(generated).kycFiles).toEqual([
    'registration',
    'other',
    'invoice',
    'kyc',
    'signature',
  ])

  // `removeKycFile` leaves the old `kycFileDTOList` in place, so this proves that the list is
  // built again without the deleted document.
  const changed = removeKycFile({ ...generated, fileOther: [], isChanged: true })
  expect(changed).not.toHaveProperty('fileKycGen')
  expect(prepareForApproval(changed)).toMatchObject({
    isChanged: false,
    status: 1,
    isCompleted: true,
    kycFiles: ['registration', 'invoice', 'signature'],
    kycFileDTOList: [
      { fileId: 'registration', type: 1 },
      { fileId: 'invoice', type: 6 },
      { fileId: 'signature', type: 9 },
    ],
  })
  // This record never went through `prepareForKycFile`, so there is no list to refresh.
  expect(prepareForApproval(record).kycFileDTOList).toBeUndefined()
})

test('a KYC is sent only to the approvers that its type needs', () => {
  const approver = (approverType: number) => ({
    approverType,
    name: 'an',
    email: `${approverType}@x.example`,
  })
  // `ttPp` keeps its empty e-mail address, which is why approver type 0 is missing from each
  // result.
  const approved = { ...record, gdPgdCn: approver(1), gdv: approver(2), gdPgdKh: approver(3) }
  const approvals = (kycType: number) =>
    prepareForApproval({ ...approved, kycType }).kycApprovals.map(({ approverType }) => approverType)
  expect([KycType.TTR_TT, KycType.TTBT3, KycType.KDCK].map(approvals)).toEqual([[1], [1, 2], [1, 3]])
})
