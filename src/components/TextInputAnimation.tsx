/*
 * Sets up `AppTextInput` as an outlined field and adds a cross that calls `onClear`. The field
 * doesn't empty itself: the caller has to change `value`.
 */
import { StyleSheet } from 'react-native'
import { translate } from '#/i18n/translate'
import { COLORS, sizes } from '#/theme/tokens'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppTextInput, type AppTextInputProps } from './AppTextInput'
import { AppTouchableOpacity } from './AppTouchableOpacity'

type Props = AppTextInputProps & { isHaveClear?: boolean; onClear?: () => void }

/** A field whose label rises onto its border. */
export function TextInputAnimation({ editable = true, isHaveClear, onClear, ...rest }: Props) {
  // The cross needs `isHaveClear`, an editable field and a value that isn't empty. `rest` is
  // spread last, so a `mode` or `right` that the caller passes replaces the one set here.
  return (
    <AppTextInput
      disabled={!editable}
      mode="outlined"
      right={
        isHaveClear && editable && rest.value ? (
          <AppTouchableOpacity
            accessibilityLabel={translate('delete')}
            onPress={onClear}
            style={styles.clear}
          >
            <AppMaterialIcon color={COLORS.labelTextColor} name="close" />
          </AppTouchableOpacity>
        ) : undefined
      }
      {...rest}
    />
  )
}

const styles = StyleSheet.create({
  clear: { alignItems: 'center', height: sizes.touch, justifyContent: 'center', width: sizes.touch },
})
