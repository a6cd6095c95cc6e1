import { convertString } from '#/utils/empty'

/** Names of the fields that contain an option's key and text, such as "code" and "fullName". */
export type Schema = { key: string; text: string }

export const fieldOf = (record: object, name: string): unknown => Reflect.get(record, name)

/** Joins the values of several fields with " - ". Skips empty ones. */
export const joinFields = (record: object, names: readonly string[]) =>
  names
    .map(name => convertString(fieldOf(record, name)))
    .filter(Boolean)
    .join(' - ')
