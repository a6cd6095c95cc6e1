/*
 * Checks which options `rmOptions` returns and in what order. The table cases run small staff
 * lists through the choices of branch, grouping and name source and compare only the texts, while
 * the last test compares one complete option with its derived fields. The expected lists depend on
 * the order of `everybody`.
 */
import { expect, test } from 'vitest'
import type { RmEmployeeDTO } from '#/api/organisationApi'
import { rmOptions } from './rmOptions'

const user = { username: 'ha.nt', fullName: 'Thu Hà', code: 'RM1', hrsCode: '101', branch: 'B1' }

const employee = (employeeCode: string | undefined, fullName: string, branchCode: string): RmEmployeeDTO => ({
  t24Employee: { employeeCode, employeeName: fullName.toUpperCase(), branchCode },
  hrisEmployee: { fullName, employeeId: `h-${employeeCode}` },
})
const own = employee('RM1', 'Thu Hà', 'B1')
const minh = employee('RM2', 'Minh', 'B1')
const lan = employee('RM3', 'Lan', 'B2')
/**
 * Without an employee code this entry is left out, so B2 yields a single RM and no "all" option.
 */
const trainee = employee(undefined, 'Mạnh', 'B2')
/**
 * Lan comes first, so grouping by B1 and B2 is visible: RM1, RM2, RM3 instead of RM3, RM1, RM2.
 */
const everybody = [lan, own, trainee, minh]

test.each([
  {
    name: 'all RMs, starting with the user',
    employees: everybody,
    texts: ['Tất Cả', 'RM1 - Thu Hà', 'RM3 - Lan', 'RM2 - Minh'],
  },
  { name: 'only the user', employees: [own], texts: ['RM1 - Thu Hà'] },
  { name: 'the user and the only RM', employees: [lan], texts: ['RM1 - Thu Hà', 'RM3 - Lan'] },
  { name: 'no RMs loaded', employees: [], texts: ['Tất Cả', 'RM1 - Thu Hà'] },
  {
    name: 'two RMs of a branch',
    employees: everybody,
    branches: ['B1'],
    texts: ['Tất cả', 'RM1 - Thu Hà', 'RM2 - Minh'],
  },
  { name: 'one RM of a branch', employees: everybody, branches: ['B2'], texts: ['RM3 - Lan'] },
  { name: 'a branch without RMs', employees: everybody, branches: ['B3'], texts: [] },
  {
    name: 'grouped by branch',
    employees: everybody,
    branches: ['B1', 'B2'],
    groupsByBranch: true,
    texts: ['Tất cả', 'RM1 - Thu Hà', 'RM2 - Minh', 'RM3 - Lan'],
  },
  {
    name: 'with the names from the core banking system',
    employees: [lan],
    usesCoreNames: true,
    texts: ['RM1 - Thu Hà', 'RM3 - LAN'],
  },
])('$name', ({ name, texts, ...choice }) => {
  expect(rmOptions({ ...choice, user }).map(({ text }) => text)).toEqual(texts)
})

test('options have the fields for both single and multiple selection', () => {
  // `code` is the index in the unfiltered list plus one: Lan is at index 0, hence 1.
  expect(rmOptions({ employees: everybody, user, branches: ['B2'] })).toEqual([
    { text: 'RM3 - Lan', value: 'RM3', key: 'h-RM3', fullName: 'RM3 - Lan', hrsCode: 'RM3', code: 1 },
  ])
})
