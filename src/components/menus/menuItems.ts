import type { ImageSourcePropType } from 'react-native'

/** What a menu reads of an entry; whatever else the entry holds goes back to the caller untouched. */
export type MenuItem = {
  key?: number | string
  text?: string
  icon?: ImageSourcePropType
  disable?: boolean
}

export const sampleItems: MenuItem[] = [
  { key: 0, text: 'save' },
  { key: 1, text: 'update' },
  { key: 2, text: 'delete' },
  { key: 3, text: 'remove' },
]
