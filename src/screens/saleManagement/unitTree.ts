import { normaliseCase } from '#/utils/text'
import type { BranchTreeNode } from './customerlimitApi'

/** Code of the checkbox that selects all regions, branches and offices. */
export const ALL_UNITS = ''

export type Ticks = {
  /** Codes of the ticked branches and offices. Regions are never included. */
  units: string[]
  /** Codes of units that were ticked as a whole, such as a region with all its branches. */
  groups: string[]
}

/** `all` has all regions, branches and offices. `shown` has only those that the current search shows. */
export type Trees = { all: BranchTreeNode[]; shown: BranchTreeNode[] }

export type UnitRow = { unit: BranchTreeNode; level: 'region' | 'branch' | 'office' }

/**
 * Returns a function that looks up the direct children of a unit. Searching the whole branch tree for each
 * unit would be too slow.
 */
function childLookup(tree: BranchTreeNode[]) {
  const groups = new Map<BranchTreeNode['parentCode'], BranchTreeNode[]>()
  for (const unit of tree) {
    const group = groups.get(unit.parentCode)
    if (group) group.push(unit)
    else groups.set(unit.parentCode, [unit])
  }
  return (code: string) => groups.get(code) ?? []
}

/** Returns the rows of `UnitTable`, without the children of collapsed units. */
export function unitRows(tree: BranchTreeNode[], collapsed: string[]): UnitRow[] {
  const childrenOf = childLookup(tree)
  const visibleChildrenOf = ({ code }: BranchTreeNode) => (collapsed.includes(code) ? [] : childrenOf(code))
  const offices = (units: BranchTreeNode[]) => units.map((unit): UnitRow => ({ unit, level: 'office' }))
  const regions = tree.filter(({ parentCode }) => !parentCode)
  if (regions.length === 0) return offices(tree)
  return regions.flatMap((region): UnitRow[] => [
    { unit: region, level: 'region' },
    ...visibleChildrenOf(region).flatMap((branch): UnitRow[] => [
      { unit: branch, level: 'branch' },
      ...offices(visibleChildrenOf(branch)),
    ]),
  ])
}

/**
 * Returns the units whose code or name contains the text, and the branches and regions that they belong to.
 */
export function findUnits(tree: BranchTreeNode[], text: string) {
  const wanted = normaliseCase(text.trim())
  const isFound = ({ code, name }: BranchTreeNode) => normaliseCase(`${code}\n${name}`).includes(wanted)
  const kept = new Set(tree.filter(isFound))
  // The loop also visits the units that it adds. For an office, it adds the branch and then the region.
  for (const { parentCode } of kept) {
    const parent = parentCode && tree.find(({ code }) => code === parentCode)
    if (parent) kept.add(parent)
  }
  return tree.filter(unit => kept.has(unit))
}

export function toggleUnit(trees: Trees, { units, groups }: Ticks, code: string): Ticks {
  const isTicked = units.includes(code)
  return untickIncompleteGroups(trees, {
    units: isTicked ? units.filter(unit => unit !== code) : [...units, code],
    groups,
  })
}

/** Ticks or unticks a whole region or branch. If `code` is `ALL_UNITS`, ticks or unticks all units. */
export function toggleGroup(trees: Trees, ticks: Ticks, code: string): Ticks {
  const unitsOf = groupLookup(trees)
  const isTicked = ticks.groups.includes(code)
  if (code === ALL_UNITS) {
    if (isTicked) return { units: [], groups: [] }
    return { units: unitsOf(code), groups: [code, ...trees.all.map(unit => unit.code)] }
  }
  const units = unitsOf(code)
  const concerned = [...new Set([code, ...units])]
  const others = {
    units: ticks.units.filter(unit => !units.includes(unit)),
    groups: ticks.groups.filter(unit => !concerned.includes(unit)),
  }
  if (isTicked) return untickIncompleteGroups(trees, others)
  return { units: [...new Set([...ticks.units, ...units])], groups: [...others.groups, ...concerned] }
}

/**
 * Unticks the checkbox for a whole region or branch unless all its units are ticked. Ignores units that the
 * search hides.
 */
export function untickIncompleteGroups(trees: Trees, { units, groups }: Ticks): Ticks {
  const unitsOf = groupLookup(trees)
  const ticked = new Set(units)
  return { units, groups: groups.filter(code => unitsOf(code).every(unit => ticked.has(unit))) }
}

/**
 * Returns a function that lists a region's branches and offices. For a branch, the function lists the branch
 * itself and its offices. Skips units that the search hides.
 */
function groupLookup({ all, shown }: Trees) {
  const below = childLookup(shown)
  const regions = new Set(all.filter(({ parentCode }) => !parentCode).map(({ code }) => code))
  return (code: string): string[] => {
    if (code === ALL_UNITS) return all.filter(({ parentCode }) => parentCode).map(unit => unit.code)
    const branches = regions.has(code) ? below(code).map(branch => branch.code) : [code]
    return branches.flatMap(branch => [branch, ...below(branch).map(office => office.code)])
  }
}
