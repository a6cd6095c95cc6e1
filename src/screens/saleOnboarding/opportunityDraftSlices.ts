import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OpportunityProduct } from './saleTypes'

const initialState = {
  /** Whether the open opportunity is being changed. */
  enableUpdate: false,
  oppBranchValue: '',
  oppRmValue: '',
  statusValue: '',
  /** The products that it has, and those that it is to have. */
  listProductUpdate: [] as OpportunityProduct[],
  listProductView: [] as OpportunityProduct[],
  /** What joins it or leaves it, in the order in which that is sent. */
  listProductPush: [] as OpportunityProduct[],
  /** What the last save lacked. */
  missing: undefined as 'branch' | 'rm' | 'products' | undefined,
}

export type OpportunityDraft = typeof initialState

/** An opportunity as its form holds it; `reducerPath` is its key in the store. */
function createDraftSlice<Path extends string>(reducerPath: Path, name: string) {
  return createSlice({
    name,
    reducerPath,
    initialState,
    reducers: {
      setDraft: (state, { payload }: PayloadAction<Partial<OpportunityDraft>>) => ({ ...state, ...payload }),
      clearDraft: () => initialState,
    },
  })
}

export const saleOpportunityDetailSlice = createDraftSlice(
  'saleOpportunityDetailState',
  'saleOpportunityDetail',
)
export const saleOpportunityAddSlice = createDraftSlice('saleOpportunityAddState', 'saleOpportunityAdd')

export type OpportunityDraftSlice = typeof saleOpportunityDetailSlice | typeof saleOpportunityAddSlice
