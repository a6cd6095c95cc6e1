import { AppButton } from '#/components/buttons/AppButton'
import { translate } from '#/i18n/translate'
import { COLORS, sizes } from '#/theme/tokens'
import { AppTextInput, type AppTextInputProps } from './AppTextInput'

type Props = AppTextInputProps & { isHaveClear?: boolean; onClear?: () => void }

/** Text field with a floating label and an optional clear button. */
export function TextInputAnimation({ editable = true, isHaveClear, onClear, ...rest }: Props) {
  return (
    <AppTextInput
      disabled={!editable}
      mode="outlined"
      right={
        isHaveClear && editable && rest.value ? (
          <AppButton
            accessibilityLabel={translate('delete')}
            color={COLORS.labelTextColor}
            icon="close"
            iconSize={sizes.icon}
            keepsFocus
            mode="plain"
            onPress={onClear}
          />
        ) : undefined
      }
      {...rest}
    />
  )
}
