import { showToast } from '#/components/feedback/AppToastHost'
import { motion } from '#/theme/tokens'

/** Shows an error toast at the top, where it doesn't cover the buttons of the page. */
export function showErrorToast(text1: string, visibilityTime: number = motion.toast) {
  showToast({ type: 'error', text1, position: 'top', visibilityTime })
}
