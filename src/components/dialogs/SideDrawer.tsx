import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppAnimatedView } from '#/components/basics/AppAnimatedView'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { gradientBackground } from '#/platform/views/styles'
import { useAnimatedNumber } from '#/theme/animation'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { borders, colors, radii, shadows, sizes, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Button at the right end of the title bar. */
  action: ReactNode
  width: number
  isOpen: boolean
  onToggle: () => void
  /** Content of the drawer. Mounted each time the drawer opens. */
  children: ReactNode
}

/** Drawer over its parent's content. While it is closed, only a small tab at the edge is visible. */
export function SideDrawer({ title, action, width, isOpen, onToggle, children }: Props) {
  const shift = useAnimatedNumber(isOpen ? 0 : width)
  return (
    <AppView style={styles.host}>
      {isOpen && <AppView style={[styles.fade, fade, { width: width + tabWidth + fadeWidth }]} />}
      <AppAnimatedView style={[styles.drawer, isOpen && { transform: [{ translateX: shift }] }]}>
        <AppTouchableOpacity
          accessibilityLabel={title}
          aria-expanded={isOpen}
          hitSlop={{ left: sizes.touch - tabWidth }}
          onPress={onToggle}
          style={[styles.tab, !isOpen && styles.closed, innerFocusRing]}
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

const fade = gradientBackground(
  `linear-gradient(to right, ${colors.clearBlue}00, ${colors.clearBlue} ${fadeWidth}px)`,
)

const styles = StyleSheet.create({
  // Moves the closed drawer to the edge of the screen, so that it doesn't cover buttons.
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
