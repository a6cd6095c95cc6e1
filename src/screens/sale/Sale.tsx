import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { handleException } from '#/api/createAppError'
import { AppView } from '#/components/basics/AppView'
import { Tile } from '#/components/buttons/Tile'
import { translate } from '#/i18n/translate'
import { type OpeningRequest, saleFlowApi } from '#/screens/accountOpening/saleFlowApi'
import { useAppUser } from '#/session/AppUserProvider'
import { setCheckMTK } from '#/session/counterSlice'
import { usePermission } from '#/session/usePermission'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { spacing } from '#/theme/tokens'
import { AppConstants } from '#/utils/constants'
import { isSameText } from '#/utils/empty'
import { AppImages } from '#/utils/images'
import { useAppNavigation } from '#/utils/navigation'

/** The sale tab, with one tile for insurance and one for business accounts. */
export function Sale() {
  const navigation = useAppNavigation()
  const hasOpenRequest = useAppSelector(state => state.counterSlice.checkMTK)
  useCheckOpenRequests()

  const openAccount = () => {
    if (hasOpenRequest) navigation.navigate('DiaLogSLA', { tileAccount: true })
    else navigation.navigate('SearchAccount')
  }
  return (
    <AppView style={styles.screen}>
      <Tile
        image={AppImages.IC_TEVO}
        label={translate('tevo_name_full')}
        onPress={() => navigation.navigate('SaleTab')}
      />
      <Tile image={AppImages.IC_OPEN_ACCOUNT} label={translate('open_account_tile')} onPress={openAccount} />
    </AppView>
  )
}

/** Checks whether the RM still has to provide documents for a customer. */
function useCheckOpenRequests() {
  const isVisited = useIsFocused()
  const dispatch = useAppDispatch()
  const permission = usePermission(AppConstants.RS_NAME.SALE_SUPPORT_ACCOUT)
  const { getBasiclUserLoginInfo } = useAppUser()
  const load = useEffectEvent(() => {
    const user = getBasiclUserLoginInfo()
    saleFlowApi
      .CheckchooseAccount({ rmCode: 'ALL', branchCodeCap1: user?.branch, ...permission })
      .then(requests => dispatch(setCheckMTK(requests.some(request => isOpenRequestOf(request, user?.code)))))
      .catch(handleException)
  })
  useEffect(() => {
    if (isVisited) load()
  }, [isVisited])
}

function isOpenRequestOf({ RM_CODE, PCS_STATUS }: OpeningRequest, rmCode?: string) {
  return isSameText(RM_CODE, rmCode) && PCS_STATUS !== 'DONE'
}

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', padding: spacing.normal, gap: spacing.normal },
})
