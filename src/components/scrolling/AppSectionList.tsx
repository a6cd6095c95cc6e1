import type { Ref } from 'react'
import { type DefaultSectionT, SectionList, type SectionListProps } from 'react-native'
import { PullToRefresh } from '#/platform/input/pullToRefresh'
import { registerScroller } from './scrollToFocusedField'

type Props<Item, Section> = SectionListProps<Item, Section> & {
  ref?: Ref<SectionList<Item, Section>>
  progressViewOffset?: number
}

export function AppSectionList<Item, Section = DefaultSectionT>(props: Props<Item, Section>) {
  const { onRefresh, refreshing, progressViewOffset, ...rest } = props
  const pull = { onRefresh: onRefresh ?? undefined, progressViewOffset, refreshing: refreshing ?? false }
  return (
    <SectionList
      keyboardShouldPersistTaps="handled"
      onFocus={registerScroller}
      refreshControl={onRefresh ? <PullToRefresh {...pull} /> : undefined}
      {...rest}
    />
  )
}
