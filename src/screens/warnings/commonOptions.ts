import type { CommonItem } from '#/api/loginTypes'
import type { FilterOption } from '#/store/createListFilterSlice'

/** The items of a common category below the option for all of them. */
export function commonOptions(items: CommonItem[] = []): FilterOption[] {
  const options = items.map(({ name, value }, place) => ({ text: name, value: value ?? '', key: place + 1 }))
  return [{ text: 'Tất cả', value: '', key: 0 }, ...options]
}
