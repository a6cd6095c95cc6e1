import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { spacing } from '#/theme/tokens'
import type { RequestEdits } from './RequestEdits'
import type { useDocuments } from './useDocuments'

/** What the wizard gives to its steps. */
export type StepProps = {
  /** The open step, from 0 to 3. */
  tabIndex: number
  changeTab: (step: number) => void
  edits: RequestEdits
  documents: ReturnType<typeof useDocuments>
}

type Props = {
  /** Cards, which scroll above the bar. */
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
