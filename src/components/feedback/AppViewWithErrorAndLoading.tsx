import type { ReactNode } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { useIsRenderingDeferred } from '#/components/tabs/renderingDeferred'
import { translate } from '#/i18n/translate'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { AppLoadingIndicator } from './AppLoadingIndicator'

type Props = ViewProps & {
  loading?: boolean
  loadingSize?: number | 'small' | 'large'
  errorString?: string | null
  retryPress?: () => void
  isNodata?: boolean
  textNodata?: string
  styleLoading?: StyleProp<ViewStyle>
  styleError?: StyleProp<ViewStyle>
  styleErrorImage?: StyleProp<ImageStyle>
  styleNodata?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Shows a spinner, an error with a retry button, a "no data" message or the children, depending on the
 * loading state.
 */
export function AppViewWithErrorAndLoading(props: Props) {
  const { loading, loadingSize = 15, errorString, retryPress, isNodata, textNodata, ...others } = props
  const { styleLoading, styleError, styleErrorImage, styleNodata, ...rest } = others

  if (useIsRenderingDeferred()) return null
  if (loading) {
    return (
      <AppView style={[styles.box, styleLoading]}>
        <AppLoadingIndicator size={loadingSize} />
        {/* Preloads the error picture, because a browser can't fetch it once the connection is lost. */}
        <AppImage source={AppImages.IC_ERROR} style={styles.hidden} />
      </AppView>
    )
  }
  if (errorString) {
    return (
      <AppView style={[styles.box, styleError]}>
        <AppImage source={AppImages.IC_ERROR} style={[styles.picture, styleErrorImage]} />
        <AppText accessibilityLiveRegion="polite" style={styles.text}>
          {errorString}
        </AppText>
        {retryPress && (
          <AppTouchableOpacity onPress={retryPress} style={styles.retry}>
            <AppMaterialIcon color={colors.primaryBlue} name="undo" />
            <AppText boldOrLight="bold" style={styles.retryText}>
              {translate('retry')}
            </AppText>
          </AppTouchableOpacity>
        )}
      </AppView>
    )
  }
  if (isNodata) {
    return (
      <AppView style={[styles.box, styleNodata]}>
        <AppText style={styles.text}>{textNodata || 'Không có dữ liệu'}</AppText>
      </AppView>
    )
  }
  return <AppView {...rest} />
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: spacing.normal },
  hidden: { display: 'none' },
  picture: { height: 70, width: 70 },
  retry: {
    alignItems: 'center',
    borderRadius: radii.control,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: sizes.touch,
    paddingHorizontal: spacing.md,
  },
  retryText: { color: colors.primaryBlue },
  text: { color: COLORS.labelTextColor, marginTop: spacing.sm, textAlign: 'center' },
})
