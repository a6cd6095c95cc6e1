/*
 * Provides two foldable blocks, a card and a band within a card, which share the same pattern.
 * Each keeps its own folded flag, flips it when its header is pressed, and passes it both to
 * AppCollapsible and, negated, to screen readers as the expanded state. The parent can choose how
 * a card starts but isn't told when it is folded.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { CollapseIcon } from '#/components/layout/CollapseIcon'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, spacing } from '#/theme/tokens'
import { CardTitle } from './CardTitle'

type Props = {
  title: string
  /** Element between the title and the arrow. */
  badge?: ReactNode
  /**
   * Read only on the first render. Changing it later neither folds nor unfolds the card.
   */
  startsCollapsed?: boolean
  /** If true, the arrow points down while the card is open, and up while it is collapsed. */
  pointsDown?: boolean
  children: ReactNode
}

/** Card that collapses and expands when its title is pressed. */
export function CollapsibleCard({ title, badge, children, ...fold }: Props) {
  const { startsCollapsed = false, pointsDown = false } = fold
  const [isFolded, setIsFolded] = useState(startsCollapsed)
  // The arrow points up when both flags are equal. By default `pointsDown` is false, so an open
  // card (false, false) gets the up arrow and a collapsed one the down arrow. With `pointsDown`
  // true, it is the other way round.
  const end = (
    <>
      {badge}
      <CollapseIcon icon={isFolded === pointsDown ? 'chevron-up' : 'chevron-down'} />
    </>
  )
  return (
    <AppView style={styles.card}>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={innerFocusRing}
      >
        <CardTitle badge={end} title={title} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </AppView>
  )
}

/** Collapsible section within a card. Starts expanded. */
export function CollapsibleSection({ title, children }: Pick<Props, 'title' | 'children'>) {
  // Independent of the card around it, so several sections in one card can be open at once. The
  // arrow is up while the section is open, as in a card with default settings.
  const [isFolded, setIsFolded] = useState(false)
  return (
    <>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={[styles.band, innerFocusRing]}
      >
        <CollapseIcon icon={isFolded ? 'chevron-down' : 'chevron-up'} />
        <AppText boldOrLight="bold" style={styles.title}>
          {title}
        </AppText>
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </>
  )
}

/**
 * Hidden overflow clips the title bar and the content to the rounded corners of the card.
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
  title: { flex: 1 },
})
