import { StyleSheet, Text, type TextProps } from 'react-native'
import { colors, type, weight } from '#/theme/tokens'

type Props = TextProps & { boldOrLight?: string; size?: keyof typeof type }

/** Text in the application's face; `size` names one of the five sizes. */
export function AppText({ boldOrLight, size = 'body', style, ...rest }: Props) {
  return <Text {...rest} style={[sizes[size], weights[boldOrLight ?? ''] ?? styles.regular, style]} />
}

// In a sheet they become classes in the browser, and are not worked out anew for every text.
const sizes = StyleSheet.create({ ...type })

const styles = StyleSheet.create({
  bold: { color: colors.black, fontWeight: weight.bold },
  light: { color: colors.black, fontWeight: weight.light },
  regular: { color: colors.black, fontWeight: weight.regular },
})

const weights: Record<string, TextProps['style']> = {
  bold: styles.bold,
  light: styles.light,
  '300': styles.light,
}
