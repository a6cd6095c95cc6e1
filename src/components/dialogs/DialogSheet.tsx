import type { ReactNode, Ref } from 'react'
import { type ScrollView, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { LoadingCalendar } from '#/components/feedback/LoadingCalendar'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { Backdrop } from '#/platform/views/backdrop'
import { borders, colors, radii, shadows, spacing } from '#/theme/tokens'
import { DialogHeader } from './DialogHeader'

export type DialogSheetProps = ViewProps & {
  title?: string
  /** Stands at the end of the title bar. */
  rightComp?: ReactNode
  /** Gives the title bar its cross. */
  onClose?: () => void
  /** Buttons, the one that cancels first. */
  footer?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  /** Off for content that holds a list, which scrolls by itself and fills the card. */
  scrolls?: boolean
  scrollRef?: Ref<ScrollView>
  /** While true nothing can be touched. */
  busy?: boolean
  /** Without it, a touch beside the card only puts the device's keyboard away. */
  onPressOutside?: () => void
  /** Of the dimmed ground, which places the card. */
  groundStyle?: StyleProp<ViewStyle>
}

/** What all dialogs look like: a white card on the dimmed screen, whose content scrolls between title and buttons. */
export function DialogSheet(props: DialogSheetProps) {
  const {
    title,
    rightComp,
    onClose,
    footer,
    contentStyle,
    scrolls = true,
    scrollRef,
    busy,
    ...others
  } = props
  const { onPressOutside, groundStyle, style, children, ...rest } = others
  return (
    <AppView style={styles.dim}>
      <AppView style={[styles.ground, groundStyle]}>
        {onPressOutside && <Backdrop onPress={onPressOutside} />}
        <AppView {...rest} style={[styles.card, style]}>
          {(title || rightComp || onClose) && (
            <DialogHeader onClose={onClose} rightComp={rightComp} title={title} />
          )}
          {scrolls ? (
            <AppScrollView
              contentContainerStyle={[styles.content, contentStyle]}
              ref={scrollRef}
              style={styles.scroller}
            >
              {children}
            </AppScrollView>
          ) : (
            <AppView style={[styles.content, styles.filling, contentStyle]}>{children}</AppView>
          )}
          {footer && <AppView style={styles.footer}>{footer}</AppView>}
        </AppView>
      </AppView>
      {busy && <LoadingCalendar />}
    </AppView>
  )
}

const styles = StyleSheet.create({
  card: {
    ...shadows.dialog,
    backgroundColor: colors.white,
    borderRadius: radii.card,
    maxHeight: '100%',
    overflow: 'hidden',
  },
  content: { gap: spacing.normal, padding: spacing.normal },
  dim: { backgroundColor: colors.dim, flex: 1 },
  // Not `flex: 1`, which on Android leaves no height in a card that is as high as its content.
  filling: { flexGrow: 1, flexShrink: 1 },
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
  ground: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: spacing.normal },
  // Or on Android a card that is as wide as its content grows as high as the screen.
  scroller: { flexGrow: 0 },
})
