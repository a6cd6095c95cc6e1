/*
 * Lays out the top bar of a card: the title, then an optional small note, then whatever badge the
 * caller hands in. It keeps no state, and what it shows follows from its props alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { borders, COLORS, colors, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppView } from './AppView'

type Props = { title: string; note?: string; badge?: ReactNode }

/** The title of a white card, over a thin line; `note` stands small at its end. */
export function CardTitle({ title, note, badge }: Props) {
  // Only the title has flex: 1, so it takes the width that is left and pushes note and badge to
  // the right end.
  return (
    <AppView style={styles.bar}>
      <AppText accessibilityRole="header" boldOrLight="bold" size="heading" style={styles.title}>
        {title}
      </AppText>
      {note && (
        <AppText size="note" style={styles.note}>
          {note}
        </AppText>
      )}
      {badge}
    </AppView>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.normal,
    padding: spacing.normal,
    borderBottomWidth: borders.thin,
    borderBottomColor: colors.borderGrey,
  },
  title: { flex: 1 },
  note: { color: COLORS.labelTextColor },
})
