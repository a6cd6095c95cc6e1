import type { ComponentProps } from 'react'
import { type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { radii, sizes } from '#/theme/tokens'
import { AppImages } from '#/utils/images'
import { FieldFrame } from './FieldFrame'

type Props = Omit<ComponentProps<typeof FieldFrame>, 'right' | 'focused'> & {
  /** Whether the picker's list is open. */
  open?: boolean
  picture?: ImageSourcePropType
  pictureStyle?: StyleProp<ImageStyle>
}

/** Field frame with a drop-down arrow, or another picture, at the right. */
export function PickerFrame({ open, picture = AppImages.DROP_DOWN, pictureStyle, style, ...rest }: Props) {
  return (
    <FieldFrame
      {...rest}
      focused={open}
      right={
        <AppImage
          resizeMode="contain"
          source={picture}
          style={[styles.picture, open && picture === AppImages.DROP_DOWN && styles.turned, pictureStyle]}
        />
      }
      style={[styles.frame, style, styles.ownBorder]}
    />
  )
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', minHeight: sizes.field },
  // Ignores a border in the caller's style, because `FieldFrame` already has one.
  ownBorder: { borderRadius: radii.control, borderWidth: 0 },
  picture: { height: 7, width: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
})
