import { invalidResponseError } from './appError'

/** Checks and converts a part of a server response. May throw an `AppError`. */
export type Reader<Value> = (value: unknown) => Value

type Members = Record<string, Reader<unknown>>
type OptionalMembers<M extends Members> = {
  [Name in keyof M]: undefined extends ReturnType<M[Name]> ? Name : never
}[keyof M]
type Flat<Value> = { [Name in keyof Value]: Value[Name] }
type RecordOf<M extends Members> = Flat<
  { [Name in Exclude<keyof M, OptionalMembers<M>>]: ReturnType<M[Name]> } & {
    [Name in OptionalMembers<M>]?: ReturnType<M[Name]>
  }
>

/** The server may send a missing value as `null` or "". */
const isNothing = (value: unknown) => value === undefined || value === null || value === ''

/** Reader for response data that isn't used. */
export const asNothing: Reader<void> = () => {}

/** Converts a value to a string. A missing value becomes "". */
export const asText: Reader<string> = value => {
  if (isNothing(value)) return ''
  if (typeof value === 'object') throw invalidResponseError()
  return String(value)
}

/** Converts the entries of a list. A missing list becomes an empty one. */
export function asList<Entry>(asEntry: Reader<Entry>): Reader<Entry[]> {
  return value => {
    if (isNothing(value)) return []
    if (!Array.isArray(value)) throw invalidResponseError()
    return value.flatMap(entry => (isNothing(entry) && needsValue.has(asEntry) ? [] : [asEntry(entry)]))
  }
}

/** Functions created by `asRecord`. They fail on `null`, so `asList` skips `null` entries. */
const needsValue = new WeakSet<Reader<unknown>>()

/**
 * Converts the `members` of a record. Other fields are kept, so that the app can send the complete record
 * back to the server.
 */
export function asRecord<M extends Members>(members: M): Reader<RecordOf<M>> {
  const readers = Object.entries(members)
  const read = (value: unknown) => {
    if (typeof value !== 'object' || !value || Array.isArray(value)) throw invalidResponseError()
    const record: Record<string, unknown> = { ...value }
    for (const [name, asMember] of readers) {
      const member = asMember(record[name])
      if (member !== undefined) record[name] = member
      else delete record[name]
    }
    return record as RecordOf<M>
  }
  needsValue.add(read)
  return read
}

/** Reads a record with arbitrary keys, whose values all have the same type. */
export function asDictionary<Member>(asMember: Reader<Member>): Reader<Record<string, Member>> {
  return value => {
    const members = Object.entries(orEmpty(asRecord({}))(value))
    return Object.fromEntries(members.map(([name, member]) => [name, asMember(member)]))
  }
}

/** Page size that loads a whole list with one request. */
export const ALL_ROWS = 2_147_483_647

/** Reads one page of results. A missing page becomes an empty one. */
export function asPage<Row>(asRow: Reader<Row>) {
  return orEmpty(asRecord({ content: asList(asRow), totalPages: asCount, totalElements: asCount }))
}

/** Like `asPage`, for services that send an empty array instead of an empty page. */
export function asPageOrNone<Row>(asRow: Reader<Row>) {
  return (value: unknown) => asPage(asRow)(Array.isArray(value) && value.length === 0 ? undefined : value)
}

export type Page<Row> = ReturnType<ReturnType<typeof asPage<Row>>>

/** Like `asValue`, but treats a missing value as `{}`. */
export function orEmpty<Value>(asValue: Reader<Value>): Reader<Value> {
  return value => asValue(isNothing(value) ? {} : value)
}

/**
 * Like `asRecord`, but skips fields that it can't read. Used for the response to an approval, for example,
 * where an error would look as if the approval had failed.
 */
export function asRecordIfReadable<M extends Members>(members: M): Reader<RecordOf<M>> {
  const canRead = ([name, member]: [string, unknown]) => {
    try {
      members[name]?.(member)
      return true
    } catch {
      return false
    }
  }
  return value => {
    const sent = typeof value === 'object' && value && !Array.isArray(value) ? value : {}
    return asRecord(members)(Object.fromEntries(Object.entries(sent).filter(canRead)))
  }
}

/** Returns a list without checking its entries. Any other value becomes an empty list. */
export const asListIfReadable: Reader<unknown[]> = value => (Array.isArray(value) ? value : [])

/** Like `asValue`, but accepts a missing value: `null` and "" become `null`, undefined stays undefined. */
export function maybe<Value>(asValue: Reader<Value>): Reader<Value | null | undefined> {
  return value => {
    if (value === undefined) return undefined
    return isNothing(value) ? null : asValue(value)
  }
}

// Functions that convert single fields. Those named `maybe…` keep `null` and undefined, so that each screen
// can decide how to show a missing value.

export const maybeText: Reader<string | null | undefined> = value =>
  value === undefined || value === null ? value : asText(value)

/** Converts a value to a string. `null` becomes undefined. */
export const optionalText: Reader<string | undefined> = value => maybeText(value) ?? undefined

/** Converts a value such as "1,250.5" to a number. A string that isn't a number becomes `null`. */
export const maybeNumber = maybe(value => {
  const digits = asText(value).replaceAll(',', '').trim()
  return digits !== '' && Number.isFinite(Number(digits)) ? Number(digits) : null
})

export const maybeFlag = maybe(value => ['true', '1'].includes(asText(value)))

/** Reads a string or a number without converting it, because ids must be sent back to the server unchanged. */
export const asTextOrNumber: Reader<string | number | null | undefined> = value =>
  typeof value === 'number' ? value : maybeText(value)

/** Reads a date and time. A timestamp sent as a string, such as "1798296000000", becomes a number. */
export const maybeDateTime = maybe(value =>
  /^\d{9,}$/.test(asText(value)) ? Number(value) : asTextOrNumber(value),
)

/** Converts a value to a number. A missing value becomes 0. */
export const asCount: Reader<number> = value => maybeNumber(value) ?? 0
