import type { BasicUserInfo } from '#/api/loginTypes'
import type { RmEmployeeDTO } from '#/api/organisationApi'
import { withCode } from '#/utils/withCode'
import type { RmOption } from './createListFilterSlice'

type Choice = {
  employees: RmEmployeeDTO[]
  user: BasicUserInfo | undefined
  /** Only the RMs of these branches. Without it everybody, the user first. */
  branches?: string[]
  /** Gathers the RMs of each of those branches, in their order. */
  byBranch?: boolean
  /** Names the RMs as the core system does, not as the personnel department. */
  coreNames?: boolean
  /** Stands below the option for all. */
  more?: RmOption[]
  /** Offers all even where there is a single RM to choose. */
  alwaysAll?: boolean
}

/** The options of a search by RM. With a single RM there is nothing to choose, so the option for all is left out. */
export function rmOptions({ employees, user, branches, more = [], ...choice }: Choice): RmOption[] {
  const { byBranch, coreNames, alwaysAll } = choice
  const rmsOf = (wanted?: string[]) =>
    employees.flatMap(({ t24Employee, hrisEmployee }, index) => {
      const code = t24Employee?.employeeCode
      const isWanted = wanted ? wanted.includes(t24Employee?.branchCode ?? '') : code !== user?.code
      if (!code || !isWanted) return []
      const name = coreNames ? t24Employee.employeeName : hrisEmployee?.fullName
      return rmOption(code, name ?? '', hrisEmployee?.employeeId ?? '', index + 1)
    })
  const rms = branches && byBranch ? branches.flatMap(branch => rmsOf([branch])) : rmsOf(branches)
  if (branches) return rms.length > 1 ? [everybody('Tất cả'), ...more, ...rms] : rms
  const withUser = [ownRmOption(user), ...rms]
  return employees.length === 1 && !alwaysAll ? withUser : [everybody('Tất Cả'), ...more, ...withUser]
}

export function ownRmOption(user: BasicUserInfo | undefined) {
  const code = user?.code ?? ''
  return rmOption(code, user?.fullName ?? '', user?.hrsCode ?? '', code)
}

function rmOption(rmCode: string, name: string, hrsKey: string, code: number | string): RmOption {
  const text = withCode(rmCode, name)
  return { text, value: rmCode, key: hrsKey, fullName: text, hrsCode: rmCode, code }
}

const everybody = (text: string): RmOption => ({
  text,
  value: '',
  key: '',
  fullName: text,
  hrsCode: null,
  code: 0,
})
