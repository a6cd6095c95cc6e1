/** Names of the fields that identify a record and that show it. */
export type Schema = { key: string; text: string }

export const fieldOf = (record: object, name: string): unknown => Reflect.get(record, name)
