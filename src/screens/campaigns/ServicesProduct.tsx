/*
 * Switches between the customer list and the approach figures, and adapts both to the user's role.
 * It also listens for the reload flag that the note dialog raises, and answers by mounting the
 * current view again.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppView } from '#/components/basics/AppView'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { useFlagEffect } from '#/store/useFlagEffect'
import { spacing } from '#/theme/tokens'
import { useAppNavigation } from '#/utils/navigation'
import { ApproachFigures } from './ApproachFigures'
import { AssignedCustomers } from './AssignedCustomers'
import { getloadTab3 } from './campaignSlice'
import type { CampaignId } from './campaignTypes'
import { ViewSwitch } from './ViewSwitch'

type Props = {
  id: CampaignId
  /** The branches that the user manages. Empty for an RM, undefined until loaded. */
  CheckRM?: unknown[]
}

/**
 * Campaign tab with two views: the list of customers, and the number of customers approached per branch or
 * RM.
 */
export function ServicesProduct({ id, CheckRM }: Props) {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const [view, setView] = useState<'1' | '2'>('1')
  // Serves as the key of both views. Going from 0 to 1 discards the mounted view with its rows and
  // locally chosen results, so the new one starts from the server's data.
  const [reloads, setReloads] = useState(0)
  const loadTab3 = useAppSelector(state => state.campaignSlice.loadTab3)
  useFlagEffect(
    loadTab3,
    () => dispatch(getloadTab3(false)),
    () => setReloads(reloads + 1),
  )
  // An undefined list makes the user neither manager nor RM: results cannot be recorded yet. An
  // empty list allows recording, and one or more branches give figures per branch, whose rows open
  // that branch's RMs.
  const isManager = CheckRM !== undefined && CheckRM.length > 0

  return (
    <AppView style={styles.page}>
      <ViewSwitch
        onChange={setView}
        shown={view}
        views={[
          { view: '1', label: 'KH Danh sách KH chi tiết' },
          { view: '2', label: 'Kết quả tiếp cận' },
        ]}
      />
      {view === '1' ? (
        <AssignedCustomers campaignId={id} canRecord={CheckRM?.length === 0} key={reloads} />
      ) : (
        <ApproachFigures
          by={isManager ? 'branch' : 'rm'}
          campaignId={id}
          key={reloads}
          onPressRow={
            isManager
              ? ({ branchCode }) =>
                  navigation.navigate('ListCustomerV3', { branchCode: branchCode ?? '', id })
              : undefined
          }
        />
      )}
    </AppView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, gap: spacing.normal } })
