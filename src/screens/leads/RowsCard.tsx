import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { spacing } from '#/theme/tokens'

/**
 * Card with rows of form fields. The gaps are small, because each text field already has space for an error
 * message below it.
 */
export function RowsCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <CompWrapper style={styles.card} stylesHeader={styles.header} title={title}>
      {children}
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.sm, paddingBottom: spacing.sm },
  header: { marginBottom: spacing.sm },
})
