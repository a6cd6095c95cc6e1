/*
 * Shows a bold label beside a left arrow, and leaves the current screen for the previous one when
 * either is pressed.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'

export function BackControl() {
  const navigation = useAppNavigation()
  // The touchable wraps both the arrow and the text, so the whole control reacts to a press,
  // including its padding.
  return (
    <AppTouchableOpacity onPress={navigation.goBack} style={styles.control}>
      <AppImage resizeMode="contain" source={AppImages.LEFT_ARROW} style={styles.arrow} />
      <AppText boldOrLight="bold">{translate('prev')}</AppText>
    </AppTouchableOpacity>
  )
}

/**
 * `alignSelf` keeps the control as wide as its content; without it, a column parent would by
 * default stretch it across the screen.
 */
const styles = StyleSheet.create({
  arrow: { height: sizes.icon, width: sizes.icon },
  control: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: colors.white,
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.touch,
    paddingHorizontal: spacing.md,
  },
})
