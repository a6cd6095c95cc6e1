import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { insideRing } from '#/theme/innerFocusRing'
import { colors, radii, sizes, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** A button beside the arrow. */
  action?: ReactNode
  children: ReactNode
}

/** A white card whose content folds away under its title; it starts open. */
export function FoldCard(props: Props) {
  return (
    <AppView style={styles.card}>
      <Fold {...props} />
    </AppView>
  )
}

/** A section of the page with its cards, under a large title. */
export function InfoSector(props: Props) {
  return (
    <AppView>
      <Fold {...props} large />
    </AppView>
  )
}

function Fold({ title, action, large, children }: Props & { large?: boolean }) {
  const [isFolded, setIsFolded] = useState(false)
  return (
    <>
      <AppView>
        <AppTouchableOpacity
          aria-expanded={!isFolded}
          onPress={() => setIsFolded(!isFolded)}
          // The ring around a large title would be cut off by the page that scrolls it.
          style={[styles.header, large && insideRing]}
        >
          <AppText boldOrLight="bold" size={large ? 'header' : 'heading'} style={styles.title}>
            {title}
          </AppText>
          <AppView style={[styles.arrow, large && styles.onGround]}>
            <AppMaterialIcon name={isFolded ? 'chevron-up' : 'chevron-down'} />
          </AppView>
        </AppTouchableOpacity>
        {action && <AppView style={styles.action}>{action}</AppView>}
      </AppView>
      <AppCollapsible collapsed={isFolded}>
        <AppView style={styles.content}>{children}</AppView>
      </AppCollapsible>
    </>
  )
}

const styles = StyleSheet.create({
  // Beside the button that folds, not inside it.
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
  onGround: { backgroundColor: colors.white },
  title: { color: colors.primary, flex: 1 },
})
