import { useAppDispatch, useAppSelector } from '#/store/hooks'
import type { RoleHolder } from '../roleHolder'
import { holderInForm, setRole } from '../selectRoleSlice'

/** The holder of a role in the form, and what changes some of the fields. */
export function useHolder(role: number) {
  const dispatch = useAppDispatch()
  const holder = useAppSelector(state => holderInForm(state.selectRoleState, role))
  const change = (fields: RoleHolder) => dispatch(setRole({ type: role, data: { ...holder, ...fields } }))
  return { holder, change }
}
