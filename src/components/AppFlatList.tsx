import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { PullToRefresh } from '#/platform/pullToRefresh'

type Props<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }

export function AppFlatList<Item>({ onRefresh, refreshing, progressViewOffset, ...rest }: Props<Item>) {
  const pull = onRefresh ? (
    <PullToRefresh
      refreshing={refreshing ?? false}
      onRefresh={onRefresh}
      progressViewOffset={progressViewOffset}
    />
  ) : undefined
  return <FlatList keyboardShouldPersistTaps="handled" refreshControl={pull} {...rest} />
}
