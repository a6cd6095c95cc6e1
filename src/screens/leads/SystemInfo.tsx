import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { AppTextInput } from '#/components/fields/AppTextInput'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { getSystemInfo } from './leadForm'

/** Read-only fields of the lead form, such as the RM and the creation date. */
export function SystemInfo() {
  const lead = useAppSelector(state => state.potentialCustomerState.potentialGeneralInfo)
  const { branchCode, createdDate, rmCode } = getSystemInfo(lead, useAppUser().getBasiclUserLoginInfo())
  const fields = [
    { label: 'upload_unit', value: branchCode },
    { label: 'upload_date', value: createdDate },
    { label: 'manage_branch', value: branchCode },
    { label: 'rm_management', value: rmCode },
  ]
  return (
    <CompWrapper title="Thông tin hệ thống">
      <AppView style={styles.row}>
        {fields.map(({ label, value }) => (
          <AppTextInput
            key={label}
            disabled
            label={translate(label)}
            mode="outlined"
            style={styles.cell}
            value={value}
          />
        ))}
      </AppView>
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  row: { flexDirection: 'row', gap: spacing.normal },
})
