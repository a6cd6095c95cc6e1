import { StyleSheet, type TextProps } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { COLORS, spacing, type } from '#/theme/tokens'

type Props = TextProps & { type?: 'error' | 'info'; visible?: boolean }

/**
 * Message below a field. Reserves one line while it is empty, so that a new message doesn't shift the layout.
 */
export function AppHelperText({ type: kind = 'info', visible = true, style, children, ...rest }: Props) {
  return (
    <AppText
      accessibilityLiveRegion="polite"
      size="note"
      {...rest}
      style={[styles.line, kind === 'error' && styles.error, style]}
    >
      {visible && children}
    </AppText>
  )
}

const styles = StyleSheet.create({
  error: { color: COLORS.primaryRed100 },
  line: {
    color: COLORS.labelTextColor,
    minHeight: type.note.lineHeight + spacing.xs,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.xs,
  },
})
