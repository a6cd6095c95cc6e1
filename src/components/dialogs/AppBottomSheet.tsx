import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppButton } from '#/components/buttons/AppButton'
import { COLORS } from '#/theme/tokens'
import { ModalSheet } from './ModalSheet'

export type BottomSheetDescriptor = {
  title?: string
  description?: string
  buttonRight?: { label: string; onPress?: () => unknown }
  children?: ReactNode
}

type Props = { descriptor: BottomSheetDescriptor; onClose: () => void }

/** Sheet at the bottom of the screen. Tapping outside closes it. */
export function AppBottomSheet({ descriptor, onClose }: Props) {
  const { title, description, buttonRight, children } = descriptor
  return (
    <ModalSheet
      backdropStyle={styles.ground}
      onPressOutside={onClose}
      onRequestClose={onClose}
      rightComp={
        buttonRight && (
          <AppButton mode="plain" onPress={() => (buttonRight.onPress ?? onClose)()}>
            {buttonRight.label}
          </AppButton>
        )
      }
      style={styles.sheet}
      title={title}
    >
      {description && <AppText style={{ color: COLORS.labelTextColor }}>{description}</AppText>}
      {children}
    </ModalSheet>
  )
}

const styles = StyleSheet.create({
  ground: { justifyContent: 'flex-end', padding: 0 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, maxHeight: '80%', width: 720 },
})
