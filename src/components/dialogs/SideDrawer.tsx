import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { gradientGround } from '#/platform/views/styles'
import { useMoving } from '#/theme/animation'
import { insideRing } from '#/theme/innerFocusRing'
import { borders, colors, radii, shadows, sizes, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** A button at the end of the title's line. */
  action: ReactNode
  width: number
  isOpen: boolean
  onToggle: () => void
  /** Places the drawer in its host; it fills the host and hangs on the right edge. */
  style?: StyleProp<ViewStyle>
  /** Created anew at every opening. */
  children: ReactNode
}

/** A panel over its host's content, of which only a tab at the edge shows while it is closed. */
export function SideDrawer({ title, action, width, isOpen, onToggle, style, children }: Props) {
  const shift = useMoving(isOpen ? 0 : width)
  return (
    <AppView style={[styles.host, style]}>
      {isOpen && <AppView style={[styles.fade, fade, { width: width + tabWidth + fadeWidth }]} />}
      <AppAnimatedView style={[styles.drawer, isOpen && { transform: [{ translateX: shift }] }]}>
        <AppTouchableOpacity
          accessibilityLabel={title}
          aria-expanded={isOpen}
          hitSlop={{ left: sizes.touch - tabWidth }}
          onPress={onToggle}
          style={[styles.tab, !isOpen && styles.closed, insideRing]}
        >
          <AppMaterialIcon color={colors.black} name={isOpen ? 'chevron-right' : 'chevron-left'} size={25} />
        </AppTouchableOpacity>
        {isOpen && (
          <AppView style={[styles.panel, { width }]}>
            <AppView style={styles.header}>
              <AppText boldOrLight="bold" role="heading" size="heading">
                {title}
              </AppText>
              {action}
            </AppView>
            {children}
          </AppView>
        )}
      </AppAnimatedView>
    </AppView>
  )
}

const tabWidth = 26
const fadeWidth = 88

const fade = gradientGround(
  `linear-gradient(to right, ${colors.clearBlue}00, ${colors.clearBlue} ${fadeWidth}px)`,
)

const styles = StyleSheet.create({
  // On the screen's very edge, clear of what stands at the end of the lines below.
  closed: { marginRight: -spacing.normal, marginTop: 200 },
  drawer: { alignItems: 'flex-start', flexDirection: 'row', maxHeight: '100%' },
  fade: { bottom: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.activityRule,
    borderBottomWidth: borders.hairline,
    flexDirection: 'row',
    height: 50,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.normal,
  },
  host: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    paddingBottom: spacing.normal,
    pointerEvents: 'box-none',
  },
  panel: {
    ...shadows.float,
    backgroundColor: colors.white,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    borderTopRightRadius: radii.card,
    maxHeight: '100%',
    paddingBottom: spacing.normal,
  },
  tab: {
    ...shadows.float,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderBottomLeftRadius: radii.card,
    borderTopLeftRadius: radii.card,
    height: 104,
    justifyContent: 'center',
    width: tabWidth,
  },
})
