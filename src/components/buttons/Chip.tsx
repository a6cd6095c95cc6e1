/*
 * Combines a touchable and a text into a pill whose selected look is controlled by the parent
 * through `chosen`. Pressing it changes nothing here; it only calls the handler that was passed
 * in.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppTouchableOpacity } from './AppTouchableOpacity'

type Props = Omit<ComponentProps<typeof AppTouchableOpacity>, 'children' | 'style'> & {
  chosen?: boolean
  children: string
}

/** Small rounded button with a short text. */
export function Chip({ chosen = false, children, ...button }: Props) {
  // The disabled style only lowers the opacity and is applied on top of the chosen background, so
  // a disabled chip still shows whether it is chosen.
  return (
    <AppTouchableOpacity
      {...button}
      style={[styles.chip, chosen && styles.chosen, button.disabled && styles.disabled]}
    >
      <AppText
        boldOrLight={chosen ? 'bold' : undefined}
        style={{ color: chosen ? colors.white : colors.primary }}
      >
        {children}
      </AppText>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  chip: {
    backgroundColor: colors.whisper,
    borderRadius: radii.round,
    height: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spacing.normal,
  },
  chosen: { backgroundColor: colors.primary },
  disabled: { opacity: 0.5 },
})
