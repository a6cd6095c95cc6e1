/*
 * Draws an Ionicons icon, hidden from screen readers, with a default colour and size that props
 * can override.
 */
import Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export function AppIonicons(props: ComponentProps<typeof Ionicons>) {
  return <Ionicons aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
