import { fieldOf, joinFields, type Schema } from '#/components/fields/schema'

type Row = { hrsCode?: string | null }

/** An entry that the owner holds may lack the personnel code; then the text decides. */
const standsFor = (entry: Row, row: Row, { text }: Schema) =>
  entry.hrsCode ? entry.hrsCode === row.hrsCode : fieldOf(entry, text) === fieldOf(row, text)

export const isTicked = (chosen: readonly Row[], row: Row, schema: Schema) =>
  chosen.some(entry => standsFor(entry, row, schema))

/** The choice after a touch on a row. A row with an empty key, such as the one for all, is chosen alone. */
export function tick<T extends Row>(chosen: readonly T[], row: T, schema: Schema): readonly T[] {
  if (isTicked(chosen, row, schema)) return chosen.filter(entry => !standsFor(entry, row, schema))
  const standsAlone = (entry: T) => fieldOf(entry, schema.key) === ''
  return standsAlone(row) ? [row] : [...chosen.filter(entry => !standsAlone(entry)), row]
}

export const textAndKey = (row: object, { key, text }: Schema) => joinFields(row, [text, key])
