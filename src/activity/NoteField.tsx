import { StyleSheet } from 'react-native'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'

/** Text field for a note in the activity log. The return key submits it. */
export function NoteField({ style, ...props }: AppTextInputProps) {
  return (
    <AppTextInput
      autoFocus
      blurOnSubmit
      maxLength={200}
      multiline
      numberOfLines={3}
      placeholder="Nhập ghi chú"
      returnKeyType="done"
      style={[styles.field, style]}
      {...props}
    />
  )
}

const styles = StyleSheet.create({ field: { maxHeight: 80 } })
