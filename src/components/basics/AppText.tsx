import { StyleSheet, Text, type TextProps } from 'react-native'
import { colors, fontWeights, type } from '#/theme/tokens'

type Props = TextProps & { boldOrLight?: string; size?: keyof typeof type }

/** Text in the application's font. `size` is one of the five text sizes. */
export function AppText({ boldOrLight, size = 'body', style, ...rest }: Props) {
  return <Text {...rest} style={[sizes[size], weights[boldOrLight ?? ''] ?? styles.regular, style]} />
}

// `StyleSheet.create` makes the browser use CSS classes. Otherwise, every text would get inline styles.
const sizes = StyleSheet.create({ ...type })

const styles = StyleSheet.create({
  bold: { color: colors.black, fontWeight: fontWeights.bold },
  light: { color: colors.black, fontWeight: fontWeights.light },
  regular: { color: colors.black, fontWeight: fontWeights.regular },
})

const weights: Record<string, TextProps['style']> = {
  bold: styles.bold,
  light: styles.light,
  '300': styles.light,
}
