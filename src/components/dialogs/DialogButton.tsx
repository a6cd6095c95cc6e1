import type { Ref } from 'react'
import { StyleSheet, type View } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { borders, colors } from '#/theme/tokens'

type Props = { label: string; color?: string; onPress: () => void; ref?: Ref<View> }

/** Dialog button with the given background colour. The label colour is chosen for contrast. */
export function DialogButton({ label, color = colors.primary, ...rest }: Props) {
  const brightness = luminance(color)
  const labelColor = brightness < 0.3 ? colors.white : brightness < 0.8 ? colors.black : colors.primary
  const borderColor = brightness < 0.8 ? color : colors.lightBlue
  return (
    <AppButton {...rest} color={labelColor} style={[styles.button, { backgroundColor: color, borderColor }]}>
      {label}
    </AppButton>
  )
}

/** Returns the relative luminance of a "#RRGGBB" colour, from 0 (black) to 1 (white). */
function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(
    at => (parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2,
  )
  return 0.21 * red + 0.72 * green + 0.07 * blue
}

const styles = StyleSheet.create({ button: { borderWidth: borders.thin, minWidth: 96 } })
