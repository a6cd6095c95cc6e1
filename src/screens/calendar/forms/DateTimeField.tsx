import { useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { AppDateTimePicker } from '#/components/dates/AppDateTimePicker'
import type { DateLimits } from '#/components/dates/dateCells'
import { FieldFrame } from '#/components/fields/FieldFrame'
import { textScale } from '#/theme/textScale'
import { COLORS, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { formatDateTime } from '#/utils/dates'
import { AppImages } from '#/utils/images'

type Props = {
  title: string
  /** A date string, or "" if no date is selected. */
  value: string
  /** Called with the selected time as an ISO string. The seconds are always 0. */
  onChange: (value: string) => void
  /** The date that the picker starts with if the field is empty. Defaults to now. */
  initialDate?: string
  /**
   * Returns the earliest and latest date that can be selected. Called each time the picker opens, because the
   * limits can depend on the current time.
   */
  limits?: (now: Date) => DateLimits
  onOpen?: () => void
  error?: boolean
  disabled?: boolean
  hasNoIcon?: boolean
  style?: StyleProp<ViewStyle>
}

export function DateTimeField(props: Props) {
  const { title, value, onChange, initialDate, limits, onOpen, error, disabled, hasNoIcon, style } = props
  const [openLimits, setOpenLimits] = useState<DateLimits>()
  const shown = formatDateTime(value, AppConstants.FORMAT_DATE_TIME.HH_MM_DD_MM_YYYY)
  const date = shown ? value : initialDate
  // Hide the icon at larger font sizes, to leave room for the text.
  const hasIcon = !hasNoIcon && textScale() === 1
  return (
    <>
      <AppTouchableOpacity
        accessibilityLabel={[title, shown].filter(Boolean).join(' ')}
        disabled={disabled}
        onPress={() => {
          onOpen?.()
          setOpenLimits(limits?.(new Date()) ?? {})
        }}
        style={[styles.touch, style]}
      >
        <FieldFrame
          disabled={disabled}
          error={error}
          filled={!!shown}
          focused={!!openLimits}
          right={hasIcon && <AppImage source={AppImages.CALENDAR} style={styles.icon} />}
          style={styles.field}
        >
          <AppText
            numberOfLines={1}
            style={[styles.text, disabled && styles.disabled, !shown && styles.placeholder]}
          >
            {shown || title}
          </AppText>
        </FieldFrame>
      </AppTouchableOpacity>
      <AppDateTimePicker
        {...openLimits}
        date={date ? new Date(date) : undefined}
        isVisible={!!openLimits}
        mode="datetime"
        onCancel={() => setOpenLimits(undefined)}
        onConfirm={picked => {
          setOpenLimits(undefined)
          picked.setSeconds(0, 0)
          onChange(picked.toISOString())
        }}
        title={title}
      />
    </>
  )
}

const styles = StyleSheet.create({
  disabled: { color: COLORS.labelTextColor },
  field: { alignItems: 'center', height: sizes.field },
  icon: { height: 22, width: 20 },
  placeholder: { color: COLORS.grey500 },
  text: { flex: 1, marginLeft: spacing.md },
  touch: { borderRadius: radii.control },
})
