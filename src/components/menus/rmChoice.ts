import { fieldOf, joinFields, type Schema } from '#/components/fields/schema'

type Row = { hrsCode?: string | null }

/** Entries without an `hrsCode` are compared by their text. */
const isSameRow = (entry: Row, row: Row, { text }: Schema) =>
  entry.hrsCode ? entry.hrsCode === row.hrsCode : fieldOf(entry, text) === fieldOf(row, text)

export const isSelected = (chosen: readonly Row[], row: Row, schema: Schema) =>
  chosen.some(entry => isSameRow(entry, row, schema))

/** Returns the selection after a tap on a row. A row whose key is "" can only be selected alone. */
export function toggleRow<T extends Row>(chosen: readonly T[], row: T, schema: Schema): readonly T[] {
  if (isSelected(chosen, row, schema)) return chosen.filter(entry => !isSameRow(entry, row, schema))
  const isExclusive = (entry: T) => fieldOf(entry, schema.key) === ''
  return isExclusive(row) ? [row] : [...chosen.filter(entry => !isExclusive(entry)), row]
}

export const joinTextAndKey = (row: object, { key, text }: Schema) => joinFields(row, [text, key])
