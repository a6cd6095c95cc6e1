import { StyleSheet } from 'react-native'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { LabelledField } from './LabelledField'

type Props = {
  /** How the dashboard names its two sides. */
  sides: { RM: string; BRANCH: string }
  value: string
  /** Called as well when the chosen side is touched again. */
  onChoose: (side: string) => void
}

/** Whether a dashboard shows the figures of an RM or those of branches. */
export function SidePicker({ sides, value, onChoose }: Props) {
  const label = translate('report_type_dashboard')
  return (
    <LabelledField label={label}>
      <AppRadioButtonGroup
        accessibilityLabel={label}
        onValueChange={onChoose}
        style={styles.sides}
        value={value}
      >
        <AppRadioButton value={sides.RM}>{translate('kpi_dashboard_rm')}</AppRadioButton>
        <AppRadioButton value={sides.BRANCH}>{translate('level_branch_2')}</AppRadioButton>
      </AppRadioButtonGroup>
    </LabelledField>
  )
}

const styles = StyleSheet.create({
  // The marks stand in boxes that are larger to touch.
  sides: { flexDirection: 'row', marginLeft: -spacing.sm },
})
