import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { RoleHolder } from '../roleHolder'
import { holderInForm, setRole } from '../selectRoleSlice'

/** Returns the form's data for a signatory, and a function to update it. */
export function useHolder(role: number) {
  const dispatch = useAppDispatch()
  const holder = useAppSelector(state => holderInForm(state.selectRoleState, role))
  const change = (fields: RoleHolder) => dispatch(setRole({ type: role, data: { ...holder, ...fields } }))
  return { holder, change }
}
