/*
 * Checks two things: which approver error comes up for each purpose, and how the form page treats
 * a blank, an overlong and a just fitting customer name. In the first table, plain words stand for
 * the levels, and a record is built from them for each row. The same record then goes through
 * `validateApprovers` twice, because the rules for generating the file and for creating the KYC
 * differ.
 */
import { expect, test } from 'vitest'
import { initKycData } from '../kycRecord'
import { KycType } from '../kycTypes'
import { pageValidators, validateApprovers } from './pageValidators'

const empty = initKycData({})
const { TTR_TT, TTBT3, KDCK } = KycType
const all = 'kyc_please_select_all_approve_level'
const some = 'kyc_please_select_approve_level'
const noManager = 'kyc_not_have_manager'
const noFile = 'kyc_please_create_file_kyc'

test.each([
  // [KYC type, available approvers, selected approvers, error when generating file, error when creating KYC]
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
])('type %i, available "%s", selected "%s"', (kycType, available, selected, beforeFile, beforeCreation) => {
  // An approver that isn't selected gets a space as email, not an empty text, so the rows also
  // prove that blanks are trimmed. `includes` looks for the name anywhere in the string: "director
  // gdv" selects two approvers.
  const approver = (name: string) => ({
    approverType: 0,
    name,
    email: selected.includes(name) ? 'a@x.vn' : ' ',
  })
  const record = {
    ...empty,
    kycType,
    mustCheckTtPp: available.includes('head'),
    mustCheckGdPgdCn: available.includes('director'),
    ttPp: approver('head'),
    gdPgdCn: approver('director'),
    gdv: approver('gdv'),
    gdPgdKh: approver('gdPgdKh'),
  }
  expect(validateApprovers(record, 'file')).toBe(beforeFile)
  expect(validateApprovers(record, 'create')).toBe(beforeCreation)
})

test.each([
  [' ', 'Vui lòng nhập tên KH'],
  ['x'.repeat(106), "Trường Tên KH có độ dài tối đa '105' ký tự, vui lòng kiểm tra lại'"],
  [` ${'x'.repeat(105)} `, 'Vui lòng nhập địa chỉ trụ sở KH'],
])('validates the customer name "%s"', (customerName, message) => {
  // `customerCode` is filled in because it is checked before the name. In the last row the name
  // has 107 characters but 105 after trimming, so it passes and the error moves on to the address.
  const kycGeneral = { ...empty.kycGeneral, customerCode: '1', customerName }
  expect(pageValidators[1]?.({ ...empty, kycGeneral })?.message).toBe(message)
})
