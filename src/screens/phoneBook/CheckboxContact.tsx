/*
 * Draws a checkbox and reports presses, while the parent holds the ticked state. The square with
 * the tick is a component of its own, so it can also be shown where nothing is pressable.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { borders, colors, radii, sizes } from '#/theme/tokens'
import { AppImages } from '#/utils/images'

/**
 * `label` isn't drawn. It is only the name that screen readers announce.
 */
type Props = { label: string; isTicked: boolean; onPress: () => void }

/** Checkbox in a row of the phone book. No feature uses the ticked rows. */
export function CheckboxContact({ label, isTicked, onPress }: Props) {
  return (
    <AppTouchableOpacity
      accessibilityLabel={label}
      aria-checked={isTicked}
      onPress={onPress}
      role="checkbox"
      style={styles.box}
    >
      <TickSquare isTicked={isTicked} />
    </AppTouchableOpacity>
  )
}

/**
 * Without the prop, the square is drawn empty.
 */
export function TickSquare({ isTicked = false }) {
  return (
    <AppView style={[styles.square, isTicked && styles.ticked]}>
      {isTicked && <AppImage source={AppImages.CHECK_DONE} style={styles.tick} />}
    </AppView>
  )
}

/**
 * `justifyContent` centers the square vertically in the touch area, but horizontally only the
 * margin does, so a new width for the square needs a new margin.
 */
const styles = StyleSheet.create({
  box: { borderRadius: radii.control, height: sizes.touch, justifyContent: 'center', width: sizes.touch },
  square: {
    alignItems: 'center',
    borderColor: colors.primary,
    borderRadius: radii.menu,
    borderWidth: borders.thin,
    height: 22,
    justifyContent: 'center',
    // Centers the checkbox in the area that can be tapped.
    marginLeft: 9,
    width: 22,
  },
  tick: { height: 16, width: 16 },
  ticked: { backgroundColor: colors.primary },
})
