import { StyleSheet } from 'react-native'
import { AppButton } from '#/components/buttons/AppButton'
import { colors, radii, spacing } from '#/theme/tokens'

type Props = { accessibilityLabel: string; onPress: () => void }

/** Red "x" button that deletes a file. */
export function DeleteFileButton(props: Props) {
  return <AppButton {...props} icon="close" style={styles.cross} />
}

const styles = StyleSheet.create({
  cross: {
    backgroundColor: colors.red,
    borderRadius: radii.round,
    position: 'absolute',
    right: spacing.sm,
    top: spacing.sm,
  },
})
