/*
 * Draws an Entypo icon, hidden from screen readers, with a default colour and size unless props
 * override them.
 */
import Entypo from '@expo/vector-icons/Entypo'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export function AppFontEntypo(props: ComponentProps<typeof Entypo>) {
  return <Entypo aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
