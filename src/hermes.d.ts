// Hermes has these of the array methods of 2023, but not `toSorted`, so their library cannot be taken whole.
interface ReadonlyArray<T> {
  findLast<Found extends T>(fits: (item: T, index: number) => item is Found): Found | undefined
  findLast(fits: (item: T, index: number) => unknown): T | undefined
  findLastIndex(fits: (item: T, index: number) => unknown): number
  toReversed(): T[]
}

interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex' | 'toReversed'> {}
