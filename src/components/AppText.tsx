import { Text, type TextProps } from 'react-native'
import { colors, type, weight } from '#/theme/tokens'

type Props = TextProps & { boldOrLight?: string; size?: keyof typeof type }

const weights: Record<string, keyof typeof weight> = { bold: 'bold', light: 'light', '300': 'light' }

/** Text in the application's face; `size` names one of the five sizes. */
export function AppText({ boldOrLight, size = 'body', style, ...rest }: Props) {
  const fontWeight = weight[weights[boldOrLight ?? ''] ?? 'regular']
  return <Text {...rest} style={[type[size], { color: colors.black, fontWeight }, style]} />
}
