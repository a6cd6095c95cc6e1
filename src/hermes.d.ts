// Some ES2023 array methods. TypeScript's own ES2023 types would also allow `toSorted`, which Hermes lacks.
interface ReadonlyArray<T> {
  findLast<Found extends T>(fits: (item: T, index: number) => item is Found): Found | undefined
  findLast(fits: (item: T, index: number) => unknown): T | undefined
  findLastIndex(fits: (item: T, index: number) => unknown): number
}

interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex'> {}
