import type { StyleProp, TextStyle } from 'react-native'
import { AppHelperText } from '#/components/fields/AppHelperText'

/** What is said about a missing answer, if anything. */
export function Fault({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  if (!text) return null
  return (
    <AppHelperText style={[{ width: '100%' }, style]} type="error">
      {text}
    </AppHelperText>
  )
}
