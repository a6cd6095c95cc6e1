/*
 * Shows a web page that is opened with the access token `apiClient` already holds, so this screen
 * makes no login request of its own. Messages from the page arrive as text through `onMessage`,
 * and one of the type "BACK_HOME" leaves the screen.
 */
import { StyleSheet } from 'react-native'
import { apiClient } from '#/api/apiClient'
import { appError } from '#/api/appError'
import { config } from '#/api/config'
import { AppView } from '#/components/basics/AppView'
import { colors } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { useAppNavigation } from '#/utils/navigation'
import { InsurancePage } from './InsurancePage'

/**
 * Screen with the insurer's web page that illustrates the benefits of a policy. The web page has its own back
 * button.
 */
export function InsuranceSalesHubV2() {
  const navigation = useAppNavigation()
  return (
    <AppView style={styles.screen}>
      <InsurancePage
        code="Tevo_Illustration"
        getAddress={getAddress}
        name="Minh hoạ bảo hiểm"
        onMessage={message => {
          if (typeOf(message) === 'BACK_HOME') navigation.goBack()
        }}
        permission={AppConstants.RS_NAME.ORRANT_LIFE_CONSULTING}
      />
    </AppView>
  )
}

async function getAddress() {
  const token = apiClient.getAccessToken()
  if (!token) throw appError('Đã có lỗi xảy ra')
  // Without the encoding, characters such as "+" or "&" in the token would change the query. For
  // example, "a+b" becomes "a%2Bb".
  return `${config.WEBVIEW_BANCAS}home?loginToken=${encodeURIComponent(token)}`
}

function typeOf(message: string): unknown {
  try {
    // The text "null" is valid JSON, and `?.` then gives undefined instead of throwing. Text that
    // isn't JSON ends in the catch, so `onMessage` ignores both.
    return JSON.parse(message)?.type
  } catch {
    return undefined
  }
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.clearBlue, flex: 1 } })
