import { convertString } from '#/utils/empty'

/** New contact persons have no id yet, so these fields identify them. */
export const contactTexts = ['name', 'position', 'idCard', 'phone', 'email'] as const

/** Compares the given fields of two rows as text. */
export const hasSameFields = <Fields extends object>(
  a: Partial<Fields>,
  b: Partial<Fields>,
  fields: readonly (keyof Fields)[],
) => fields.every(field => convertString(a[field]) === convertString(b[field]))
