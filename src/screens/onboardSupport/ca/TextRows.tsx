import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { Labelled } from '#/components/fields/LabelledField'

type Props = Pick<AppTextInputProps, 'keyboardType' | 'maxLength'> & {
  label: string
  texts: string[]
  faults: string[]
  onChange: (texts: string[]) => void
  onEndEditing: () => void
  /** Of the link that adds a row, as long as there are fewer than three. */
  addText: string
}

/** Texts of one kind, each in a field of its own. */
export function TextRows({ label, texts, faults, onChange, onEndEditing, addText, ...input }: Props) {
  return (
    <Labelled label={label}>
      {texts.map((text, index) => (
        <AppTextInput
          accessibilityLabel={`${label} ${index + 1}`}
          autoCapitalize="none"
          errorText={faults[index] ?? ''}
          key={index}
          onChangeText={typed => onChange(texts.map((other, place) => (place === index ? typed : other)))}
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
    </Labelled>
  )
}

const styles = StyleSheet.create({ add: { alignSelf: 'flex-start' } })
