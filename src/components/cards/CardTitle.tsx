import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { borders, COLORS, colors, spacing } from '#/theme/tokens'

type Props = {
  title: string
  /** Adds a red asterisk after the title. */
  isRequired?: boolean
  /** Small text after the title. */
  note?: string
  /** Element at the right end of the title bar. */
  badge?: ReactNode
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Title bar of a card or a dialog, with a thin line below. */
export function CardTitle({ title, isRequired, note, badge, style, textStyle }: Props) {
  return (
    <AppView style={[styles.bar, style]}>
      <AppText boldOrLight="bold" role="heading" size="heading" style={[styles.title, textStyle]}>
        {title}
        {isRequired && (
          <AppText size="heading" style={styles.star}>
            {' *'}
          </AppText>
        )}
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
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 63,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  note: { color: COLORS.labelTextColor },
  star: { color: COLORS.primaryRed },
  title: { flex: 1, minWidth: 0, paddingVertical: spacing.xs },
})
