import { unusableAnswer } from './appError'

/**
 * What an api operation expects: `apiClient.get(path).then(asList(asIndustry))`. A reader gives the value in the form
 * that its type promises, or fails with an `AppError`. Readers nest, and a record's type is that of its reader.
 */
export type Reader<Value> = (value: unknown) => Value

type Members = Record<string, Reader<unknown>>
type Holes<M extends Members> = {
  [Name in keyof M]: undefined extends ReturnType<M[Name]> ? Name : never
}[keyof M]
type Flat<Value> = { [Name in keyof Value]: Value[Name] }
type RecordOf<M extends Members> = Flat<
  { [Name in Exclude<keyof M, Holes<M>>]: ReturnType<M[Name]> } & { [Name in Holes<M>]?: ReturnType<M[Name]> }
>

/** No body, `null` and an empty text all say that there is nothing. */
const isNothing = (value: unknown) => value === undefined || value === null || value === ''

/** For an answer that only tells that the request has succeeded. */
export const asNothing: Reader<void> = () => {}

/** "" for nothing. */
export const asText: Reader<string> = value => {
  if (isNothing(value)) return ''
  if (typeof value === 'object') throw unusableAnswer()
  return String(value)
}

/** A list; an empty one for nothing, and without the entries that are nothing where they are to be records. */
export function asList<Entry>(asEntry: Reader<Entry>): Reader<Entry[]> {
  return value => {
    if (isNothing(value)) return []
    if (!Array.isArray(value)) throw unusableAnswer()
    return value.flatMap(entry => (isNothing(entry) && needsValue.has(asEntry) ? [] : [asEntry(entry)]))
  }
}

/** The readers that refuse nothing-at-all. Other entries keep their places, which may be what they are known by. */
const needsValue = new WeakSet<Reader<unknown>>()

/** A record that has to be there. Members that are not named stay as they came, for the way back to the server. */
export function asRecord<M extends Members>(members: M): Reader<RecordOf<M>> {
  const readers = Object.entries(members)
  const read = (value: unknown) => {
    if (typeof value !== 'object' || !value || Array.isArray(value)) throw unusableAnswer()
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

/** A record whose members the server names, all of one kind; an empty one for nothing. */
export function asDictionary<Member>(asMember: Reader<Member>): Reader<Record<string, Member>> {
  return value => {
    const members = Object.entries(orEmpty(asRecord({}))(value))
    return Object.fromEntries(members.map(([name, member]) => [name, asMember(member)]))
  }
}

/** The size of a page that is to hold the whole list. */
export const EVERYTHING = 2_147_483_647

/** One page of a list; an empty one for nothing. */
export function asPage<Row>(asRow: Reader<Row>) {
  return orEmpty(asRecord({ content: asList(asRow), totalPages: asCount, totalElements: asCount }))
}

/** For the services that may say with an empty list that there is no page. */
export function asPageOrNone<Row>(asRow: Reader<Row>) {
  return (value: unknown) => asPage(asRow)(Array.isArray(value) && value.length === 0 ? undefined : value)
}

export type Page<Row> = ReturnType<ReturnType<typeof asPage<Row>>>

/** Lets nothing stand for a record without members. */
export function orEmpty<Value>(asValue: Reader<Value>): Reader<Value> {
  return value => asValue(isNothing(value) ? {} : value)
}

/** For a call that has succeeded whatever it answers: a record, or a member, that cannot be read is missing. */
export function ifRecord<M extends Members>(members: M): Reader<RecordOf<M>> {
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

/** For a list of which only the length counts: what is no list stands for an empty one. */
export const ifList: Reader<unknown[]> = value => (Array.isArray(value) ? value : [])

/** Lets a record be missing. */
export function maybe<Value>(asValue: Reader<Value>): Reader<Value | null | undefined> {
  return value => {
    if (value === undefined) return undefined
    return isNothing(value) ? null : asValue(value)
  }
}

// Plain members. A hole stays a hole, so that each screen draws it in its own way.

export const maybeText: Reader<string | null | undefined> = value =>
  value === undefined || value === null ? value : asText(value)

/** For a member whose type knows no `null`. */
export const optionalText: Reader<string | undefined> = value => maybeText(value) ?? undefined

/** Also from a text, with or without commas between its groups. What is no number is a hole. */
export const maybeNumber = maybe(value => {
  const digits = asText(value).replaceAll(',', '').trim()
  return digits !== '' && Number.isFinite(Number(digits)) ? Number(digits) : null
})

export const maybeFlag = maybe(value => ['true', '1'].includes(asText(value)))

/** A number or a text, whichever came: identifiers go back in their own type, and a date may be either. */
export const asSent: Reader<string | number | null | undefined> = value =>
  typeof value === 'number' ? value : maybeText(value)

/** A date and time as a text, or its milliseconds, also where they came as a text. */
export const maybeMoment = maybe(value => (/^\d{9,}$/.test(asText(value)) ? Number(value) : asSent(value)))

/** 0 for nothing. */
export const asCount: Reader<number> = value => maybeNumber(value) ?? 0
