import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppWatermark } from '#/components/layout/AppWatermark'
import { useAppDispatch } from '#/store/hooks'
import { colors, spacing } from '#/theme/tokens'
import { type RootRoutes, useAppNavigation } from '#/utils/navigation'
import { useScreenBackKey } from '#/utils/useScreenBackKey'
import { DetailInfoTabV2 } from './DetailInfoTabV2'
import { DetailUpdateTab } from './DetailUpdateTab'
import { potentialCustomerApi } from './potentialCustomerApi'
import { clearPotentialState, setUpdateInfo } from './potentialCustomerSlice'

type LeadKeys = NonNullable<RootRoutes['PotentialCustomerDetail']>

/** Shows the details of a lead, or the form that edits them. */
export function PotentialCustomerDetail() {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'PotentialCustomerDetail'>>()
  return (
    <AppView style={styles.screen}>
      <Lead key={params.leadCode} {...params} />
      <AppWatermark />
    </AppView>
  )
}

function Lead({ action = 'VIEW', leadCode = '', businessRegistrationNumber }: LeadKeys) {
  const dispatch = useAppDispatch()
  const code = Number(leadCode)
  const { data, ...load } = useLoad({
    key: ['lead', code],
    load: () =>
      action === 'VIEW' ? potentialCustomerApi.getLeadInfo(code) : potentialCustomerApi.getLeadToEdit(code),
    enabled: code > 0,
    isUrgent: true,
  })
  // Viewing a lead must not change a form that is still open behind this screen.
  useEffect(() => {
    if (!data || action === 'VIEW') return
    dispatch(setUpdateInfo(data))
    return () => {
      dispatch(clearPotentialState())
    }
  }, [dispatch, data, action])

  const sharedProps = {
    ...load,
    businessRegistrationNumber: businessRegistrationNumber || data?.businessRegistrationNumber || '',
    backAction: useReturnToLeadList(),
  }
  return action === 'VIEW' ? (
    <DetailInfoTabV2 {...sharedProps} data={data} leadCode={leadCode} />
  ) : (
    <DetailUpdateTab {...sharedProps} hasLead={!!data} />
  )
}

/** The back key and the returned function both go to the lead list. */
function useReturnToLeadList() {
  const navigation = useAppNavigation()
  const returnToList = () => navigation.navigate('AppTab', { screen: 'PotentialCustomer' })
  useScreenBackKey(() => {
    returnToList()
    return true
  })
  return returnToList
}

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colors.clearBlue,
    flex: 1,
    gap: spacing.normal,
    paddingHorizontal: spacing.normal,
    paddingTop: spacing.normal,
  },
})
