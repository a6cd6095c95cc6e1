import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/AppView'
import { DetailHeader } from '#/components/DetailHeader'
import { PagedTabs } from '#/components/PagedTabs'
import { colors, spacing } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { campaignApi } from './campaignApi'
import { DetailAction } from './DetailAction'
import { GeneralDetailTab } from './GeneralDetailTab'
import { ServicesProduct } from './ServicesProduct'
import { Shareholder } from './Shareholder'
import { useCampaignPermission } from './useCampaignPermission'

/** One campaign: what it declares, what it asks of whom, and how far its customers are approached. */
export function CampaignDetails() {
  const { params } = useRoute<RouteProp<RootRoutes, 'CampaignDetails'>>()
  // A notification may open another campaign in place of this one.
  return (
    <AppView style={styles.screen}>
      <DetailHeader title="Chiến dịch/ Chi tiết chiến dịch" />
      <CampaignPages firstPage={Number(params.tab) || 0} id={params.id} key={JSON.stringify(params)} />
    </AppView>
  )
}

function CampaignPages({ id, firstPage }: { id: string; firstPage: number }) {
  const [current, setCurrent] = useState(firstPage)
  const { data, ...detail } = useLoad({
    key: ['campaign', id],
    load: () => campaignApi.getDetallCampaign(id),
  })
  const { data: CheckRM, ...role } = useManagedBranches()
  const campaign = data ?? {}
  const retryPress = () => {
    for (const load of [detail, role]) if (load.errorString) load.retryPress()
  }
  return (
    <>
      <DetailAction campaign={campaign} />
      <PagedTabs
        current={current}
        onChange={setCurrent}
        swipes={false}
        tabs={[
          {
            title: 'Thông tin chiến dịch',
            page: (
              <GeneralDetailTab
                campaign={campaign}
                errorString={detail.errorString || role.errorString}
                loading={detail.loading}
                retryPress={retryPress}
              />
            ),
          },
          { title: 'Phân bổ chỉ tiêu', page: <Shareholder id={id} /> },
          { title: 'Theo dõi khách hàng', page: <ServicesProduct CheckRM={CheckRM} id={id} /> },
        ]}
      />
    </>
  )
}

/** The branches that the user manages: an RM has none. Nothing is known before the answer. */
function useManagedBranches() {
  const permission = useCampaignPermission()
  return useLoad({
    key: ['managedBranches', permission],
    load: async () => {
      const branches = await campaignApi.getCheckRM(permission)
      return Array.isArray(branches) ? branches : []
    },
  })
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.clearBlue, flex: 1, gap: spacing.normal, padding: spacing.normal },
})
