import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { LabelledField } from '#/components/fields/LabelledField'

type Props = Pick<AppTextInputProps, 'keyboardType' | 'maxLength'> & {
  /** Removes invalid characters, such as the spaces in a pasted phone number. */
  filter?: (text: string) => string
  label: string
  texts: string[]
  errors: string[]
  onChange: (texts: string[]) => void
  onEndEditing: () => void
  /** Label of the button that adds a text field. The button is hidden once there are three fields. */
  addText: string
}

/** Group of text fields for values of the same kind, such as phone numbers. */
export function TextRows({ label, texts, errors, onChange, onEndEditing, addText, ...input }: Props) {
  return (
    <LabelledField label={label}>
      {texts.map((text, index) => (
        <AppTextInput
          accessibilityLabel={`${label} ${index + 1}`}
          autoCapitalize="none"
          errorText={errors[index] ?? ''}
          key={index}
          onChangeText={typed => onChange(texts.map((other, i) => (i === index ? typed : other)))}
          onEndEditing={onEndEditing}
          placeholder="Nhập chỉnh sửa"
          value={text}
          {...input}
        />
      ))}
      {texts.length < 3 && (
        <AppButton
          icon="plus-circle"
          mode="plain"
          onPress={() => onChange([...texts, ''])}
          style={styles.add}
        >
          {addText}
        </AppButton>
      )}
    </LabelledField>
  )
}

const styles = StyleSheet.create({ add: { alignSelf: 'flex-start' } })
