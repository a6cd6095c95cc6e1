/*
 * Draws a FontAwesome5 icon, hidden from screen readers, with a default colour and size that props
 * can override.
 */
import FontAwesome5 from '@expo/vector-icons/FontAwesome5'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export function AppFontAwesome5Icon(props: ComponentProps<typeof FontAwesome5>) {
  return <FontAwesome5 aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
