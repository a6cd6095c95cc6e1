/*
 * Shows a paged table of campaigns and opens the details of the one pressed. On first use it also
 * fetches an evaluation value for the user's permission and logs the visit. The store's
 * checkSearch flag lets other code ask for a reload, and the flag is lowered again from here. The
 * column definitions sit outside the component and get the press handler as an argument.
 */
import { StyleSheet } from 'react-native'
import { config } from '#/api/config'
import { usePagedList } from '#/api/usePagedList'
import { AppText } from '#/components/basics/AppText'
import { AppView } from '#/components/basics/AppView'
import { DataTable } from '#/components/tables/DataTable'
import type { TableColumn } from '#/components/tables/TableRow'
import { getValueE } from '#/session/evaluateSlice'
import { useAppDispatch, useAppSelector } from '#/store/hooks'
import { logListOpened } from '#/store/logListOpened'
import { logUsage } from '#/store/usageLog'
import { useFlagEffect } from '#/store/useFlagEffect'
import { useAppNavigation } from '#/utils/navigation'
import { showTime } from '#/utils/showTime'
import { useEffectOnce } from '#/utils/useEffectOnce'
import { withCode } from '#/utils/withCode'
import { campaignApi } from './campaignApi'
import { getListResOnboard } from './campaignSlice'
import { campaignStatus } from './campaignStatus'
import type { CampaignRecord } from './campaignTypes'
import { useCampaignPermission } from './useCampaignPermission'

/** List of the campaigns that the user may see. */
export function Campaign() {
  const navigation = useAppNavigation()
  const dispatch = useAppDispatch()
  const permission = useCampaignPermission()
  const checkSearch = useAppSelector(state => state.campaignSlice.checkSearch)
  // Belongs to opening the screen, not to loading pages, so it stays out of the paged list's load
  // function. The second log entry is written only if the LIVE setting is exactly the string '1'.
  useEffectOnce(() => {
    dispatch(getValueE(permission.rsId))
    logUsage('saleCampaign', 'Quản lý chiến dịch')
    if (config.LIVE === '1') logListOpened('Chien_Dich_ban_Live')
  })
  // Each page holds up to ten campaigns. The server's content and totalPages are renamed to the
  // rows and pages that the paged list works with.
  const campaigns = usePagedList({
    load: async page => {
      const { content, totalPages } = await campaignApi.getListCampaign({ page, size: 10, ...permission })
      return { rows: content, pages: totalPages }
    },
  })
  // The flag must go back to false once it is noticed, or a later request to reload would not
  // change it and could pass unseen. The reload itself reuses the list's retry function.
  useFlagEffect(checkSearch, () => dispatch(getListResOnboard(false)), campaigns.retryPress)

  // Used both for a press on the row and for a press on the campaign code, so both lead to the
  // same place. Tab '0' makes the details start on their first tab.
  const open = ({ id }: CampaignRecord) => navigation.navigate('CampaignDetails', { tab: '0', id })

  return (
    <AppView style={styles.screen}>
      <DataTable {...campaigns} columns={columns(open)} onPressRow={open} />
    </AppView>
  )
}

/**
 * Defined below the component that uses it, which works because the component calls it only when
 * rendering, after the whole module has been evaluated.
 */
const columns = (open: (campaign: CampaignRecord) => void): TableColumn<CampaignRecord>[] => [
  { title: 'STT', width: 60, cell: (_, index) => index + 1 },
  { title: 'Mã chiến dịch', weight: 1.2, cell: row => row.code || <AppText>---</AppText>, onPress: open },
  { title: 'Tên chiến dịch', weight: 2.1, cell: row => row.name, bold: true },
  { title: 'Chiến dịch liên quan', weight: 1.8, cell: row => row.parentCampaignName || '---' },
  { title: 'Trạng thái', weight: 1.2, cell: row => <Status status={row.status} /> },
  {
    title: 'Thời gian bắt đầu',
    width: 115,
    align: 'center',
    cell: row => showTime(row.startDate, 'DD/MM/YYYY'),
  },
  {
    title: 'Thời điểm kết thúc',
    width: 125,
    align: 'center',
    cell: row => showTime(row.endDate, 'DD/MM/YYYY'),
  },
  { title: 'Đơn vị tạo', weight: 1.3, cell: row => row.branchName || '---' },
  {
    title: 'Người tạo',
    weight: 1.5,
    cell: row => withCode(row.createdRMCode, row.createdFullName) || '---',
  },
]

/**
 * Text and colour come from one lookup, so they cannot disagree about a status.
 */
function Status({ status }: Pick<CampaignRecord, 'status'>) {
  const { text, color } = campaignStatus(status)
  return <AppText style={{ color }}>{text}</AppText>
}

const styles = StyleSheet.create({ screen: { flex: 1, padding: 15, paddingBottom: 0 } })
