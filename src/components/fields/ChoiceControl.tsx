import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { AppTouchableOpacity } from '#/components/buttons/AppTouchableOpacity'
import { COLORS, colors, radii, sizes, spacing } from '#/theme/tokens'

export type ChoiceProps = Omit<ComponentProps<typeof AppTouchableOpacity>, 'children'> & {
  color?: string
  uncheckedColor?: string
  /** Label beside the checkbox or radio button. Tapping it also changes the selection. */
  children?: ReactNode
}

const icons = {
  checkbox: { checked: 'checkbox-marked', unchecked: 'checkbox-blank-outline' },
  radio: { checked: 'radiobox-marked', unchecked: 'radiobox-blank' },
} as const

type Props = ChoiceProps & { kind: keyof typeof icons; checked: boolean }

/** Shared implementation of the checkbox and the radio button. */
export function ChoiceControl({ kind, checked, children, style, ...rest }: Props) {
  const { color = colors.primary, uncheckedColor = COLORS.labelTextColor, ...button } = rest
  return (
    <AppTouchableOpacity aria-checked={checked} role={kind} {...button} style={[styles.control, style]}>
      <AppView style={[styles.mark, button.disabled && styles.disabled]}>
        <AppMaterialIcon
          color={checked ? color : uncheckedColor}
          name={icons[kind][checked ? 'checked' : 'unchecked']}
          size={sizes.iconLarge}
        />
      </AppView>
      {typeof children === 'string' ? (
        <AppText style={[styles.label, button.disabled && styles.greyed]}>{children}</AppText>
      ) : (
        children
      )}
    </AppTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', borderRadius: radii.control, flexDirection: 'row' },
  disabled: { opacity: 0.5 },
  greyed: { color: COLORS.labelTextColor },
  label: { flexShrink: 1, paddingRight: spacing.sm, paddingVertical: spacing.sm },
  mark: { alignItems: 'center', height: sizes.touch, justifyContent: 'center', width: sizes.touch },
})
