import { store } from '#/store/store'
import { errorsOf } from './leadForm'
import type { LeadRecord } from './leadTypes'
import { setCreateError, setGeneralInfo } from './potentialCustomerSlice'

const heldLead = () => store.getState().potentialCustomerState.potentialGeneralInfo

/** Changes some fields of the lead in the form. */
export function changeLead(change: LeadRecord) {
  store.dispatch(setGeneralInfo({ ...heldLead(), ...change }))
}

/** Whether the lead in the form may be saved. The fields that hold it back say so from now on. */
export function checkEmpty() {
  const errors = errorsOf(heldLead())
  store.dispatch(setCreateError(errors))
  return !Object.values(errors).includes(true)
}
