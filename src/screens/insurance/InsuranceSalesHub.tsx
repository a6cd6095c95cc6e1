import { isAxiosError } from 'axios'
import { StyleSheet } from 'react-native'
import type { AppError } from '#/api/appError'
import { config } from '#/api/config'
import { AppView } from '#/components/AppView'
import { useAppUser } from '#/session/AppUserProvider'
import { colors, spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { BackControl } from './BackControl'
import { InsurancePage } from './InsurancePage'
import { salesHubApi } from './salesHubApi'

/** Where the insurer sells its cancer insurance; the seller has to log in there first. */
export function InsuranceSalesHub() {
  const { hrsCode = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const findAddress = async () => {
    const { data } = await salesHubApi
      .loginSalesHub({ sellerCode: hrsCode, sellerName: fullName })
      .catch(fail)
    if (!data.loginToken) return ''
    return `${config.SALES_HUB_WEB_VIEW}merchant/sell-insurance/cancer#login_token=${data.loginToken}`
  }
  return (
    <AppView style={styles.screen}>
      <BackControl />
      <InsurancePage
        code="Tevo_Cancer"
        findAddress={findAddress}
        name="Bảo hiểm ung thư"
        permission={AppConstants.RS_NAME.BAO_HIEM_UNG_THU}
      />
    </AppView>
  )
}

type HubError = { error_data?: { messsage?: string } } | null

/** Turns the insurer's refusal into what the user is told. */
function fail(error: unknown): never {
  const answer = isAxiosError<HubError>(error) ? error.response?.data : undefined
  const told: AppError = { code: 500, message: answer?.error_data?.messsage || 'Đã có lỗi xảy ra' }
  throw told
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
})
