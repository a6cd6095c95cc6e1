import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppView } from '#/components/basics/AppView'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'

type Props = Omit<ComponentProps<typeof AppMaterialIcon>, 'style'> & { style?: StyleProp<ViewStyle> }

/** Icon in a square as large as a button. Taps are handled by the button or menu around it. */
export function IconSquare({ style, ...icon }: Props) {
  return (
    <AppView style={[SharedFormStyles.actionButton, style]}>
      <AppMaterialIcon {...icon} />
    </AppView>
  )
}
