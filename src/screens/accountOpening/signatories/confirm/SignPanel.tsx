import { StyleSheet } from 'react-native'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { CompWrapper } from '#/components/cards/CompWrapper'
import { translate } from '#/i18n/translate'
import { useAppUser } from '#/session/AppUserProvider'
import { useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { SignComp } from './SignComp'

const { SIGNATURE_TYPE, keys } = AppConstants

/** Signature boxes for the customer and the RM. */
export function SignPanel() {
  const holders = useAppSelector(state => state.selectRoleState.listIdentify)
  const manager = useAppUser().getBasiclUserLoginInfo()?.fullName ?? ''
  const nameOf = (role: number) => holders.find(holder => holder.role === role)?.fullName ?? ''
  return (
    <CompWrapper title="Ký tên">
      <AppView style={styles.rows}>
        <AppText boldOrLight="bold">Phần dành cho khách hàng</AppText>
        <AppText>{translate('note_sign_customer')}</AppText>
        <AppView style={styles.slots}>
          <SignComp
            keyData="dataSignedNDDHP"
            name={nameOf(keys.legalRepresentative) || nameOf(keys.authorizedRepresentative)}
            title="Người đại diện hợp pháp"
            type={SIGNATURE_TYPE.LEGAL_REPRESENTATIVE_SIGNATURE}
          />
          <SignComp
            keyData="dataSignedKTT"
            name={nameOf(keys.chiefAccountant)}
            title="Kế toán trưởng/ người phụ trách kế toán"
            type={SIGNATURE_TYPE.CHIEF_ACCOUNTANT_SIGNATURE}
          />
        </AppView>
        <AppText boldOrLight="bold">Phần dành cho ngân hàng</AppText>
        <AppText>{translate('note_sign_bank')}</AppText>
        <AppView style={styles.slots}>
          <SignComp
            keyData="dataSignedRM"
            name={manager}
            title="Chuyên viên quan hệ Khách hàng"
            type={SIGNATURE_TYPE.RM_SIGNATURE}
          />
        </AppView>
      </AppView>
    </CompWrapper>
  )
}

const styles = StyleSheet.create({
  rows: { gap: spacing.normal },
  slots: { flexDirection: 'row', gap: spacing.xxl, justifyContent: 'center' },
})
