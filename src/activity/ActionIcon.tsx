/*
 * Draws a contact icon on a coloured square. Only 'phone' has its own pair of colours, black on
 * dark green; any other name, such as 'email' or 'calendar', gets white on primary blue.
 */
import { StyleSheet } from 'react-native'
import type { MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { IconSquare } from '#/components/buttons/IconSquare'
import { colors } from '#/theme/tokens'

/** Icon for a contact button, for example "phone" or "email". */
export function ActionIcon({ name }: { name: MaterialIconName }) {
  return name === 'phone' ? (
    <IconSquare color={colors.black} name={name} style={styles.call} />
  ) : (
    <IconSquare color={colors.white} name={name} style={styles.other} />
  )
}

const styles = StyleSheet.create({
  call: { backgroundColor: colors.darkGreen },
  other: { backgroundColor: colors.primaryBlue },
})
