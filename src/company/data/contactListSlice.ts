/*
 * Holds the search form of the phone book and the shareholders already loaded, so that screens can
 * share them through the store. The setters store text exactly as given, spaces included. After a
 * search, `setTrimAllState` takes the request that was sent and tidies only the fields that still
 * match it. Shareholder lists are stored by tax code, separately from the search fields.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ContactSearchRequest, ShareholderDTO, TypeCustomer } from './contactListTypes'

const initialState = {
  taxCode: '',
  customerName: '',
  customerPhone: '',
  customerCMT: '',
  typeCustomer: 0 as TypeCustomer,
  /**
   * Maps a company's tax code to its shareholders. With only one list, a late response could be shown for
   * another company.
   */
  shareholder: {} as Record<string, ShareholderDTO[]>,
}

const contactListSlice = createSlice({
  name: 'contactList',
  initialState,
  reducers: {
    setTaxCode(state, { payload }: PayloadAction<string>) {
      state.taxCode = payload
    },
    setCustomerName(state, { payload }: PayloadAction<string>) {
      state.customerName = payload
    },
    setCustomerPhone(state, { payload }: PayloadAction<string>) {
      state.customerPhone = payload
    },
    setCustomerCMT(state, { payload }: PayloadAction<string>) {
      state.customerCMT = payload
    },
    /** Trims each search field after a search, unless the user has changed the field in the meantime. */
    setTrimAllState(state, { payload }: PayloadAction<ContactSearchRequest>) {
      const { taxCode, customerName, phone, certificateId } = payload
      // The request and the state name two fields differently, so they are matched here before the
      // loop compares them by state name.
      const searched = { taxCode, customerName, customerPhone: phone, customerCMT: certificateId }
      for (const field of ['taxCode', 'customerName', 'customerPhone', 'customerCMT'] as const) {
        // If " 0101 " was searched and is still in the field, it becomes "0101". If the user has
        // typed " 01012" by then, it stays as it is.
        if (state[field] === searched[field]) state[field] = searched[field].trim()
      }
    },
    setTypeCustomer(state, { payload }: PayloadAction<TypeCustomer>) {
      state.typeCustomer = payload
    },
    setShareholder(state, { payload }: PayloadAction<{ taxCode: string; shareholder: ShareholderDTO[] }>) {
      // A new list replaces the earlier one for the same tax code, and the lists of other
      // companies stay.
      state.shareholder = { ...state.shareholder, [payload.taxCode]: payload.shareholder }
    },
  },
})

export const {
  setTaxCode,
  setCustomerName,
  setCustomerPhone,
  setCustomerCMT,
  setTrimAllState,
  setTypeCustomer,
  setShareholder,
} = contactListSlice.actions
export const contactListReducer = contactListSlice.reducer
