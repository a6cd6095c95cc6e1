import { type ActionReducerMapBuilder, createAction, isAnyOf } from '@reduxjs/toolkit'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import type { RootState } from '#/store/store'
import type { FilterChoice } from './filterChoices'
import {
  allCustomers,
  changeBlock,
  changeReport,
  chooseBranches,
  type ReportTypes,
  type Scope,
  type ScopeChange,
  type ScopeContext,
  startScope,
} from './scope'

type Options = {
  slice: 'incomeDashboardSlice' | 'revenueDashboardSlice'
  reportTypes: ReportTypes
  /** Names of the Redux actions that change the filter. Each dashboard has its own names. */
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

/** Creates the actions and reducer cases for a dashboard's filter. */
export function createScopeFilter({ slice, reportTypes, names }: Options) {
  const selectContext = ({ dashboardState, userSlice, ...slices }: RootState): ScopeContext => ({
    scope: slices[slice].filter,
    reportTypes,
    tree: dashboardState.branchDomains,
    user: userSlice.basicUserInfo,
    roles: userSlice.roleUser.listRole,
  })
  const createSetter = <Value>(name: string, change: (value: Value) => Partial<Scope>) =>
    createAction(`${slice}/${name}`, (value: Value) => ({ payload: change(value) }))
  const createContextAction = <Argument = void>(
    name: string,
    change: (context: ScopeContext, argument: Argument) => ScopeChange,
  ) =>
    createAppAsyncThunk<ScopeChange, Argument>(`${slice}/${name}`, async (argument, { getState }) =>
      change(selectContext(getState()), argument),
    )

  const setters = {
    chooseRegion: createSetter(names.chooseRegion, (region: string) => ({ region })),
    chooseBranchLv1: createSetter(names.chooseBranchLv1, (branchLv1: string) => ({ branchLv1 })),
    chooseRm: createSetter(names.chooseRm, (rm: FilterChoice) => ({ rm })),
    chooseDateType: createSetter(names.chooseDateType, (dateType: string) => ({ dateType })),
    chooseCustomers: createSetter(names.chooseCustomers, (lineCustomer: FilterChoice) => ({ lineCustomer })),
  }
  const contextActions = {
    start: createContextAction(names.start, startScope),
    changeReport: createContextAction(names.changeReport, changeReport),
    changeBlock: createContextAction(names.changeBlock, changeBlock),
    chooseBranchLv2: createContextAction(names.chooseBranchLv2, chooseBranches),
  }
  const initialScope: Scope = { reportType: reportTypes.BRANCH, dateType: 'DAY', lineCustomer: allCustomers }

  return {
    ...setters,
    ...contextActions,
    reportTypes,
    selectContext,
    initialScope,
    addMatchers(builder: Pick<ActionReducerMapBuilder<{ filter: Scope }>, 'addMatcher'>) {
      const changes = [
        ...Object.values(setters),
        ...Object.values(contextActions).map(({ fulfilled }) => fulfilled),
      ]
      builder.addMatcher(isAnyOf(...changes), ({ filter }, { payload }) => {
        Object.assign(filter, payload)
      })
    },
  }
}
