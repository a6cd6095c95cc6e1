import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { unusableAnswer } from '#/api/appError'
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

/** One lead, to be read or to be changed. */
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
    load: async () => {
      const lead = await potentialCustomerApi.getLeadInfo(code)
      // An update names the lead by this code, and would write a blank form over it.
      if (action !== 'VIEW' && !(Number(lead.leadCode) > 0)) throw unusableAnswer()
      return lead
    },
    enabled: code > 0,
    isUrgent: true,
  })
  // The form holds this lead until the screen is left, whichever way that happens. One that is only read leaves the
  // form alone: it may hold what is being written beneath.
  useEffect(() => {
    if (!data || action === 'VIEW') return
    dispatch(setUpdateInfo(data))
    return () => {
      dispatch(clearPotentialState())
    }
  }, [dispatch, data, action])

  const shown = {
    ...load,
    businessRegistrationNumber: businessRegistrationNumber || data?.businessRegistrationNumber || '',
    backAction: useLeaveToLeads(),
  }
  return action === 'VIEW' ? (
    <DetailInfoTabV2 {...shown} data={data} leadCode={leadCode} />
  ) : (
    <DetailUpdateTab {...shown} hasLead={!!data} />
  )
}

/** The back key and the cross lead to the leads, wherever this one was opened from. */
function useLeaveToLeads() {
  const navigation = useAppNavigation()
  const leave = () => navigation.navigate('AppTab', { screen: 'PotentialCustomer' })
  useScreenBackKey(() => {
    leave()
    return true
  })
  return leave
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
