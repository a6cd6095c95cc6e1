/**
 * Groups items by key or removes repeated keys, keeping the items in their original order.
 */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups: Record<string, Item[]> = {}
  for (const item of items) {
    const group = groups[keyOf(item)] ?? []
    group.push(item)
    groups[keyOf(item)] = group
  }
  return groups
}

/** Returns the first item for each key. */
export function uniqueBy<Item>(items: readonly Item[], keyOf: (item: Item) => unknown) {
  // An item stays only if no earlier one has its key.
  return items.filter((item, index) => index === items.findIndex(other => keyOf(other) === keyOf(item)))
}
