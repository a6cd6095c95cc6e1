import type { ReactNode, Ref } from 'react'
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
  /** Off for content that holds a list, which scrolls by itself and fills the card. */
  scrolls?: boolean
  scrollRef?: Ref<ScrollView>
}

/** The white card of every dialog: between title bar and buttons the content scrolls. */
export function DialogSheet({
  title,
  onClose,
  footer,
  style,
  contentStyle,
  scrolls = true,
  scrollRef,
  children,
  ...rest
}: DialogSheetProps) {
  return (
    <AppView {...rest} style={[styles.sheet, style]}>
      {(title || onClose) && <DialogHeader title={title} onClose={onClose} />}
      {scrolls ? (
        <ScrollView
          ref={scrollRef}
          contentContainerStyle={[styles.content, contentStyle]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      ) : (
        <AppView style={[styles.content, styles.filling, contentStyle]}>{children}</AppView>
      )}
      {footer && <AppView style={styles.footer}>{footer}</AppView>}
    </AppView>
  )
}

const styles = StyleSheet.create({
  content: { gap: spacing.normal, padding: spacing.normal },
  filling: { flex: 1 },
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
