/*
 * Turns a status value into a picture, a heading and a colour, and draws them centred. The type is
 * shared with `Level1`, which uses it for its service lines as well.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

export type ServiceStatus = 'PENDING' | 'SUCCESS' | 'FAILED'

/**
 * Needs an entry for every `ServiceStatus`, because the lookup has no fallback. A new status also
 * needs an entry in `states` in `Level1`.
 */
const looks = {
  PENDING: { image: AppImages.IN_PROGRESS, text: 'Hệ thống đang xử lý', color: colors.texasRose },
  SUCCESS: { image: AppImages.SUCCESS, text: 'Hệ thống xử lý thành công', color: COLORS.primaryGreen },
  FAILED: { image: AppImages.FAILED, text: 'Thất bại', color: COLORS.primaryRed100 },
}

/** Large status icon with a heading. */
export function Status({ type, title }: { type: ServiceStatus; title?: string }) {
  // A `title` replaces only the default text; picture and colour still follow `type`. `Level3`
  // passes its own title, while `Level1` relies on the default.
  const { image, text, color } = looks[type]
  return (
    <AppView style={styles.status}>
      <AppImage resizeMode="contain" source={image} style={styles.picture} />
      <AppText
        accessibilityLiveRegion="polite"
        boldOrLight="bold"
        role="heading"
        size="heading"
        style={[styles.text, { color }]}
      >
        {title ?? text}
      </AppText>
    </AppView>
  )
}

const styles = StyleSheet.create({
  picture: { height: 100, width: 160 },
  status: { alignItems: 'center', gap: spacing.normal },
  text: { textAlign: 'center' },
})
