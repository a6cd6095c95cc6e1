import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { Labelled } from '#/components/fields/LabelledField'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { isValidEmail } from '#/utils/email'
import { type ApprovalLevel, levelsFor } from '../approvalLevels'
import type { ChangeKyc, KycRecord } from '../kycTypes'
import { tellError } from '../showErrorToast'
import { type ApproverOption, displayValueOf } from './approverOptions'

type Props = {
  kycData: KycRecord
  onChange: ChangeKyc
  optionsOf: (level: ApprovalLevel) => ApproverOption[]
}

/** Who is to sign the KYC, one of each level. */
export function ApproverPickers({ kycData, onChange, optionsOf }: Props) {
  const levels = levelsFor(kycData.kycType)

  const choose = ({ field, type }: ApprovalLevel, option: ApproverOption) => {
    const { userName, email } = option
    const isTaken = levels.some(
      level => level.field !== field && fold(kycData[level.field].email) === fold(email),
    )
    if (isTaken) return tellError(translate('kyc_duplicate_approve_level'))
    const sequence = { ttPp: 0, gdPgdCn: kycData.mustCheckTtPp ? 1 : 0, gdv: 2, gdPgdKh: 2 }
    const approver = {
      approverType: type,
      name: userName,
      email,
      signingSequence: sequence[field],
      displayValue: displayValueOf(option),
    }
    onChange(record => ({ ...record, [field]: approver }))
  }
  return (
    <AppView style={styles.levels}>
      {levels.map(level => {
        const label = translate(level.label)
        const options = optionsOf(level)
        return (
          <Labelled key={level.field} label={label} style={styles.level}>
            <CompPopupAnim
              accessibilityLabel={label}
              createItem={createOption}
              disabled={!!level.titleGroups && options.length === 0}
              listOption={options}
              onPress={option => choose(level, option)}
              popupMenuStyle={styles.menu}
              selectedIndex=""
              styleProps={styles.picker}
              value={kycData[level.field].displayValue}
            />
          </Labelled>
        )
      })}
    </AppView>
  )
}

const fold = (email: string) => email.trim().toLowerCase()

/** For somebody whom the server has not proposed. */
function createOption(typed: string): ApproverOption | undefined {
  const email = typed.trim()
  if (!isValidEmail(email)) return
  return { key: -1, text: email, userName: email, branchCode: email, email, titleGroup: '' }
}

const styles = StyleSheet.create({
  level: { flex: 1 },
  levels: { flexDirection: 'row', gap: spacing.normal },
  menu: { width: '100%' },
  picker: { marginRight: 0 },
})
