import { StyleSheet, type ViewProps } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing } from '#/theme/tokens'
import { AppHelperText } from './AppHelperText'

type Props = ViewProps & {
  label: string
  /** Adds a red asterisk after the label. */
  isRequired?: boolean
  /** Error message below the field. Pass "" to leave space for a later message. */
  errorText?: string
}

/** Form field with its label above. */
export function LabelledField({ label, isRequired, errorText, style, children }: Props) {
  return (
    <AppView style={[styles.field, style]}>
      <AppText boldOrLight="bold">
        {label}
        {isRequired && <AppText style={styles.star}>{'\u00a0*'}</AppText>}
      </AppText>
      {children}
      {errorText !== undefined && (
        <AppHelperText style={styles.fault} type="error">
          {errorText}
        </AppHelperText>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  fault: { marginBottom: -spacing.md, marginTop: -spacing.xs },
  field: { gap: spacing.xs },
  star: { color: COLORS.primaryRed },
})
