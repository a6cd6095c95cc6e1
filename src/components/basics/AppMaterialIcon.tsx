import createIconSet from '@expo/vector-icons/createIconSet'
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons'
import type { ComponentProps } from 'react'
import { colors, sizes } from '#/theme/tokens'
import glyphs from './materialIcons.json'

export type MaterialIconName = ComponentProps<typeof MaterialCommunityIcons>['name']

// A build carries only the icons that its sources name.
const MaterialIcons: typeof MaterialCommunityIcons = __DEV__
  ? require('@expo/vector-icons/MaterialCommunityIcons').default
  : createIconSet(glyphs, 'material-icons', require('../../assets/fonts/material-icons.ttf'))

export function AppMaterialIcon(props: ComponentProps<typeof MaterialCommunityIcons>) {
  // What it means is said by the text or the label beside it.
  return <MaterialIcons aria-hidden color={colors.primary} size={sizes.icon} {...props} />
}
