import createIconSet from '@expo/vector-icons/createIconSet'
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'
import glyphs from './materialIcons.json'

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name']

// Release builds use a smaller icon font, with only the icons whose names appear in the source code.
const MaterialIcons: typeof MaterialCommunityIcons = __DEV__
  ? require('@expo/vector-icons/MaterialCommunityIcons').default
  : createIconSet(glyphs, 'material-icons', require('../../assets/fonts/material-icons.ttf'))

export function AppMaterialIcon(props: ComponentProps<typeof MaterialCommunityIcons>) {
  // Hidden from screen readers, because the text or label beside the icon has the same meaning.
  return <MaterialIcons aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
