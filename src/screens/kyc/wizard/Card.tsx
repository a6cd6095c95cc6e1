import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { CompWrapper } from '#/components/CompWrapper'
import { spacing } from '#/theme/tokens'

/** A part of a page, with even gaps between what it holds. */
export function Card(props: ComponentProps<typeof CompWrapper>) {
  return <CompWrapper {...props} style={styles.card} stylesHeader={styles.header} />
}

const styles = StyleSheet.create({ card: { gap: spacing.normal }, header: { marginBottom: 0 } })
