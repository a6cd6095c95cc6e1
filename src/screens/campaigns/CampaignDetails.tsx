/*
 * Checks the route's campaign id, then loads that campaign and the branches the user manages, and
 * shares both among three tabs. An invalid id shows a "no data" card and sends no request. The two
 * loads fail and retry separately: the first tab reports errors from both, while the customer tab
 * reports only the branch check, as it makes no use of the campaign record.
 */
import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoad } from '#/api/useLoad'
import { AppView } from '#/components/basics/AppView'
import { AppViewWithErrorAndLoading } from '#/components/feedback/AppViewWithErrorAndLoading'
import { SharedFormStyles } from '#/components/fields/SharedFormStyles'
import { DetailHeader } from '#/components/headers/DetailHeader'
import { PagedTabs } from '#/components/tabs/PagedTabs'
import { colors, radii } from '#/theme/tokens'
import type { RootRoutes } from '#/utils/navigation'
import { campaignApi, isCampaignId } from './campaignApi'
import { asCampaign, type CampaignId } from './campaignTypes'
import { DetailAction } from './DetailAction'
import { GeneralDetailTab } from './GeneralDetailTab'
import { ServicesProduct } from './ServicesProduct'
import { Shareholder } from './Shareholder'
import { useCampaignPermission } from './useCampaignPermission'

/** Screen of one campaign. The tabs show its description, its targets and its customers. */
export function CampaignDetails() {
  // The key matters because the first page is read only on mounting. With new parameters the key
  // changes, the pages mount again and the requested tab is honoured. A tab of '2' gives page 2; a
  // missing or non-numeric one gives NaN, which falls back to 0.
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'CampaignDetails'>>()
  return (
    <AppView style={SharedFormStyles.container}>
      <DetailHeader title="Chiến dịch/ Chi tiết chiến dịch" />
      {isCampaignId(params.id) ? (
        <CampaignPages firstPage={Number(params.tab) || 0} id={params.id} key={JSON.stringify(params)} />
      ) : (
        <AppViewWithErrorAndLoading isNodata styleNodata={styles.messageCard} />
      )}
    </AppView>
  )
}

/**
 * Stands in until the campaign has loaded, so the bar and the tabs can render without checking for
 * a missing record.
 */
const unknownCampaign = asCampaign({})

function CampaignPages({ id, firstPage }: { id: CampaignId; firstPage: number }) {
  const [current, setCurrent] = useState(firstPage)
  const { data, ...detail } = useLoad({
    key: ['campaign', id],
    load: () => campaignApi.getDetallCampaign(id),
  })
  const permission = useCampaignPermission()
  // CheckRM stays undefined until the answer arrives. The customer tab treats that differently
  // from an empty list, so don't default it to [].
  const { data: CheckRM, ...role } = useLoad({
    key: ['managedBranches', permission],
    load: () => campaignApi.getCheckRM(permission),
  })
  const campaign = data ?? unknownCampaign
  // Repeats only the loads that failed. If the campaign arrived but the branch check did not, only
  // the branch check is sent again.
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
          {
            title: 'Theo dõi khách hàng',
            page: (
              <AppViewWithErrorAndLoading
                errorString={role.errorString}
                retryPress={role.retryPress}
                style={styles.page}
                styleError={styles.messageCard}
              >
                <ServicesProduct CheckRM={CheckRM} id={id} />
              </AppViewWithErrorAndLoading>
            ),
          },
        ]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  messageCard: { backgroundColor: colors.white, borderRadius: radii.card, flex: 1 },
})
