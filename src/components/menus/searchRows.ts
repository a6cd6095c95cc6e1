import { removeAccent } from '#/utils/text'

const normalise = (text: unknown) => removeAccent(text).toUpperCase()

/**
 * Returns a function that searches `rows`, ignoring accents and case. For speed, the texts of the rows are
 * normalised in advance.
 */
export function searchRows<T>(rows: readonly T[], textsOf: (row: T) => unknown[]) {
  const normalisedTexts = rows.map(row => textsOf(row).map(normalise))
  return (typed: string) => {
    const wanted = normalise(typed.trim())
    return wanted
      ? rows.filter((_, index) => normalisedTexts[index]?.some(text => text.includes(wanted)))
      : rows
  }
}
