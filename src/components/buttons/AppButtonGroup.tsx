/*
 * Lays out equally wide buttons in a row and exposes them to screen readers as tabs. The selection
 * isn't stored here: a press reports its index, and the highlight moves only when the parent
 * passes a new `selectedIndex`.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppTouchableOpacity } from './AppTouchableOpacity'

type Props = {
  buttons: string[]
  /** Accessibility labels, for buttons whose text alone isn't clear. */
  labels?: (string | undefined)[]
  /**
   * Position in `buttons`. If it is undefined or out of range, no button is highlighted.
   */
  selectedIndex?: number
  /**
   * Also called when the button that is already selected is pressed.
   */
  onPress?: (index: number) => void
  style?: StyleProp<ViewStyle>
  /**
   * Applied to every button after the highlight, so a background colour set here would hide which
   * one is selected.
   */
  buttonStyle?: StyleProp<ViewStyle>
  /**
   * Comes after the selected text colour too, so a colour set here applies to selected and
   * unselected texts alike.
   */
  textStyle?: StyleProp<TextStyle>
}

/** A row of buttons, one of which is selected. */
export function AppButtonGroup(props: Props) {
  const { buttons, labels, selectedIndex, onPress, style, buttonStyle, textStyle } = props
  return (
    <AppView role="tablist" style={[styles.group, style]}>
      {buttons.map((text, index) => {
        // The comparison is by position and not by text, so two buttons with the same text remain
        // distinct.
        const chosen = index === selectedIndex
        return (
          <AppTouchableOpacity
            accessibilityLabel={labels?.[index]}
            aria-selected={chosen}
            key={index}
            onPress={() => onPress?.(index)}
            role="tab"
            style={[styles.button, chosen && styles.chosen, buttonStyle]}
          >
            <AppText boldOrLight="bold" style={[styles.text, chosen && styles.chosenText, textStyle]}>
              {text}
            </AppText>
          </AppTouchableOpacity>
        )
      })}
    </AppView>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    borderRadius: radii.control,
    flex: 1,
    justifyContent: 'center',
    minHeight: sizes.touch,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  chosen: { backgroundColor: colors.primaryBlue },
  chosenText: { color: colors.white },
  group: { backgroundColor: colors.backgroundButton, borderRadius: radii.control, flexDirection: 'row' },
  text: { color: colors.primary, textAlign: 'center' },
})
