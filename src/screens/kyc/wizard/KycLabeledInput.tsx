import { StyleSheet } from 'react-native'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { Labelled } from '#/components/fields/LabelledField'
import { spacing } from '#/theme/tokens'

/** A field that must be filled in; one with a longer label stays level with those beside it. */
export function KycLabeledInput({ label = '', ...input }: AppTextInputProps) {
  return (
    <Labelled isRequired label={label} style={styles.field}>
      <AppTextInput accessibilityLabel={label} style={!input.multiline && styles.line} {...input} />
    </Labelled>
  )
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: spacing.xs, justifyContent: 'flex-end' },
  line: { height: 50 },
})
