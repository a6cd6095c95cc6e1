import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name']

export function AppMaterialIcon(props: ComponentProps<typeof MaterialCommunityIcons>) {
  // What it means is said by the text or the label beside it.
  return <MaterialCommunityIcons aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
