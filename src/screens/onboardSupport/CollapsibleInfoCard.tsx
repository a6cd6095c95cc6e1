import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Button in the header, next to the title. */
  action?: ReactNode
  children: ReactNode
}

/** White card whose content collapses under its title. Initially expanded. */
export function CollapsibleInfoCard(props: Props) {
  return (
    <AppView style={styles.card}>
      <CollapsibleContent {...props} />
    </AppView>
  )
}

/** Collapsible section of a screen, with a large title above its content. */
export function InfoSector(props: Props) {
  return (
    <AppView>
      <CollapsibleContent {...props} large />
    </AppView>
  )
}

function CollapsibleContent({ title, action, large, children }: Props & { large?: boolean }) {
  const [isCollapsed, setIsCollapsed] = useState(false)
  return (
    <>
      <AppView>
        <AppTouchableOpacity
          aria-expanded={!isCollapsed}
          onPress={() => setIsCollapsed(!isCollapsed)}
          // Show the focus ring inside the large header. The scroll view would cut off an outer ring.
          style={[styles.header, large && innerFocusRing]}
        >
          <AppText boldOrLight="bold" size={large ? 'header' : 'heading'} style={styles.title}>
            {title}
          </AppText>
          <AppView style={[styles.arrow, large && styles.onPageBackground]}>
            <AppMaterialIcon name={isCollapsed ? 'chevron-up' : 'chevron-down'} />
          </AppView>
        </AppTouchableOpacity>
        {action && <AppView style={styles.action}>{action}</AppView>}
      </AppView>
      <AppCollapsible collapsed={isCollapsed}>
        <AppView style={styles.content}>{children}</AppView>
      </AppCollapsible>
    </>
  )
}

const styles = StyleSheet.create({
  // The header is a button and can't contain another button, so `action` is rendered in front of the header.
  action: {
    bottom: 0,
    justifyContent: 'center',
    position: 'absolute',
    right: sizes.touch + spacing.sm,
    top: 0,
  },
  arrow: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card, padding: spacing.normal },
  content: { gap: spacing.normal, paddingTop: spacing.normal },
  header: { alignItems: 'center', borderRadius: radii.control, flexDirection: 'row', gap: spacing.sm },
  onPageBackground: { backgroundColor: colors.white },
  title: { color: colors.primary, flex: 1 },
})
