import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppHelperText } from '#/components/AppHelperText'
import { AppText } from '#/components/AppText'
import { AppView } from '#/components/AppView'
import { colors, spacing } from '#/theme/tokens'

type Props = {
  label: string
  /** What is wrong; an empty text keeps the line free for it. */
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
      {fault !== undefined && <AppHelperText type="error">{fault}</AppHelperText>}
    </AppView>
  )
}

const styles = StyleSheet.create({
  label: { color: colors.label, marginBottom: spacing.xs },
})
