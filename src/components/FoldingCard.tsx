/*
 * Offers two containers that fold their content under a touchable title: a card with its own white
 * sheet, and a section for use inside one. Each keeps its own folded flag, which turns at a touch
 * and drives three things together: the expanded state told to screen readers, the arrow, and the
 * collapsible around the children.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { borders, colors, radii, spacing } from '#/theme/tokens'
import { AppCollapsible } from './AppCollapsible'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

type Props = {
  title: string
  /** Stands between the title and the chevron. */
  badge?: ReactNode
  /**
   * Merged after the card's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card whose content folds away under its title; it starts open. */
export function FoldingCard({ title, badge, style, children }: Props) {
  // Starts open at each mount, and no prop or callback reaches this state, so a parent can neither
  // fold the card nor learn that it was folded.
  const [isFolded, setIsFolded] = useState(false)
  return (
    <AppView style={[styles.card, style]}>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={styles.header}
      >
        <AppText boldOrLight="bold" size="heading" style={styles.title}>
          {title}
        </AppText>
        {badge}
        <FoldMark isFolded={isFolded} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </AppView>
  )
}

/** Lines of a card that fold away under a band of their own; they start open. */
export function FoldingSection({ title, children }: Pick<Props, 'title' | 'children'>) {
  const [isFolded, setIsFolded] = useState(false)
  // A fragment has no box of its own, so band and content become direct children of whatever
  // surrounds the section and take their background and spacing from there.
  return (
    <>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={styles.band}
      >
        <FoldMark isFolded={isFolded} />
        <AppText boldOrLight="bold" style={styles.title}>
          {title}
        </AppText>
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </>
  )
}

/**
 * The arrow points to what a touch will do: down opens, up folds. It takes the state and not an
 * icon, so both containers show the same pair.
 */
function FoldMark({ isFolded }: { isFolded: boolean }) {
  return (
    <AppView style={styles.mark}>
      <AppMaterialIcon name={isFolded ? 'chevron-down' : 'chevron-up'} />
    </AppView>
  )
}

/**
 * The card hides its overflow so that header and content are cut at the rounded corners. The title
 * style serves both containers: its flex: 1 pushes the arrow to the end in a card, while in a
 * section the arrow comes first and the title fills the rest.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: colors.clearBlue,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  card: { backgroundColor: colors.white, borderRadius: radii.card, overflow: 'hidden' },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.normal,
  },
  mark: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.badge,
    height: 30,
    justifyContent: 'center',
    width: 30,
  },
  title: { flex: 1 },
})
