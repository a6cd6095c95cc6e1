/*
 * Shows an error message across the full width, or nothing at all when the text is missing or
 * empty.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { AppHelperText } from '#/components/fields/AppHelperText'

export function AnswerError({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  if (!text) return null
  return (
    <AppHelperText style={[{ width: '100%' }, style]} type="error">
      {text}
    </AppHelperText>
  )
}
