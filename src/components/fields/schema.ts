import { convertString } from '#/utils/empty'

/** Names of the fields that identify a record and that show it. */
export type Schema = { key: string; text: string }

export const fieldOf = (record: object, name: string): unknown => Reflect.get(record, name)

/** One text of several fields, without the empty ones. */
export const joinFields = (record: object, names: readonly string[]) =>
  names
    .map(name => convertString(fieldOf(record, name)))
    .filter(Boolean)
    .join(' - ')
