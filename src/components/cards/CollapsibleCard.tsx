import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppCollapsible } from '#/components/layout/AppCollapsible'
import { FoldMark } from '#/components/layout/CollapseIcon'
import { insideRing } from '#/theme/innerFocusRing'
import { colors, radii, spacing } from '#/theme/tokens'
import { CardTitle } from './CardTitle'

type Props = {
  title: string
  /** Stands between the title and the arrow. */
  badge?: ReactNode
  startsFolded?: boolean
  /** The arrow points to the open content, not back to the title. */
  pointsDown?: boolean
  children: ReactNode
}

/** A card whose content folds away under its title. */
export function FoldingCard({ title, badge, children, ...fold }: Props) {
  const { startsFolded = false, pointsDown = false } = fold
  const [isFolded, setIsFolded] = useState(startsFolded)
  const end = (
    <>
      {badge}
      <FoldMark icon={isFolded === pointsDown ? 'chevron-up' : 'chevron-down'} />
    </>
  )
  return (
    <AppView style={styles.card}>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={insideRing}
      >
        <CardTitle badge={end} title={title} />
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </AppView>
  )
}

/** Lines of a card that fold away under a band of their own; they start open. */
export function FoldingSection({ title, children }: Pick<Props, 'title' | 'children'>) {
  const [isFolded, setIsFolded] = useState(false)
  return (
    <>
      <AppTouchableOpacity
        aria-expanded={!isFolded}
        onPress={() => setIsFolded(!isFolded)}
        style={[styles.band, insideRing]}
      >
        <FoldMark icon={isFolded ? 'chevron-down' : 'chevron-up'} />
        <AppText boldOrLight="bold" style={styles.title}>
          {title}
        </AppText>
      </AppTouchableOpacity>
      <AppCollapsible collapsed={isFolded}>{children}</AppCollapsible>
    </>
  )
}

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
