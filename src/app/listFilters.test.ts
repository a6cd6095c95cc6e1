import type { UnknownAction } from '@reduxjs/toolkit'
import { expect, test } from 'vitest'
import * as customers from '#/screens/customers/customerSliceV2'
import * as limits from '#/screens/saleManagement/customerlimitSlice'
import * as loans from '#/screens/saleManagement/microlendingSlice'
import * as onboarding from '#/screens/saleManagement/onboardListSlice'
import * as tenders from '#/screens/saleManagement/tenderDataSlice'
import { rootreducer } from '#/store/rootReducer'

const lists = [
  'customerSliceV2',
  'onboardListSlice',
  'customerlimitSlice',
  'microlendingSlice',
  'tenderDataSlice',
  'RegionSlice',
  'campaignSlice',
] as const

const after = (...actions: UnknownAction[]) =>
  actions.reduce<ReturnType<typeof rootreducer>>(rootreducer, rootreducer(undefined, { type: 'start' }))

test('a search in one list reloads all lists', () => {
  const searching = after(onboarding.getListResOnboard(true))
  expect(lists.map(list => searching[list].checkSearch)).toEqual(lists.map(() => true))
  const done = rootreducer(searching, customers.getListResOnboard(false))
  expect(lists.map(list => done[list].checkSearch)).toEqual(lists.map(() => false))
})

test('an action also changes the other lists that have an action of the same name', () => {
  const start = new Date(2026, 0, 5)
  const state = after(
    customers.getBranch('VN0010214'),
    onboarding.getStartApproachDate(start),
    onboarding.getnameRm('Thu Hà'),
  )
  expect(state.tenderDataSlice).toMatchObject({
    BranchCode: 'VN0010214',
    thoiGianNhanDuLieuTu: start,
    nameRm: 'Thu Hà',
  })
  expect(state.microlendingSlice).toMatchObject({ BranchCode: 'VN0010214' })
  expect(state.customerlimitSlice).toMatchObject({ startApproachDate: start, nameRm: '' })
})

test('a search in one list keeps the text typed in another', () => {
  const state = after(
    customers.getCustomerName360('Sông Xanh'),
    customers.getNumberPhone('0912'),
    onboarding.getCustomerName('Đại Lộc'),
    onboarding.trimSeach({ customerName: 'Đại Lộc', taxCode: '', customerCode: '' }),
    customers.trimSeach({ customerName360: 'Sông Xanh', numberPhone: '0912' }),
  )
  expect(state.customerSliceV2).toMatchObject({ customerName360: 'Sông Xanh', numberPhone: '0912' })
  expect(state.customerlimitSlice.customerName).toBe('Đại Lộc')
})

test('actions with the same name but another meaning only change their own list', () => {
  const state = after(
    customers.getMiningStatus('ACTIVE'),
    onboarding.getMiningStatus(1),
    loans.getMiningStatus('901'),
    tenders.getContractor('Ban Quản lý dự án'),
    customers.getContractor('0107815926'),
    customers.trimSeach({ contractor: '0107815926' }),
  )
  expect(state.customerSliceV2).toMatchObject({ miningStatus: 'ACTIVE', contractor: '0107815926' })
  expect(state.onboardListSlice.miningStatus).toBe(1)
  expect(state.microlendingSlice.statusId).toBe('901')
  expect(state.tenderDataSlice.contractor).toBe('Ban Quản lý dự án')
})

test('resetting the tender list also resets the customer list, except for the selected division', () => {
  const state = after(
    customers.getCustomerType360('CIB'),
    customers.getTaxCode360('0107815926'),
    customers.getBranch('VN0010214'),
    customers.dataBranch([{ text: 'CN Đống Đa', value: 'VN0010214', key: 1 }]),
    tenders.getAllListTender(),
  )
  expect(state.customerSliceV2).toMatchObject({ customerType360: 'CIB', taxCode360: '', BranchCode: '' })
  expect(state.tenderDataSlice).toMatchObject({ BranchCode: [], DataBranch: [{ value: 'VN0010214' }] })
})

test.each([
  [['RM01008'], 'RM01008'],
  [['RM01008', 'RM00956'], ''],
  [[], ''],
])('RMs %j selected in another list replace the RM of the customer list', (codes, RmCode) => {
  const state = after(
    customers.getRmCode('RM00412'),
    customers.getHrsCode('1041237'),
    limits.getRmCode(codes),
  )
  expect(state.customerSliceV2).toMatchObject({ RmCode, hrsCode: '' })
})

test.each([
  [limits.getClearLimit_Resign, ['startApproachDate', 'nameRm']],
  [limits.getClearNotActive, ['startAllotmentDate', 'nameRm']],
  [limits.getClearLow_Mining, ['tyLeKhaiThacHanMuc', 'nameRm']],
  [limits.getAllListOnboard, []],
])('$type only keeps the criteria of its notification', (reset, kept) => {
  const { customerlimitSlice } = after(
    limits.getStartApproachDate(new Date()),
    limits.getStartAllotmentDate(new Date()),
    limits.getTyLeKhaiThacHanMuc('0'),
    limits.getNameRm('Thu Hà'),
    limits.getDKKD('0108472615'),
    reset(),
  )
  const criteria = [
    'startApproachDate',
    'startAllotmentDate',
    'tyLeKhaiThacHanMuc',
    'nameRm',
    'DKKD',
  ] as const
  expect(criteria.filter(field => customerlimitSlice[field] !== '')).toEqual(kept)
})
