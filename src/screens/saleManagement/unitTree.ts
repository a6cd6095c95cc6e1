import { foldCase } from '#/utils/text'
import type { BranchTreeNode } from './customerlimitApi'

/** Stands for all units among the boxes that tick several at once. */
export const EVERYTHING = ''

export type Ticks = {
  /** The units ticked, in the order of the ticks: branches and the units below them, never regions. */
  units: string[]
  /** The regions and branches that were ticked as a whole, and `EVERYTHING`. */
  whole: string[]
}

/** All units, and those that a search has left on screen. */
export type Trees = { all: BranchTreeNode[]; shown: BranchTreeNode[] }

export type UnitRow = { unit: BranchTreeNode; level: 'region' | 'branch' | 'office' }

/** Tells what stands directly below a unit; to search the tree for each of them would take too long. */
function lookBelow(tree: BranchTreeNode[]) {
  const groups = new Map<BranchTreeNode['parentCode'], BranchTreeNode[]>()
  for (const unit of tree) {
    const group = groups.get(unit.parentCode)
    if (group) group.push(unit)
    else groups.set(unit.parentCode, [unit])
  }
  return (code: string) => groups.get(code) ?? []
}

/** The tree line by line without what stands below the units in `folded`. Without regions its units stand alone. */
export function unitRows(tree: BranchTreeNode[], folded: string[]): UnitRow[] {
  const below = lookBelow(tree)
  const openBelow = ({ code }: BranchTreeNode) => (folded.includes(code) ? [] : below(code))
  const offices = (units: BranchTreeNode[]) => units.map((unit): UnitRow => ({ unit, level: 'office' }))
  const regions = tree.filter(({ parentCode }) => !parentCode)
  if (regions.length === 0) return offices(tree)
  return regions.flatMap((region): UnitRow[] => [
    { unit: region, level: 'region' },
    ...openBelow(region).flatMap((branch): UnitRow[] => [
      { unit: branch, level: 'branch' },
      ...offices(openBelow(branch)),
    ]),
  ])
}

/** The units whose code or name holds the text, each with the branch and the region that it belongs to. */
export function findUnits(tree: BranchTreeNode[], text: string) {
  const wanted = foldCase(text.trim())
  const isFound = ({ code, name }: BranchTreeNode) => foldCase(`${code}\n${name}`).includes(wanted)
  const kept = new Set(tree.filter(isFound))
  // A unit that joins the set is visited in its turn.
  for (const { parentCode } of kept) {
    const parent = parentCode && tree.find(({ code }) => code === parentCode)
    if (parent) kept.add(parent)
  }
  return tree.filter(unit => kept.has(unit))
}

/** Ticks one unit, or takes its tick away. */
export function tickUnit(trees: Trees, { units, whole }: Ticks, code: string): Ticks {
  const isTicked = units.includes(code)
  return settle(trees, { units: isTicked ? units.filter(unit => unit !== code) : [...units, code], whole })
}

/** Ticks a region, a branch or everything with all that stands below it on screen, or takes those ticks away. */
export function tickWhole(trees: Trees, ticks: Ticks, code: string): Ticks {
  const unitsOf = lookInside(trees)
  const isTicked = ticks.whole.includes(code)
  if (code === EVERYTHING) {
    if (isTicked) return { units: [], whole: [] }
    return { units: unitsOf(code), whole: [code, ...trees.all.map(unit => unit.code)] }
  }
  const units = unitsOf(code)
  const concerned = [...new Set([code, ...units])]
  const others = {
    units: ticks.units.filter(unit => !units.includes(unit)),
    whole: ticks.whole.filter(unit => !concerned.includes(unit)),
  }
  if (isTicked) return settle(trees, others)
  return { units: [...new Set([...ticks.units, ...units])], whole: [...others.whole, ...concerned] }
}

/** Nothing stays ticked as a whole once a unit of it is not. A tick more never ticks what stands above it. */
export function settle(trees: Trees, { units, whole }: Ticks): Ticks {
  const unitsOf = lookInside(trees)
  const ticked = new Set(units)
  return { units, whole: whole.filter(code => unitsOf(code).every(unit => ticked.has(unit))) }
}

/** Tells the codes of the units that a box for several stands for. */
function lookInside({ all, shown }: Trees) {
  const below = lookBelow(shown)
  const regions = new Set(all.filter(({ parentCode }) => !parentCode).map(({ code }) => code))
  return (code: string): string[] => {
    if (code === EVERYTHING) return all.filter(({ parentCode }) => parentCode).map(unit => unit.code)
    const branches = regions.has(code) ? below(code).map(branch => branch.code) : [code]
    return branches.flatMap(branch => [branch, ...below(branch).map(office => office.code)])
  }
}
