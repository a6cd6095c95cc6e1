import { StyleSheet } from 'react-native'
import { colors, motion, radii, spacing } from '#/theme/tokens'
import { AppButton } from './AppButton'

type Props = {
  /** Tells the files apart. */
  id: string
  accessibilityLabel: string
  onPress: () => void
}

let last = { id: '', time: 0 }

/** The red cross on a file. A double tap deletes that file, not also the next one that slides under the finger. */
export function DeleteFileButton({ id, accessibilityLabel, onPress }: Props) {
  const press = () => {
    const time = Date.now()
    if (last.id !== id && time - last.time < motion.doubleTap) return
    last = { id, time }
    onPress()
  }
  return (
    <AppButton accessibilityLabel={accessibilityLabel} icon="close" onPress={press} style={styles.cross} />
  )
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
