/*
 * Offers the RMs of the selected branches as a multiple choice for several lists. The branches
 * come from `RegionSlice`, the options and the choice from the slice named by `list`. Confirming
 * the branch picker raises `resetRM`, and this field answers by clearing the choice and lowering
 * the flag.
 */
import { MultiSelectField } from '#/components/menus/MultiSelectField'
import { useRmOptions } from '#/session/useRmOptions'
import type { RmOption } from '#/store/createListFilterSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { getNameRm } from './customerlimitSlice'
import { dataRM, getnameRm, getRmCode, getValueRmCode } from './onboardListSlice'
import { getResetRM } from './RegionSlice'
import { rmCodesOf } from './rmCodesOf'

type Props = { list: 'onboardListSlice' | 'customerlimitSlice' | 'tenderDataSlice' }

/** RM filter of a list. Cleared when the user selects branches, because each branch has its own RMs. */
export function RmField({ list }: Props) {
  const dispatch = useAppDispatch()
  const { DataRM, valueRmCode } = useAppSelector(state => state[list])
  const { resetRM, listRegionState } = useAppSelector(state => state.RegionSlice)
  useRmOptions({
    rmBlock: 'SME',
    branches: listRegionState,
    groupsByBranch: list === 'customerlimitSlice',
    onChange: rms => dispatch(dataRM(rms)),
  })

  // Stores one choice in three forms: the codes, the options for showing the field again, and the
  // names joined by commas, such as "A,B". An empty choice clears all three.
  const choose = (rms: RmOption[]) => {
    const names = rms.map(({ fullName }) => fullName).join(',')
    dispatch(getRmCode(rmCodesOf(rms)))
    dispatch(getValueRmCode(rms))
    dispatch(list === 'customerlimitSlice' ? getNameRm(names) : getnameRm(names))
  }
  // Runs the same path as a choice by the user, so no form of the old selection stays behind. The
  // flag has to be lowered, or the next confirmation of branches would bring no change to react
  // to.
  useFlagEffect(
    resetRM,
    () => dispatch(getResetRM(false)),
    () => choose([]),
  )
  return <MultiSelectField chosen={valueRmCode} onChoose={choose} options={DataRM} title="Rm quản lý" />
}
