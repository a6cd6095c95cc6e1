import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** Code of the opportunity. Empty for a new one. */
  code: '',

  // Data of the customer or lead, read-only in the form.
  /** Customer type. "KHTN" is a lead. */
  LKH: '',
  /** Business registration number. */
  SDKKD: '',
  /** Customer code. `MaKHTN` is the lead code. */
  MaKHHH: '',
  MaKHTN: '',
  TENKH: '',
  address: '',
  /** Number of employees. */
  SLD: '',
  /** Legal form of the company. */
  LHDN: '',
  /** Customer segment. */
  PK: '',
  resBranchCode: '',
  resRMCode: '',

  // Fields of the opportunity.
  blockCode: '',
  /** Product code. */
  SP: '',
  status: 'NEW',
  BranchCode: '',
  /** Employee number of the RM who handles the opportunity. Empty if nobody does. */
  NXL: '',
  source: 'SELF',
  describe: '',
  /** Currency of the amount in `GT`. */
  LTT: 'VND',
  /** Amount, without thousands separators. */
  GT: '',
  /** Employee number of the person who referred the customer. */
  NGT: '',
  notes: '',

  /** When this becomes true, the form saves the opportunity. */
  creatButtom: false,
}

export type OpportunityValues = typeof initialState

/** Creates the slice for an opportunity form. `reducerPath` is the slice's key in the store. */
function createFormSlice<Path extends string>(reducerPath: Path, name: string = reducerPath) {
  return createSlice({
    name,
    reducerPath,
    initialState,
    reducers: {
      getAllCreate: (state, { payload }: PayloadAction<Partial<OpportunityValues>>) => ({
        ...state,
        ...payload,
      }),
      getReset: () => initialState,
      getCreatButtom(state, { payload }: PayloadAction<boolean>) {
        state.creatButtom = payload
      },
    },
  })
}

export const createSalesOpportunitiSlice = createFormSlice('createSalesOpportunitiSlice')
export const updateSalesOpportunitiesSlice = createFormSlice(
  'updateSalesOpportunitiesSlice',
  'UpdateSalesOpportuniti',
)

export type OpportunityFormSlice = typeof createSalesOpportunitiSlice | typeof updateSalesOpportunitiesSlice
