/*
 * Draws a FontAwesome icon, hidden from screen readers, with a default colour and size that props
 * can override.
 */
import FontAwesome from '@expo/vector-icons/FontAwesome'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export function AppFontAwesomeIcon(props: ComponentProps<typeof FontAwesome>) {
  return <FontAwesome aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
