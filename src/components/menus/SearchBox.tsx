import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppTextInput, type AppTextInputProps } from '#/components/fields/AppTextInput'
import { COLORS, spacing } from '#/theme/tokens'

/** Search field above a list of options. */
export function SearchBox(props: AppTextInputProps) {
  return (
    <AppTextInput
      autoCorrect={false}
      // In the browser, keeps the focus in the search field after Enter, so that the arrow keys can move to
      // the options.
      blurOnSubmit={false}
      isSearch
      left={<AppMaterialIcon color={COLORS.labelTextColor} name="magnify" />}
      style={styles.box}
      // Overrides `blurOnSubmit` on Android, so that Enter closes the soft keyboard.
      submitBehavior="blurAndSubmit"
      {...props}
    />
  )
}

const styles = StyleSheet.create({ box: { margin: spacing.sm } })
