import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { radii, sizes } from '#/theme/tokens'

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
