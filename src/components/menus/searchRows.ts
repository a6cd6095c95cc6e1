import { removeAccent } from '#/utils/text'

const fold = (text: unknown) => removeAccent(text).toUpperCase()

/** Prepares rows for a search that ignores accents and case, so that a keystroke only has to compare. */
export function searchRows<T>(rows: readonly T[], textsOf: (row: T) => unknown[]) {
  const folded = rows.map(row => textsOf(row).map(fold))
  return (typed: string) => {
    const wanted = fold(typed.trim())
    return wanted ? rows.filter((_, index) => folded[index]?.some(text => text.includes(wanted))) : rows
  }
}
