import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { loadLogActivity, loadLogActivityV2 } from '#/activity/reloadSignals'
import type { AppError } from '#/api/appError'
import type { CreditInformationDTO } from '#/company/data/creditTypes'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { uuid } from '#/platform/runtime/random'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import { leadToForm } from './leadForm'
import type {
  IndustryDTO,
  LeadArea,
  LeadBusinessInfoDTO,
  LeadDTO,
  LeadRecord,
  LeadSearchRequest,
} from './leadTypes'
import { potentialCustomerApi } from './potentialCustomerApi'

/** Summary of a lead's data in the credit register. */
type CicSummary = {
  /** The worst (highest) debt group. */
  debtCIC?: number | string | null
  amountLoanAndBonds?: string
  cicCheckTime?: string
  numberTCTDLoan?: string
  totalBondAmt?: number | string
  totalCommtAmt?: number | string
}

type RowError = { id: LeadBusinessInfoDTO['id']; isError: boolean }

/** Initial state of the lead form. */
const emptyForm = {
  /** The lead without the user's changes. */
  openedLead: {} as LeadDTO,
  potentialGeneralInfo: {} as LeadRecord,
  codeAddress: {} as LeadArea,
  /** For each field, whether it had an error in the last validation. */
  potentialCreateError: { fullName: false, taxCode: false, businessRegistrationNumber: false, email: false },
  leadCorpContacts: [] as LeadCorpContact[],
  businessInfoDTOS: [] as LeadBusinessInfoDTO[],
  removeBusinessInfo: [] as LeadBusinessInfoDTO[],
  /** Number of rows for yearly results. */
  size: 0,
  /** Years already selected in the form. The user can't select them again. */
  listPickedYear: [] as string[],
  errorBusinessItem: { fillRevenues: [] as RowError[], fillProfit: [] as RowError[] },
  cicObject: {} as CicSummary,
}

const initialState = {
  ...emptyForm,

  listPotentialCustomer: [] as LeadDTO[],
  potentialFetchRequest: {} as Partial<LeadSearchRequest>,
  /** Codes of the leads whose checkboxes are ticked. */
  listLeadCode: [] as string[],
  industries: { data: [] as IndustryDTO[], loading: false, error: undefined as AppError | undefined },

  // Reload flags. A change to the data sets a flag. The list that shows the data clears the flag and reloads.
  loadActivity: false,
  loadActivityV2: false,
  /** If true, the lead list reloads with all leads. 'lastSearch' repeats the last search instead. */
  loadKHTN: false as boolean | 'lastSearch',
}

const MAX_CONTACTS = 5
const MAX_YEAR_ROWS = 20

/** The ID of a new row starts with this text until the server assigns an ID. */
const TEMPORARY_ID = 'temp'
const newRow = { prepare: () => ({ payload: { id: TEMPORARY_ID + uuid() } }) }

export const getIndustries = createAppAsyncThunk('potentialCustomer/getIndustries', () =>
  potentialCustomerApi.fetchIndustry(),
)

