export function checkNull(value: unknown): value is null | undefined {
  return value === null || value === undefined
}

/**
 * Whether a value has no content. Numbers, booleans and dates also count as empty. A text of spaces doesn't.
 */
export function checkNullOrEmpty(value: unknown): boolean {
  if (typeof value === 'string' || Array.isArray(value)) return value.length === 0
  return Object.keys(value ?? {}).length === 0
}

export const isNullOrEmpty = checkNullOrEmpty

export function convertString(value: unknown): string {
  return checkNull(value) ? '' : String(value)
}

/**
 * Compares two values as strings, so that 1 equals "1". Missing values are never equal, not even to each
 * other.
 */
export function isSameText(one: unknown, other: unknown): boolean {
  return !checkNull(one) && !checkNull(other) && String(one) === String(other)
}

export function displayData(value: string | null | undefined): string {
  return value || '---'
}

export function getDefaultValue(text: string | null | undefined, fallback = ''): string {
  return text?.trim() ? text : fallback
}

/**
 * Whether the collection contains the item. The collection can be a string, an array, or an object whose
 * values are searched.
 */
export function isExist(item: unknown, collection: unknown): boolean {
  if (typeof collection === 'string') return collection.includes(convertString(item))
  return Object.values(collection ?? {}).includes(item)
}

/** "a[0].b" becomes "a.0.b". */
type Dotted<Path extends string> = Path extends `${infer Before}[${infer Index}]${infer After}`
  ? Dotted<`${Before}.${Index}${After}`>
  : Path

type Child<T, Key> = T extends null | undefined
  ? undefined
  : Key extends keyof T
    ? T[Key]
    : T extends readonly (infer Item)[]
      ? Item | undefined
      : unknown extends T
        ? unknown
        : undefined

type ValueAt<T, Path extends string> = Path extends `${infer Key}.${infer Rest}`
  ? ValueAt<Child<T, Key>, Rest>
  : Child<T, Path>

/**
 * Returns the value at a path such as "customerInfo.fullName" or "reports[0].year". Returns `fallback` if the
 * value is undefined, but not if it is null.
 */
export function getValue<T, Path extends string, Default>(
  record: T,
  path: Path,
  fallback: Default,
): Exclude<ValueAt<T, Dotted<Path>>, undefined> | Default
export function getValue(record: unknown, path: string, fallback: unknown): unknown {
  const steps = path.split(/[.[\]]+/).filter(step => step !== '')
  // Ignore inherited properties, such as "constructor".
  const found = steps.reduce<unknown>(
    (value, step) => Object.getOwnPropertyDescriptor(Object(value), step)?.value,
    record,
  )
  return found === undefined ? fallback : found
}
