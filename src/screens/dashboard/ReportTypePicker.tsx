import { StyleSheet } from 'react-native'
import { AppRadioButton } from '#/components/fields/AppRadioButton'
import { AppRadioButtonGroup } from '#/components/fields/AppRadioButtonGroup'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { LabelledField } from './LabelledField'

type Props = {
  /** Codes of the two report types. Each dashboard has its own codes. */
  reportTypes: { RM: string; BRANCH: string }
  value: string
  /** Also called when the selected option is pressed again. */
  onChoose: (reportType: string) => void
}

/** Switches a dashboard between the figures of one RM and those of branches. */
export function ReportTypePicker({ reportTypes, value, onChoose }: Props) {
  const label = translate('report_type_dashboard')
  return (
    <LabelledField label={label}>
      <AppRadioButtonGroup
        accessibilityLabel={label}
        onValueChange={onChoose}
        style={styles.options}
        value={value}
      >
        <AppRadioButton value={reportTypes.RM}>{translate('kpi_dashboard_rm')}</AppRadioButton>
        <AppRadioButton value={reportTypes.BRANCH}>{translate('level_branch_2')}</AppRadioButton>
      </AppRadioButtonGroup>
    </LabelledField>
  )
}

const styles = StyleSheet.create({
  // Aligns the first radio icon with the label above.
  options: { flexDirection: 'row', marginLeft: -spacing.sm },
})
