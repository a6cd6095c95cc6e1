/*
 * Gives picker triggers a shared border by translating a `TriggerLook` into the props of
 * `PickerFrame`. `error`, `open`, the picture and the children pass straight through.
 */
import type { ComponentProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { PickerFrame } from '#/components/fields/PickerFrame'

export type TriggerLook = {
  /** Label on the top border. */
  label?: string
  styleTrigger?: StyleProp<ViewStyle>
  error?: boolean
  open?: boolean
}

type Props = TriggerLook & Pick<ComponentProps<typeof PickerFrame>, 'picture' | 'pictureStyle' | 'children'>

export function TriggerFrame({ label, styleTrigger, ...rest }: Props) {
  // The border colour arrives inside a style that may be a nested array, so it must be flattened
  // before it can be read. It is undefined if no style sets it.
  const outlineColor = StyleSheet.flatten(styleTrigger)?.borderColor
  return (
    <PickerFrame
      {...rest}
      filled
      outlineColor={outlineColor}
      isLabelRaised
      style={styleTrigger}
      title={label}
    />
  )
}
