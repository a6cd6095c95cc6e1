/*
 * Stacks a small label above any field. The remaining view props, such as style, go to the outer
 * view, so callers can size and place label and field together.
 */
import { StyleSheet, type ViewProps } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing } from '#/theme/tokens'

export function LabelledField({ label, children, ...rest }: ViewProps & { label: string }) {
  return (
    <AppView {...rest}>
      <AppText style={styles.label}>{label}</AppText>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({ label: { color: COLORS.labelTextColor, marginBottom: spacing.xs } })
