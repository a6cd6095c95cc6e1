import { type RouteProp, useRoute } from '@react-navigation/native'
import { AppView } from '#/components/basics/AppView'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { DetailHeader } from '#/components/headers/DetailHeader'
import type { RootRoutes } from '#/utils/navigation'
import { ApproachFigures } from './ApproachFigures'

/** Table of a branch's RMs. It shows how many of the campaign's customers each RM has approached. */
export function ListCustomerV3() {
  const { branchCode, id } = useRoute<RouteProp<RootRoutes, 'ListCustomerV3'>>().params
  return (
    <AppView style={SharedFormStyles.container}>
      <DetailHeader />
      <ApproachFigures branchCode={branchCode} by="rm" campaignId={id} />
    </AppView>
  )
}
