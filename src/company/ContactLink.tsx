import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { colors, sizes } from '#/theme/tokens'

type Props = {
  /** Name of the value for screen readers. */
  label: string
  value?: string | null
  /** Text shown if the value is missing. */
  placeholder: string
  onPress?: () => void
}

/** Phone number, e-mail address or website. A link if `onPress` is set, otherwise plain text. */
export function ContactLink({ label, value, placeholder, onPress }: Props) {
  const text = value || placeholder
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
