import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { COLORS, spacing } from '#/theme/tokens'

/** Search field at the top of a picker's list. */
export function SearchBox(props: AppTextInputProps) {
  return (
    <AppTextInput
      autoCorrect={false}
      // In the browser, the search field must keep the focus for the arrow keys to work. Android uses
      // `submitBehavior` instead.
      blurOnSubmit={false}
      left={<AppMaterialIcon color={COLORS.labelTextColor} name="magnify" />}
      style={styles.box}
      submitBehavior="blurAndSubmit"
      {...props}
    />
  )
}

const styles = StyleSheet.create({ box: { margin: spacing.sm } })
