/*
 * Feeds hand-made actions straight to the reducer, so neither a store nor the server is needed.
 */
import { expect, test } from 'vitest'
import { clearSaleFlowState, setAccount } from '../saleFlowSlice'
import type { RoleHolder } from './roleHolder'
import { fetchListIndetify, selectRoleReducer, setRole } from './selectRoleSlice'

const query = { onBoardingAccountId: 1 }
/**
 * `query` becomes `meta.arg`, which the reducer compares with the selected account.
 */
const answer = (holders: RoleHolder[]) => fetchListIndetify.fulfilled(holders, '', query)

test('signatories get the names of their roles and never appear for another customer', () => {
  const actions = [
    setAccount({ id: 1 }),
    fetchListIndetify.pending('', query),
    answer([{ role: 2 }, { role: 9 }]),
  ]
  const loaded = actions.reduce(selectRoleReducer, undefined)
  expect(loaded?.listIdentify.map(({ roleName }) => roleName)).toEqual(['Người đại diện theo pháp luật', ''])

  for (const leave of [setAccount({ id: 2 }), clearSaleFlowState()]) {
    const next = selectRoleReducer(loaded, leave)
    expect(next.listIdentify).toEqual([])
    // `toBe` compares references: a late answer for account 1 must leave the state object itself
    // unchanged.
    expect(selectRoleReducer(next, answer([{ role: 2 }]))).toBe(next)
  }
})

test('an unknown role changes no signatory', () => {
  const before = selectRoleReducer(undefined, { type: '' })
  // Role 6 has no form entry, so nothing is written and the same state object comes back.
  expect(selectRoleReducer(before, setRole({ type: 6, data: {} }))).toBe(before)
})
