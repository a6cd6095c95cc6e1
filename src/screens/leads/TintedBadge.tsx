import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'

const hues = {
  good: { backgroundColor: colors.lightGreen, color: COLORS.primaryGreen },
  fair: { backgroundColor: colors.lightYellow, color: COLORS.yellow900 },
  poor: { backgroundColor: colors.lightRed, color: COLORS.primaryRed },
  quiet: { backgroundColor: colors.whisper, color: COLORS.labelTextColor },
  plain: { color: COLORS.labelTextColor },
}

const hueOfSegment: Record<string, keyof typeof hues> = { Nhỏ: 'fair', 'Siêu nhỏ': 'poor' }

export function SegmentBadge({ segment }: { segment: string }) {
  return (
    <AppText
      boldOrLight="bold"
      numberOfLines={1}
      size="note"
      style={[styles.segment, hues[hueOfSegment[segment] ?? 'good']]}
    >
      {segment}
    </AppText>
  )
}

type SlaProps = {
  days: number | null | undefined
  /** If true, the badge is grey. If false, it has no background. If omitted, the colour depends on `days`. */
  hasGreyBackground?: boolean
}

/** Badge with the number of days left to process a lead. */
export function SlaBadge({ days, hasGreyBackground }: SlaProps) {
  const urgency = days === 1 ? 'poor' : days === 2 ? 'fair' : 'good'
  const hue =
    hasGreyBackground === undefined ? (days ? urgency : 'plain') : hasGreyBackground ? 'quiet' : 'plain'
  return (
    <AppText boldOrLight="bold" style={[styles.sla, hues[hue]]}>
      {days || '---'}
    </AppText>
  )
}

const styles = StyleSheet.create({
  segment: {
    borderRadius: radii.badge,
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    paddingVertical: 2,
  },
  sla: {
    borderRadius: radii.badge,
    height: sizes.touch,
    lineHeight: sizes.touch,
    overflow: 'hidden',
    textAlign: 'center',
    width: sizes.touch,
  },
})
