import type { ReactNode } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native'
import { borders, colors, radii, shadows, spacing } from '#/theme/tokens'
import { AppView } from './AppView'
import { DialogHeader } from './DialogHeader'

export type DialogSheetProps = ViewProps & {
  title?: string
  /** Gives the title bar its cross. */
  onClose?: () => void
  /** Buttons, the one that cancels first. */
  footer?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
}

/** The white card of every dialog: between title bar and buttons the content scrolls. */
export function DialogSheet({
  title,
  onClose,
  footer,
  style,
  contentStyle,
  children,
  ...rest
}: DialogSheetProps) {
  return (
    <AppView {...rest} style={[styles.sheet, style]}>
      {(title || onClose) && <DialogHeader title={title} onClose={onClose} />}
      <ScrollView contentContainerStyle={[styles.content, contentStyle]} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      {footer && <AppView style={styles.footer}>{footer}</AppView>}
    </AppView>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.normal, padding: spacing.normal },
  footer: {
    borderTopColor: colors.borderGrey,
    borderTopWidth: borders.thin,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  sheet: {
    ...shadows.dialog,
    backgroundColor: colors.white,
    borderRadius: radii.card,
    maxHeight: '100%',
    overflow: 'hidden',
  },
})
