/*
 * Answers which units a user sees or manages, and which people work there. The handlers take the
 * user from `c.var.user`, which the middleware in app.ts sets before they run, select from the
 * lists of staff.ts and rename the fields for the response. `rmsIn` checks only the branches it is
 * given, so its callers decide how far a user can look. Nothing here changes data.
 */
import { matches, normaliseText, paginate, type Sandbox } from './helpers'
import {
  type Person,
  people,
  regions,
  type Unit,
  unitName,
  units,
  visiblePeople,
  visibleUnits,
} from './staff'

const codeAndName = ({ code, name }: Unit) => ({ code, name })
const codeAndFullName = ({ code, fullName, hrsCode }: Person) => ({ code, fullName, hrsCode })
const rmOfBranch = ({ code, fullName, branch }: Person) => ({
  rmCode: code,
  rmName: fullName,
  branchCode: branch,
})

/** Returns the branches and offices that a user can filter by. Empty if the user sees only one. */
function selectableUnits(user: Person) {
  const seen = visibleUnits(user)
  // With a single unit there is nothing to choose between, so the list is empty instead of holding
  // one entry.
  return seen.length > 1 ? seen : []
}

function managedUnits(user: Person) {
  return units.filter(({ code }) => user.manages.includes(code))
}

/** Returns the RMs of the given branches. `block` limits them to one division, "SME" or "CIB". */
function rmsIn(branches: string[], block?: string) {
  const isHere = ({ branch, blocks }: Person) =>
    branches.includes(branch) && (!block || blocks.includes(block))
  // People without a `code` are left out, but inactive ones stay. Some callers therefore pass
  // `active` on in the response.
  return people.filter(person => person.code && isHere(person))
}

