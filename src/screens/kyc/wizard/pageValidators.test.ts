import { expect, test } from 'vitest'
import { initKycData } from '../kycRecord'
import { KycType } from '../kycTypes'
import { approvalFault, checks } from './pageValidators'

const empty = initKycData({})
const { TTR_TT, TTBT3, KDCK } = KycType
const all = 'kyc_please_select_all_approve_level'
const some = 'kyc_please_select_approve_level'
const noManager = 'kyc_not_have_manager'
const noFile = 'kyc_please_create_file_kyc'

test.each([
  // Type, who can be chosen, who is chosen, what is said before the KYC file and before the KYC is created
  [TTR_TT, '', '', noManager, noManager],
  [TTR_TT, 'head director', 'director', all, all],
  [TTR_TT, 'head director', 'head director', undefined, undefined],
  [TTR_TT, 'director', '', some, some],
  [TTR_TT, 'director', 'director', undefined, undefined],
  [TTBT3, 'head', '', noManager, noManager],
  [TTBT3, 'head director', 'director', some, all],
  [TTBT3, 'head director', 'director gdv', undefined, all],
  [TTBT3, 'head director', 'head director gdPgdKh', some, some],
  [KDCK, 'head director', 'head director gdPgdKh', undefined, noFile],
])('type %i, possible "%s", chosen "%s"', (kycType, possible, chosen, beforeFile, beforeCreation) => {
  const approver = (name: string) => ({
    approverType: 0,
    name,
    email: chosen.includes(name) ? 'a@x.vn' : ' ',
  })
  const record = {
    ...empty,
    kycType,
    mustCheckTtPp: possible.includes('head'),
    mustCheckGdPgdCn: possible.includes('director'),
    ttPp: approver('head'),
    gdPgdCn: approver('director'),
    gdv: approver('gdv'),
    gdPgdKh: approver('gdPgdKh'),
  }
  expect(approvalFault(record, 'file')).toBe(beforeFile)
  expect(approvalFault(record, 'create')).toBe(beforeCreation)
})

test.each([
  [' ', 'Vui lòng nhập tên KH'],
  ['x'.repeat(106), "Trường Tên KH có độ dài tối đa '105' ký tự, vui lòng kiểm tra lại'"],
  [` ${'x'.repeat(105)} `, 'Vui lòng nhập địa chỉ trụ sở KH'],
])('a customer called "%s"', (customerName, message) => {
  const kycGeneral = { ...empty.kycGeneral, customerCode: '1', customerName }
  expect(checks[1]?.({ ...empty, kycGeneral })?.message).toBe(message)
})
