/*
 * Renders one pressable tab label, highlighted when it equals the current tab's label. The
 * selection belongs to the parent, which learns of a tap through `onPress`.
 */
import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { innerFocusRing } from '#/theme/innerFocusRing'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = { item: string; onPress: (item: string) => void; currentTab: string }

/** One tab of a sub-tab bar. `item` is the tab's label. */
export function SubTabItem({ item, onPress, currentTab }: Props) {
  // Compares label texts, so two tabs with the same label would both appear selected.
  const isChosen = item === currentTab
  return (
    <AppTouchableOpacity
      aria-selected={isChosen}
      onPress={() => onPress(item)}
      role="tab"
      style={[styles.subTabItem, isChosen && styles.chosen, innerFocusRing]}
    >
      <AppText boldOrLight="bold" style={{ color: isChosen ? colors.white : colors.primaryBlue }}>
        {item}
      </AppText>
    </AppTouchableOpacity>
  )
}

/**
 * `chosen` must follow `subTabItem` in the style array, so that its background replaces the light
 * one.
 */
const styles = StyleSheet.create({
  chosen: { backgroundColor: colors.primaryBlue },
  subTabItem: {
    backgroundColor: colors.clearBlue,
    borderRadius: radii.badge,
    marginRight: spacing.normal,
    paddingHorizontal: spacing.xl,
    paddingVertical: 10,
  },
})
