import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS, colors, sizes, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { ModalSheet } from './ModalSheet'

export type BottomSheetDescriptor = {
  title?: string
  description?: string
  buttonRight?: { label: string; onPress?: () => unknown }
  children?: ReactNode
}

type Props = { descriptor: BottomSheetDescriptor; onClose: () => void }

/** A sheet at the screen's lower edge; a touch outside closes it. */
export function AppBottomSheet({ descriptor, onClose }: Props) {
  const { title, description, buttonRight, children } = descriptor
  const { bottom } = useSafeAreaInsets()
  return (
    <ModalSheet
      contentStyle={{ paddingBottom: spacing.normal + bottom }}
      groundStyle={styles.ground}
      onPressOutside={onClose}
      onRequestClose={onClose}
      rightComp={
        buttonRight && (
          <AppTouchableOpacity onPress={() => (buttonRight.onPress ?? onClose)()} style={styles.button}>
            <AppText boldOrLight="bold" style={{ color: colors.primary }}>
              {buttonRight.label}
            </AppText>
          </AppTouchableOpacity>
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
  button: { justifyContent: 'center', minHeight: sizes.touch, paddingHorizontal: spacing.sm },
  ground: { justifyContent: 'flex-end', padding: 0 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, maxHeight: '80%', width: 720 },
})
