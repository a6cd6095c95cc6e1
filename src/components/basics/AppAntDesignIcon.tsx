/*
 * Draws an AntDesign icon, hidden from screen readers, with a default colour and size that props
 * can override.
 */
import AntDesign from '@expo/vector-icons/AntDesign'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export function AppAntDesignIcon(props: ComponentProps<typeof AntDesign>) {
  return <AntDesign aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
