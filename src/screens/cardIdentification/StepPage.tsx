import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { spacing } from '#/theme/tokens'
import type { RequestEdits } from './RequestEdits'
import type { useDocuments } from './useDocuments'

/** Props that every step of the wizard receives. */
export type StepProps = {
  /** Index of the current step, from 0 to 3. */
  tabIndex: number
  changeTab: (step: number) => void
  edits: RequestEdits
  documents: ReturnType<typeof useDocuments>
}

type Props = {
  /** Content of the page, shown in a scroll view above `bar`. */
  children: ReactNode
  bar: ReactNode
}

export function StepPage({ children, bar }: Props) {
  return (
    <AppView style={styles.page}>
      <AppScrollView contentContainerStyle={styles.cards}>{children}</AppScrollView>
      {bar}
    </AppView>
  )
}

const styles = StyleSheet.create({
  cards: { gap: spacing.normal },
  page: { flex: 1, gap: spacing.normal },
})
