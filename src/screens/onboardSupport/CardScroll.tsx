import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { spacing } from '#/theme/tokens'

/** The cards of a step or of one of its tabs, down to the edge of the screen. */
export function CardScroll({ children }: { children: ReactNode }) {
  return (
    <AppScrollView contentContainerStyle={styles.cards} showsVerticalScrollIndicator={false}>
      {children}
    </AppScrollView>
  )
}

const styles = StyleSheet.create({ cards: { gap: spacing.normal, paddingBottom: spacing.normal } })
