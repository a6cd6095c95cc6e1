import { StyleSheet } from 'react-native'
import Toast, { type ToastConfig, type ToastConfigParams } from 'react-native-toast-message'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { COLORS, colors, motion, radii, shadows, spacing } from '#/theme/tokens'

type ToastOptions = {
  type: 'success_create' | 'error'
  text1: string
  visibilityTime?: number
  autoHide?: boolean
  topOffset?: number
  bottomOffset?: number
  position?: 'top' | 'bottom'
}

/** Shows a toast. Replaces the current one. */
export function showToast(options: ToastOptions) {
  // Stop the timer of the current toast. `Toast.show` only does that after rendering, so until then, the timer
  // could hide the new toast.
  Toast.hide()
  Toast.show(options)
}

/** Renders the toasts. Mounted beside the navigator, so that a toast stays visible when its screen closes. */
export function AppToastHost() {
  return (
    <Toast
      animationConfig={{ type: 'timing', duration: motion.move }}
      bottomOffset={40}
      config={config}
      position="bottom"
      topOffset={30}
      type="success_create"
      visibilityTime={motion.toast}
    />
  )
}

const config: ToastConfig = {
  success_create: toast => <ToastBox {...toast} />,
  error: toast => <ToastBox {...toast} isError />,
}

function ToastBox({ isVisible, text1, isError }: ToastConfigParams<unknown> & { isError?: boolean }) {
  return (
    <AppView accessibilityLiveRegion={isError ? 'assertive' : 'polite'}>
      {isVisible && (
        <AppView style={[styles.box, isError && styles.error]}>
          <AppMaterialIcon
            color={isError ? COLORS.primaryRed : colors.black}
            name={isError ? 'alert-circle' : 'check-circle'}
            size={25}
          />
          <AppText size="title" style={styles.text}>
            {text1}
          </AppText>
        </AppView>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: {
    ...shadows.float,
    alignItems: 'center',
    backgroundColor: colors.lightBlue,
    borderRadius: radii.card,
    flexDirection: 'row',
    gap: spacing.md,
    maxWidth: 640,
    minHeight: spacing.xxl,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
  },
  error: { backgroundColor: colors.lightRed },
  text: { flexShrink: 1 },
})
