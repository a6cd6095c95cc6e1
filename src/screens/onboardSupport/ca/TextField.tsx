import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { Labelled } from '#/components/fields/LabelledField'

type Props = Omit<AppTextInputProps, 'value'> & { label: string; fault?: string; value?: string | null }

/** A text to read or to write; a locked one that is too long shows its beginning. */
export function TextField({ label, fault, value, disabled, ...input }: Props) {
  return (
    <Labelled fault={fault} label={label}>
      <AppTextInput
        accessibilityLabel={label}
        disabled={disabled}
        error={!!fault}
        placeholder={disabled ? undefined : 'Nhập chỉnh sửa'}
        selection={disabled ? { start: 0 } : undefined}
        value={value ?? ''}
        {...input}
      />
    </Labelled>
  )
}
