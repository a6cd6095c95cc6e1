/*
 * Draws one tab as a pill, filled when it is the current one. It holds no state: the bar passes
 * `currentTab` and gets the pressed label back through `onPress`.
 */
import { StyleSheet } from 'react-native'
import { colors, radii, spacing } from '#/theme/tokens'
import { AppText } from './AppText'
import { AppTouchableOpacity } from './AppTouchableOpacity'

type Props = { item: string; onPress: (item: string) => void; currentTab: string }

/** One pill of a sub-tab bar; its label is what it is known by. */
export function SubTabItem({ item, onPress, currentTab }: Props) {
  // Compared by text, so labels within a bar have to differ, or two pills would look chosen. A
  // press on the chosen pill is reported too.
  const isChosen = item === currentTab
  return (
    <AppTouchableOpacity
      role="tab"
      aria-selected={isChosen}
      onPress={() => onPress(item)}
      style={[styles.subTabItem, isChosen && styles.chosen]}
    >
      <AppText boldOrLight="bold" style={{ color: isChosen ? colors.white : colors.primaryBlue }}>
        {item}
      </AppText>
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  subTabItem: {
    paddingHorizontal: spacing.xl,
    paddingVertical: 10,
    marginRight: spacing.normal,
    borderRadius: radii.badge,
    backgroundColor: colors.clearBlue,
  },
  chosen: { backgroundColor: colors.primaryBlue },
})
