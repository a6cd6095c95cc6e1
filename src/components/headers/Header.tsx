/*
 * Lays out a header row in a fixed order: back button, optional icon, title, optional content from
 * the caller. A press on the back button first runs the caller's hook and then goes back in the
 * navigation history, so callers shouldn't navigate back in the hook as well. The component keeps
 * no state.
 */
import type { ReactNode } from 'react'
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { translate } from '#/i18n/translate'
import { sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'

type Props = {
  title?: string
  icon?: ImageSourcePropType
  /**
   * Applied after the default size, so it can override the width and height of `icon`. The back
   * arrow isn't affected.
   */
  styleIcon?: StyleProp<ImageStyle>
  rightComp?: ReactNode
  viewStyle?: StyleProp<ViewStyle>
  /** Called when the back button is pressed, before the screen closes. */
  onBack?: () => void
}

/** Screen header with a back button, a title and optional actions at the right. */
export function Header({ title, icon, styleIcon, rightComp, viewStyle, onBack }: Props) {
  const navigation = useAppNavigation()
  // `onBack` can't cancel leaving by its return value, and a promise it returns isn't awaited:
  // `goBack` follows at once.
  const leave = () => {
    onBack?.()
    navigation.goBack()
  }
  return (
    <AppView style={[styles.bar, viewStyle]}>
      <AppTouchableOpacity
        accessibilityLabel={translate('back')}
        onPress={leave}
        style={SharedFormStyles.actionButton}
      >
        <AppImage resizeMode="contain" source={AppImages.BACK} style={styles.icon} />
      </AppTouchableOpacity>
      {icon && <AppImage resizeMode="contain" source={icon} style={[styles.icon, styleIcon]} />}
      <AppText boldOrLight="bold" numberOfLines={1} role="heading" size="heading" style={styles.title}>
        {title}
      </AppText>
      {rightComp}
    </AppView>
  )
}

/**
 * The title takes all the free width, which pushes `rightComp` to the right end.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
    paddingHorizontal: spacing.sm,
  },
  icon: { height: sizes.iconLarge, width: sizes.iconLarge },
  title: { flex: 1 },
})
