import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppMaterialIcon } from '#/components/basics/AppMaterialIcon'
import { CompAddressAnim } from '#/components/fields/CompAddressAnim'
import { spacing, type } from '#/theme/tokens'
import { LabelledField } from './LabelledField'

type Props = {
  label: string
  text: string
  /** Called when the field is pressed. If omitted, the field is read-only. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** Field that shows the day, month or year of a dashboard's figures. */
export function PeriodField({ label, text, onPress, style }: Props) {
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
