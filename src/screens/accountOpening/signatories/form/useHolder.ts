import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { RoleHolder } from '../roleHolder'
import { holderInForm, setRole } from '../selectRoleSlice'

/** Returns a signatory's data from the form, and a function that changes some of its fields. */
export function useHolder(role: number) {
  const dispatch = useAppDispatch()
  const holder = useAppSelector(state => holderInForm(state.selectRoleState, role))
  const change = (fields: RoleHolder) => dispatch(setRole({ type: role, data: { ...holder, ...fields } }))
  return { holder, change }
}
