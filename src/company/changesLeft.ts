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
  const isStored = (change: Change, by: readonly (keyof Change)[]) =>
    stored.some(row => by.every(field => convertString(row[field]) === convertString(change[field])))
  return changes.filter(change => {
    if (change.action === 'CREATE') return !isStored(change, fields)
    return change.action !== 'DELETE' || isStored(change, ['id'])
  })
}
