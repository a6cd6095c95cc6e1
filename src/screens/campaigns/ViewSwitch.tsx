/*
 * Draws one checkbox per view in a horizontal bar and reports presses through `onChange`. It keeps
 * no state: the tick moves only when the parent passes a new `shown`.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { AppCheckBox } from '#/components/fields/AppCheckBox'
import { colors, radii, spacing } from '#/theme/tokens'

/**
 * Each `view` also serves as the React key, so the values must be unique, and `shown` must equal
 * one of them.
 */
type Props<View> = { views: { view: View; label: string }[]; shown: View; onChange: (view: View) => void }

/** Checkboxes to switch between views. Exactly one is ticked. */
export function ViewSwitch<View extends string | number>({ views, shown, onChange }: Props<View>) {
  return (
    <AppView style={styles.bar}>
      {views.map(({ view, label }) => (
        <AppCheckBox
          key={view}
          onPress={() => onChange(view)}
          status={view === shown ? 'checked' : 'unchecked'}
        >
          {label}
        </AppCheckBox>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.lg,
    padding: spacing.sm,
  },
})
