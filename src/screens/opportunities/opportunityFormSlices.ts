import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  /** Of the opportunity that is changed; a new one has none yet. */
  code: '',

  // The customer or lead, as the bank knows it.
  /** The kind of customer: "KHTN" is a lead. */
  LKH: '',
  /** The number of the business registration. */
  SDKKD: '',
  /** The customer code, or else the lead code. */
  MaKHHH: '',
  MaKHTN: '',
  TENKH: '',
  address: '',
  /** How many people work there. */
  SLD: '',
  /** The kind of business. */
  LHDN: '',
  /** The segment. */
  PK: '',
  resBranchCode: '',
  resRMCode: '',

  // The opportunity.
  blockCode: '',
  /** The product. */
  SP: '',
  status: 'NEW',
  BranchCode: '',
  /** The personnel key of who handles it; empty for nobody yet. */
  NXL: '',
  source: 'SELF',
  describe: '',
  /** The currency and, without separators, the amount. */
  LTT: 'VND',
  GT: '',
  /** The personnel key of who has referred the customer. */
  NGT: '',
  notes: '',

  /** Raised when the user has confirmed the save. */
  creatButtom: false,
}

export type OpportunityValues = typeof initialState

/** An opportunity in the form that creates or changes it; `reducerPath` is its key in the store. */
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
