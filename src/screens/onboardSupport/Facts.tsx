import { StyleSheet } from 'react-native'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { COLORS, spacing } from '#/theme/tokens'

/** What is known, side by side: each a label over its value. */
export function Facts({ facts }: { facts: Record<string, string | null | undefined> }) {
  return (
    <AppView style={styles.row}>
      {Object.entries(facts).map(([label, value]) => (
        <AppView key={label} style={styles.fact}>
          <AppText style={styles.label}>{label}</AppText>
          <AppText boldOrLight="bold" selectable>
            {value}
          </AppText>
        </AppView>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  fact: { flex: 1, gap: spacing.xs },
  label: { color: COLORS.labelTextColor },
  row: { flexDirection: 'row', gap: spacing.normal },
})
