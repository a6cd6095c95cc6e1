import { seeded } from './random'

/** A branch or one of its offices. In both cases, `branch` is the code of the branch. */
export type Unit = { code: string; name: string; branch: string; region: string }

export const regions = [
  { code: 'V01', name: 'Hà Nội' },
  { code: 'V02', name: 'Miền Trung' },
  { code: 'V03', name: 'TP Hồ Chí Minh' },
]

export const units: Unit[] = [
  { code: 'VN0010214', name: 'CN Đống Đa', branch: 'VN0010214', region: 'Hà Nội' },
  { code: 'VN0010215', name: 'PGD Láng Hạ', branch: 'VN0010214', region: 'Hà Nội' },
  { code: 'VN0010216', name: 'PGD Thái Hà', branch: 'VN0010214', region: 'Hà Nội' },
  { code: 'VN0010110', name: 'CN Hoàn Kiếm', branch: 'VN0010110', region: 'Hà Nội' },
  { code: 'VN0010111', name: 'PGD Trần Hưng Đạo', branch: 'VN0010110', region: 'Hà Nội' },
  { code: 'VN0010320', name: 'CN Cầu Giấy', branch: 'VN0010320', region: 'Hà Nội' },
  { code: 'VN0010321', name: 'PGD Duy Tân', branch: 'VN0010320', region: 'Hà Nội' },
  { code: 'VN0020105', name: 'CN Đà Nẵng', branch: 'VN0020105', region: 'Miền Trung' },
  { code: 'VN0020106', name: 'PGD Hải Châu', branch: 'VN0020105', region: 'Miền Trung' },
  { code: 'VN0030101', name: 'CN Sài Gòn', branch: 'VN0030101', region: 'TP Hồ Chí Minh' },
  { code: 'VN0030102', name: 'PGD Bến Thành', branch: 'VN0030101', region: 'TP Hồ Chí Minh' },
  { code: 'VN0030208', name: 'CN Thủ Đức', branch: 'VN0030208', region: 'TP Hồ Chí Minh' },
]

export type Person = {
  username: string
  fullName: string
  gender: string
  /** The RM code, or "" if the person has none. */
  code: string
  hrsCode: string
  /** Code of the unit where the person works. */
  branch: string
  blocks: string[]
  level: string
  position: string
  phone: string
  birthday: string
  active: boolean
  /** "DL" means at work, "NTS" means on maternity leave. */
  statusWork: string
  /** Codes of the units that a manager is responsible for. Empty for RMs. */
  manages: string[]
  /** Names of the visible menu items. If omitted, all items are visible. */
  functions?: string[]
}

const random = seeded('staff')
let lastHrsCode = 1041236

function person(
  fullName: string,
  gender: string,
  code: string,
  branch: string,
  more?: Partial<Person>,
): Person {
  const names = fullName.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase().split(' ')
  const initials = names.slice(0, -1).map(name => name[0])
  return {
    username: `${names.at(-1)}.${initials.join('')}`,
    fullName,
    gender,
    code,
    hrsCode: String(++lastHrsCode),
    branch,
    blocks: ['SME'],
    level: 'RM2',
    position: 'Chuyên viên Quan hệ khách hàng',
    phone: random.mobile(),
    birthday: `${random.number(1980, 2001)}-0${random.number(1, 9)}-${random.number(10, 28)}`,
    active: true,
    statusWork: 'DL',
    manages: [],
    ...more,
  }
}

export const people: Person[] = [
  person('Nguyễn Thu Hà', 'Nữ', 'RM00412', 'VN0010214'),
  person('Phạm Thị Lan', 'Nữ', '', 'VN0010214', {
    blocks: ['SME', 'INDIV', 'CIB'],
    position: 'Giám đốc Khách hàng doanh nghiệp',
    manages: units.filter(unit => unit.region === 'Hà Nội').map(unit => unit.code),
  }),
  person('Lê Quang Minh', 'Nam', 'RM00873', 'VN0030208', {
    blocks: ['CIB'],
    functions: ['Dashboard', 'Khách hàng', 'Tiện ích'],
  }),
  person('Trần Đức Mạnh', 'Nam', 'RM00956', 'VN0010214', { level: 'RMTS', position: 'RM tập sự' }),
]

/** Irregular staff records: a former employee, one on maternity leave, and one without an RM code. */
const exceptions: Record<number, Partial<Person>> = {
  4: { active: false },
  12: { statusWork: 'NTS' },
  13: { code: '' },
}

for (const [index, unit] of [...units, ...units, ...units].entries()) {
  const gender = random.pick(['Nam', 'Nữ'])
  const next = person(random.personName(gender), gender, `RM0${1001 + index * 7}`, unit.code, {
    blocks: random.pick([['SME'], ['SME'], ['CIB'], ['SME', 'CIB']]),
    level: random.pick(['RM1', 'RM2', 'RM3']),
    ...exceptions[index],
  })
  const namesakes = people.filter(({ username }) => username.replace(/\d+$/, '') === next.username).length
  if (namesakes > 0) next.username += namesakes + 1
  people.push(next)
}

export function unitName(code: string) {
  return units.find(unit => unit.code === code)?.name ?? ''
}

/** Returns the branches and offices whose data a user can see. */
export function visibleUnits(user: Person) {
  const isManager = user.manages.length > 0
  return units.filter(({ code, branch }) =>
    isManager ? user.manages.includes(code) : code === user.branch || branch === user.branch,
  )
}

/**
 * Returns the people whose data a user can see. Managers see everyone in their units, other users only
 * themselves.
 */
export function visiblePeople(user: Person) {
  return user.manages.length > 0 ? people.filter(({ branch }) => user.manages.includes(branch)) : [user]
}
