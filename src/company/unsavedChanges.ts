import { convertString } from '#/utils/empty'

/** What a new contact person is known by. */
export const contactTexts = ['name', 'position', 'idCard', 'phone', 'email'] as const

type Row = { id?: unknown; action?: string }

/**
 * What is left to send of changes whose first answer may have been lost: no new row that is stored by now, and no
 * deletion of one that is gone. A new row has no id yet and is known by the fields named.
 */
export function changesLeft<Change extends Row>(
  changes: Change[],
  stored: Partial<Change>[],
  fields: readonly (keyof Change)[],
) {
  const isAmong = (rows: Partial<Change>[], change: Partial<Change>, by: readonly (keyof Change)[]) =>
    rows.some(row => by.every(field => convertString(row[field]) === convertString(change[field])))
  const deletions = changes.filter(({ action }) => action === 'DELETE')
  // A row that takes the place of a deleted one may look the same.
  const kept = stored.filter(row => !isAmong(deletions, row, ['id']))
  return changes.filter(change => {
    if (change.action === 'CREATE') return !isAmong(kept, change, fields)
    return change.action !== 'DELETE' || isAmong(stored, change, ['id'])
  })
}
