import { showToast } from '#/components/feedback/AppToastHost'
import { motion } from '#/theme/tokens'

/** Stands above the page, out of the way of its buttons. */
export function tellError(text1: string, visibilityTime: number = motion.toast) {
  showToast({ type: 'error', text1, position: 'top', visibilityTime })
}
