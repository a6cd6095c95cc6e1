/*
 * Wraps CompWrapper with a fixed card style and header style, which callers therefore can't pass.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { spacing } from '#/theme/tokens'
import { CompWrapper } from './CompWrapper'

/** Card with equal gaps between its children. */
export function FormCard(props: Omit<ComponentProps<typeof CompWrapper>, 'style' | 'stylesHeader'>) {
  return <CompWrapper {...props} style={styles.card} stylesHeader={styles.header} />
}

/**
 * The header's bottom margin is set to 0, because it would add to the gap and push the first child
 * further down.
 */
const styles = StyleSheet.create({ card: { gap: spacing.normal }, header: { marginBottom: 0 } })
