import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OpportunityProduct } from './saleTypes'

const initialState = {
  /** True while the user edits an existing opportunity. */
  enableUpdate: false,
  oppBranchValue: '',
  oppRmValue: '',
  statusValue: '',
  /** The products that the server has saved. */
  listProductUpdate: [] as OpportunityProduct[],
  /** The products that are selected in the form. */
  listProductView: [] as OpportunityProduct[],
  /** Products to add or remove, in the order in which they are sent. */
  listProductPush: [] as OpportunityProduct[],
  /** The required field that shows an error, because it was empty when the user tried to save. */
  missingField: undefined as 'branch' | 'rm' | 'products' | undefined,
}

export type OpportunityDraft = typeof initialState

/**
 * Creates the slice for the form in `SaleOpportunityDetail` or `SaleOpportunityAdd`. `reducerPath` is the
 * slice's key in the store.
 */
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
