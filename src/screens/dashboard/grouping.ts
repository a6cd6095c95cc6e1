/** The items by a text that they share. */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string) {
  const groups: Record<string, Item[]> = {}
  for (const item of items) {
    const group = groups[keyOf(item)] ?? []
    group.push(item)
    groups[keyOf(item)] = group
  }
  return groups
}

/** The first item of each kind. */
export function firstOfEach<Item>(items: readonly Item[], kindOf: (item: Item) => unknown) {
  return items.filter((item, place) => place === items.findIndex(other => kindOf(other) === kindOf(item)))
}
