/*
 * Draws a rounded back button followed by a title. Unlike headers that call the navigation
 * themselves, it holds no state and leaves the whole reaction to a press to `onBack`, so the
 * caller must do the actual leaving. The button contains only an image, so its translated label is
 * what screen readers announce.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

/** Title bar with a back button. */
export function BackBar({ title, onBack }: { title: string; onBack: () => void }) {
  return (
    <AppView style={styles.bar}>
      <AppTouchableOpacity accessibilityLabel={translate('back')} onPress={onBack} style={styles.button}>
        <AppImage resizeMode="contain" source={AppImages.LEFT_ARROW} style={styles.arrow} />
      </AppTouchableOpacity>
      <AppText boldOrLight="bold" role="heading" size="heading" style={styles.title}>
        {title}
      </AppText>
    </AppView>
  )
}

/**
 * `flexShrink` lets a long title wrap in the space beside the button instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  arrow: { height: sizes.icon, width: sizes.icon },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.normal,
    marginHorizontal: 15,
    marginTop: 15,
  },
  button: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
  title: { flexShrink: 1, fontSize: 17 },
})
