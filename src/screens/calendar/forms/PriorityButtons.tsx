/*
 * Radio group of three coloured boxes for choosing a priority. The parent holds the level, and the
 * check mark moves when it passes the new `level` back. Colour tells the levels apart, while the
 * check mark alone shows which one is chosen.
 */
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { translate } from '#/i18n/translate'
import { colors, radii, sizes, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'

const { HIGH, MEDIUM, LOW } = AppConstants.PRIORITY

/**
 * The order here is the order on the screen, from high to low. `as const` keeps the labels as
 * literal translation keys instead of widening them to plain strings.
 */
const levels = [
  { value: HIGH, label: 'high_priority_label', color: colors.darkRed },
  { value: MEDIUM, label: 'medium_priority_label', color: colors.darkYellow },
  { value: LOW, label: 'low_priority_label', color: colors.darkGreen },
] as const

/**
 * A `level` that equals none of the three values leaves every box unchecked.
 */
type Props = { level: string; onChange: (level: string) => void; disabled: boolean }

/**
 * Pressing the chosen level again reports the same value, so a level can be replaced but not
 * cleared.
 */
export function PriorityButtons({ level, onChange, disabled }: Props) {
  return (
    <AppView accessibilityLabel={translate('priority')} role="radiogroup" style={styles.row}>
      {levels.map(({ value, label, color }) => (
        <AppTouchableOpacity
          key={value}
          aria-checked={value === level}
          disabled={disabled}
          onPress={() => onChange(value)}
          role="radio"
          style={styles.button}
        >
          <AppView style={[styles.box, { backgroundColor: color }]}>
            {value === level && (
              <AppMaterialIcon color={colors.black} name="check-bold" size={sizes.iconSmall} />
            )}
          </AppView>
          <AppText size="note">{translate(label)}</AppText>
        </AppTouchableOpacity>
      ))}
    </AppView>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: radii.badge,
    height: sizes.iconLarge,
    justifyContent: 'center',
    width: sizes.iconLarge,
  },
  button: { alignItems: 'center', borderRadius: radii.control, minWidth: sizes.touch },
  row: { flexDirection: 'row', gap: spacing.sm },
})
