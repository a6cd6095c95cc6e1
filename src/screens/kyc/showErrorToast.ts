/*
 * Shows an error toast at the top of the screen, for `motion.toast` unless the caller passes
 * another time.
 */
import { showToast } from '#/components/feedback/AppToastHost'
import { motion } from '#/theme/tokens'

export function showErrorToast(text1: string, visibilityTime: number = motion.toast) {
  showToast({ type: 'error', text1, position: 'top', visibilityTime })
}
