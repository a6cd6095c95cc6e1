import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { LabelledField } from '#/components/fields/LabelledField'

type Props = Omit<AppTextInputProps, 'value'> & { label: string; errorText?: string; value?: string | null }

/** Labelled text field. While it is disabled, a text that is too long is cut off at the end. */
export function TextField({ label, errorText, value, disabled, ...input }: Props) {
  return (
    <LabelledField errorText={errorText} label={label}>
      <AppTextInput
        accessibilityLabel={label}
        disabled={disabled}
        error={!!errorText}
        placeholder={disabled ? undefined : 'Nhập chỉnh sửa'}
        selection={disabled ? { start: 0 } : undefined}
        value={value ?? ''}
        {...input}
      />
    </LabelledField>
  )
}
