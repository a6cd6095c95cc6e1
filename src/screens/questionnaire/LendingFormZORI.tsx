/*
 * Shows the lending form for the opportunity in the route parameters. The parameters decide
 * whether there is a saved questionnaire: if so, `useLoad` fetches it and the header stays above
 * the loading or error view until data arrives. Otherwise the form opens at once, with `stored`
 * undefined. The permission's `rsId` goes both to the request and to the form.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { usePermission } from '#/session/usePermission'
import { AppConstants } from '#/utils/constants'
import type { RootRoutes } from '#/utils/navigation'
import { LendingForm } from './LendingForm'
import { LendingFormHeader } from './LendingFormHeader'
import { isStoredQuestionnaire, loadQuestionnaire } from './openQuestionnaire'

/** The lending questionnaire of an opportunity. The RM fills it in, and the branch manager reviews it. */
export function LendingFormZORI() {
  // Keep the initial parameters. Saving the first draft changes `statusQuestion`, which would reload the form.
  const [params] = useState(useRoute<RouteProp<RootRoutes, 'ZoriLendingForm'>>().params)
  const { rsId } = usePermission(AppConstants.RS_NAME.SALE_OPPORTUNITY_APP)
  const { data, ...load } = useLoad({
    key: ['questionnaire', params.code],
    load: () => loadQuestionnaire(params.code, rsId),
    enabled: isStoredQuestionnaire(params),
  })
  // `LendingForm` isn't mounted while a saved questionnaire is loading, so its first render
  // already has the stored answers. Without the check of `params`, a new questionnaire would wait
  // for data that isn't requested.
  return (
    <AppView style={SharedFormStyles.container}>
      {data || !isStoredQuestionnaire(params) ? (
        <LendingForm params={params} rsId={rsId} stored={data} />
      ) : (
        <>
          <LendingFormHeader />
          <AppViewWithErrorAndLoading {...load} styleError={styles.middle} styleLoading={styles.middle} />
        </>
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1 },
})