const potentialCustomerSlice = createSlice({
  name: 'potentialCustomer',
  initialState,
  reducers: {
    setGeneralInfo(state, { payload }: PayloadAction<LeadRecord>) {
      state.potentialGeneralInfo = payload
    },
    setCodeaddress(state, { payload }: PayloadAction<LeadArea>) {
      state.codeAddress = payload
    },
    setCreateError(state, { payload }: PayloadAction<typeof emptyForm.potentialCreateError>) {
      state.potentialCreateError = payload
    },
    setUpdateInfo(state, { payload }: PayloadAction<LeadDTO>) {
      const { leadCorpContacts: contacts, leadBusinessInfoDTOS: years } = payload
      Object.assign(state, emptyForm, leadToForm(payload), {
        openedLead: payload,
        leadCorpContacts: contacts?.length ? contacts : [{ id: TEMPORARY_ID }],
        ...yearRowsToState(years?.length ? years : [{ id: TEMPORARY_ID }]),
      })
    },
    clearPotentialState(state) {
      Object.assign(state, emptyForm)
    },

    updateLeadCorps(state, { payload }: PayloadAction<LeadCorpContact>) {
      state.leadCorpContacts = state.leadCorpContacts.map(row => (row.id === payload.id ? payload : row))
    },
    addLeadCorpContact: {
      ...newRow,
      reducer(state, { payload }: PayloadAction<{ id: string }>) {
        const live = state.leadCorpContacts.filter(({ action }) => action !== 'DELETE')
        if (live.length < MAX_CONTACTS) state.leadCorpContacts.push(payload)
      },
    },

    updateBusinessInfo(state, { payload }: PayloadAction<LeadBusinessInfoDTO>) {
      setYearRows(
        state,
        state.businessInfoDTOS.map(row => (row.id === payload.id ? payload : row)),
      )
    },
    addBusinessItem: {
      ...newRow,
      reducer(state, { payload }: PayloadAction<{ id: string }>) {
        if (state.size < MAX_YEAR_ROWS) setYearRows(state, [...state.businessInfoDTOS, payload])
      },
    },
    deleteBusinessItem(state, { payload }: PayloadAction<LeadBusinessInfoDTO['id']>) {
      state.removeBusinessInfo.push(...state.businessInfoDTOS.filter(({ id }) => id === payload))
      setYearRows(
        state,
        state.businessInfoDTOS.filter(({ id }) => id !== payload),
      )
    },
    setErrorBusiness(state, { payload }: PayloadAction<typeof emptyForm.errorBusinessItem>) {
      state.errorBusinessItem = payload
    },
    onFocusBusinessItem(
      { errorBusinessItem },
      { payload }: PayloadAction<{ id: LeadBusinessInfoDTO['id']; type: 'profit' | 'revenues' }>,
    ) {
      const errors = errorBusinessItem[payload.type === 'profit' ? 'fillProfit' : 'fillRevenues']
      const error = errors.find(({ id }) => id === payload.id)
      if (error) error.isError = false
    },

    setCICObject(state, { payload }: PayloadAction<CreditInformationDTO>) {
      const institutions = payload.customerCICDTOS
      const [worst] = institutions
        .map(({ gprDebitLoan }) => gprDebitLoan)
        .sort((a, b) => Number(b) - Number(a))
      state.cicObject = {
        debtCIC: worst,
        amountLoanAndBonds: String(
          institutions.reduce((sum, { totalLoanVND }) => sum + Number(totalLoanVND ?? 0), 0),
        ),
        cicCheckTime: institutions[0]?.cicDate ?? '',
        numberTCTDLoan: String(institutions.length),
        totalBondAmt: payload.totalBondAmt ?? '',
        totalCommtAmt: payload.totalCommtAmt ?? '',
      }
    },

    setPotentialList(state, { payload }: PayloadAction<LeadDTO[]>) {
      state.listPotentialCustomer = payload
    },
    setLeadStatus(state, { payload }: PayloadAction<Pick<LeadDTO, 'leadCode' | 'status'>>) {
      for (const lead of state.listPotentialCustomer) {
        if (lead.leadCode === payload.leadCode) lead.status = payload.status
      }
    },
    setFetchRequest(state, { payload }: PayloadAction<LeadSearchRequest>) {
      state.potentialFetchRequest = payload
    },
    getListLeadCode(state, { payload }: PayloadAction<string[]>) {
      state.listLeadCode = payload
    },
    toggleLeadCode(state, { payload }: PayloadAction<string>) {
      const others = state.listLeadCode.filter(code => code !== payload)
      state.listLeadCode = state.listLeadCode.includes(payload) ? others : [...others, payload]
    },

    load_KHTN(state, { payload }: PayloadAction<{ loadKHTN: boolean | 'lastSearch' }>) {
      state.loadKHTN = payload.loadKHTN
    },
  },
  extraReducers: builder => {
    builder
      .addCase(loadLogActivity, (state, { payload }) => {
        state.loadActivity = payload.loadActivity
      })
      .addCase(loadLogActivityV2, (state, { payload }) => {
        state.loadActivityV2 = payload.loadActivity
      })
      .addCase(getIndustries.pending, ({ industries }) => {
        Object.assign(industries, { loading: true, error: undefined })
      })
      .addCase(getIndustries.fulfilled, (state, { payload }) => {
        state.industries = { data: payload, loading: false, error: undefined }
      })
      .addCase(getIndustries.rejected, ({ industries }, { error }) => {
        Object.assign(industries, { loading: false, error })
      })
  },
})

