import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { PullToRefresh } from '#/platform/pullToRefresh'

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }

export function AppFlatList<Item>({ onRefresh, refreshing, progressViewOffset, ...rest }: Props<Item>) {
  const pull = { onRefresh: onRefresh ?? undefined, progressViewOffset, refreshing: refreshing ?? false }
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      refreshControl={onRefresh ? <PullToRefresh {...pull} /> : undefined}
      {...rest}
    />
  )
}
