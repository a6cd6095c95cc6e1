import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { loadLogActivity, loadLogActivityV2 } from '#/activity/reloadSignals'
import type { AppError } from '#/api/appError'
import type { CreditInformationDTO } from '#/company/data/creditTypes'
import type { LeadCorpContact } from '#/company/data/furtherMiningTypes'
import { uuid } from '#/platform/runtime/random'
import { createAppAsyncThunk } from '#/store/createAppAsyncThunk'
import { checkNullOrEmpty, convertString } from '#/utils/empty'
import { formOfLead } from './leadForm'
import type {
  IndustryDTO,
  LeadArea,
  LeadBusinessInfoDTO,
  LeadDTO,
  LeadRecord,
  LeadSearchRequest,
} from './leadTypes'
import { potentialCustomerApi } from './potentialCustomerApi'

/** What the credit-information centre knows of a lead. */
type CicSummary = {
  /** The worst debt group. */
  debtCIC?: number | string | null
  amountLoanAndBonds?: string
  cicCheckTime?: string
  numberTCTDLoan?: string
  totalBondAmt?: number | string
  totalCommtAmt?: number | string
}

type RowError = { id: LeadBusinessInfoDTO['id']; isError: boolean }

/** What the form of a lead holds, from its opening until it is left. */
const emptyForm = {
  potentialGeneralInfo: {} as LeadRecord,
  codeAddress: {} as LeadArea,
  /** The fields that were found wrong when they were last looked at. */
  potentialCreateError: { fullName: false, taxCode: false, businessRegistrationNumber: false, email: false },
  leadCorpContacts: [] as LeadCorpContact[],
  businessInfoDTOS: [] as LeadBusinessInfoDTO[],
  removeBusinessInfo: [] as LeadBusinessInfoDTO[],
  /** How many years there are, and which: each can be picked once. */
  size: 0,
  listPickedYear: [] as string[],
  errorBusinessItem: { fillRevenues: [] as RowError[], fillProfit: [] as RowError[] },
  cicObject: {} as CicSummary,
}

const initialState = {
  ...emptyForm,

  listPotentialCustomer: [] as LeadDTO[],
  potentialFetchRequest: {} as Partial<LeadSearchRequest>,
  /** The leads ticked in the list. */
  listLeadCode: [] as string[],
  industries: { data: [] as IndustryDTO[], loading: false, error: undefined as AppError | undefined },

  // Reload signals: whoever changes something raises one, the list that shows it lowers it as it loads again.
  loadActivity: false,
  loadActivityV2: false,
  /** True asks for all leads again, 'lastSearch' for those that were last searched. */
  loadKHTN: false as boolean | 'lastSearch',
}

const MAX_CONTACTS = 5
const MAX_YEARS = 20

/** What a row is known by until the server gives it an id. */
const TEMPORARY = 'temp'
const newRow = { prepare: () => ({ payload: { id: TEMPORARY + uuid() } }) }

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
      Object.assign(state, emptyForm, formOfLead(payload), {
        leadCorpContacts: contacts?.length ? contacts : [{ id: TEMPORARY }],
        ...yearsOf(years?.length ? years : [{ id: TEMPORARY }]),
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
      setYears(
        state,
        state.businessInfoDTOS.map(row => (row.id === payload.id ? payload : row)),
      )
    },
    addBusinessItem: {
      ...newRow,
      reducer(state, { payload }: PayloadAction<{ id: string }>) {
        if (state.size < MAX_YEARS) setYears(state, [...state.businessInfoDTOS, payload])
      },
    },
    deleteBusinessItem(state, { payload }: PayloadAction<LeadBusinessInfoDTO['id']>) {
      state.removeBusinessInfo.push(...state.businessInfoDTOS.filter(({ id }) => id === payload))
      setYears(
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

function setYears(state: typeof initialState, rows: LeadBusinessInfoDTO[]) {
  Object.assign(state, yearsOf(rows))
}

function yearsOf(businessInfoDTOS: LeadBusinessInfoDTO[]) {
  return {
    businessInfoDTOS,
    size: businessInfoDTOS.length,
    listPickedYear: businessInfoDTOS.map(({ year }) => convertString(year)).filter(Boolean),
  }
}

/** Which years lack a figure. */
export function checkErrorBusinessItem(rows: LeadBusinessInfoDTO[]) {
  const check = (field: 'revenues' | 'profitBeforeTax') =>
    rows.map(row => ({
      id: row.id,
      isError: convertString(row.year) !== '' && convertString(row[field]) === '' && row.action !== 'DELETE',
    }))
  return { fillRevenues: check('revenues'), fillProfit: check('profitBeforeTax') }
}

/** What an update has to tell of contacts and years: the new ones, the changed and the removed. */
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

const isTemporary = ({ id }: { id?: unknown }) => convertString(id).includes(TEMPORARY)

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