/** Adds the endpoints for branches and their RMs. */
export function addBranches(app: Sandbox) {
  app.get('/category/v1.0/branches/branchesByUser', c => c.json(visibleUnits(c.var.user).map(codeAndName)))
  app.get('/sale/v1.0/sale-opportunity/branches', c => c.json(visibleUnits(c.var.user).map(codeAndName)))
  app.get('/category/v1.0/branches/branchByUser', c => c.json(managedUnits(c.var.user).map(codeAndName)))
  app.get('/category/v1.0/branches/branchesByUserPermission', c =>
    c.json(managedUnits(c.var.user).map(codeAndName)),
  )

  app.post('/category/v1.0/branches/getBranchByUser', async c => {
    const { listBranchCode } = await c.req.json<{ listBranchCode?: string[] }>()
    // Without `listBranchCode` all visible units are returned, but an empty list returns none.
    // Codes that the user cannot see are dropped silently.
    const seen = visibleUnits(c.var.user).filter(({ code }) => listBranchCode?.includes(code) ?? true)
    return c.json(seen.map(codeAndName))
  })

  app.get('/category/v1.0/branches/getBranchByDomain', c =>
    c.json(
      selectableUnits(c.var.user).map(({ code, name, region, branch }) => ({
        code,
        name,
        region,
        parentCode: branch,
        parentName: unitName(branch),
      })),
    ),
  )

  // A flat list of regions, branches and their offices, linked by `parentCode`.
  app.get('/category/v1.0/branches/treeBranchesByUser', c => {
    const seen = selectableUnits(c.var.user)
    // Keeps only regions that contain at least one of the user's units, so no region appears
    // without children.
    const tops = regions.filter(({ name }) => seen.some(({ region }) => region === name))
    // A unit whose `code` equals its `branch` is itself a branch and hangs below its region. Any
    // other unit is an office and hangs below its branch. Type 2 marks the units that the user
    // manages.
    const nodes = seen.map(({ code, name, branch, region }) => ({
      code,
      name,
      parentCode: code === branch ? regions.find(top => top.name === region)?.code : branch,
      type: c.var.user.manages.includes(code) ? 2 : 1,
    }))
    // Regions come first and ids count on through both lists: after two regions, the first unit
    // has id 2. The links use `code`, not `id`.
    return c.json([...tops.map(top => ({ ...top, type: 1 })), ...nodes].map((node, id) => ({ id, ...node })))
  })

  app.post('/rm-profile/v1.0/employees/findAll', async c => {
    type Search = { rmBlock?: string; branchCodes?: string[]; search?: string; page?: number; size?: number }
    const { rmBlock, branchCodes = [], search, ...paging } = await c.req.json<Search>()
    // The filters are optional, and a missing one or an empty `branchCodes` lets everybody
    // through. Unlike `rmsIn`, this search drops inactive people and keeps those without a code.
    const found = visiblePeople(c.var.user).filter(
      ({ active, blocks, branch, code, fullName }) =>
        active &&
        (!rmBlock || blocks.includes(rmBlock)) &&
        (branchCodes.length === 0 || branchCodes.includes(branch)) &&
        matches(`${code} ${fullName}`, search),
    )
    // An empty code becomes undefined, which JSON omits, so such people have no `employeeCode` in
    // the response.
    const employees = found.map(({ code, fullName, hrsCode, branch }) => ({
      t24Employee: {
        employeeCode: code || undefined,
        employeeName: normaliseText(fullName).toUpperCase(),
        branchCode: branch,
      },
      hrisEmployee: { employeeId: hrsCode, fullName },
    }))
    return c.json(paginate(employees, paging.page, paging.size))
  })

  app.get('/rm-profile/v1.0/employees/findAllRmByCBQL', c => {
    const managed = rmsIn(c.var.user.manages)
    const rows = managed.map(({ code, fullName, hrsCode }) => ({ rmCode: code, rmName: fullName, hrsCode }))
    // Without a `size`, one page holds all rows.
    return c.json(paginate(rows, c.req.query('page'), c.req.query('size') ?? rows.length))
  })

  app.get('/rm-profile/v1.0/employees/getAllRmInBranch', c =>
    c.json(rmsIn([c.var.user.branch]).map(codeAndFullName)),
  )

  app.post('/rm-profile/v1.0/employees/findRMInBranches', async c => {
    const { branchCodes, blockCode } = await c.req.json<{ branchCodes: string[]; blockCode: string }>()
    return c.json(rmsIn(branchCodes, blockCode).map(rmOfBranch))
  })

  // A missing `blockCode` means all divisions.
  app.get('/rm-profile/v1.0/employees/findAllByBranchAndBlockCode', c =>
    c.json(rmsIn([c.req.query('branchCode') ?? ''], c.req.query('blockCode')).map(rmOfBranch)),
  )

  app.get('/rm-profile/v1.0/employees/getRmByBranchAndBlock', c => {
    const found = rmsIn([c.req.query('branchCode') ?? ''], c.req.query('blockCode'))
    return c.json(
      found.map(({ code, fullName, hrsCode }) => ({ rmCode: code, rmName: fullName, hrisCode: hrsCode })),
    )
  })

  app.get('/rm-profile/v1.0/employees/findRMByBranches', c => {
    const found = rmsIn(visibleUnits(c.var.user).map(({ code }) => code))
    return c.json(found.map(({ code, fullName, active }) => ({ code, fullName, active })))
  })

  app.post('/rm-profile/v1.0/employees/findRmByBranchAndLevelCode', async c => {
    type Scope = { lstBranchCode?: string[]; lstLevelRmCode?: string[] }
    const { lstBranchCode, lstLevelRmCode } = await c.req.json<Scope>()
    // A level code joins a division and a level with "_". A person in both SME and CIB is found by
    // the code of either division with their level. Without `lstLevelRmCode` all levels count,
    // while an empty list matches nobody.
    const found = rmsIn(lstBranchCode ?? visibleUnits(c.var.user).map(({ code }) => code)).filter(
      ({ blocks, level }) =>
        lstLevelRmCode?.some(code => blocks.some(block => code === `${block}_${level}`)) ?? true,
    )
    return c.json(found.map(rm => ({ ...rmOfBranch(rm), active: rm.active, statusWork: rm.statusWork })))
  })

  // Offers all people as presenters, whatever the user can see and whether or not they have a
  // code.
  app.get('/sale/v1.0/sale-opportunity/presenter', c => c.json(people.map(codeAndFullName)))
}
