/** Returns where a change has inserted text, as the start and end index in the new text. */
function insertedRange(before: string, after: string) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let rest = 0
  while (rest < shorter - start && before.at(-1 - rest) === after.at(-1 - rest)) rest++
  return [start, after.length - rest] as const
}

/** Returns what a change has inserted into a text. Changing "1,234" to "1,564" inserts "56". */
export const insertedText = (before: string, after: string) => after.slice(...insertedRange(before, after))

/** Shortens the text that was inserted into `before`, so that the result isn't longer than `maxLength`. */
export function shortenInsertion(before: string, after: string, maxLength: number) {
  const [, end] = insertedRange(before, after)
  const start = after.slice(0, maxLength - (after.length - end))
  // Don't cut an emoji in half.
  return start.replace(/[\ud800-\udbff]$/, '') + after.slice(end)
}
