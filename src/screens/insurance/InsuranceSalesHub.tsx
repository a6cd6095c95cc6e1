import { config } from '#/api/config'
import { AppView } from '#/components/basics/AppView'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { useAppUser } from '#/session/AppUserProvider'
import { AppConstants } from '#/utils/constants'
import { BackControl } from './BackControl'
import { InsurancePage } from './InsurancePage'
import { salesHubApi } from './salesHubApi'

/** Where the insurer sells its cancer insurance; the seller has to log in there first. */
export function InsuranceSalesHub() {
  const { hrsCode = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const findAddress = async () => {
    const token = await salesHubApi.loginSalesHub({ sellerCode: hrsCode, sellerName: fullName })
    return token && `${config.SALES_HUB_WEB_VIEW}merchant/sell-insurance/cancer#login_token=${token}`
  }
  return (
    <AppView style={SharedFormStyles.container}>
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
