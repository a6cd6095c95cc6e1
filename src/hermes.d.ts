// Array methods of ES2023 that Hermes supports. It lacks others, such as `toSorted`, so the complete library
// can't be used.
interface ReadonlyArray<T> {
  findLast<Found extends T>(fits: (item: T, index: number) => item is Found): Found | undefined
  findLast(fits: (item: T, index: number) => unknown): T | undefined
  findLastIndex(fits: (item: T, index: number) => unknown): number
  toReversed(): T[]
}

interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed'> {}
