import { translate } from '#/i18n/translate'

/** An option of a picker. The user sees its `text`, and `value` identifies it. */
export type FilterChoice = { key: number; value: string; text: string }

type Row = Omit<FilterChoice, 'key'>

/** If there are several options, puts an "all" option first. */
export function choicesWithAll(rows: Row[], all = ''): FilterChoice[] {
  return toChoices(rows.length > 1 ? [{ value: all, text: translate('all_type') }, ...rows] : rows)
}

export function toChoices(rows: Row[]): FilterChoice[] {
  return rows.map((row, key) => ({ key, ...row }))
}
