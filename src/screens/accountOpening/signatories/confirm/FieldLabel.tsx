/*
 * Shows one value in a frame of fixed height that looks like a form field but can't be edited. The
 * text stays on one line and can be selected.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { FieldFrame } from '#/components/fields/FieldFrame'
import { AppScrollView } from '#/components/scrolling/AppScrollView'
import { colors, sizes, spacing } from '#/theme/tokens'

/**
 * A null or missing `value` leaves the frame empty, so callers that want "---" must pass it.
 */
type Props = { label: string; value?: string | null; style?: StyleProp<ViewStyle> }

/** Read-only value in a labelled frame. A long value scrolls horizontally. */
export function FieldLabel({ label, value, style }: Props) {
  // The caller's `style` comes last and can override the frame's height.
  return (
    <FieldFrame
      filled
      outlineColor={colors.borderGrey}
      isLabelRaised
      style={[styles.frame, style]}
      title={label}
    >
      <AppScrollView contentContainerStyle={styles.value} horizontal showsHorizontalScrollIndicator={false}>
        <AppText numberOfLines={1} selectable>
          {value}
        </AppText>
      </AppScrollView>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  frame: { height: sizes.field },
  value: { alignItems: 'center', paddingHorizontal: spacing.md },
})
