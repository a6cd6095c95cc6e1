import type { CommonItem } from '#/api/loginTypes'
import type { FilterOption } from '#/store/createListFilterSlice'

/** Returns the options for a field. The first one is "Tất cả" (all). */
export function commonOptions(items: CommonItem[] = []): FilterOption[] {
  const options = items.map(({ name, value }, index) => ({ text: name, value: value ?? '', key: index + 1 }))
  return [{ text: 'Tất cả', value: '', key: 0 }, ...options]
}
