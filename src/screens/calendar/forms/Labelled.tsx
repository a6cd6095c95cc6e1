import type { ViewProps } from 'react-native'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { spacing } from '#/theme/tokens'

/** A field of the activity forms under its name. */
export function Labelled({ label, style, children }: ViewProps & { label: string }) {
  return (
    <AppView style={[{ gap: spacing.xs }, style]}>
      <AppText boldOrLight="bold">{label}</AppText>
      {children}
    </AppView>
  )
}
