/*
 * Star button that switches an activity between high and medium priority. It works as a checkbox
 * on a level held by the parent.
 */
import { StyleSheet } from 'react-native'
import { AppImage } from '#/components/basics/AppImage'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { AppImages } from '#/utils/images'
import { HIGH, MEDIUM } from './activityValues'

type Props = { level: string; onChange: (level: string) => void; disabled?: boolean }

export function PriorityStar({ level, onChange, disabled }: Props) {
  // Every level except HIGH looks switched off. Starting from a low level, the first press gives
  // HIGH and the second gives MEDIUM, so the low level doesn't come back.
  const isOn = level === HIGH
  return (
    <AppTouchableOpacity
      accessibilityLabel="Ưu tiên"
      aria-checked={isOn}
      disabled={disabled}
      onPress={() => onChange(isOn ? MEDIUM : HIGH)}
      role="checkbox"
      style={SharedFormStyles.actionButton}
    >
      <AppImage
        source={isOn ? AppImages.ENABLE_PRIORITY : AppImages.DISABLE_PRIORITY}
        style={styles.picture}
      />
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  picture: { height: 32, width: 32 },
})
