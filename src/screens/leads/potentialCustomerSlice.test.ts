import { describe, expect, test } from 'vitest'
import { asCreditInformation } from '#/company/data/creditTypes'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import type { LeadBusinessInfoDTO } from './leadTypes'
import {
  addBusinessItem,
  addLeadCorpContact,
  checkErrorBusinessItem,
  deleteBusinessItem,
  mapRequestData,
  potentialCustomerReducer,
  setCICObject,
  setUpdateInfo,
  updateLeadCorps,
} from './potentialCustomerSlice'

const blank = { position: '', name: '', email: '', phone: '', gender: '', idCard: '' }
const row = (year: string, revenues: string, profitBeforeTax: string) => ({ year, revenues, profitBeforeTax })

describe('contacts that are sent with an update', () => {
  test.each<[string, LeadCorpContact, object[]]>([
    ['a contact that was not edited', { id: '7', name: 'An' }, []],
    [
      'a new contact',
      { id: 'temp1', ...blank, name: 'An', action: 'UPDATE' },
      [{ name: 'An', action: 'CREATE' }],
    ],
    ['a new contact without any data', { id: 'temp1', ...blank, action: 'UPDATE' }, []],
    ['a new contact that was removed again', { id: 'temp1', ...blank, name: 'An', action: 'DELETE' }, []],
    [
      'an edited contact',
      { id: '7', ...blank, name: 'An', action: 'UPDATE' },
      [{ id: '7', action: 'UPDATE' }],
    ],
    ['a contact whose fields were all cleared', { id: '7', ...blank, action: 'UPDATE' }, []],
    [
      'a contact that was cleared and then removed',
      { id: '7', ...blank, action: 'DELETE' },
      [{ action: 'DELETE' }],
    ],
  ])('%s', (_, contact, sent) => {
    const { mapContact } = mapRequestData([contact], [], [], '615006')
    expect(mapContact).toMatchObject(sent.map(entry => ({ ...entry, leadCode: '615006' })))
    expect(mapContact).toHaveLength(sent.length)
  })
})

test('an update sends the remaining years first, then the deleted ones, but no empty new rows', () => {
  const years: LeadBusinessInfoDTO[] = [
    { id: '1', ...row('2025', '10', '1') },
    { id: 'temp', ...row('', '', ''), action: 'UPDATE' },
    { id: 'temp2', ...row('2024', '9', '-1'), action: 'UPDATE' },
  ]
  const removed = [{ id: 'temp3', ...row('2023', '8', '1') }, { id: '4' }]
  expect(mapRequestData([], removed, years, 5).mapBusinessInfo).toEqual([
    { id: '1', ...row('2025', '10', '1'), action: 'UPDATE', leadCode: 5 },
    { ...row('2024', '9', '-1'), action: 'CREATE', leadCode: 5 },
    { id: '4', action: 'DELETE', leadCode: 5 },
  ])
})

test('a year needs both revenues and profit, unless it is deleted', () => {
  const errors = checkErrorBusinessItem([
    { id: 1, ...row('2025', '', '0') },
    { id: 2, ...row('2024', '5', '') },
    { id: 3, ...row('', '', '') },
    { id: 4, ...row('2023', '', ''), action: 'DELETE' },
  ])
  const wrong = (list: typeof errors.fillProfit) => list.filter(({ isError }) => isError).map(({ id }) => id)
  expect([wrong(errors.fillRevenues), wrong(errors.fillProfit)]).toEqual([[1], [2]])
})

test('a lead can have five contacts and twenty years, not counting deleted ones', () => {
  const initial = potentialCustomerReducer(undefined, setUpdateInfo({ leadCode: 1 }))
  expect(initial).toMatchObject({
    leadCorpContacts: [{ id: 'temp' }],
    businessInfoDTOS: [{ id: 'temp' }],
    size: 1,
  })

  const added = Array.from({ length: 25 }, () => [addLeadCorpContact(), addBusinessItem()]).flat()
  const full = added.reduce(potentialCustomerReducer, initial)
  expect([full.leadCorpContacts.length, full.size]).toEqual([5, 20])

  const removals = [updateLeadCorps({ id: 'temp', action: 'DELETE' }), deleteBusinessItem('temp')]
  const next = [...removals, ...added].reduce(potentialCustomerReducer, full)
  expect([next.leadCorpContacts.length, next.size, next.removeBusinessInfo]).toEqual([
    6,
    20,
    [{ id: 'temp' }],
  ])
})

test('the credit summary has the worst debt group and the sum of all loans', () => {
  const customerCICDTOS = [
    { gprDebitLoan: 1, totalLoanVND: 10, cicDate: '01/12/2026' },
    { gprDebitLoan: '3' },
    { gprDebitLoan: 2, totalLoanVND: '5' },
  ]
  const summaryOf = (answer: object) =>
    potentialCustomerReducer(undefined, setCICObject(asCreditInformation(answer))).cicObject
  expect(summaryOf({ customerCICDTOS, totalBondAmt: 4 })).toEqual({
    debtCIC: '3',
    amountLoanAndBonds: '15',
    cicCheckTime: '01/12/2026',
    numberTCTDLoan: '3',
    totalBondAmt: 4,
    totalCommtAmt: '',
  })
  expect(summaryOf({})).toMatchObject({ amountLoanAndBonds: '0', numberTCTDLoan: '0', cicCheckTime: '' })
})
