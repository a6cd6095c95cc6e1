/*
 * Wraps an icon in a touchable button and leaves the meaning of the press to the caller, so the
 * same component serves both directions.
 */
import { AppMaterialIcon, type MaterialIconName } from '#/components/basics/AppMaterialIcon'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { COLORS } from '#/theme/tokens'

/**
 * `label` is the button's accessible name, which it needs because the icon has no text.
 */
type Props = { icon: MaterialIconName; label: string; color?: string; size?: number; onPress: () => void }

/** Button that shows the previous or the next period. */
export function PeriodArrow({ icon, label, color = COLORS.primary, size = 22, onPress }: Props) {
  return (
    <AppTouchableOpacity
      accessibilityLabel={label}
      onPress={onPress}
      allowsDoubleTap
      style={SharedFormStyles.button}
    >
      <AppMaterialIcon color={color} name={icon} size={size} />
    </AppTouchableOpacity>
  )
}
