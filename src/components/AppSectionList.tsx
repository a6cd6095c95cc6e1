import type { Ref } from 'react'
import { type DefaultSectionT, SectionList, type SectionListProps } from 'react-native'
import { refreshedBy } from './AppFlatList'

type Props<Item, Section> = SectionListProps<Item, Section> & { ref?: Ref<SectionList<Item, Section>> }

export function AppSectionList<Item, Section = DefaultSectionT>(props: Props<Item, Section>) {
  return <SectionList keyboardShouldPersistTaps="handled" {...props} />
}
