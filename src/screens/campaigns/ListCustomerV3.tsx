import { type RouteProp, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { colors, spacing } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { ApproachFigures } from './ApproachFigures'

/** How far each RM of a branch has come with the customers of a campaign. */
export function ListCustomerV3() {
  const { branchCode, id } = useRoute<RouteProp<RootRoutes, 'ListCustomerV3'>>().params
  return (
    <AppView style={styles.screen}>
      <DetailHeader />
      <ApproachFigures branchCode={branchCode} by="rm" campaignId={id} />
    </AppView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
})
