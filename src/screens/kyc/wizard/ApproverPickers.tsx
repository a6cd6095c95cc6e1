/*
 * Lets the user choose one approver for each level that the record's KYC type needs, from a list
 * or by typing an e-mail address. A choice is compared with the other visible levels first, then
 * written to the record under the level's field name. The record holds the selection, so the
 * pickers keep no state of their own.
 */
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { LabelledField } from '#/components/fields/LabelledField'
import { CompPopupAnim } from '#/components/menus/CompPopupAnim'
import { translate } from '#/i18n/translate'
import { spacing } from '#/theme/tokens'
import { isValidEmail } from '#/utils/email'
import { type ApprovalLevel, getLevelsForType } from '../approvalLevels'
import type { ChangeKyc, KycRecord } from '../kycTypes'
import { showErrorToast } from '../showErrorToast'
import { type ApproverOption, formatApprover } from './approverOptions'

type Props = {
  kycData: KycRecord
  onChange: ChangeKyc
  getOptions: (level: ApprovalLevel) => ApproverOption[]
}

/** Pickers for the approvers of a KYC record, one for each approval level. */
export function ApproverPickers({ kycData, onChange, getOptions }: Props) {
  const levels = getLevelsForType(kycData.kycType)

  const choose = ({ field, type }: ApprovalLevel, option: ApproverOption) => {
    const { userName, email } = option
    const isAlreadySelected = levels.some(
      level => level.field !== field && normaliseEmail(kycData[level.field].email) === normaliseEmail(email),
    )
    if (isAlreadySelected) return showErrorToast(translate('kyc_duplicate_approve_level'))
    // `gdPgdCn` signs second (1) if a `ttPp` approver is required, otherwise first (0). `gdv` and
    // `gdPgdKh` can share 2, because no KYC type has both levels.
    const sequence = { ttPp: 0, gdPgdCn: kycData.mustCheckTtPp ? 1 : 0, gdv: 2, gdPgdKh: 2 }
    const approver = {
      approverType: type,
      name: userName,
      email,
      signingSequence: sequence[field],
      displayValue: formatApprover(option),
    }
    // Changes one field of the record passed in, not of `kycData`, which may be older by then.
    onChange(record => ({ ...record, [field]: approver }))
  }
  return (
    <AppView style={styles.levels}>
      {levels.map(level => {
        const label = translate(level.label)
        // An empty list disables the picker only at levels with `titleGroups`. Other levels stay
        // enabled, so that an address can still be typed.
        const options = getOptions(level)
        return (
          <LabelledField key={level.field} label={label} style={styles.level}>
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
          </LabelledField>
        )
      })}
    </AppView>
  )
}

const normaliseEmail = (email: string) => email.trim().toLowerCase()

/** Creates an option from a typed e-mail address, for an approver who is not in the list. */
function createOption(typed: string): ApproverOption | undefined {
  // The trimmed address also serves as the name and branch code, since nothing else is known about
  // this person. Invalid input gives no option.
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
