import { StyleSheet, type ViewProps } from 'react-native'
import { COLORS, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppView } from './AppView'

type Props = ViewProps & {
  label: string
  /** Puts a red star behind the label. */
  isRequired?: boolean
}

/** A field of a form under its name. */
export function Labelled({ label, isRequired, style, children }: Props) {
  return (
    <AppView style={[styles.field, style]}>
      <AppText boldOrLight="bold">
        {label}
        {isRequired && <AppText style={styles.star}>{'\u00a0*'}</AppText>}
      </AppText>
      {children}
    </AppView>
  )
}

const styles = StyleSheet.create({
  field: { gap: spacing.xs },
  star: { color: COLORS.primaryRed },
})
