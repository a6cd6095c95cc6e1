import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { radii, sizes } from '#/theme/tokens'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppView } from './AppView'

type Props = Omit<ComponentProps<typeof AppMaterialIcon>, 'style'> & { style?: StyleProp<ViewStyle> }

/** An icon with room for a finger, for a menu to make its button of. */
export function IconSquare({ style, ...icon }: Props) {
  return (
    <AppView style={[styles.square, style]}>
      <AppMaterialIcon {...icon} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    borderRadius: radii.control,
    height: sizes.touch,
    justifyContent: 'center',
    width: sizes.touch,
  },
})
