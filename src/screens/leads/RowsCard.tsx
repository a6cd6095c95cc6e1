import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { spacing } from '#/theme/tokens'

/** Rows of fields under a title. Each has a line below it already, for what is wrong with it. */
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
