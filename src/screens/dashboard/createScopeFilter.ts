import { type ActionReducerMapBuilder, createAction, isAnyOf } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import type { RootState } from '#/store/store'
import type { FilterChoice } from './filterChoices'
import {
  type Change,
  changeBlock,
  changeReport,
  chooseBranches,
  everyCustomer,
  type Known,
  type Reports,
  type Scope,
  startScope,
} from './scope'

type Options = {
  slice: 'incomeDashboardSlice' | 'revenueDashboardSlice'
  reports: Reports
  /** What the slice calls its actions. */
  names: Record<
    | 'start'
    | 'changeReport'
    | 'changeBlock'
    | 'chooseRegion'
    | 'chooseBranchLv1'
    | 'chooseBranchLv2'
    | 'chooseRm'
    | 'chooseDateType'
    | 'chooseCustomers',
    string
  >
}

export type ScopeFilter = ReturnType<typeof createScopeFilter>

/** The filter of a dashboard: its choices as actions, and the part of the slice where they meet. */
export function createScopeFilter({ slice, reports, names }: Options) {
  const read = ({ dashboardState, userSlice, ...slices }: RootState): Known => ({
    scope: slices[slice].filter,
    reports,
    tree: dashboardState.branchDomains,
    user: userSlice.basicUserInfo,
    roles: userSlice.roleUser.listRole,
  })
  const set = <Value>(name: string, change: (value: Value) => Partial<Scope>) =>
    createAction(`${slice}/${name}`, (value: Value) => ({ payload: change(value) }))
  const decide = <Argument = void>(name: string, change: (known: Known, argument: Argument) => Change) =>
    createAppAsyncThunk<Change, Argument>(`${slice}/${name}`, async (argument, { getState }) =>
      change(read(getState()), argument),
    )

  const choices = {
    chooseRegion: set(names.chooseRegion, (region: string) => ({ region })),
    chooseBranchLv1: set(names.chooseBranchLv1, (branchLv1: string) => ({ branchLv1 })),
    chooseRm: set(names.chooseRm, (rm: FilterChoice) => ({ rm })),
    chooseDateType: set(names.chooseDateType, (dateType: string) => ({ dateType })),
    chooseCustomers: set(names.chooseCustomers, (lineCustomer: FilterChoice) => ({ lineCustomer })),
  }
  const decisions = {
    start: decide(names.start, startScope),
    changeReport: decide(names.changeReport, changeReport),
    changeBlock: decide(names.changeBlock, changeBlock),
    chooseBranchLv2: decide(names.chooseBranchLv2, chooseBranches),
  }
  const initialScope: Scope = { reportType: reports.BRANCH, dateType: 'DAY', lineCustomer: everyCustomer }

  return {
    ...choices,
    ...decisions,
    reports,
    read,
    initialScope,
    reduce(builder: Pick<ActionReducerMapBuilder<{ filter: Scope }>, 'addMatcher'>) {
      const changes = [
        ...Object.values(choices),
        ...Object.values(decisions).map(({ fulfilled }) => fulfilled),
      ]
      builder.addMatcher(isAnyOf(...changes), ({ filter }, { payload }) => {
        Object.assign(filter, payload)
      })
    },
  }
}
