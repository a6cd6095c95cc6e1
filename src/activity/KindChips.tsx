/*
 * Shows the activity types as a row of round tabs, with the chosen one filled. The parent owns the
 * choice: a tap calls `onChoose` with the tab's name, and the highlight follows once `chosen`
 * changes. `disabled` blocks all tabs together.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/AppText'
import { AppTouchableOpacity } from '#/components/AppTouchableOpacity'
import { AppView } from '#/components/AppView'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

type Props = { chosen: string; disabled: boolean; onChoose: (name: string) => void }

/** The kinds of activity that the log can be cut down to. */
export function KindChips({ chosen, disabled, onChoose }: Props) {
  return (
    <AppView role="tablist" style={styles.chips}>
      {AppConstants.TYPE_LOG_ACTIVITY.map(({ name }) => {
        // Sets the selected state for screen readers, the fill and the text style together. With
        // `chosen` "Email", that tab is bold white on the primary colour, and the others are
        // primary on whisper. A value that matches no name highlights nothing.
        const isChosen = name === chosen
        return (
          <AppTouchableOpacity
            key={name}
            aria-selected={isChosen}
            disabled={disabled}
            onPress={() => onChoose(name)}
            role="tab"
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <AppText
              boldOrLight={isChosen ? 'bold' : undefined}
              style={{ color: isChosen ? colors.white : colors.primary }}
            >
              {name}
            </AppText>
          </AppTouchableOpacity>
        )
      })}
    </AppView>
  )
}

/**
 * `chosen` comes after `chip` in the style array, so its background replaces the pale one.
 */
const styles = StyleSheet.create({
  chip: {
    backgroundColor: colors.whisper,
    borderRadius: radii.round,
    height: sizes.touch,
    justifyContent: 'center',
    paddingHorizontal: spacing.normal,
  },
  chips: {
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.normal,
    paddingVertical: spacing.sm,
  },
  chosen: { backgroundColor: colors.primary },
})
