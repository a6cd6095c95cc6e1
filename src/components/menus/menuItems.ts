import type { ImageSourcePropType } from 'react-native'

/** Fields of an item that a menu uses. Items can have other fields too. */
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
