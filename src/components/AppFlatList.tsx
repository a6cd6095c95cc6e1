import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'

export function AppFlatList<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) {
  return <FlatList keyboardShouldPersistTaps="handled" refreshing={false} {...props} />
}
