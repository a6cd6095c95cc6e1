import type { Ref } from 'react'
import { StyleSheet, type View } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { borders, colors } from '#/theme/tokens'

type Props = { label: string; color?: string; onPress: () => void; ref?: Ref<View> }

/** A button on a ground of the caller's colour, with a label that can be read on it. */
export function DialogButton({ label, color = colors.primary, ...rest }: Props) {
  const light = luminance(color)
  const ink = light < 0.3 ? colors.white : light < 0.8 ? colors.black : colors.primary
  const borderColor = light < 0.8 ? color : colors.lightBlue
  return (
    <AppButton {...rest} color={ink} style={[styles.button, { backgroundColor: color, borderColor }]}>
      {label}
    </AppButton>
  )
}

/** From 0 (black) to 1 (white), as the eye weighs the three parts of "#RRGGBB". */
function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(
    at => (parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2,
  )
  return 0.21 * red + 0.72 * green + 0.07 * blue
}

const styles = StyleSheet.create({ button: { borderWidth: borders.thin, minWidth: 96 } })
