import type { BasicUserInfo } from '#/api/loginTypes'
import type { RmEmployeeDTO } from '#/api/organisationApi'
import { withCode } from '#/utils/withCode'
import type { RmOption } from './createListFilterSlice'

type Choice = {
  employees: RmEmployeeDTO[]
  user: BasicUserInfo | undefined
  /** Only include RMs of these branches. If omitted, all RMs are included. */
  branches?: string[]
  /** If true, sorts the RMs by branch, in the order of `branches`. Has no effect without `branches`. */
  groupsByBranch?: boolean
  /** If true, takes the RMs' names from the core banking system, not from the personnel system. */
  usesCoreNames?: boolean
  /** Options to add after the "all" option. Ignored if there is no "all" option. */
  more?: RmOption[]
  /** If true, there is an "all" option even if there is only one RM. Ignored if `branches` is set. */
  alwaysOffersAll?: boolean
}

export function rmOptions({ employees, user, branches, more = [], ...choice }: Choice): RmOption[] {
  const { groupsByBranch, usesCoreNames, alwaysOffersAll } = choice
  const rmsOf = (wanted?: string[]) =>
    employees.flatMap(({ t24Employee, hrisEmployee }, index) => {
      const code = t24Employee?.employeeCode
      const isWanted = wanted ? wanted.includes(t24Employee?.branchCode ?? '') : code !== user?.code
      if (!code || !isWanted) return []
      const name = usesCoreNames ? t24Employee.employeeName : hrisEmployee?.fullName
      return rmOption(code, name ?? '', hrisEmployee?.employeeId ?? '', index + 1)
    })
  const rms = branches && groupsByBranch ? branches.flatMap(branch => rmsOf([branch])) : rmsOf(branches)
  if (branches) return rms.length > 1 ? [allOption('Tất cả'), ...more, ...rms] : rms
  const withUser = [ownRmOption(user), ...rms]
  return employees.length === 1 && !alwaysOffersAll ? withUser : [allOption('Tất Cả'), ...more, ...withUser]
}

export function ownRmOption(user: BasicUserInfo | undefined) {
  const code = user?.code ?? ''
  return rmOption(code, user?.fullName ?? '', user?.hrsCode ?? '', code)
}

function rmOption(rmCode: string, name: string, hrsKey: string, code: number | string): RmOption {
  const text = withCode(rmCode, name)
  return { text, value: rmCode, key: hrsKey, fullName: text, hrsCode: rmCode, code }
}

const allOption = (text: string): RmOption => ({
  text,
  value: '',
  key: '',
  fullName: text,
  hrsCode: null,
  code: 0,
})
