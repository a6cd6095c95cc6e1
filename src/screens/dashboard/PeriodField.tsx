import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { spacing, type } from '#/theme/tokens'
import { LabelledField } from './LabelledField'

type Props = {
  label: string
  text: string
  /** Opens the place where the time is chosen; without it the field only shows it. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A day, month or year that a dashboard shows. */
export function TimeField({ label, text, onPress, style }: Props) {
  return (
    <LabelledField label={label} style={style}>
      <CompAddressAnim
        accessibilityLabel={label}
        disabled={!onPress}
        icon={<AppMaterialIcon name="calendar-month-outline" />}
        onPress={onPress}
        styleText={styles.text}
        value={text}
      />
    </LabelledField>
  )
}

const styles = StyleSheet.create({ text: { ...type.body, marginLeft: spacing.md } })
