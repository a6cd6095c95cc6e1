import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { translate } from '#/i18n/translate'
import { useAppDispatch } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { useIsMounted } from '#/utils/useIsMounted'
import { SaleFlowWizard } from './SaleFlowWizard'
import { saleApi } from './saleApi'
import {
  clearSaleFlowState,
  setAccount,
  setBeautifulAccount,
  setSelectedBeautifulAccount,
  setTaxCode,
} from './saleFlowSlice'

/** Screen for opening an account for a business customer. */
export function SaleFlow() {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<RootRoutes, 'SaleFlow'>>()
  // Keep the tax code in state, because the address and industry dialogs overwrite the route parameters.
  const [taxCode] = useState(params?.taxCode ?? '')
  const isMounted = useIsMounted()

  const { data, ...load } = useLoad({
    key: ['openingFile', taxCode],
    load: () => saleApi.fetchAccountInfoV2('MST', taxCode, 2),
    enabled: taxCode !== '',
    store: ({ account }) => {
      // If the screen was closed before the response arrived, the store may already contain another
      // customer's data.
      if (!isMounted()) return
      dispatch(setTaxCode(taxCode))
      dispatch(setAccount({ ...account, taxCode: account?.taxCode || taxCode }))
      if (!account?.accountNumberBeautiful) return
      dispatch(setSelectedBeautifulAccount(account))
      dispatch(setBeautifulAccount(true))
    },
  })
  useEffectOnce(() => () => {
    dispatch(clearSaleFlowState())
  })

  if (data || !taxCode) return <SaleFlowWizard />
  return (
    <AppView style={styles.screen}>
      <DetailHeader title={translate('open_account_2')} />
      <AppViewWithErrorAndLoading {...load} styleError={styles.body} styleLoading={styles.body} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  screen: { backgroundColor: colors.clearBlue, flex: 1, padding: spacing.normal },
})
