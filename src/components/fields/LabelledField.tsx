import { StyleSheet, type ViewProps } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, spacing } from '#/theme/tokens'
import { AppHelperText } from './AppHelperText'

type Props = ViewProps & {
  label: string
  /** Puts a red star behind the label. */
  isRequired?: boolean
  /** What is wrong; it fits between this field and the next one, and moves neither. */
  fault?: string
}

/** A field of a form under its name. */
export function Labelled({ label, isRequired, fault, style, children }: Props) {
  return (
    <AppView style={[styles.field, style]}>
      <AppText boldOrLight="bold">
        {label}
        {isRequired && <AppText style={styles.star}>{'\u00a0*'}</AppText>}
      </AppText>
      {children}
      {fault !== undefined && (
        <AppHelperText style={styles.fault} type="error">
          {fault}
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
