import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { borders, COLORS, colors, radii, shadows, sizes, spacing } from '#/theme/tokens'
import { AppModal } from './AppModal'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'
import { AppView } from './AppView'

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
    <AppModal accessibilityLabel={title} onRequestClose={onClose} transparent>
      <AppView style={styles.backdrop}>
        <AppView style={styles.sheet}>
          <AppView style={styles.header}>
            <AppText accessibilityRole="header" boldOrLight="bold" size="heading" style={styles.title}>
              {title}
            </AppText>
            {buttonRight && (
              <AppTouchableOpacity onPress={() => (buttonRight.onPress ?? onClose)()} style={styles.button}>
                <AppText boldOrLight="bold" style={{ color: colors.primary }}>
                  {buttonRight.label}
                </AppText>
              </AppTouchableOpacity>
            )}
          </AppView>
          <ScrollView contentContainerStyle={[styles.content, { paddingBottom: spacing.normal + bottom }]}>
            {description && <AppText style={{ color: COLORS.labelTextColor }}>{description}</AppText>}
            {children}
          </ScrollView>
        </AppView>
        <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.outside} />
      </AppView>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  backdrop: { alignItems: 'center', backgroundColor: colors.dim, flex: 1, justifyContent: 'flex-end' },
  button: { justifyContent: 'center', minHeight: sizes.touch, paddingHorizontal: spacing.sm },
  content: { gap: spacing.normal, padding: spacing.normal },
  header: {
    alignItems: 'center',
    borderBottomColor: colors.borderGrey,
    borderBottomWidth: borders.thin,
    flexDirection: 'row',
    paddingLeft: spacing.normal,
    paddingRight: spacing.sm,
    paddingVertical: spacing.sm,
  },
  outside: { ...StyleSheet.absoluteFill, zIndex: -1 },
  sheet: {
    ...shadows.dialog,
    backgroundColor: colors.white,
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    maxHeight: '80%',
    overflow: 'hidden',
    width: 720,
  },
  title: { flex: 1, paddingVertical: spacing.sm },
})
