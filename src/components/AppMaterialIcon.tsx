import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name']

export function AppMaterialIcon(props: ComponentProps<typeof MaterialCommunityIcons>) {
  return <MaterialCommunityIcons color={colors.primary} size={sizes.icon} {...props} />
}
