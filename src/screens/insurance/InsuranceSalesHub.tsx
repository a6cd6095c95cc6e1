/*
 * Logs the current user in to the insurer's server and opens its sales page with the token from
 * that login. The login runs inside `getAddress`, which `InsurancePage` receives as a function, so
 * rendering this component sends no login request by itself.
 */
import { config } from '#/api/config'
import { AppView } from '#/components/basics/AppView'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { useAppUser } from '#/session/AppUserProvider'
import { AppConstants } from '#/utils/constants'
import { BackControl } from './BackControl'
import { InsurancePage } from './InsurancePage'
import { salesHubApi } from './salesHubApi'

/** Screen with the insurer's web page, where the user sells cancer insurance. */
export function InsuranceSalesHub() {
  const { hrsCode = '', fullName = '' } = useAppUser().getBasiclUserLoginInfo() ?? {}
  const getAddress = async () => {
    const token = await salesHubApi.loginSalesHub({ sellerCode: hrsCode, sellerName: fullName })
    // An empty token is returned as it is, so no address is built without one. The token stands
    // after "#", a part of the address that browsers don't send to the server.
    return token && `${config.SALES_HUB_WEB_VIEW}merchant/sell-insurance/cancer#login_token=${token}`
  }
  return (
    <AppView style={SharedFormStyles.container}>
      <BackControl />
      <InsurancePage
        code="Tevo_Cancer"
        getAddress={getAddress}
        name="Bảo hiểm ung thư"
        permission={AppConstants.RS_NAME.BAO_HIEM_UNG_THU}
      />
    </AppView>
  )
}
