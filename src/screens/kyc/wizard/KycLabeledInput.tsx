import { StyleSheet } from 'react-native'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { LabelledField } from '#/components/fields/LabelledField'
import { spacing } from '#/theme/tokens'

/** Required text field. Fields next to each other stay aligned, even if one label needs two lines. */
export function KycLabeledInput({ label = '', errorText, ...input }: AppTextInputProps) {
  return (
    <LabelledField errorText={errorText} isRequired label={label} style={styles.field}>
      <AppTextInput
        accessibilityLabel={label}
        error={!!errorText}
        style={!input.multiline && styles.line}
        {...input}
      />
    </LabelledField>
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: spacing.xs, justifyContent: 'flex-end' },
  line: { height: 50 },
})
