import { store } from '#/store/store'
import { validateLead } from './leadForm'
import type { LeadRecord } from './leadTypes'
import { setCreateError, setGeneralInfo } from './potentialCustomerSlice'

const getLeadInForm = () => store.getState().potentialCustomerState.potentialGeneralInfo

export function updateLeadInForm(change: LeadRecord) {
  store.dispatch(setGeneralInfo({ ...getLeadInForm(), ...change }))
}

/** Validates the lead in the form and shows the errors. Returns true if there are none. */
export function checkEmpty() {
  const errors = validateLead(getLeadInForm())
  store.dispatch(setCreateError(errors))
  return !Object.values(errors).includes(true)
}
