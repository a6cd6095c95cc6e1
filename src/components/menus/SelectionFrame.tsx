import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { PickerFrame } from '#/components/fields/PickerFrame'
import { COLORS, sizes, spacing } from '#/theme/tokens'

/** Field that shows the selected items, or a placeholder. Used as the trigger of a picker. */
export function SelectionFrame({ text, placeholder }: { text: string; placeholder: string }) {
  return (
    <PickerFrame filled={text !== ''} style={styles.frame}>
      {text ? (
        <AppText numberOfLines={2} style={styles.text}>
          {text}
        </AppText>
      ) : (
        <AppText numberOfLines={1} size="title" style={[styles.text, styles.placeholder]}>
          {placeholder}
        </AppText>
      )}
    </PickerFrame>
  )
}

const styles = StyleSheet.create({
  frame: { height: sizes.searchField },
  placeholder: { color: COLORS.grey500 },
  // `minWidth` keeps a long word from pushing the arrow out of the field in the browser.
  text: { flex: 1, marginLeft: spacing.md, minWidth: 0 },
})
