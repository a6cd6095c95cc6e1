import { convertString } from '#/utils/empty'

/** New contact persons have no id yet, so these fields identify them. */
export const contactTexts = ['name', 'position', 'idCard', 'phone', 'email'] as const

type Row = { id?: unknown; action?: string }

/** Compares the given fields of two rows as text. */
export const hasSameFields = <Fields extends object>(
  a: Partial<Fields>,
  b: Partial<Fields>,
  fields: readonly (keyof Fields)[],
) => fields.every(field => convertString(a[field]) === convertString(b[field]))

/** Returns the changes to send again after a failed save. `stored` contains the rows on the server. */
export function unsavedChanges<Change extends Row>(
  changes: Change[],
  stored: Partial<Change>[],
  fields: readonly (keyof Change)[],
) {
  const isAmong = (rows: Partial<Change>[], change: Partial<Change>, by: readonly (keyof Change)[]) =>
    rows.some(row => hasSameFields<Change>(row, change, by))
  const deletions = changes.filter(({ action }) => action === 'DELETE')
  // Skip new rows that are already stored. Rows that are being deleted don't count as stored, so a new row
  // with the same values is still saved.
  const kept = stored.filter(row => !isAmong(deletions, row, ['id']))
  return changes.filter(change => {
    if (change.action === 'CREATE') return !isAmong(kept, change, fields)
    return change.action !== 'DELETE' || isAmong(stored, change, ['id'])
  })
}
