import { translate } from '#/i18n/translate'

/** A row of a filter's picker: what is asked for when it is chosen, and what is shown. */
export type FilterChoice = { key: number; value: string; text: string }

type Row = Omit<FilterChoice, 'key'>

/** Numbers the rows. Where there are several, one for all of them comes first. */
export function choicesWithAll(rows: Row[], all = ''): FilterChoice[] {
  return toChoices(rows.length > 1 ? [{ value: all, text: translate('all_type') }, ...rows] : rows)
}

export function toChoices(rows: Row[]): FilterChoice[] {
  return rows.map((row, key) => ({ key, ...row }))
}