function setYearRows(state: typeof initialState, rows: LeadBusinessInfoDTO[]) {
  Object.assign(state, yearRowsToState(rows))
}

function yearRowsToState(businessInfoDTOS: LeadBusinessInfoDTO[]) {
  return {
    businessInfoDTOS,
    size: businessInfoDTOS.length,
    listPickedYear: businessInfoDTOS.map(({ year }) => convertString(year)).filter(Boolean),
  }
}

/** Checks in which years the revenues or the profit are missing. */
export function checkErrorBusinessItem(rows: LeadBusinessInfoDTO[]) {
  const check = (field: 'revenues' | 'profitBeforeTax') =>
    rows.map(row => ({
      id: row.id,
      isError: convertString(row.year) !== '' && convertString(row[field]) === '' && row.action !== 'DELETE',
    }))
  return { fillRevenues: check('revenues'), fillProfit: check('profitBeforeTax') }
}

/** Builds the request data for saving a lead's contact persons and yearly results. */
export function mapRequestData(
  contacts: LeadCorpContact[],
  removedRows: LeadBusinessInfoDTO[],
  rows: LeadBusinessInfoDTO[],
  leadCode: LeadDTO['leadCode'],
) {
  const mapContact = contacts.flatMap(contact => {
    const { action, position, positionName, name, email, phone, gender, idCard } = contact
    const isFilled =
      [position, name, email, phone, gender, idCard].some(value => value !== '' && value !== undefined) ||
      !!contact.dateOfBirth
    if (!action || (!isFilled && action !== 'DELETE')) return []
    if (!isTemporary(contact)) return { ...contact, leadCode }
    if (action === 'DELETE') return []
    const { isDecisionMaker, birthday, dateOfBirth } = contact
    return {
      leadCode,
      position,
      positionName,
      name,
      email,
      phone,
      isDecisionMaker,
      action: 'CREATE' as const,
      birthday,
      dateOfBirth,
      gender,
      idCard,
    }
  })
  const shown = rows.flatMap((row): LeadBusinessInfoDTO[] => {
    if (checkNullOrEmpty(row)) return []
    if (!isTemporary(row)) return [{ ...row, action: 'UPDATE', leadCode }]
    const { revenues, year, profitBeforeTax } = row
    const isFilled = [revenues, year, profitBeforeTax].some(value => convertString(value) !== '')
    return isFilled ? [{ leadCode, revenues, year, profitBeforeTax, action: 'CREATE' }] : []
  })
  const removed = removedRows
    .filter(row => !isTemporary(row))
    .map(row => ({ ...row, leadCode, action: 'DELETE' as const }))
  return { mapContact, mapBusinessInfo: [...shown, ...removed] }
}

const isTemporary = ({ id }: { id?: unknown }) => convertString(id).includes(TEMPORARY_ID)

export const {
  setGeneralInfo,
  setCodeaddress,
  setCreateError,
  setUpdateInfo,
  clearPotentialState,
  updateLeadCorps,
  addLeadCorpContact,
  updateBusinessInfo,
  addBusinessItem,
  deleteBusinessItem,
  setErrorBusiness,
  onFocusBusinessItem,
  setCICObject,
  setPotentialList,
  setLeadStatus,
  setFetchRequest,
  getListLeadCode,
  toggleLeadCode,
  load_KHTN,
} = potentialCustomerSlice.actions
export const potentialCustomerReducer = potentialCustomerSlice.reducer
