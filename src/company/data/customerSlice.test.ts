import { expect, test } from 'vitest'
import {
  customerReducer,
  setBusinessStatusCollectionV2,
  setCustomerCode,
  setCustomerDetail,
} from './customerSlice'

test('a new response replaces the cached rows of the customer', () => {
  const month = (transactionDateFormat: string) => ({
    transactionDateFormat,
    cstStatus: transactionDateFormat,
  })
  const answers = [
    { customerCode: 'A', businessStatus: [month('04/2026'), month('03/2026')] },
    { customerCode: 'B', businessStatus: [month('04/2026')] },
    { customerCode: 'A', businessStatus: [{ transactionDateFormat: '05/2026' }] },
  ]
  const state = answers.map(setBusinessStatusCollectionV2).reduce(customerReducer, undefined)
  expect(state?.businessStatusCollectionV2).toEqual({
    listData: { A: [{ transactionDateFormat: '05/2026' }], B: [month('04/2026')] },
    listUser: ['A', 'B'],
  })
})

test('the customer record is cleared only when another customer is selected', () => {
  const record = {
    customerDetail: { customerInfo: { mobileNumber: '02437652180' } },
    rmManagement: 'RM00412',
  }
  const open = [setCustomerCode('A'), setCustomerDetail(record), setCustomerCode('A')]
  const state = open.reduce(customerReducer, undefined)
  expect(state).toMatchObject(record)
  expect(customerReducer(state, setCustomerCode('B'))).toMatchObject({ customerDetail: {}, rmManagement: '' })
})
