import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { spacing } from '#/theme/tokens'

/** Scroll view that shows its children one below the other. */
export function CardScroll({ children }: { children: ReactNode }) {
  return (
    <AppScrollView contentContainerStyle={styles.cards} showsVerticalScrollIndicator={false}>
      {children}
    </AppScrollView>
  )
}

const styles = StyleSheet.create({ cards: { gap: spacing.normal, paddingBottom: spacing.normal } })
