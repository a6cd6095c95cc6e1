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
  /** Element at the right of the title bar, before the close button. */
  rightComp?: ReactNode
  /** Called by the close button in the title bar. If omitted, there is no close button. */
  onClose?: () => void
  /** Buttons or other elements at the bottom of the dialog. */
  footer?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  /** Set this to false if the content is itself scrollable, such as a list. */
  scrolls?: boolean
  scrollRef?: Ref<ScrollView>
  /** If true, a loading layer blocks the dialog. */
  busy?: boolean
  /** Called when the user taps outside the dialog. If omitted, such a tap only closes the soft keyboard. */
  onPressOutside?: () => void
  /** Style of the area around the dialog. Determines the position of the dialog. */
  backdropStyle?: StyleProp<ViewStyle>
}

/** Dialog layout: a white card on a dimmed backdrop. */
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
  const { onPressOutside, backdropStyle, style, children, ...rest } = others
  return (
    <AppView style={styles.dim}>
      <AppView style={[styles.ground, backdropStyle]}>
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
  // With `flex: 1`, the content of some dialogs would have no height on Android.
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
  // Without this, some dialogs would be as high as the screen on Android.
  scroller: { flexGrow: 0 },
})
