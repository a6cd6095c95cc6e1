import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { COLORS, spacing } from '#/theme/tokens'

/** The search field on top of a picker's list. */
export function SearchBox(props: AppTextInputProps) {
  return (
    <AppTextInput
      autoCorrect={false}
      // The device puts its keyboard away, the browser keeps the focus for the arrow keys.
      blurOnSubmit={false}
      left={<AppMaterialIcon color={COLORS.labelTextColor} name="magnify" />}
      style={styles.box}
      submitBehavior="blurAndSubmit"
      {...props}
    />
  )
}

const styles = StyleSheet.create({ box: { margin: spacing.sm } })
