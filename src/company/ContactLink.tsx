import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { colors, sizes } from '#/theme/tokens'

type Props = {
  /** What the value is, for who cannot see where it stands. */
  label: string
  value?: string | null
  /** Stands for a missing value, which can be touched like any other. */
  missing: string
  onPress?: () => void
}

/** A number or an address to touch. */
export function ContactLink({ label, value, missing, onPress }: Props) {
  const text = value || missing
  if (!onPress) return <AppText numberOfLines={2}>{text}</AppText>
  return (
    <AppTouchableOpacity
      accessibilityLabel={`${label} ${text}`}
      onPress={onPress}
      role="link"
      style={styles.box}
    >
      <AppText numberOfLines={2} style={value ? styles.link : undefined}>
        {text}
      </AppText>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center', minHeight: sizes.touch, minWidth: sizes.touch },
  link: { color: colors.primaryBlue, textDecorationLine: 'underline' },
})
