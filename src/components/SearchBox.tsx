import { useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { borders, COLORS, colors, radii, sizes, spacing, type } from '#/theme/tokens'
import { AppMaterialIcon } from './AppMaterialIcon'
import { AppView } from './AppView'

/** The search field on top of a picker's list. */
export function SearchBox(props: TextInputProps) {
  const [focused, setFocused] = useState(false)
  return (
    <AppView style={[styles.box, focused && styles.focused]}>
      <AppMaterialIcon color={COLORS.labelTextColor} name="magnify" />
      <TextInput
        accessibilityLabel={props.placeholder}
        autoCorrect={false}
        placeholderTextColor={COLORS.labelTextColor}
        {...props}
        onBlur={() => setFocused(false)}
        onFocus={() => setFocused(true)}
        // The device puts its keyboard away, the browser keeps the focus for the arrow keys.
        blurOnSubmit={false}
        submitBehavior="blurAndSubmit"
        style={[styles.input, withoutRing]}
      />
    </AppView>
  )
}

// Kept out of the style sheet to win over the page's ring: the box itself shows the focus.
const withoutRing = { outlineWidth: 0 }

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: COLORS.greyBorder,
    borderRadius: radii.control,
    borderWidth: borders.thin,
    flexDirection: 'row',
    gap: spacing.sm,
    height: sizes.field,
    margin: spacing.sm,
    paddingHorizontal: spacing.sm,
  },
  focused: { borderColor: colors.primary, boxShadow: `0 0 0 1px ${colors.primary}` },
  input: { ...type.body, alignSelf: 'stretch', color: colors.black, flex: 1, minWidth: 0, padding: 0 },
})
