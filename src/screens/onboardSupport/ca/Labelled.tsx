import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppHelperText } from '#/components/AppHelperText'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { colors, spacing } from '#/theme/tokens'

type Props = {
  label: string
  /** What is wrong; it fits between this field and the next one, and moves neither. */
  fault?: string
  children: ReactNode
}

/** A field under its bold label. */
export function Labelled({ label, fault, children }: Props) {
  return (
    <AppView>
      <AppText boldOrLight="bold" style={styles.label}>
        {label}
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
  fault: { marginBottom: -spacing.md },
  label: { color: colors.label, marginBottom: spacing.xs },
})
